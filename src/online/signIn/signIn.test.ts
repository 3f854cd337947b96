import { expect, onTestFinished, test, vi } from "vitest";
import { pass, testWindow } from "../../app/testWindow.ts";
import { events } from "../../platform/analytics.memory.ts";
import { setDevice } from "../../platform/device.memory.ts";
import { secrets } from "../../platform/secrets.web.ts";
import { setSignInAnswers } from "../../platform/signIn.memory.ts";
import { items } from "../../platform/storage.memory.ts";
import type { SignInButton } from "./SignInButton.ts";

const ann = {
  id: "7",
  email: "ann@example.org",
  first_name: "Ann",
  last_name: "Summer",
  picture: { data: { url: "https://example.org/ann.png" } },
};

/** The login screen of somebody who accepts whatever a provider asks. */
async function loginScreen() {
  const test = await testWindow();
  const provider = {
    token: vi.fn<() => Promise<string | undefined>>().mockResolvedValue("a token"),
    profile: vi
      .fn<(address: string, init?: RequestInit) => Promise<Response>>()
      .mockImplementation(async () => Response.json(ann)),
  };
  setSignInAnswers({ token: provider.token });
  vi.stubGlobal("fetch", provider.profile);
  vi.spyOn(console, "error").mockImplementation(() => {});
  events.length = 0;
  onTestFinished(() => {
    vi.unstubAllGlobals();
    vi.restoreAllMocks();
  });
  const button = (name: SignInButton["provider"]) => {
    const found = test.win.m_con.signInButtons.find(({ provider }) => provider === name);
    if (!found) throw new Error(`No button for ${name}`);
    return found;
  };
  const press = async (name: SignInButton["provider"]) => {
    await button(name).OnPress();
    await pass(500);
    return test.server.take();
  };
  return { ...test, provider, button, press };
}

/** What is kept of people who have signed in. */
const kept = () =>
  Object.fromEntries([...items, ...secrets].filter(([key]) => key.includes("authData_facebook")));

test("whom Facebook knows is logged in, and needs no second visit to its page", async () => {
  const { win, server, provider, button, press } = await loginScreen();
  const login = [
    /^\*\|S\|ann@example\.org\|Ann\|Summer\|https:\/\/example\.org\/ann\.png\|7\|Ann Summer\|-/,
    /\|497\|English\|(?<device>h5call\d+)\|1\|h5c\|497\|English\|\k<device>\|0\|-\|$/,
  ].map((part) => part.source);
  const message = new RegExp(login.join(""));
  expect(await press("Facebook")).toEqual([expect.stringMatching(message)]);
  expect(provider.profile.mock.calls[0]?.[0]).toMatch(
    /\/v6\.0\/me\?fields=email%2Cfirst_name%2Clast_name%2Cpicture\.type\(large\)&access_token=a%20token$/,
  );
  expect(win.m_con).toMatchObject({ loading: false, m_guest: false });
  expect(secrets.get("last_password")).toBe("7");
  await server.send("P|Ann|A|");
  expect(win.m_dbo.shown).toBe(true);

  win.connection.CancelDlgOnline();
  server.take();
  expect(await press("Facebook")).toEqual([expect.stringMatching(message)]);
  expect(provider.token).toHaveBeenCalledOnce();
  expect(events.map(({ name, properties }) => [name, properties.value])).toEqual([["NewGetAuthData", 0.5]]);

  expect(Object.keys(kept())).toHaveLength(5);
  expect([...items.values()]).not.toContain("7");
  await button("Facebook").OnLongPress();
  expect(kept()).toEqual({});
  await press("Facebook");
  expect(provider.token).toHaveBeenCalledTimes(2);
});

test('without "Remember me" nothing is kept', async () => {
  const { win, provider, press } = await loginScreen();
  await press("Facebook");
  win.m_con.toggleSave();
  await press("Facebook");
  expect(kept()).toEqual({});
  await press("Facebook");
  expect(kept()).toEqual({});
  expect(provider.token).toHaveBeenCalledTimes(2);
});

test.each([
  ["nothing but an identifier", {}, "-|-|-|-|7|-"],
  ["no last name", { given_name: "Bo", family_name: "" }, "-|Bo|-|-|7|Bo"],
  [
    "texts that would break the message",
    { email: "a|b\n@x.org", given_name: "null", family_name: "D|\r\n", picture: "|" },
    "ab@x.org|-|D|-|7|D",
  ],
])("a Google profile with %s", async (_, profile, fields) => {
  const { provider, press } = await loginScreen();
  provider.profile.mockImplementation(async () => Response.json({ id: "7", ...profile }));
  expect(await press("Google")).toEqual([expect.stringContaining(`*|S|${fields}|-|497|`)]);
  expect(provider.profile.mock.calls[0]?.[1]).toEqual({ headers: { Authorization: "Bearer a token" } });
  expect(events[0]?.properties.value).toBe("email" in profile ? 0.5 : 0.3);
});

test("who cancels, is refused or has no identifier stays where he is", async () => {
  const { server, provider, boxes, press } = await loginScreen();
  const refusals = [
    () => provider.token.mockResolvedValueOnce(undefined),
    () => provider.token.mockRejectedValueOnce(new Error("No browser")),
    () => provider.profile.mockResolvedValueOnce(Response.json({ id: "7" }, { status: 401 })),
    () => provider.profile.mockResolvedValueOnce(new Response("<html>")),
    () => provider.profile.mockResolvedValueOnce(Response.json({ email: "a@x.org" })),
  ];
  for (const refuse of refusals)
    for (const name of ["Facebook", "Google"] as const) {
      refuse();
      await press(name);
    }
  expect([server.sockets, boxes(), kept()]).toEqual([[], [], {}]);
});

test("a sign-in that ends after its screen was left changes nothing", async () => {
  const { win, server, provider, press } = await loginScreen();
  provider.token.mockImplementation(async () => {
    win.m_con.OnLocalGame();
    return "a token";
  });
  await press("Google");
  expect(server.sockets).toEqual([]);
});

test("without a server the user is told, and can try again", async () => {
  const { win, server, boxes, press } = await loginScreen();
  server.delay = 1e6;
  await press("Facebook");
  expect(win.m_con.loading).toBe(true);
  await pass(15_000);
  expect(boxes()).toEqual(["No connection with server"]);
  expect(win.m_con.loading).toBe(false);
});

test("each platform offers its own providers; Apple tells no picture", async () => {
  onTestFinished(() => setDevice({ platformName: "web" }));
  const offered: string[] = [];
  for (const platformName of ["web", "android", "ios"] as const) {
    setDevice({ platformName });
    const { win } = await testWindow();
    offered.push(win.oreg.signInButtons.map(({ provider }) => provider).join(" "));
  }
  expect(offered).toEqual(["Facebook Google", "Facebook", "Apple Facebook Google"]);

  const { press } = await loginScreen();
  expect(await press("Apple")).toEqual([]);
  const fullName = { givenName: "Ann", familyName: null } as const;
  setSignInAnswers({
    apple: async () => ({ user: "001.a", email: null, fullName: fullName as never }),
  });
  expect(await press("Apple")).toEqual([expect.stringContaining("*|S|-|Ann|-|-|001.a|Ann|-|497|")]);
});
