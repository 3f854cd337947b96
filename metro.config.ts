import { getDefaultConfig } from "expo/metro-config";
import { settings } from "./app.config.ts";

export default {
  ...getDefaultConfig(import.meta.dirname),
  // The settings become part of the script: a build with others takes nothing from the cache.
  cacheVersion: JSON.stringify(settings),
};
