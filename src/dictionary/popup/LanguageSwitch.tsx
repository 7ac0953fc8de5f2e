/*
 * Draws a switch that turns the card between the definitions in the language of the text and the
 * translations. It keeps no state of its own: the side is read from the selected meaning, and a
 * press asks `screenDelegate` for the other one.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { dictionaryStrings } from "../dictionaryStrings";
import type { PopupPartProps } from "./PopupPartProps";

/** Turns the card between the two languages, where the word is explained in both. */
export const LanguageSwitch = observer(function LanguageSwitch(props: PopupPartProps) {
  const { colors, observableScreen, screenDelegate } = props;
  const { selectedDef, definitions, translateDefinitions } = observableScreen;
  // Both sides need at least one meaning, or the press would lead to nothing.
  if (definitions.length === 0 || translateDefinitions.length === 0) return null;
  // Also false while no meaning is selected, so a press then asks for the translation.
  const isTranslated = Boolean(selectedDef?.isNative);
  // The first is shown while the switch is off, the second while it is on.
  const [from, to] = screenDelegate.languages;
  return (
    <Touchable
      testID="LANGUAGE_SWITCH"
      role="switch"
      aria-checked={isTranslated}
      aria-label={dictionaryStrings.nativeMeanings}
      style={[styles.switch, { backgroundColor: colors.footerBGColor }]}
      onPress={isTranslated ? screenDelegate.showEngMean : screenDelegate.showTranslateWord}
    >
      <DefaultText kind="small" style={{ color: colors.iconFooterColor, textTransform: "uppercase" }}>
        {isTranslated ? to : from}
      </DefaultText>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  switch: { minWidth: 44, height: 24, borderRadius: 12, alignItems: "center", justifyContent: "center" },
});
