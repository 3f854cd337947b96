import type { ComponentType } from "react";
import type { CDialog } from "../CDialog.ts";
import { Guarded } from "./Guarded.tsx";

/** A dialog's drawing, while it is shown. */
export const Open = <Dialog extends CDialog>({
  dialog,
  as: Drawing,
}: {
  dialog: Dialog;
  as: ComponentType<{ dialog: Dialog }>;
}) =>
  dialog.shown && (
    <Guarded>
      <Drawing dialog={dialog} />
    </Guarded>
  );
