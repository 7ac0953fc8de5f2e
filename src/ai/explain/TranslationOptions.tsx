/*
 * Draws two buttons that name the source and the target language, and below them a switch for the
 * English meaning. It keeps no state of its own: the codes and the switch's value are read from
 * the delegate at each render, and presses go back to it.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { formatString } from "@/core/strings/formatString";
import { nameLanguage } from "@/core/strings/nameLanguage";
import { strings } from "@/core/strings/strings";
import { Button } from "@/ui-framework/controls/Button";
import { RowCard } from "@/ui-framework/controls/RowCard";
import { SwitchRow } from "@/ui-framework/controls/SwitchRow";
import { aiStrings } from "../aiStrings";
import type { ExplainBlockProps } from "./AiExplainScreenDelegate";

/** Between which languages the explanation is translated, and whether it is shown beside its translation. */
export const TranslationOptions = observer(function TranslationOptions({
  screenDelegate,
}: ExplainBlockProps) {
  // The two buttons differ only in these data. `isSource` tells selectLang which side is being
  // chosen, and testID is also the React key, so the two must stay different.
  const sides = [
    {
      testID: "SOURCE_LANGUAGE_BTN",
      text: aiStrings.fromLanguage,
      code: screenDelegate.getFrom(),
      isSource: true,
    },
    {
      testID: "TARGET_LANGUAGE_BTN",
      text: aiStrings.toLanguage,
      code: screenDelegate.getTo(),
      isSource: false,
    },
  ];
  // The switch is left out while the delegate has no translation, as there is then nothing to show
  // the explanation beside.
  return (
    <View style={styles.options}>
      <View style={styles.languages}>
        {sides.map(({ testID, text, code, isSource }) => (
          <Button
            key={testID}
            testID={testID}
            kind="quiet"
            icon="chevron-down"
            text={formatString(text, nameLanguage(code))}
            onPress={() => screenDelegate.selectLang(isSource)}
          />
        ))}
      </View>
      {screenDelegate.hasTranslation ? (
        <RowCard>
          <SwitchRow
            testID="SHOW_ENGLISH_MEANING"
            leftText={strings.ShowEnglishMeaning}
            value={screenDelegate.showEnglishMeaning}
            onChange={screenDelegate.changeShowEnglishMeaning}
          />
        </RowCard>
      ) : null}
    </View>
  );
});

/**
 * Wrapping lets the second button move to a new row when two long language names do not fit side
 * by side.
 */
const styles = StyleSheet.create({
  options: { gap: 12, marginTop: 12 },
  languages: { flexDirection: "row", flexWrap: "wrap", gap: 8 },
});
