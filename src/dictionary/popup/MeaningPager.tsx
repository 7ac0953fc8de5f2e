import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { useMemo } from "react";
import { PanResponder, ScrollView, StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { dictionaryStrings } from "../dictionaryStrings";
import type { PopupPartProps } from "./PopupPartProps";

const SWIPE = 24;

/** One meaning at a time. Swiping, or the arrows, lead to the others. */
export const MeaningPager = observer(function MeaningPager(props: PopupPartProps) {
  const { colors, observableScreen, screenDelegate } = props;
  const { shownDefinitions, indexSelectedDef, selectedDef, definitions, translateState } = observableScreen;
  const { selectDef, getTranslatedDef } = screenDelegate;
  const swipe = useMemo(
    () =>
      PanResponder.create({
        onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > Math.abs(dy) * 2 && Math.abs(dx) > 8,
        onPanResponderRelease: (_, { dx }) => {
          const index = observableScreen.indexSelectedDef + (dx < 0 ? 1 : -1);
          if (Math.abs(dx) > SWIPE && observableScreen.shownDefinitions[index]) selectDef(index);
        },
      }),
    [observableScreen, selectDef],
  );
  if (!selectedDef) return null;
  const { type, definition, example, isNative } = selectedDef;
  // What the word means in its own language stands below its translation.
  const note = isNative ? definitions.find((other) => other.type === type)?.definition : example;
  const translated = translateState ? getTranslatedDef(definition) : undefined;
  const arrow = (icon: "chevron-left" | "chevron-right", step: number, label: string) => {
    const isOff = !shownDefinitions[indexSelectedDef + step];
    return (
      <Touchable
        aria-label={label}
        disabled={isOff}
        style={[styles.arrow, isOff ? styles.off : undefined]}
        onPress={() => selectDef(indexSelectedDef + step)}
      >
        <Feather name={icon} size={18} color={colors.example} />
      </Touchable>
    );
  };
  return (
    <View {...swipe.panHandlers} style={styles.pager}>
      <ScrollView key={indexSelectedDef} style={styles.texts} contentContainerStyle={styles.content}>
        <View style={styles.meaning}>
          {type ? (
            <DefaultText
              kind="small"
              style={[styles.type, { backgroundColor: colors.footerBGColor, color: colors.example }]}
            >
              {type}
            </DefaultText>
          ) : null}
          <DefaultText
            testID="LOOKUP_MEANING"
            kind={isNative ? "heading" : "name"}
            style={[styles.definition, { color: colors.definition }]}
          >
            {translated ?? definition}
          </DefaultText>
        </View>
        {note ? (
          <DefaultText kind="translation" style={{ color: colors.example }}>
            {note}
          </DefaultText>
        ) : null}
      </ScrollView>
      {shownDefinitions.length > 1 || !isNative ? (
        <View style={styles.places}>
          {isNative ? null : (
            <Touchable
              testID="TRANSLATE_DEFINITION_BTN"
              style={styles.translate}
              onPress={screenDelegate.translateDefinition}
            >
              <DefaultText kind="small" style={{ color: colors.iconFooterColor }}>
                {translateState ? strings.sourceText : strings.Translate}
              </DefaultText>
            </Touchable>
          )}
          {arrow("chevron-left", -1, dictionaryStrings.previousMeaning)}
          <DefaultText kind="small" style={{ color: colors.example }}>
            {`${indexSelectedDef + 1} / ${shownDefinitions.length}`}
          </DefaultText>
          {arrow("chevron-right", 1, dictionaryStrings.nextMeaning)}
        </View>
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  pager: { flex: 1, userSelect: "none" },
  texts: { flex: 1 },
  content: { gap: 4, paddingHorizontal: 16 },
  meaning: { flexDirection: "row", alignItems: "flex-start", gap: 8 },
  type: { marginTop: 4, borderRadius: 6, overflow: "hidden", paddingHorizontal: 8, paddingVertical: 2 },
  definition: { flex: 1 },
  places: { height: 28, flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 8 },
  translate: { position: "absolute", left: 16, height: 28, justifyContent: "center", borderRadius: 8 },
  arrow: { width: 32, height: 28, borderRadius: 14, alignItems: "center", justifyContent: "center" },
  off: { opacity: 0.3 },
});
