/*
 * Lays out the answers of a choice dialog in a row or a column and styles each by its type. The
 * type is used to build the names of two style entries, one for the box and one for the label,
 * which the colour function below supplies for both themes. A button without a type keeps a
 * transparent border and the plain text colour.
 */
import { View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { corners } from "@/core/theme/measures";
import { DefaultText } from "../../controls/DefaultText";
import { Touchable } from "../../controls/Touchable";
import { defineStyleSheet } from "../../styles/defineStyleSheet";
import { getPalette } from "../../styles/getPalette";
import type { Layout } from "../../styles/Layout";
import { paint } from "../../styles/paint";
import { useTheme } from "../../styles/ThemeContext";
import type { DialogButtonRecord } from "../records/DialogButtonRecord";

interface Props {
  screenLayout: Layout;
  buttonList: readonly DialogButtonRecord[];
  verticalBtn?: boolean;
}

/** Buttons that look like what they do. */
export function ChoiceDialogButtonList({ screenLayout, buttonList, verticalBtn = false }: Props) {
  const theme = useTheme();
  // An empty list draws nothing, which also saves its top margin. The check follows the theme hook
  // because hooks may not be skipped between renders.
  if (buttonList.length === 0) return null;
  const styles = choiceDialogButtonListResponsiveStyles.compile(screenLayout, theme);
  return (
    <View style={[styles.button_list_container, verticalBtn ? styles.verticalBtn : undefined]}>
      {buttonList.map(({ type, color, ...button }, index) => {
        // A record's own colour counts for two types only. Given green, a `cancel` button gets a
        // green border and label, a `text` button a green label, and a `save` button stays as it
        // is.
        const border = color && type === "cancel" ? { borderColor: color } : undefined;
        const label = color && (type === "cancel" || type === "text") ? { color } : undefined;
        return (
          <Touchable
            key={button.testID ?? index}
            testID={button.testID}
            shrinks
            disabled={button.disabled}
            style={[
              styles.button_container,
              type ? styles[`${type}_button`] : undefined,
              border,
              verticalBtn ? styles.btnVertical : undefined,
            ]}
            onPress={() => button.onPress?.()}
          >
            <DefaultText
              style={[
                styles.text,
                button.styles?.(theme, screenLayout).textStyle,
                type ? styles[`${type}_text`] : undefined,
                label,
              ]}
            >
              {button.text}
            </DefaultText>
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * Each button type needs a `_button` and a `_text` entry here, since the list looks them up by
 * name. Plain `text` is the base colour of the labels, while `text_button` and `text_text` belong
 * to the type called `text`.
 */
const createColors = ({
  accentText,
  secondaryText,
  outline,
  quiet,
  text,
}: ReturnType<typeof getPalette>) => ({
  text: { color: text },
  cancel_button: { borderColor: outline },
  cancel_text: { color: secondaryText },
  delete_button: { backgroundColor: paint.wrong, borderColor: paint.wrong },
  delete_text: { color: paint.white },
  save_button: { backgroundColor: paint.accent, borderColor: paint.accent },
  save_text: { color: paint.white },
  border_button: { borderColor: accentText },
  border_text: { color: accentText },
  text_button: { borderColor: quiet, backgroundColor: quiet },
  text_text: { color: accentText },
});

/**
 * In a row the buttons start from a zero basis and grow alike, so their widths do not depend on
 * their labels. In a column that basis would apply to the height, so `btnVertical` sets it back to
 * the content.
 */
const choiceDialogButtonListResponsiveStyles = defineStyleSheet({
  baseStyles: (scale) => ({
    button_list_container: {
      alignSelf: "stretch",
      flexDirection: "row",
      gap: scale(12),
      marginTop: scale(24),
    },
    verticalBtn: { flexDirection: "column" },
    button_container: {
      flexGrow: 1,
      flexBasis: 0,
      minHeight: scale(44),
      alignItems: "center",
      justifyContent: "center",
      borderWidth: 1.5,
      borderColor: "transparent",
      borderRadius: corners.cover,
      paddingHorizontal: scale(12),
      paddingVertical: scale(8),
    },
    btnVertical: { flexGrow: 0, flexBasis: "auto" },
    text: { fontSize: scale(15), lineHeight: scale(20), fontWeight: "600", textAlign: "center" },
  }),
  // `Theme` is imported as a type only, so its members cannot be read at run time here. The cast
  // strings must match the enum's values.
  lightStyles: () => createColors(getPalette("light" as Theme)),
  darkStyles: () => createColors(getPalette("dark" as Theme)),
});
