import { expect, test, vi } from "vitest";
import { pass, testWindow } from "../app/testWindow.ts";

const sound = { m_email: "ann@example.org", m_username: "ann", m_password: "secret", agree: true };

/** The registration screen, filled in. */
async function registration(typed: Partial<typeof sound> = {}) {
  const test = await testWindow();
  test.win.m_con.OnRegistration();
  const { oreg } = test.win;
  Object.assign(oreg, sound, typed);
  return { ...test, oreg };
}

test("a registration goes out, and its screen waits for the answer", async () => {
  const { oreg, server, boxes, answer } = await registration({ m_email: "  ann@example.org " });
  void oreg.OnOK();
  expect(oreg.loading).toBe(true);
  await pass(500);
  // "Enter" once more, on a slow line.
  void oreg.OnOK();
  await pass(500);
  expect(server.take()).toEqual([
    expect.stringMatching(
      /^I\|-\|-\|ann@example\.org\|ann\|secret\|h5call\d+\|497\|English\|Auto\|1\|h5c\|-\|\|$/,
    ),
  ]);
  await server.send("M|1|");
  expect(boxes()).toEqual(["This User name is not free"]);
  await answer(true);
  expect(oreg).toMatchObject({ ...sound, shown: true, loading: false });
  oreg.OnBack();
  void oreg.DoModal();
  expect(oreg).toMatchObject({ m_email: "", m_username: "", m_password: "" });
});

test("whoever goes back from a registration on its way, and logs in, finds its screen free later", async () => {
  const { oreg, win } = await registration();
  void oreg.OnOK();
  oreg.OnBack();
  void win.m_con.loginAsGuest();
  await pass(60_000);
  void oreg.DoModal();
  expect(oreg.loading).toBe(false);
});

test("without a line to fetch its screen the login screen comes back", async () => {
  const { oreg, win, boxes } = await registration();
  oreg.cannotBeShown();
  expect(boxes()).toEqual(["No connection with server"]);
  expect(win.m_con.shown).toBe(true);
});

test.each([
  [{ m_email: " ", m_username: "" }, "Please enter a Email"],
  [{ m_email: "ann", m_username: "" }, "Please enter a valid Email"],
  [{ m_username: "", m_password: "" }, "Please enter a Username"],
  [{ m_username: "a b", m_password: "" }, "Please enter a Password"],
  [{ m_username: "a b", agree: false }, "Unacceptable characters in the username"],
  [{ m_password: "a|b", agree: false }, "Please agree to the privacy policy"],
  [{ m_password: "a|" }, "Unacceptable characters in the password"],
  [{ m_username: "an", m_password: "ab" }, "The password must be greater than 2 chars"],
  [{ m_username: "an" }, "The username must be greater than 2 chars"],
])("%j: %s", async (typed, fault) => {
  const { oreg, server, boxes } = await registration(typed);
  void oreg.OnOK();
  await pass(500);
  expect(boxes()).toEqual([fault]);
  expect(server.sockets).toEqual([]);
});

test("e-mail addresses", async () => {
  const { oreg } = await registration();
  const good = ["a_b.c-d@my-site.co.uk", "a@b.bg", "a@mail.example.com"];
  const bad = ["a@b.info", "a@b.c", "a+b@c.com", "a..b@c.com", "a-@c.com", "a@b", "@b.com", "a b@c.com"];
  expect([...good, ...bad].filter((address) => oreg.CheckEmail(address))).toEqual(good);
  // A long word must not keep the screen busy.
  vi.useRealTimers();
  const start = performance.now();
  oreg.CheckEmail("a".repeat(30));
  expect(performance.now() - start).toBeLessThan(100);
});
