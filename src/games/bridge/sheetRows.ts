import type { CBridge } from "./CBridge.ts";
import { MATCH_DEALS, zoneOfDeal } from "./imps.ts";
import { Code, type Row, type RubberSheet, totalsOf } from "./rubber.ts";
import { inColumns } from "./scoreMessages.ts";
import { contractName, count, t } from "./words.ts";

/** The score sheets as lines of text. */

const LINE = "-------";

/** 1 doubled, 2 redoubled. */
const doublings = ["", "doubled", "redoubled"];

const marks = (isVulnerable: boolean, doubling: number): string =>
  [isVulnerable ? "vulnerable" : "", doublings[doubling]]
    .filter((word) => word !== "")
    .map((word) => ` ,${t(word)}`)
    .join("");

/** A contract below the line. */
function describeContract(code: number): string {
  if (code === Code.gameLine) return "-".repeat(67);
  const doubling = doublings[Math.floor(code / 100)];
  const contract = contractName(code % 10, Math.floor(code / 10) % 10);
  return `${contract}${doubling ? ` (${t(doubling)})` : ""} ${t("Made")}`;
}

const madeBonus = (what: string): string => `${t("Bonus for made")} ${t(what)} ${t("Contract")}`;

const bonuses: ReadonlyMap<number, () => string> = new Map([
  [Code.rubber, () => t("Rubber Bonus")],
  [Code.smallSlam, () => madeBonus("Small slam")],
  [Code.smallSlam + 1, () => `${madeBonus("Small slam")},${t("vulnerable")}`],
  [Code.grandSlam, () => madeBonus("Giant slam")],
  [Code.grandSlam + 1, () => `${madeBonus("Giant slam")},${t("vulnerable")}`],
  [Code.doubled, () => madeBonus("doubled")],
  [Code.redoubled, () => madeBonus("redoubled")],
  [Code.honours, () => t("Honour bonus")],
]);

/** What stands above the line; tricks tell their number, the vulnerability and the doubling by their digits. */
export function describeBonus(code: number): string {
  const bonus = bonuses.get(code);
  if (bonus || code <= 100) return bonus?.() ?? "";
  const tens = Math.floor(code / 10) % 10;
  const doubling = (Math.floor(code / 100) % 10) - 1;
  const tricks = (code % 10) + (tens > 1 ? 10 : 0);
  const end = marks(tens % 2 === 1, doubling);
  return code > 1000
    ? `${t("Bonus for defeating contract by")} ${count(tricks, "trick", "tricks")}${end}`
    : `${count(tricks, "overtrick", "overtricks")}${end}`;
}

const cells =
  (describe: (code: number) => string) =>
  ([ours, theirs, code]: Row): string[] =>
    code === Code.gameLine
      ? [LINE, LINE, describe(code)]
      : [ours === 0 ? "" : String(ours), theirs === 0 ? "" : String(theirs), describe(code)];

/** The rows above and below the line. */
export const rubberRows = ({
  UnderResult,
  UpResult,
}: RubberSheet): { up: string[][]; under: string[][] } => ({
  up: UpResult.map(cells(describeBonus)),
  under: UnderResult.map(cells(describeContract)),
});

export const finalResult = (sheet: RubberSheet): string =>
  `${totalsOf(sheet).join("   :   ")}     ${t("Final Result")}`;

const zones = (): string[] => [t("None"), "N/S", "E/W", "N/S  E/W"];

/** Every deal of an IMP match, played or not: who is vulnerable, how the match stands, and what the deal gave. */
export function impRows({ fzone, imp_result: { result1 } }: CBridge): string[][] {
  return Array.from({ length: Math.max(MATCH_DEALS, result1.length) }, (_, deal) => {
    const row = result1[deal];
    const balance = row ? inColumns(row.balance).map(String) : ["", ""];
    // Whoever waits for his first deal doesn't know it yet.
    const zone = fzone > 0 ? zones()[zoneOfDeal(deal, fzone)] : "";
    return [zone, ...balance, row?.line ?? ""];
  });
}
