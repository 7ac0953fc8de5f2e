/*
 * Lays out dialog buttons in a row or a column, each inside a wrapper of its own. The wrapper
 * takes part in the layout of the list, while the button within carries the look. Styles from the
 * record are asked for with the current theme and layout, then merged with those of the list, and
 * the order of merging decides which side wins.
 */
import { View } from "react-native";
import { Theme } from "@/core/enums/Theme";
import { DefaultButton } from "../../controls/DefaultButton";
import { defineStyleSheet } from "../../styles/defineStyleSheet";
import { getPalette } from "../../styles/getPalette";
import type { Layout } from "../../styles/Layout";
import { paint } from "../../styles/paint";
import { useTheme } from "../../styles/ThemeContext";
import type { DialogButtonRecord } from "../records/DialogButtonRecord";

interface Props {
  screenLayout: Layout;
  buttonList?: readonly DialogButtonRecord[];
  verticalBtn?: boolean;
}

/** The buttons of a dialog. The `flex` of a button's own style is its share of the row. */
export function LightBoxButtonList({ screenLayout, buttonList = [], verticalBtn = false }: Props) {
  const theme = useTheme();
  // Covers both a missing list and an empty one, after the theme hook has run.
  if (buttonList.length === 0) return null;
  const styles = lightBoxButtonListResponsiveStyles.compile(screenLayout, theme);
  return (
    <View style={verticalBtn ? styles.button_list_container_vertical : styles.button_list_container}>
      {buttonList.map((record, index) => {
        const own = record.styles?.(theme, screenLayout) ?? {};
        // The `flex` has to move to the wrapper, because that is the child of the row; on the
        // button it would not change the split. A button with 2 beside one without gets two of
        // three shares of the free room. A 0 counts as not set, and the wrapper keeps its 1.
        const { flex, ...buttonStyle } = own.buttonStyle ?? {};
        // Merged last into the text style, so it beats a colour from the record's own `textStyle`.
        const { color } = record;
        return (
          <View
            key={record.testID ?? index}
            style={[
              verticalBtn ? styles.button_container_vertical : styles.button_container,
              flex ? { flex } : undefined,
            ]}
          >
            <DefaultButton
              {...record}
              numberOfLines={record.numberOfLines ?? 2}
              styles={{
                ...own,
                buttonStyle: verticalBtn
                  ? { ...styles.button_Style_vertical, ...buttonStyle }
                  : // Its share of the row makes it wide enough; the label needs the room.
                    { ...buttonStyle, paddingHorizontal: 8 },
                textStyle: {
                  ...(verticalBtn && styles.text_Style_vertical),
                  ...own.textStyle,
                  ...(color && { color }),
                },
              }}
            />
          </View>
        );
      })}
    </View>
  );
}

const dark = getPalette(Theme.DARK);

/**
 * In a column the record's button style is spread over `button_Style_vertical`, so its own margin,
 * width or border colour replaces the one given here. In a row this entry is not used at all.
 */
const lightBoxButtonListResponsiveStyles = defineStyleSheet({
  baseStyles: (scale) => ({
    button_list_container: {
      alignSelf: "stretch",
      flexDirection: "row",
      alignItems: "center",
      justifyContent: "space-around",
      marginBottom: scale(12),
    },
    button_list_container_vertical: { alignItems: "center" },
    button_container: { flex: 1, paddingHorizontal: scale(8) },
    // As wide as the dialog, for the button takes its share of it.
    button_container_vertical: {
      alignSelf: "stretch",
      alignItems: "center",
      backgroundColor: "transparent",
    },
    button_Style_vertical: { marginVertical: scale(12), minWidth: "80%" },
    text_Style_vertical: { textAlign: "center" },
  }),
  lightStyles: () => ({ button_Style_vertical: { borderColor: paint.faintLine } }),
  darkStyles: () => ({ button_Style_vertical: { borderColor: dark.note } }),
});
