import { loadAsync } from "expo-font";
import { fontFiles } from "./fontFiles.ts";

export const loadIconFonts = (): Promise<void> => loadAsync(fontFiles);
