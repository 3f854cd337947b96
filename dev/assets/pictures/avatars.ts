/** Stand-ins for a picture of the user, and the frame around every picture. */

interface Figure {
  readonly backdrop: readonly [top: string, bottom: string];
  readonly clothes: string;
  readonly hair: string;
  readonly behind: string;
  readonly front: string;
}

const short =
  "M30.5 46C28 27 37 17.5 51 17.5C64.5 17.5 72 27 69.5 46C67.5 38.5 65 35 62 33.5C53 36.5 42 35.5 37 32.5C33.5 35 32 39.5 30.5 46Z";
const long = "M26 88C20 52 25 16.5 50 16.5S80 52 74 88C69 91.5 62 92 58 90V60H42V90C38 92 31 91.5 26 88Z";
const parting = "M31.5 50C29 31 39 22.5 50 22.5S71 31 68.5 50C66.5 41 60.5 37 55 29.5C50 37 37 40 31.5 50Z";

const figures: readonly [Figure, Figure, Figure] = [
  { backdrop: ["#dfe5ea", "#b3bfc9"], clothes: "#7d8c99", hair: "#7d8c99", behind: "", front: "" },
  { backdrop: ["#cfe2f3", "#8db4d6"], clothes: "#2f5f8c", hair: "#4a3324", behind: "", front: short },
  { backdrop: ["#f6dfe0", "#dba6ad"], clothes: "#9c3f5a", hair: "#6d3f22", behind: long, front: parting },
];

export type Sex = 0 | 1 | 2;

/** Head and shoulders: a plain shape, a man or a woman. */
export function avatar(sex: Sex): string {
  const { backdrop, clothes, hair, behind, front } = figures[sex];
  const skin = sex ? "#f0c8a4" : clothes;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 120">
    <defs>
      <linearGradient id="wall" x2="0" y2="1"><stop stop-color="${backdrop[0]}"/><stop offset="1" stop-color="${backdrop[1]}"/></linearGradient>
    </defs>
    <rect width="100" height="120" fill="url(#wall)"/>
    <path d="${behind}" fill="${hair}"/>
    <path d="M8 120C8 96 24 88 41 85V66H59V85C76 88 92 96 92 120Z" fill="${clothes}"/>
    ${sex ? `<path d="M41 64H59V84.5C59 91 54 95.5 50 95.5S41 91 41 84.5Z" fill="${skin}"/><path d="M41 68Q50 80 59 68V75Q50 84 41 75Z" opacity="0.14"/>` : ""}
    <path d="M31 47C31 30 39 22 50 22S69 30 69 47C69 62 60.5 73 50 73S31 62 31 47Z" fill="${skin}"/>
    <path d="${front}" fill="${hair}" stroke="${hair}" stroke-width="2"/>
  </svg>`;
}

/** Lies over the picture and closes around its edges. */
export const avatarFrame = (): string => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 110 130">
    <defs><linearGradient id="wood" x2="0.6" y2="1"><stop stop-color="#c79a5b"/><stop offset="0.5" stop-color="#8a5a2b"/>
      <stop offset="1" stop-color="#6a4020"/></linearGradient></defs>
    <path d="M5 0H105A5 5 0 0 1 110 5V125A5 5 0 0 1 105 130H5A5 5 0 0 1 0 125V5A5 5 0 0 1 5 0ZM8 6A2 2 0 0 0 6 8V122A2 2 0 0 0 8 124H102A2 2 0 0 0 104 122V8A2 2 0 0 0 102 6Z"
      fill="url(#wood)" fill-rule="evenodd"/>
    <rect x="0.5" y="0.5" width="109" height="129" rx="4.5" fill="none" stroke="#3d2410"/>
    <rect x="2" y="2" width="106" height="126" rx="3.4" fill="none" stroke="#fff" stroke-opacity="0.3" stroke-width="0.8"/>
    <rect x="5.6" y="5.6" width="98.8" height="118.8" rx="2.4" fill="none" stroke="#f1d79c" stroke-width="0.9"/>
  </svg>`;
