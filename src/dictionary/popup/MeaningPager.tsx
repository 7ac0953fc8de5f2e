/*
 * Shows the selected meaning with its notes and examples, and leads to the neighbouring ones by
 * swiping. A swipe only asks `screenDelegate` to select another index; the observed selection then
 * changes and the new meaning is drawn. Above the meaning stands either a failure or the base form
 * of the word, and beside it the switch between phrase and word.
 */
import { observer } from "mobx-react-lite";
import { useMemo } from "react";
import { PanResponder, ScrollView, StyleSheet, View } from "react-native";
import { formatString } from "@/core/strings/formatString";
import { getWordClassName } from "@/state/terms/getWordClassName";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Tag } from "@/ui-framework/controls/Tag";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { dictionaryStrings } from "../dictionaryStrings";
import type { PopupPartProps } from "./PopupPartProps";
import { LINE_HEIGHT } from "./placeCard";

/**
 * A swipe must go further than this before it is let go, or the card stays where it is.
 */
const SWIPE = 24;

/** Leads from the phrase that the word belongs to here to the word alone, and back. */
const PhraseSwitch = observer(function PhraseSwitch(props: PopupPartProps) {
  const { colors, observableScreen, screenDelegate } = props;
  const { phrase, isPhrase, word } = observableScreen;
  if (!phrase) return null;
  // Names where the press leads, not what is shown: on the phrase it offers the word alone.
  const text = isPhrase
    ? formatString(dictionaryStrings.wordAlone, word)
    : formatString(dictionaryStrings.inPhrase, phrase.phrase);
  return (
    <Touchable testID="PHRASE_SWITCH" onPress={screenDelegate.switchPhrase}>
      <DefaultText kind="note" numberOfLines={1} style={[styles.line, { color: colors.iconFooterColor }]}>
        {text}
      </DefaultText>
    </Touchable>
  );
});

/** One meaning at a time. Swiping leads to the others. */
export const MeaningPager = observer(function MeaningPager(props: PopupPartProps) {
  const { colors, observableScreen, screenDelegate } = props;
  const { selectedDef, baseWord } = observableScreen;
  const { selectDef } = screenDelegate;
  // The responder holds the state of a running gesture, so it must outlive a new render. The index
  // and the list are read from the screen only on release, so the kept handlers do not work with
  // old values.
  const swipe = useMemo(
    () =>
      PanResponder.create({
        // Only clearly sideways moves are taken, the others are left to the scrolling: 30 across
        // and 10 down is a swipe, 30 across and 20 down is not.
        onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > Math.abs(dy) * 2 && Math.abs(dx) > 8,
        onPanResponderRelease: (_, { dx }) => {
          // A move to the left leads to the next meaning, one to the right to the previous.
          const index = observableScreen.indexSelectedDef + (dx < 0 ? 1 : -1);
          // Before the first and after the last there is no entry, so a swipe there does nothing
          // and does not wrap round.
          if (Math.abs(dx) > SWIPE && observableScreen.shownDefinitions[index]) selectDef(index);
        },
      }),
    [observableScreen, selectDef],
  );
  // Must stay below the hooks, which React needs in the same order at each render.
  if (!selectedDef) return null;
  // `key` goes to the scroll view, which is thereby made anew for a meaning with another key and
  // starts at its top.
  const { key, type, note, example, exampleTranslation, isNative } = selectedDef;
  const { state } = screenDelegate.definitionTranslation;
  // Covers a failed translation of the definition as well as a missing one of the word. Either
  // takes the place of the base form.
  const hasFailed = state === "offline" || state === "failed" || screenDelegate.isTranslationMissing;
  const failure =
    state === "offline" || screenDelegate.isOffline
      ? dictionaryStrings.offlineText
      : dictionaryStrings.failedText;
  // The main text is `screenDelegate.meaning` and not the definition of `selectedDef`; the
  // selection gives the type, the notes and the style.
  return (
    <View {...swipe.panHandlers} style={styles.pager}>
      <ScrollView key={key} tabIndex={0} persistentScrollbar contentContainerStyle={styles.content}>
        <View style={styles.notes}>
          {hasFailed ? (
            <DefaultText
              testID="DEFINITION_FAILURE"
              role="alert"
              kind="note"
              style={[styles.line, { color: colors.iconFooterColor }]}
            >
              {failure}
            </DefaultText>
          ) : baseWord ? (
            <DefaultText
              testID="LOOKUP_HEAD_WORD"
              kind="note"
              style={[styles.line, { color: colors.pronunColor }]}
            >
              {formatString(dictionaryStrings.formOf, baseWord)}
            </DefaultText>
          ) : null}
          <PhraseSwitch {...props} />
        </View>
        <View style={styles.meaning}>
          {type ? (
            <View style={styles.type}>
              <Tag
                text={getWordClassName(type)}
                style={{ backgroundColor: colors.tagGround, color: colors.example }}
              />
            </View>
          ) : null}
          <DefaultText
            testID="LOOKUP_MEANING"
            kind={isNative ? "heading" : "name"}
            style={[styles.definition, isNative ? undefined : styles.line, { color: colors.definition }]}
          >
            {screenDelegate.meaning}
          </DefaultText>
        </View>
        {[note, example, exampleTranslation].map((text) =>
          text ? (
            <DefaultText
              key={text}
              kind="translation"
              style={[styles.line, { color: text === note ? colors.definition : colors.example }]}
            >
              {text}
            </DefaultText>
          ) : null,
        )}
      </ScrollView>
    </View>
  );
});

/**
 * The line height comes from `placeCard`, so both work with the same measure.
 */
const styles = StyleSheet.create({
  pager: { flex: 1 },
  content: { paddingHorizontal: 16 },
  line: { lineHeight: LINE_HEIGHT },
  notes: { flexDirection: "row", flexWrap: "wrap", columnGap: 8 },
  meaning: { flexDirection: "row", alignItems: "flex-start", gap: 8 },
  type: { marginTop: 2 },
  definition: { flex: 1 },
});
