import sharp from "sharp";

/** Each holds the pictures of one scale of the table. */
export type Folder = "files_1.0" | "files_1.5" | "files_2.0";
export const everyFolder: readonly Folder[] = ["files_1.0", "files_1.5", "files_2.0"];

export interface Picture {
  /** Below the folder, such as "cards/cards_1/102.gif". */
  readonly path: string;
  /** In units of the table surface. */
  readonly width: number;
  readonly height: number;
  readonly folders: readonly Folder[];
  readonly svg: () => string | Promise<string>;
  /** How much larger it is also drawn, from `files_2.0`. */
  readonly enlarged?: number;
}

/** Pixels for each unit at scale 1: phones have screens two to three times as dense. */
const DENSITY = 2;

function pixelSize({ width, height, folders, enlarged = 1 }: Picture, folder: Folder): [number, number] {
  // What lies in the first folder alone is shown at every scale.
  const scale = folder === "files_1.0" && folders.length === 1 ? 1.5 : Number(folder.slice("files_".length));
  const density = DENSITY * scale * (folder === "files_2.0" ? enlarged : 1);
  return [Math.round(width * density), Math.round(height * density)];
}

/** The picture as PNG, whatever its ending says: browsers and phones look at the data. */
export async function drawPicture(picture: Picture, folder: Folder): Promise<Uint8Array> {
  const [width, height] = pixelSize(picture, folder);
  const svg = (await picture.svg()).replace(/<svg\b([^>]*)>/, (_, attributes: string) => {
    const others = attributes.replace(/\s(width|height|preserveAspectRatio)="[^"]*"/g, "");
    return `<svg${others} width="${width}" height="${height}" preserveAspectRatio="none">`;
  });
  // Dithering would speckle even surfaces and double the files.
  return sharp(Buffer.from(svg)).png({ palette: true, effort: 1, dither: 0 }).toBuffer();
}
