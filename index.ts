import { registerRootComponent } from "expo";
import { App } from "./src/app/App.tsx";
import { codeOf, savedLanguage } from "./src/framework/defaultLanguage.ts";
import { namePageLanguage } from "./src/platform/device";

// A browser looks at it once, before the first text is there, and offers to translate from any other language.
void savedLanguage().then((language) => namePageLanguage(codeOf(language)));
registerRootComponent(App);
