import { _ttoi } from "../framework/numbers.ts";
import type { SharedState } from "../framework/SharedState.ts";

/** What the server may configure; the commissions come in tenths of a percent. */
const units = {
  client_log_min_ver: 1,
  kick_price: 1,
  vip_price: 1,
  delete_statistic_price: 1,
  poker_commission_bet_100: 10,
  poker_commission_bet_10: 10,
} as const satisfies Partial<Record<keyof SharedState, number>>;

const keys = Object.keys(units) as (keyof typeof units)[];

/** Takes over entries such as "kick_price=100;". One that has something before its key counts as 0. */
export function ParseServerConfiguration(state: SharedState, text: string): void {
  for (const entry of text.split(";").slice(0, -1))
    for (const key of keys)
      if (entry.includes(`${key}=`)) state[key] = GetServerConfigValue(key, entry) / units[key];
}

const GetServerConfigValue = (key: string, entry: string): number =>
  entry.startsWith(`${key}=`) ? _ttoi(entry.slice(key.length + 1)) : 0;
