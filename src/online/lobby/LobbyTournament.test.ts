import { expect, test } from "vitest";
import { pass } from "../../app/testWindow.ts";
import { inLobby } from "./lobby.fixture.ts";

const [FREE, FOR_VIPS] = ["1", "0"].map((free) => `*|F|Winter Cup|500|${free}|12|5|`);

test.each([
  { mode: "REQUIRED", isOn: true, isShown: true, isEnabled: false },
  { mode: "OPTION", isOn: true, isShown: true, isEnabled: true },
  { mode: "NONE", isOn: false, isShown: false, isEnabled: false },
  { mode: "FINISHED", isOn: false, isShown: true, isEnabled: true },
  { mode: "NONE", level: "GUEST", isOn: false, isShown: false, isEnabled: false },
  { mode: "OPTION", level: "GUEST", isOn: false, isShown: true, isEnabled: true },
  { mode: "REQUIRED", level: "NOVIP", text: FOR_VIPS, isOn: false, isShown: true, isEnabled: true },
])(
  "the tournament's switch: $mode, $level",
  async ({ mode, level, text = FREE, isOn, isShown, isEnabled }) => {
    const { lobby, server } = await inLobby({ level, rooms: [{ tournament: mode }] });
    await server.send(text);
    const { show_tournament_checkbox, enable_tournament_checkbox } = lobby.tournament;
    expect([lobby.m_tournament, show_tournament_checkbox, enable_tournament_checkbox]).toEqual([
      isOn,
      isShown,
      isEnabled,
    ]);
  },
);

test("the user sees his place, and can begin anew for chips", async () => {
  const { win, lobby, server, boxes } = await inLobby({ rooms: [{ tournament: "FINISHED" }] });
  const { tournament } = lobby;
  await server.send(`${FREE}X|1500|ann|400|400|`);
  expect([tournament.rank, tournament.rankInWords]).toEqual([
    "#5/12",
    "Your ranking in the tournament is 5 place by 12 participants.",
  ]);
  const agree = async () => {
    void tournament.OnStaticTournament();
    await pass();
    expect(win.m_yesnochips).toMatchObject({ shown: true, chips: 500 });
    win.m_yesnochips.OnOk();
    await pass();
    expect([lobby.m_tournament, boxes()]).toEqual([false, []]);
    return server.take();
  };
  expect(await agree()).toEqual([]);
  await server.send("X|1500|ann|500|500|");
  expect(await agree()).toEqual(["*|O|Belote 4 Players|500|"]);

  await server.send("*|F|Winter Cup|500|1|12|-|");
  expect(tournament.rankInWords).toMatch(/^12 users have participated/);
  await server.send("*|F|-|0|1|0|-|");
  expect([tournament.ShowUserTournamentResultsPic(), tournament.rankInWords]).toEqual([false, ""]);
});

test.each([
  { level: "GUEST", text: FREE, reason: "To participate in tournaments you must be registered." },
  { level: "NOVIP", text: FOR_VIPS, reason: "This tournament is for VIP users only." },
])("a user who is $level learns why he can't take part", async ({ level, text, reason }) => {
  const { lobby, server, boxes, answer } = await inLobby({ level, rooms: [{ tournament: "OPTION" }] });
  await server.send(text);
  void lobby.tournament.OnStaticTournament();
  await pass();
  expect(boxes()).toEqual([reason]);
  await answer(true);
  expect(lobby.m_tournament).toBe(false);
});
