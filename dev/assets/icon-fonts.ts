/**
 * Cuts the icon fonts down to the glyphs that the app shows. A new glyph is one word in this list;
 * then run this program again.
 */
import { mkdir, readFile, writeFile } from "node:fs/promises";
import subsetFont from "subset-font";

const icons = {
  AntDesign: "setting",
  FontAwesome5: "user-friends user-slash",
  Foundation: "results",
  Ionicons: "stats-chart",
  MaterialCommunityIcons: `
    account account-minus account-plus arrow-left-circle-outline cards-playing-outline chat
    chat-remove check close close-circle-outline email eye eye-off help-circle help-circle-outline
    history human information-outline lock lock-open-variant-outline lock-outline skip-next
    skip-previous volume-high volume-mute`,
};

const source = new URL(
  "../../node_modules/@expo/vector-icons/build/vendor/react-native-vector-icons/",
  import.meta.url,
);
const fonts = new URL("../../assets/fonts/", import.meta.url);

/** The family's font and its table of names, where they are called otherwise. */
const otherNames = new Map([["FontAwesome5", ["FontAwesome5_Solid", "FontAwesome5Free"]]]);

const glyphs: Record<string, Record<string, number>> = {};
await mkdir(fonts, { recursive: true });

for (const [family, list] of Object.entries(icons)) {
  const [font, table] = otherNames.get(family) ?? [family, family];
  const codes = JSON.parse(await readFile(new URL(`glyphmaps/${table}.json`, source), "utf8"));
  glyphs[family] = {};
  for (const name of list.trim().split(/\s+/)) {
    if (!(name in codes)) throw new Error(`${family} has no glyph "${name}"`);
    glyphs[family][name] = codes[name];
  }
  const text = String.fromCodePoint(...Object.values(glyphs[family]));
  const whole = await readFile(new URL(`Fonts/${font}.ttf`, source));
  const subset = await subsetFont(whole, text, { targetFormat: "truetype" });
  await writeFile(new URL(`${family}.ttf`, fonts), subset);
  console.log(`${family}: ${subset.length} bytes`);
}

await writeFile(
  new URL("../../src/platform/glyphs.ts", import.meta.url),
  `// Written by dev/assets/icon-fonts.ts.\nexport const glyphs = ${JSON.stringify(glyphs, null, 2)};\n`,
);
