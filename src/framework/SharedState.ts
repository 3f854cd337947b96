import { UserDirectory } from "./UserDirectory.ts";

/** What belongs to no table: the language, the users, the own lists and what the server has configured. */
export class SharedState {
  /** The name of the current language, such as "English"; empty until the first tick has chosen one. */
  language = "";
  readonly users = new UserDirectory();

  /** The user only watches the current table. */
  watch = false;
  /** Others may watch the own table. */
  enable_watch_game = false;

  /** User names in stored order. */
  ignore_list: readonly string[] = [];
  friends_list: readonly string[] = [];
  /** The last user whom this client has refused a seat at its table. */
  last_refused_user = "";

  /** Unknown until the server has sent them. */
  client_log_min_ver: number | undefined;
  kick_price: number | undefined;
  vip_price: number | undefined;
  delete_statistic_price: number | undefined;
  poker_commission_bet_100: number | undefined;
  poker_commission_bet_10: number | undefined;
}
