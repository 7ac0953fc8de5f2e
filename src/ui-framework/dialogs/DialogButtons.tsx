import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { Theme } from "@/core/enums/Theme";
import { corners } from "@/core/theme/measures";
import { ScreenSize } from "@/core/theme/ScreenSize";
import type { ButtonStyles } from "../controls/ButtonStyles";
import { DefaultButton } from "../controls/DefaultButton";
import { roundedCornerButtonStyles } from "../controls/RoundedCornerButtonStyles";
import { textButtonStyles } from "../controls/TextButtonStyles";
import { defineStyleSheet } from "../styles/defineStyleSheet";
import { getPalette, type Palette } from "../styles/getPalette";
import type { Layout } from "../styles/Layout";
import { paint } from "../styles/paint";
import { usePalette, useTheme } from "../styles/ThemeContext";
import type { DialogButtonRecord } from "./records/DialogButtonRecord";

/** A message, a question with its answers, or something to know with its answers below each other. */
export type DialogKind = "message" | "choice" | "notice";

interface Props {
  kind: DialogKind;
  screenLayout: Layout;
  buttonList: readonly DialogButtonRecord[];
  /** Below each other instead of in a row. */
  verticalBtn: boolean;
  isRound?: boolean;
}

/** The buttons of a dialog look like what they do. */
export function DialogButtons({ kind, screenLayout, buttonList, verticalBtn, isRound }: Props) {
  const theme = useTheme();
  const palette = usePalette();
  const sheet = dialogButtonsSheet.compile(screenLayout, theme);
  if (kind === "message") {
    if (buttonList.length === 0) return <View style={sheet.end} />;
    return (
      <View style={sheet.below}>
        <View style={verticalBtn ? sheet.column : sheet.row}>
          {buttonList.map(({ type = "save", ...button }, index) => {
            const look = getMessageButton(
              type,
              isRound ? corners.cover : corners.dialog,
              theme,
              screenLayout,
            );
            const own = verticalBtn ? sheet.wide : sheet.narrow;
            return (
              <View key={button.testID ?? index} style={verticalBtn ? sheet.line : sheet.share}>
                <DefaultButton
                  {...button}
                  numberOfLines={2}
                  styles={{ ...look, buttonStyle: { ...look.buttonStyle, ...own } }}
                />
              </View>
            );
          })}
        </View>
      </View>
    );
  }
  if (buttonList.length === 0) return null;
  if (kind === "notice")
    return (
      <View style={sheet.rows}>
        {buttonList.map(({ type, ...button }, index) => (
          <DefaultButton
            key={button.testID ?? index}
            {...button}
            styles={{
              buttonStyle: { ...sheet.noticeButton, borderTopColor: palette.outline },
              textStyle: { ...sheet.noticeText, color: palette.accentText },
            }}
          />
        ))}
      </View>
    );
  return (
    <View style={[sheet.choices, verticalBtn ? styles.column : undefined]}>
      {buttonList.map(({ type, ...button }, index) => {
        const { color, ...ground } = getChoiceColors(type, palette);
        return (
          <DefaultButton
            key={button.testID ?? index}
            {...button}
            styles={{
              buttonStyle: { ...sheet.choiceButton, ...ground, ...(verticalBtn && styles.ownHeight) },
              textStyle: { ...sheet.choiceText, color },
            }}
          />
        );
      })}
    </View>
  );
}

type ButtonType = NonNullable<DialogButtonRecord["type"]>;

const dark = getPalette(Theme.DARK);

function getMessageButton(type: ButtonType, corner: number, theme: Theme, layout: Layout): ButtonStyles {
  const size = ButtonSize.NORMAL;
  if (type === "text") return textButtonStyles.getNormalStyles(size, layout, theme);
  if (type === "cancel" || type === "border")
    return roundedCornerButtonStyles.getOutlineStyles(size, corner, dark.note, theme, layout);
  const color = type === "delete" ? paint.wrong : paint.accent;
  return roundedCornerButtonStyles.getSolidBackgroundStyles(size, corner, color, dark.text, theme, layout);
}

function getChoiceColors(type: ButtonType | undefined, palette: Palette) {
  switch (type) {
    case "save":
      return { backgroundColor: paint.accent, borderColor: paint.accent, color: paint.white };
    case "delete":
      return { backgroundColor: paint.wrong, borderColor: paint.wrong, color: paint.white };
    case "cancel":
      return { borderColor: palette.outline, color: palette.secondaryText };
    case "border":
      return { borderColor: palette.accentText, color: palette.accentText };
    case "text":
      return { backgroundColor: palette.quiet, borderColor: palette.quiet, color: palette.accentText };
    default:
      return { color: palette.text };
  }
}

const styles = StyleSheet.create({
  column: { flexDirection: "column" },
  ownHeight: { flexGrow: 0, flexBasis: "auto" },
});

const dialogButtonsSheet = defineStyleSheet({
  baseStyles: (scale) => ({
    below: { alignSelf: "stretch", paddingTop: ScreenSize.responsiveFontSize(24) },
    end: { height: scale(12) },
    row: { flexDirection: "row", alignItems: "center", marginBottom: scale(12) },
    column: { alignItems: "center" },
    share: { flex: 1, paddingHorizontal: scale(8) },
    line: { alignSelf: "stretch", alignItems: "center" },
    // Its share of the row makes it wide enough; the label needs the room.
    narrow: { paddingHorizontal: 8 },
    wide: { marginVertical: scale(12), minWidth: "80%" },
    rows: { alignSelf: "stretch", marginTop: scale(8) },
    noticeButton: { borderTopWidth: StyleSheet.hairlineWidth, paddingVertical: scale(13) },
    noticeText: { fontSize: scale(16), lineHeight: scale(20), fontWeight: "600" },
    choices: { alignSelf: "stretch", flexDirection: "row", gap: scale(12), marginTop: scale(24) },
    choiceButton: {
      flexGrow: 1,
      flexBasis: 0,
      minHeight: scale(44),
      borderWidth: 1.5,
      borderColor: "transparent",
      borderRadius: corners.cover,
      paddingHorizontal: scale(12),
      paddingVertical: scale(8),
    },
    choiceText: { fontSize: scale(15), lineHeight: scale(20), fontWeight: "600" },
  }),
});
