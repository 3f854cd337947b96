import { expect, test } from "vitest";
import { identityProviders } from "./identityProviders.ts";

const GOOGLE = "http://localhost/sign-in/google";
const page = (redirect_uri: string): string =>
  `${GOOGLE}/o/oauth2/v2/auth?${new URLSearchParams({ redirect_uri, response_type: "code", state: "x<y", person: "1" })}`;

test("A phone exchanges its code for the token that opens the profile", async () => {
  const ask = identityProviders();
  const answer = await ask(new Request(page("games.cards.app:/oauthredirect")));
  const back = new URL(answer.headers.get("Location") ?? "");
  expect([back.protocol, back.searchParams.get("state")]).toEqual(["games.cards.app:", "x<y"]);

  const code = new URLSearchParams({ code: back.searchParams.get("code") ?? "" });
  const token = await ask(new Request(`${GOOGLE}/token`, { method: "POST", body: code }));
  const { access_token } = (await token.json()) as { access_token: string };
  const readProfile = (Authorization: string) =>
    ask(new Request(`${GOOGLE}/userinfo/v2/me`, { headers: { Authorization } }));
  expect(await (await readProfile(`Bearer ${access_token}`)).json()).toMatchObject({
    id: "google-1",
    given_name: "Ann",
  });
  expect((await readProfile("Bearer guessed")).status).toBe(401);
});

test("No other site gets an answer", async () => {
  const answer = await identityProviders()(new Request(page("https://example.org/signed-in.html")));
  expect(answer.status).toBe(400);
});
