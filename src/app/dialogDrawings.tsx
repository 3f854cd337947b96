import type { ComponentType, JSX } from "react";
import { LoginScreen } from "../online/DlgConnect.ui.tsx";
import type { CCardGamesView } from "./CCardGamesView.ts";
import { choiceNames } from "./choiceDialogs.ts";
import type { CDialog } from "../framework/CDialog.ts";
import { Guarded } from "../framework/kit/Guarded.tsx";
import { later as loadedLater } from "../framework/kit/later.tsx";

type DialogDrawing = (win: CCardGamesView) => JSX.Element | false;

/** The first screen needs no other dialog. One whose drawing can't be loaded is closed, with a word about it. */
function later<Dialog extends CDialog>(
  of: (win: CCardGamesView) => Dialog,
  load: () => Promise<ComponentType<{ dialog: Dialog }>>,
): DialogDrawing {
  const Drawing = loadedLater(load, ({ dialog }) => dialog.cannotBeShown());
  return (win) => {
    const dialog = of(win);
    return (
      dialog.shown && (
        <Guarded key={dialog.flag}>
          <Drawing dialog={dialog} />
        </Guarded>
      )
    );
  };
}

/** From the lowest to the uppermost. */
export const dialogDrawings: readonly DialogDrawing[] = [
  ({ m_con }) => m_con.shown && <LoginScreen key={m_con.flag} dialog={m_con} />,
  later(
    (win) => win.oreg,
    async () => (await import("../online/OnlineRegistration.ui.tsx")).RegistrationScreen,
  ),
  later(
    (win) => win.b4.m_n,
    async () => (await import("../games/belote/DlgNaddavane.ui.tsx")).Bidding,
  ),
  later(
    (win) => win.b4.m_ann,
    async () => (await import("../games/belote/CAnnouncement.ui.tsx")).Announcement,
  ),
  later(
    (win) => win.b4.m_orez,
    async () => (await import("../games/belote/DlgORezultat.ui.tsx")).MatchScore,
  ),
  later(
    (win) => win.b4.m_rez,
    async () => (await import("../games/belote/DlgRezultat.ui.tsx")).DealScoring,
  ),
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
  ...choiceNames.map((name) =>
    later(
      (win) => win.choices[name],
      async () => (await import("./choiceDialogs.ui.tsx")).GameModeChoice,
    ),
  ),
  later(
    (win) => win.languagePickerDlg,
    async () => (await import("./LanguagePickerDlg.ui.tsx")).LanguagePicker,
  ),
];
