import { withQuery } from "./withQuery.ts";
import { siteBase } from "../platform/manifest";
import { Translation } from "../translations/Translation.ts";

/** Pages of the site about users, games and tournaments. */
const page = (name: string): string => `${Translation.t("domain")}/server/public/${name}.php`;

export const userPage = (username: string): string => withQuery(page("show_user"), { username });

export const ratingPage = (game: string): string => withQuery(Translation.t("rating_page"), { game });

export const resultsPage = (username: string, game: string): string =>
  withQuery(Translation.t("results_page"), { username, game });

/** Everybody who is online and comes from there, speaks that language or plays on such a device. */
export const onlinePage = (by: "country=" | "language=" | "game_number", value: string): string =>
  withQuery(`${Translation.t("online_page")}&wc=${by}`, { wp: value });

export const tournamentPage = (tournament_name: string, game: string): string =>
  withQuery(page("tournament"), { tournament_name, game });

export const tournamentResultsPage = (username: string, tournament_name: string, game: string): string =>
  withQuery(page("tournament_results"), { username, tournament_name, game });

export const profilePage = (username: string, language: string): string =>
  withQuery(`${siteBase}/server/login-mobile.php`, { username, language });
