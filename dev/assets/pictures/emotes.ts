import { readFile } from "node:fs/promises";
import type { Picture } from "../picture.ts";

/** What each emote shows, by its number. */
const emotes =
  "🙂 🙁 😃 😎 😮 😉 😢 😁 😊 😘 😛 😴 🤮 🤷 👋 😒 👏 🤔 😅 🙆 😄 🤣 🥊 🤝 👍 👎 😆 ⏰ ♣ ♦ ♥ ♠ 💪 🎵 😕 🥱 😠 😔 🃏 😈 ☝ 💄 😫 😞 😑 😖 🤓 😟 🙇 🥳 🤙 🤗 💖 💔 🌧 ☀ 😏 ✉ 🍕 🎂 💵 🌹 🎬 💃 🍸 🥴 🚬 🤘 🤯 💥 😋 📞 ☕ 🍺 🤐 🙌 🤞 🤦 🙅 🙉 🤬 🛑 ✅ ✋ 😇 🧔 💡 🎩 😍 👓 🤭 🦹 ⚽ 😡 🚲 🎁 🐶 🤢 🍀 🥷 🥶 🐈‍⬛ 🕶 🐞 📅 🚗 📷 🏠 🏝 🐿 💻 👊 👮 🏊 🎤 🐕 🔒 💅 👩‍🦰 🏃 🍑 ⭐ 💣 📺 ⁉ 🖐 ⏳ 👨‍💼 ✌ 😐 🐵 📵 🌈 🕹 👉 🐑 🐌 🍂 ☔ 🔜".split(
    " ",
  );

/** The drawings are named by their code points. */
const fileOf = (emote: string): URL => {
  const points = Array.from(emote)
    .map((part) => (part.codePointAt(0) ?? 0).toString(16))
    .filter((point) => point !== "fe0f");
  return new URL(`../../../node_modules/@twemoji/svg/${points.join("-")}.svg`, import.meta.url);
};

export const emotePictures: readonly Picture[] = emotes.map((emote, number) => ({
  path: `emote/${number}.png`,
  width: 23,
  height: 23,
  folders: ["files_2.0"],
  svg: () => readFile(fileOf(emote), "utf8"),
}));
