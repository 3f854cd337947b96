import { existsSync } from "node:fs";
import { registerHooks } from "node:module";
import { fileURLToPath } from "node:url";

/**
 * An app keeps some things in its modules, so each of several apps in one process needs modules of its own:
 * `import("./app.ts?ann")` loads a copy, and whatever that copy imports is copied with it. What needs a device has a
 * stand-in in memory beside it.
 */
registerHooks({
  resolve(specifier, context, nextResolve) {
    const parent = context.parentURL;
    if (!parent || !specifier.startsWith(".")) return nextResolve(specifier, context);
    const { search } = new URL(parent);
    const isNamed = /\.\w+(\?|$)/.test(specifier);
    const endings = isNamed ? [""] : [".memory.ts", ".ts"];
    const file = endings
      .map((ending) => new URL(specifier + ending, parent))
      .find((url) => existsSync(fileURLToPath(url)));
    if (!file) return nextResolve(specifier, context);
    file.search ||= search;
    return nextResolve(file.href, context);
  },
});
