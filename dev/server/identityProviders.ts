import { randomUUID } from "node:crypto";
import { isLoopback } from "../../src/platform/loopback.ts";
import { signInPage } from "./signInPage.ts";

interface Person {
  readonly id: string;
  readonly first: string;
  readonly last?: string;
  readonly email?: string;
  readonly picture?: string;
  /** The provider refuses to tell who he is. */
  readonly isBlocked?: boolean;
}

const people: readonly Person[] = [
  {
    id: "1",
    first: "Ann",
    last: "Summer",
    email: "ann.summer@example.org",
    picture: "/assets/files_1.0/no_img2.gif",
  },
  { id: "2", first: "Bo" },
  { id: "3", first: "Cid", last: "Blocked", isBlocked: true },
];

/** How each provider words what it knows. */
const profiles = {
  Facebook: ({ id, first, last, email, picture }: Person) => ({
    id: `facebook-${id}`,
    first_name: first,
    last_name: last,
    email,
    picture: picture && { data: { url: picture } },
  }),
  Google: ({ id, first, last, email, picture }: Person) => ({
    id: `google-${id}`,
    given_name: first,
    family_name: last,
    email,
    picture,
  }),
};
type Provider = keyof typeof profiles;

const refused = (status: number) => Response.json({ error: "access_denied" }, { status });

/** Plays Facebook and Google for a game that has no account with them: their sign-in pages and their profiles. */
export function identityProviders(): (request: Request) => Promise<Response> {
  const signedIn = new Map<string, Person>();

  function authorize(provider: Provider, question: URLSearchParams): Response {
    const address = new URL(question.get("redirect_uri") ?? "about:blank");
    // Phones' apps have addresses of their own kind; other sites have no business here.
    if (/^(http|about)/.test(address.protocol) && !isLoopback(address.hostname)) return refused(400);
    const chosen = question.get("person");
    if (chosen === null)
      return new Response(signInPage(provider, question, people), {
        headers: { "Content-Type": "text/html; charset=utf-8" },
      });

    const answer = new URLSearchParams({ state: question.get("state") ?? "" });
    const person = people.find(({ id }) => id === chosen);
    const token = randomUUID();
    if (person) signedIn.set(token, person);
    if (!person) address.search = `${answer}&error=access_denied`;
    else if (question.get("response_type") === "code") address.search = `${answer}&code=${token}`;
    else address.hash = `${answer}&access_token=${token}`;
    return new Response(null, { status: 302, headers: { Location: address.href } });
  }

  function profile(provider: Provider, token: string | null | undefined, origin: string): Response {
    const person = signedIn.get(token ?? "");
    if (!person || person.isBlocked) return refused(401);
    const picture = person.picture && origin + person.picture;
    return Response.json(profiles[provider]({ ...person, picture }));
  }

  return async (request) => {
    const { origin, pathname, searchParams } = new URL(request.url);
    // A browser asks first whether another site's page may send its token.
    if (request.method === "OPTIONS") return new Response(null, { status: 204 });
    switch (pathname) {
      case "/sign-in/facebook/v6.0/dialog/oauth":
        return authorize("Facebook", searchParams);
      case "/sign-in/google/o/oauth2/v2/auth":
        return authorize("Google", searchParams);
      case "/sign-in/google/token":
        // The code is good as a token, too.
        return Response.json({ access_token: new URLSearchParams(await request.text()).get("code") });
      case "/sign-in/facebook/v6.0/me":
        return profile("Facebook", searchParams.get("access_token"), origin);
      case "/sign-in/google/userinfo/v2/me":
        return profile("Google", request.headers.get("Authorization")?.replace("Bearer ", ""), origin);
      default:
        return refused(404);
    }
  };
}
