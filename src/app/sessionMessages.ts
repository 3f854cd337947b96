import { type Message, type Messages, messageTable } from "../framework/messages.ts";
import { ShowOK } from "../framework/boxes.ts";
import type { CCardGamesView } from "./CCardGamesView.ts";
import { chatMessages } from "./chatMessages.ts";
import { lobbyMessages } from "./lobbyMessages.ts";
import { loginMessages } from "./loginMessages.ts";
import { bannerMessage } from "./savedBanners.ts";
import { ParseServerConfiguration } from "./serverConfiguration.ts";
import { serverAddressMessage } from "./serverSettings.ts";
import { tableMessages } from "./tableMessages.ts";
import { userMessages } from "./userMessages.ts";

const ignored = (...fields: number[]): Message => ({ fields, handle: () => {} });

/**
 * All that the server says outside the games, by the first field. Behind "*" a letter tells the message:
 * "*|D" stands for the texts that begin with "*|D|".
 */
export const sessionMessages = (win: CCardGamesView): Messages =>
  messageTable({
    ...loginMessages(win),
    ...lobbyMessages(win),
    ...tableMessages(win),
    ...userMessages(win),
    ...chatMessages(win),

    T: { fields: [500], handle: (text) => ShowOK(win, text) },
    /** A ping has come back. */
    H: { fields: [20], handle: () => (win.timers.send_ping = false) },
    R: { fields: [4000], handle: (text) => ParseServerConfiguration(win.m_main, text) },
    G: serverAddressMessage,
    Q: bannerMessage,
    U: ignored(500),
    V: ignored(),
    Z: ignored(),
    "*|B": ignored(),
    "*|N": ignored(),
  });
