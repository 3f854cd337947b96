import type { Picture } from "../picture.ts";
import { everyFolder } from "../picture.ts";
import { backgammonBoard, boardDesigns } from "./backgammon-board.ts";
import { checker, checkerDesigns } from "./checkers.ts";
import { die, dieDesigns } from "./dice.ts";

/** Stands above and below the board, so it points nowhere. */
const targetMark = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 15 12">
    <linearGradient id="gold" x2="0" y2="1"><stop stop-color="#fff0b8"/><stop offset="1" stop-color="#f0a71c"/></linearGradient>
    <path d="M7.5 0.9L13.8 6L7.5 11.1L1.2 6Z" fill="url(#gold)" stroke="#3d2604" stroke-width="1.4" stroke-linejoin="round"/>
  </svg>`;

const surrenderButton = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 27 27">
    <linearGradient id="blue" x2="0" y2="1"><stop stop-color="#4d8ac2"/><stop offset="1" stop-color="#275680"/></linearGradient>
    <circle cx="13.5" cy="13.5" r="12.6" fill="url(#blue)" stroke="#fff" stroke-width="1.4"/>
    <path d="M9 6.4V21.2" stroke="#f0d9a8" stroke-width="1.7" stroke-linecap="round"/>
    <path d="M9.9 7C12.4 5.6 14.8 8.6 19.6 7.2V14.6C14.8 16 12.4 13 9.9 14.4Z" fill="#fff"/>
  </svg>`;

const faces = [1, 2, 3, 4, 5, 6] as const;

export const backgammonPictures: readonly Picture[] = [
  ...boardDesigns.map((design, i) => picture(`board/${i + 1}.gif`, 523, 488, () => backgammonBoard(design))),
  ...checkerDesigns.flatMap(({ light, dark, relief }, i) => [
    picture(`pools/${i + 1}/wpool.png`, 30, 30, () => checker(light, relief)),
    picture(`pools/${i + 1}/bpool.png`, 30, 30, () => checker(dark, relief)),
  ]),
  ...dieDesigns.flatMap((design, i) =>
    faces.flatMap((value) => [
      picture(`dice/${i + 1}/${value}.png`, 48, 48, () => die(design, value, false)),
      picture(`dice/${i + 1}/_${value}.png`, 48, 48, () => die(design, value, true)),
    ]),
  ),
  picture("arrow/1.gif", 15, 12, () => targetMark),
  picture("new_game.gif", 27, 27, () => surrenderButton),
];

function picture(path: string, width: number, height: number, svg: () => string): Picture {
  return { path: `backgammon/${path}`, width, height, folders: everyFolder, svg };
}
