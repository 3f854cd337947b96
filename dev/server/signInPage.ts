const style = `
  body { max-width: 22rem; margin: 2rem auto; padding: 0 1rem; font: 1rem sans-serif; color: #17324d }
  a { display: block; margin: 0.6rem 0; padding: 0.8rem; border-radius: 0.6rem; background: #e8f0f8;
      color: inherit; text-decoration: none }
  a:last-child { background: none; text-align: center }`;

/** The page on which people say who they are. Its links repeat the question and add the person's answer. */
export function signInPage(
  provider: string,
  question: URLSearchParams,
  people: readonly { readonly id: string; readonly first: string; readonly last?: string }[],
): string {
  const link = (id: string, name: string): string => {
    const answer = new URLSearchParams([...question, ["person", id]]);
    return `<a href="?${String(answer).replaceAll("&", "&amp;")}">${name}</a>`;
  };
  return `<!doctype html>
<html lang="en">
<meta charset="utf-8" />
<meta name="viewport" content="width=device-width, initial-scale=1" />
<title>Sign in</title>
<style>${style}</style>
<h1>Who are you?</h1>
<p>This page stands in for ${provider}. The game learns your name, e-mail and picture.</p>
${people.map(({ id, first, last }) => link(id, last ? `${first} ${last}` : first)).join("\n")}
${link("", "Cancel")}
</html>
`;
}
