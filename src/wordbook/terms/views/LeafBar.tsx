import { StyleSheet, View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { Button } from "@/ui-framework/controls/Button";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { termStrings } from "../termStrings";

interface Props {
  theme: Theme;
  /** Absent at the first and the last term. */
  showPrevious?: () => void;
  showNext?: () => void;
}

/** Leads from one term of a list to the next. */
export function LeafBar({ theme, showPrevious, showNext }: Props) {
  const { surface, hairline } = getPalette(theme);
  return (
    <View style={[styles.bar, { backgroundColor: surface, borderTopColor: hairline }]}>
      {showPrevious ? (
        <Button
          testID="PREVIOUS_BTN"
          theme={theme}
          kind="text"
          icon="chevron-left"
          text={termStrings.previous}
          onPress={showPrevious}
        />
      ) : (
        <View />
      )}
      {showNext ? (
        <Button
          testID="NEXT_BTN"
          theme={theme}
          kind="text"
          icon="chevron-right"
          iconPosition="right"
          text={termStrings.next}
          onPress={showNext}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    justifyContent: "space-between",
    borderTopWidth: StyleSheet.hairlineWidth,
    paddingHorizontal: 8,
    paddingVertical: 6,
  },
});
