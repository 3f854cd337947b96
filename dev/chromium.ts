import { accessSync, constants } from "node:fs";
import { delimiter, join } from "node:path";

const env: Readonly<Record<string, string | undefined>> = process.env;
const names = ["chromium", "chromium-browser", "google-chrome"];

/** The browser of this machine: the one that CHROMIUM names, else the first on the path. */
export function findChromium(): string | undefined {
  const folders = (env.PATH ?? "").split(delimiter);
  const places = names.flatMap((name) => folders.map((folder) => join(folder, name)));
  return [env.CHROMIUM ?? "", ...places].find((file) => {
    try {
      if (file) accessSync(file, constants.X_OK);
      return file !== "";
    } catch {
      return false;
    }
  });
}
