import type { settings as Settings } from "../../app.config.ts";
import { isLoopback } from "./loopback.ts";

// The bundler puts the manifest's text here.
const manifest = JSON.parse(process.env.APP_MANIFEST ?? "{}") as { extra: typeof Settings };

export const { extra: settings } = manifest;

/** A built page comes from the development server itself, whatever its port. */
export const developmentServer = !__DEV__ && isLoopback(location.hostname) ? location.host : "localhost:8484";
