import type { ComponentType } from "react";
import { LoginScreen } from "../online/DlgConnect.ui.tsx";
import { CurrentGame } from "./gameDrawings.tsx";
import type { CCardGamesView } from "./CCardGamesView.ts";
import type { CDialog } from "../framework/CDialog.ts";
import { games } from "../games/games.ts";
import { Coming } from "../framework/kit/Coming.tsx";
import { Open } from "../framework/kit/Open.tsx";
import { later as loadedLater } from "../framework/kit/later.tsx";

type DialogDrawing = ComponentType<{ win: CCardGamesView }>;

/** Each fetches a dialog's drawing. */
export const dialogLoads: (() => Promise<void>)[] = [];

/** The first screen needs no other dialog. One whose drawing can't be loaded is closed, with a word about it. */
function later<Dialog extends CDialog>(
  of: (win: CCardGamesView) => Dialog,
  load: () => Promise<ComponentType<{ dialog: Dialog }>>,
): DialogDrawing {
  const Drawing = loadedLater(load, ({ dialog }) => dialog.cannotBeShown(), <Coming />);
  dialogLoads.push(Drawing.fetch);
  return ({ win }) => <Open dialog={of(win)} as={Drawing} />;
}

/** From the lowest to the uppermost. */
export const dialogDrawings: readonly DialogDrawing[] = [
  ({ win }) => <Open dialog={win.m_con} as={LoginScreen} />,
  later(
    (win) => win.oreg,
    async () => (await import("../online/OnlineRegistration.ui.tsx")).RegistrationScreen,
  ),
  ({ win }) => <CurrentGame win={win} part="Dialogs" />,
  later(
    (win) => win.m_settings,
    async () => (await import("./SettingsScreen.ui.tsx")).Settings,
  ),
  later(
    (win) => win.m_sta,
    async () => (await import("./DlgStatistika.ui.tsx")).LocalResults,
  ),
  later(
    (win) => win.m_dbo,
    async () => (await import("../online/lobby/LobbyScreen.ui.tsx")).LobbyScreen,
  ),
  later(
    (win) => win.m_delete_profile,
    async () => (await import("../online/DeleteProfileScreen.ui.tsx")).ProfileDeletion,
  ),
  later(
    (win) => win.m_d432,
    async () => (await import("../online/Dlg432Players.ui.tsx")).SeatChoice,
  ),
  later(
    (win) => win.pf,
    async () => (await import("../online/PlayersFilter.ui.tsx")).UserList,
  ),
  later(
    (win) => win.m_ntp,
    async () => (await import("./CNewTablePassword.ui.tsx")).TablePassword,
  ),
  later(
    (win) => win.m_yesnochips,
    async () => (await import("./CYESNOChips.ui.tsx")).ChipsQuestion,
  ),
  later(
    (win) => win.webPages,
    async () => (await import("./DlgWebView.ui.tsx")).PageOverlay,
  ),
  later(
    (win) => win.m_karti,
    async () => (await import("./DlgKarti.ui.tsx")).CardDesigns,
  ),
  later(
    (win) => win.m_izbor,
    async () => (await import("./CIzborNaIgra.ui.tsx")).GameChooser,
  ),
  ...games.map(({ build }) =>
    later(
      (win) => win.choices[build],
      async () => (await import("./choiceDialogs.ui.tsx")).GameModeChoice,
    ),
  ),
  later(
    (win) => win.languagePickerDlg,
    async () => (await import("./LanguagePickerDlg.ui.tsx")).LanguagePicker,
  ),
];
