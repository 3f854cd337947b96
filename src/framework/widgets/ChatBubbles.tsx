import type { CMain } from "../CMain.ts";
import { CPoint } from "../geometry.ts";
import { ChatBubble } from "./ChatBubble.tsx";

/** What the players have said last, over their seats. */
export const ChatBubbles = ({ game }: { game: CMain }) =>
  game.chat_message.map(
    (text, seat) =>
      seat <= game.Players &&
      text !== "" && (
        <ChatBubble
          key={`${seat}${text}`}
          text={text}
          position={new CPoint(game.PosNaddavane[seat].x, game.PosNaddavane[seat].y - 6)}
        />
      ),
  );
