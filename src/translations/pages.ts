import { siteBase, siteHome } from "../platform/manifest";
import { languageFacts } from "./languageFacts.ts";
import type { LanguageName } from "./languages.ts";

/** Pages that stand in the language's own folder. */
const ownPages = {
  online_game_help: "online_game_help",
  downloads_online: "downloads",
  tournaments_online: "tournaments",
  about_author_online: "about_author",
  about_games_online: "about_games",
  rules_belot4_online: "rules_belot4",
  rules_domino_online: "rules_dominoes",
  rules_belot3_online: "rules_belot3",
  rules_belot2_online: "rules_belot2",
  rules_santase_online: "rules_santase",
  rules_swamp_online: "rules_swamp",
  rules_bridge_online: "rules_bridge",
  rules_poker_online: "rules_poker_texas",
  rules_poker_omaha_online: "rules_poker_omaha",
  rules_draw_poker_online: "rules_poker_draw",
  rules_okey_online: "rules_okey",
  rules_monopoly_online: "rules_monopoly",
  rules_svara_online: "rules_svara",
  rules_blackjack_online: "rules_blackjack",
  rules_backgammon_online: "rules_backgammon",
};

/** The addresses of the site's pages by their keys; callers append more of a path, or of a query. */
export function pagesOf(language: LanguageName): [key: string, address: string][] {
  const { page, pagesIn } = languageFacts[language];
  const home = language === "Bulgarian" ? siteBase : siteHome;
  const folder = language === "Bulgarian" ? "html" : `html${page}`;
  const server = `${siteBase}/server/public`;
  return [
    ["domain", home],
    ["index", `${home}/index${page}.php`],
    ...Object.entries(ownPages).map(([key, name]): [string, string] => [
      key,
      `${siteBase}/${folder}/${name}.php`,
    ]),
    ["results_page", `${server}/results.php?lang=${pagesIn}`],
    ["online_page", `${server}/users.php?wonline=1&lang=${pagesIn}`],
    ["users_page", `${server}/users.php?lang=${pagesIn}`],
    ["rating_page", `${server}/rating.php?lang=${pagesIn}`],
  ];
}
