import sharp from "sharp";
import { expect, test } from "vitest";
import { designs } from "../../src/framework/designs.ts";
import { games } from "../../src/games/games.ts";
import { assetPaths, drawAsset } from "./assets.ts";
import { pictures } from "./pictures.ts";

/** Writes out "{1..3}", "{02..14}" and "{a,b}" as a shell does. */
function expand(pattern: string): string[] {
  const [list, inner = ""] = /\{([^}]*)\}/.exec(pattern) ?? [];
  if (!list) return [pattern];
  const [, first = "", last] = /^(\d+)\.\.(\d+)$/.exec(inner) ?? [];
  const items = last
    ? Array.from({ length: Number(last) - Number(first) + 1 }, (_, i) =>
        String(Number(first) + i).padStart(first.length, "0"),
      )
    : inner.split(",");
  return items.flatMap((item) => expand(pattern.replace(list, item)));
}

const all = ["files_1.0", "files_1.5", "files_2.0"];

/** Whatever the app asks for. */
const wanted: readonly (readonly [folders: readonly string[], patterns: readonly string[]])[] = [
  [
    all,
    [
      "cards/cards_{1,2,4,5,8,11}/{1..4}{02..14}.gif",
      "cards/back_{1,5}/{1..7}.gif",
      "cards/back_{1,5}/{9..15}.gif",
      "cards/back_6/{1..6}.gif",
      "cards/back_6/{9..14}.gif",
      "cards/back_8/{1..16}.gif",
      "pause.gif",
      "arrow/{who,down,up,left,right}.png",
      "names/{left,right}.png",
      "announcement/{left,right}.png",
      "chat/{left,right}{1..4}.png",
      "chat/bottom.png",
      "user_information_{01,02,03}.gif",
      "blato/UP.png",
      `backgammon/board/{1..${designs.get("board")}}.gif`,
      `backgammon/pools/{1..${designs.get("pools")}}/{w,b}pool.png`,
      `backgammon/dice/{1..${designs.get("dice")}}/{,_}{1..6}.png`,
      "backgammon/{arrow/1,new_game}.gif",
      "nssc/board{1..4}.gif",
    ],
  ],
  [
    ["files_1.0", "files_2.0"],
    [
      "cards/back_2/{1..6}.gif",
      "cards/back_2/{9..14}.gif",
      "cards/back_3/{1,9}.gif",
      "cards/back_4/{1,2,3,9,10,11}.gif",
    ],
  ],
  [
    ["files_1.0"],
    [
      "{frame,no_img0,no_img1,no_img2}.gif",
      "online/vip/{VIP,NOVIP,GUEST}.png",
      "online/os/{an,ip,h5i,h5f,h5o,h5c,h5s}.png",
      "online/iconStatus/t{0..11}.ico",
      "online/Rooms/{General Room,Free Room,Vip Room,Tournaments}.gif",
      "online/{rating,stat,money,language,restart_tournament,delete,edit_profile,add}.gif",
      "languages2/{Arabic,Bulgarian,Croatian,Czech,Danish,Dutch,English,French,German,Greek,Hungarian,Italian}.png",
      "languages2/{Macedonian,Polish,Portuguese,Romanian,Russian,Serbian,Slovenian,Spanish,Swedish,Turkish,Ukrainian}.png",
      "flags/{Bulgaria,United Kingdom,United States,France,Spain,Turkey,Italy,Germany,Russian Federation}.gif",
      "flags/{Canada,Scotland,Hungary,Greece,Poland,Sweden,Macedonia,Belgium,Croatia,Netherlands,Austria}.gif",
      "flags/{Israel,Saudi Arabia,Romania,Japan}.gif",
    ],
  ],
  [
    ["files_2.0"],
    [
      ...games.map(({ picture }) => picture),
      "bid/{1..6}-n.png",
      "bid/{1..5}-bn.png",
      "bid/{7,8}-n{1,2}.png",
      "nssc/pn{1..4}.png",
      "emote/{0..139}.png",
    ],
  ],
  [["Images/HomeScreen"], ["{Facebook,Google}.svg"]],
  [["Sound"], ["{0,dice,connect,no_time,moveok,showok}.mp3", "effects/{deal,card,win_money}.mp3"]],
];

test("The set holds all that the app asks for, once, and nothing else", () => {
  const paths = wanted.flatMap(([folders, patterns]) =>
    folders.flatMap((folder) => patterns.flatMap(expand).map((path) => `${folder}/${path}`)),
  );
  const isCall = (path: string) => /^Sound\/[A-Z]/.test(path);
  expect(assetPaths.filter((path) => !isCall(path)).sort()).toEqual(paths.sort());
  const count = (folder: string) => assetPaths.filter((path) => path.startsWith(`${folder}/`)).length;
  expect([...all, "Sound"].map(count)).toEqual([563, 458, 643, 2585]);
});

test("Every picture finds what it is drawn from", async () => {
  for (const picture of pictures) expect(await picture.svg(), picture.path).toContain("<svg");
});

test.each([
  ["files_1.0/cards/cards_1/414.gif", 114, 160],
  // Hands and tricks show these larger.
  ["files_2.0/cards/cards_1/414.gif", 365, 512],
  ["files_1.5/cards/back_8/16.gif", 240, 171],
  ["files_1.0/online/iconStatus/t11.ico", 144, 42],
  ["files_2.0/emote/118.png", 92, 92],
])("%s is %i × %i pixels", async (path, width, height) => {
  expect(await sharp(await drawAsset(path)).metadata()).toMatchObject({ width, height });
});

test("Nothing outside the set can be asked for", async () => {
  for (const path of [
    "",
    "constructor",
    "../package.json",
    "files_1.0/../../package.json",
    "Sound/None/1.mp3",
  ])
    expect(await drawAsset(path)).toBeUndefined();
});
