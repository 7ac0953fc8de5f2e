import { config } from "@/core/config/config";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { corners } from "@/core/theme/measures";
import { roundedCornerButtonStyles } from "../controls/RoundedCornerButtonStyles";
import { textButtonStyles } from "../controls/TextButtonStyles";
import type { DialogButtonRecord } from "../dialogs/records/DialogButtonRecord";

type Styles = NonNullable<DialogButtonRecord["styles"]>;

const { dark, secondaryLilac, failRed } = config.styles;

const createSolid =
  (color: string, corner: number): Styles =>
  (theme, layout) =>
    roundedCornerButtonStyles.getSolidBackgroundStyles(
      ButtonSize.NORMAL,
      corner,
      color,
      dark.highEmphasis,
      theme,
      layout,
    );

const createOutline =
  (corner: number): Styles =>
  (theme, layout) =>
    roundedCornerButtonStyles.getOutlineStyles(ButtonSize.NORMAL, corner, dark.mediumEmphasis, theme, layout);

/** The answer that a dialog recommends. */
export const solidDialogButton = createSolid(secondaryLilac, corners.dialog);

export const outlineDialogButton = createOutline(corners.dialog);

export const textDialogButton: Styles = (theme, layout) =>
  textButtonStyles.getNormalStyles(ButtonSize.NORMAL, layout, theme);

/** As round as the answers of a question, which such a dialog often follows. */
const stylesByType: Partial<Record<NonNullable<DialogButtonRecord["type"]>, Styles>> = {
  cancel: createOutline(corners.cover),
  border: createOutline(corners.cover),
  save: createSolid(secondaryLilac, corners.cover),
  delete: createSolid(failRed, corners.cover),
  text: textDialogButton,
};

/** Dresses buttons that only name their kind. */
export const dressButtons = (buttonList: readonly DialogButtonRecord[] = []): DialogButtonRecord[] =>
  buttonList.map((button) => ({
    ...button,
    styles: button.styles ?? stylesByType[button.type ?? "save"],
  }));
