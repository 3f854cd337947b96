import { type Message, recordMessage } from "../framework/messages.ts";
import { _ttoi } from "../framework/numbers.ts";
import type { UserDetails } from "../framework/UserDirectory.ts";
import type { CCardGamesView } from "./CCardGamesView.ts";

const userWidths: Record<keyof UserDetails, number> = {
  user: 20,
  name: 100,
  country: 100,
  city: 100,
  language: 100,
  sex: 1,
  age: 5,
  description: 200,
  version: 10,
  image: 512,
  rating: 30,
  os: 30,
  level: 30,
  vipTime: 30,
  chips: 30,
  account: 30,
};

/** What the server tells of the users, and the lists that it keeps for the own one. */
export const userMessages = (win: CCardGamesView): Record<string, Message> => ({
  /** A rating. The lobby asks only for the own one. */
  X: {
    fields: [30, 20, 30, 30],
    handle: (rating, user, chips, account) => {
      if (win.m_dbo.shown) {
        win.m_dbo.SetRating(rating);
        win.m_dbo.SetMoney(chips, account);
      } else if (!Number.isNaN(_ttoi(rating))) {
        win.current?.SetPlayerRating(user, _ttoi(rating));
      }
    },
  },
  "*|D": recordMessage(userWidths, (user) => {
    const { current, m_con, m_dbo: lobby, m_main } = win;
    m_main.users.AddUserDetails(user);
    m_main.users.AddToCustomImage(user.user, user.image);
    if (lobby.shown && user.user === m_con.getUsername()) lobby.UpdateNick(user.user);
    if (current) current.SetPlayerParameters(user);
    else if (lobby.shown) lobby.SetPlayerInfo(user);
  }),
  /** Whether a user that was to be added to a list exists. */
  "*|R": { fields: [1, 20], handle: (found, user) => win.lists.onAnswer(found === "1", user) },
  "*|P": { fields: [33_000], handle: (list) => win.lists.replace("ignore_list", list) },
  "*|Q": { fields: [33_000], handle: (list) => win.lists.replace("friends_list", list) },
});
