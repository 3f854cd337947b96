import { expect, test } from "vitest";
import { SharedState } from "../framework/SharedState.ts";
import { ParseServerConfiguration } from "./serverConfiguration.ts";

test.each([
  ["kick_price=100;vip_price=5000", { kick_price: 100, vip_price: undefined }],
  ["vip_price=5000;unknown=1; kick_price=100;", { kick_price: 0, vip_price: 5000 }],
  ["poker_commission_bet_100=2;", { poker_commission_bet_100: 0.2, poker_commission_bet_10: undefined }],
  ["poker_commission_bet_10=5;", { poker_commission_bet_100: undefined, poker_commission_bet_10: 0.5 }],
  ["client_log_min_ver=new;", { client_log_min_ver: Number.NaN }],
])("%j sets %j", (text, values) => {
  const state = new SharedState();
  ParseServerConfiguration(state, text);
  expect(state).toMatchObject(values);
});
