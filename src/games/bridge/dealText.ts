import type { ImpDeal } from "./imps.ts";
import type { Outcome } from "./outcome.ts";
import type { Side } from "./table.ts";
import { contractName, count, t } from "./words.ts";

/** Both partners of a side. */
export const pair = (names: readonly string[], side: Side): string => `${names[side]}/${names[side + 2]}`;

function result(over: number): string {
  if (over === 0) return t("Made the contract");
  return over > 0
    ? `${t("Made")} ${count(over, "overtrick", "overtricks")}`
    : `${t("Were set by")} ${count(-over, "trick", "tricks")}`;
}

/** What everybody reads after a deal; in an IMP match also what it was worth. */
export function describeDeal(names: readonly string[], outcome: Outcome | undefined, imp?: ImpDeal): string {
  const contract = outcome
    ? [
        `${t("Contract")}:${contractName(outcome.level, outcome.strain)} ${t("said by")} ${pair(names, outcome.side)}`,
        `${pair(names, outcome.side)} ${result(outcome.over)}`,
      ]
    : [`${t("Contract")}:${t("Pass")}`, imp ? pair(names, imp.side) : " "];
  const imps = imp && [
    `${t("Duty")}:${imp.duty}`,
    `${t("Made")}:${imp.made}`,
    `${t("Write")}:${imp.imps} ${t(Math.abs(imp.imps) === 1 ? "Imp" : "Imps")}`,
  ];
  return [...contract, ...(imps ?? [])].join("\n");
}
