import { config } from "@/core/config/config";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { roundedCornerButtonStyles } from "../controls/RoundedCornerButtonStyles";
import { textButtonStyles } from "../controls/TextButtonStyles";
import type { DialogButtonRecord } from "../dialogs/records/DialogButtonRecord";

type Styles = NonNullable<DialogButtonRecord["styles"]>;

const { dark, secondaryLilac, failRed } = config.styles;
const CORNER = 3;

const createSolid =
  (color: string): Styles =>
  (theme, layout) =>
    roundedCornerButtonStyles.getSolidBackgroundStyles(
      ButtonSize.NORMAL,
      CORNER,
      color,
      dark.highEmphasis,
      theme,
      layout,
    );

/** The answer that a dialog recommends. */
export const solidDialogButton = createSolid(secondaryLilac);

export const outlineDialogButton: Styles = (theme, layout) =>
  roundedCornerButtonStyles.getOutlineStyles(ButtonSize.NORMAL, CORNER, dark.mediumEmphasis, theme, layout);

export const textDialogButton: Styles = (theme, layout) =>
  textButtonStyles.getNormalStyles(ButtonSize.NORMAL, layout, theme);

const stylesByType: Partial<Record<NonNullable<DialogButtonRecord["type"]>, Styles>> = {
  cancel: outlineDialogButton,
  border: outlineDialogButton,
  save: solidDialogButton,
  delete: createSolid(failRed),
  text: textDialogButton,
};

/** Dresses buttons that only name their kind. */
export const dressButtons = (buttonList: readonly DialogButtonRecord[] = []): DialogButtonRecord[] =>
  buttonList.map((button) => ({
    ...button,
    styles: button.styles ?? stylesByType[button.type ?? "save"],
  }));
