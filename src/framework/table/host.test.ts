import { expect, test, vi } from "vitest";
import { testWindow } from "../../app/testWindow.ts";
import { CCardGame } from "../cards/CCardGame.ts";
import { SendCards, SendKoiENaRed, SendNames, SendNamesP } from "./host.ts";
import { commonMessages } from "./messages.ts";

/** Two cards a hand and one talon card: enough to see how the seats are turned. */
class ThreeSeats extends CCardGame {
  override Players = 3;
  override Name = ["", "ann", "bob", "Computer3"];
  override KoiENaRed = 1;
  override k = [0, 11, 12, 21, 22, 31, 32, 99];
}

test("Everybody is told the table as he sees it from his own seat", async () => {
  const game = new ThreeSeats((await testWindow()).win);
  const sent = vi.spyOn(game, "tell").mockReturnValue();
  game.POP[2] = game.HaveWatch = true;
  SendNames(game);
  SendKoiENaRed(game, (seat) => (seat === 1 ? "12" : "21"));
  SendCards(game, 2);
  const heard = (letter: string) =>
    sent.mock.calls.flatMap(([text]) =>
      text.startsWith(`$|${letter}|`) ? text.slice(letter.length + 3) : [],
    );
  expect(heard("a")).toEqual(["Computer3", "ann"]);
  expect(heard("t")).toEqual(["1|bob|Computer3"]);
  expect([heard("b"), heard("*|a")]).toEqual([["321"], ["112"]]);
  expect(heard("c").join()).toBe("21,22,31,32,11,12,99");
  expect(heard("j").join()).toBe("11,12,21,22,31,32,99");
});

test("Whoever takes over a table without all its names can tell them to others", async () => {
  const game = new ThreeSeats((await testWindow()).win);
  const sent = vi.spyOn(game, "tell").mockReturnValue();
  game.Name = ["", "ann", "bob", ""];
  await commonMessages(game).l.handle("1");
  SendNamesP(game, 2);
  expect(sent).toHaveBeenCalledWith("$|t|2|Computer3|ann");
});
