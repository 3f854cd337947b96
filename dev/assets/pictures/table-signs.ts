/** Signs on the table cloth: arrows and the pause button. */

const gold = `
  <linearGradient id="gold" x2="0" y2="1"><stop stop-color="#ffe9a0"/><stop offset="0.5" stop-color="#f6bf3b"/>
    <stop offset="1" stop-color="#d98e12"/></linearGradient>`;

const turns = { right: "", down: "rotate(90)", left: "scale(-1 1)", up: "rotate(-90)" } as const;

type Direction = keyof typeof turns;

/** Points at the seat whose turn it is: 33 long and 26 wide. */
export function turnArrow(direction: Direction): string {
  const [width, height] = direction === "up" || direction === "down" ? [26, 33] : [33, 26];
  const shape = "M-13 -4.6H0.5V-10L14 0L0.5 10V4.6H-13L-9.6 0Z";
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">
    <defs>${gold}</defs>
    <g transform="translate(${width / 2} ${height / 2}) ${turns[direction]}" stroke-linejoin="round">
      <path d="${shape}" fill="none" stroke="#3a2506" stroke-width="4.4" stroke-opacity="0.55"/>
      <path d="${shape}" fill="url(#gold)" stroke="#7a4e0a" stroke-width="1.4"/>
      <path d="M-10.6 -3.2H1.9V-7.2L11 -0.6" fill="none" stroke="#fff" stroke-opacity="0.65" stroke-width="1.1"/>
    </g>
  </svg>`;
}

/** Beside the name of the seat that started the deal. */
export const starterMark = (): string => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 17 13">
    <defs>${gold}</defs>
    <path d="M1.2 1.2L15.8 6.5L1.2 11.8L4.2 6.5Z" fill="url(#gold)" stroke="#4f3206" stroke-width="1.3" stroke-linejoin="round"/>
  </svg>`;

export const pauseButton = (): string => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 20 20">
    <defs><linearGradient id="blue" x2="0" y2="1"><stop stop-color="#4d8ac2"/><stop offset="1" stop-color="#275680"/></linearGradient></defs>
    <circle cx="10" cy="10" r="9.2" fill="url(#blue)" stroke="#fff" stroke-width="1.3"/>
    <path d="M7.4 6.4V13.6M12.6 6.4V13.6" stroke="#fff" stroke-width="2.4" stroke-linecap="round"/>
  </svg>`;
