/*
 * Turns the kind of a dialog button into the function that styles it. The factories fix color and
 * corner up front and return a function that takes theme and layout later. `dressButtons` picks
 * one by the button's `type`, unless the button brings `styles` of its own, and treats a button
 * with neither as `save`.
 */
import { ButtonSize } from "@/core/enums/ButtonSize";
import { Theme } from "@/core/enums/Theme";
import { corners } from "@/core/theme/measures";
import { roundedCornerButtonStyles } from "../controls/RoundedCornerButtonStyles";
import { textButtonStyles } from "../controls/TextButtonStyles";
import type { DialogButtonRecord } from "../dialogs/records/DialogButtonRecord";
import { getPalette } from "../styles/getPalette";
import { paint } from "../styles/paint";

type Styles = NonNullable<DialogButtonRecord["styles"]>;

/**
 * Read once from the dark palette, so the same text and outline colors are passed on whatever
 * theme is in use.
 */
const dark = getPalette(Theme.DARK);

const createSolid =
  (color: string, corner: number): Styles =>
  (theme, layout) =>
    roundedCornerButtonStyles.getSolidBackgroundStyles(
      ButtonSize.NORMAL,
      corner,
      color,
      dark.text,
      theme,
      layout,
    );

/**
 * Takes no color, unlike `createSolid`, because all outlines share the one from the dark palette.
 */
const createOutline =
  (corner: number): Styles =>
  (theme, layout) =>
    roundedCornerButtonStyles.getOutlineStyles(ButtonSize.NORMAL, corner, dark.note, theme, layout);

/** The answer that a dialog recommends. */
export const solidDialogButton = createSolid(paint.accent, corners.dialog);

/**
 * Shares its corner with `solidDialogButton`, so that the two match in one dialog.
 */
export const outlineDialogButton = createOutline(corners.dialog);

/**
 * Needs no factory, as it has neither a corner nor a color to fix.
 */
export const textDialogButton: Styles = (theme, layout) =>
  textButtonStyles.getNormalStyles(ButtonSize.NORMAL, layout, theme);

/** As round as the answers of a question, which such a dialog often follows. */
const stylesByType: Partial<Record<NonNullable<DialogButtonRecord["type"]>, Styles>> = {
  cancel: createOutline(corners.cover),
  border: createOutline(corners.cover),
  save: createSolid(paint.accent, corners.cover),
  delete: createSolid(paint.wrong, corners.cover),
  text: textDialogButton,
};

/** Dresses buttons that only name their kind. */
export const dressButtons = (buttonList: readonly DialogButtonRecord[] = []): DialogButtonRecord[] =>
  buttonList.map((button) => ({
    ...button,
    styles: button.styles ?? stylesByType[button.type ?? "save"],
  }));
