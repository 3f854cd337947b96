import { Children, isValidElement, type ReactNode } from "react";
import { expect, test, vi } from "vitest";
import { testWindow } from "../../app/testWindow.ts";
import { UserCard } from "../../framework/widgets/UserCard.tsx";
import { PlayerCardView } from "./PlayerCard.ui.tsx";

vi.mock("react-native", () => ({ Pressable: "div", Text: "div", View: "div" }));
vi.mock("../../platform/Picture", () => ({ Picture: "img" }));

/** The pictures of the asset host in a drawing. */
const picturesIn = (drawing: ReactNode): string[] =>
  Children.toArray(drawing).flatMap((piece) => {
    if (!isValidElement<{ image?: string; children?: ReactNode }>(piece)) return [];
    const { image, children } = piece.props;
    return [...(image ? [image] : []), ...picturesIn(children)];
  });

test("What the server tells of a player leads to no other address than that of a picture", async () => {
  const { win } = await testWindow();
  const player = { level: "../a?b", os: "../c#d", country: "../e", image: "-" };
  const game = await win.open("Belot4");
  Object.assign(game, {
    OP: true,
    Players: 2,
    Name: ["", "ann", "bob"],
    details: [{}, {}, player],
    show_user: [false, false, true],
  });
  const atTable = picturesIn(UserCard({ game }));
  expect(atTable).toEqual(expect.arrayContaining(["online/vip/..%2Fa%3Fb.png", "online/os/..%2Fc%23d.png"]));

  Object.assign(win.m_dbo.card, { details: player });
  const inLobby = picturesIn(PlayerCardView({ lobby: win.m_dbo }));
  expect(inLobby).toEqual(
    expect.arrayContaining(["online/vip/..%2Fa%3Fb.png", "online/os/..%2Fc%23d.png", "flags/..%2Fe.gif"]),
  );
});
