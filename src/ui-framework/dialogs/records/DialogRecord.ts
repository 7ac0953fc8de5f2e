import type { ReactElement } from "react";
import type { PictureSource } from "@/core/theme/PictureSource";
import type { DialogButtonRecord } from "./DialogButtonRecord";

/** What a dialog shows and how it closes. */
export interface DialogRecord {
  testID?: string;
  icon?: PictureSource;
  title?: string | null;
  message?: string;
  /** A second part of the message, in bold. */
  messageBold?: string;
  /** Choice dialogs: in place of the message, for example a text field. */
  mainElem?: ReactElement;
  /** The title comes before the picture. */
  titleFirst?: boolean;
  /** Something is under way. Without buttons or a way to close it, a dialog says so anyhow. */
  isWaiting?: boolean;
  /** Warns that something takes a few minutes. */
  isIconHelp?: boolean;
  /** Offers the dictionary for use without a connection. */
  isDicDownload?: boolean;
  buttonList?: readonly DialogButtonRecord[];
  /** Buttons below each other instead of in a row. */
  verticalBtn?: boolean;
  /** May be closed without a choice. */
  showCloseButton?: boolean;
  /** A touch beside the dialog closes it. */
  closeOnTouchOutside?: boolean;
  onBackgroundPress?(): void;
  /** Runs once the dialog is gone, whatever closed it. */
  onClose?(): void;
  /** For dialogs that only their buttons may answer. */
  hidesCloseButton?: boolean;
}

declare module "../../models/ObservableLightBox" {
  interface LightBoxRecords {
    dialog: DialogRecord;
  }
}
