/*
 * Draws one row of a term list, a word or a clip, with the searched text marked in its name and
 * meanings. Normally a tap opens the term, and buttons beside it speak the word and open its menu.
 * In selection mode the same row acts as a checkbox and the buttons are gone. Mode and selection
 * come from the list's state; actions go back through the callbacks in the props, except speech,
 * which goes to the speaker.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { formatString } from "@/core/strings/formatString";
import { joinMeanings } from "@/core/text/joinSenses";
import { typography } from "@/core/theme/typography";
import type { TermSpeaker } from "@/state/speech/TermSpeaker";
import type { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import { readVideoFacts } from "@/state/video/readVideoFacts";
import { ChoiceMark } from "@/ui-framework/controls/ChoiceMark";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { TermDetailPronunciation } from "../../terms/views/TermDetailPronunciation";
import { categoryStrings } from "../categoryStrings";
import { ExampleHighLight } from "./ExampleHighLight";
import type { ObservableVocabularyListState } from "./ObservableVocabularyListState";

export interface VocabularyItemActions {
  showVocabularyDetail(vocabulary: ObservableVocabulary): void;
  showVocabularyActionMenu(vocabulary: ObservableVocabulary): void;
  toggleSelection(vocabularyId: string): void;
}

interface Props extends VocabularyItemActions {
  /** A word that is alone in its row is no wider than the others. */
  maxWidth: `${number}%`;
  /** Absent for clips: a tap plays them. */
  speaker?: TermSpeaker;
  /** Of the words. */
  language?: string;
  vocabulary: ObservableVocabulary;
  state: Pick<ObservableVocabularyListState, "isSelectionModeOn" | "selection">;
  textSearch?: string;
}

/** A term of a list: the word and its meanings. */
export const VocabularyItem = observer(function VocabularyItem(props: Props) {
  const { vocabulary, textSearch, speaker, showVocabularyDetail, toggleSelection } = props;
  const { vocabularyId, vocabularyTerm, definitions, vocabularyText, vocabularyExtraFields } = vocabulary;
  // The term of a clip is only its id.
  const clip = vocabularyExtraFields.videoId.length > 0 ? readVideoFacts(vocabularyText) : undefined;
  // A clip without a title falls back to its id, so the row and the label of its menu button still
  // have a name.
  const name = clip?.title || vocabularyTerm;
  const palette = usePalette();
  const isSelecting = props.state.isSelectionModeOn.get();
  // Outside selection mode the map is not read. Within it, MobX tracks "has" by key, so selecting
  // one term redraws its own row and not the others.
  const isSelected = isSelecting && props.state.selection.has(vocabularyId);
  // A long press calls this in both modes, a tap only while selecting.
  const toggle = () => toggleSelection(vocabularyId);
  // A clip shows one line of its own where a word has its definitions. Empty entries are filtered
  // out below, before the rest are joined.
  const meanings = clip ? [clip.firstLine] : definitions.map(({ plainMeaning }) => plainMeaning);
  // The test ID ends in the term, not in a clip's title: "run" gives
  // VIEW_DETAIL_BTN_BY_VOCABULARY_TERM_run, and while selecting one of these two prefixes, by
  // whether a tap would select or unselect it.
  const selectId = isSelected ? "UNSELECT_BTN_BY_VOCABULARY_TERM" : "SELECT_BTN_BY_VOCABULARY_TERM";
  return (
    <View
      style={[
        styles.row,
        { maxWidth: props.maxWidth },
        { backgroundColor: isSelected ? palette.tint : palette.surface, borderBottomColor: palette.hairline },
      ]}
    >
      <Touchable
        testID={`${isSelecting ? selectId : "VIEW_DETAIL_BTN_BY_VOCABULARY_TERM"}_${vocabularyTerm}`}
        role={isSelecting ? "checkbox" : "button"}
        aria-checked={isSelecting ? isSelected : undefined}
        pressedColor={palette.quiet}
        style={[styles.main, isSelecting ? styles.selecting : undefined]}
        onPress={isSelecting ? toggle : () => showVocabularyDetail(vocabulary)}
        onLongPress={toggle}
      >
        <View style={styles.texts}>
          <View style={styles.term}>
            <ExampleHighLight
              text={name}
              textSearch={textSearch}
              // A long word is broken before it runs under the buttons.
              styleText={{ ...typography.name, color: palette.text, flexShrink: 1, minWidth: 0 }}
            />
            {vocabulary.vocabularyStatus === VocabularyStatus.STARED ? (
              <Feather name="star" size={14} color={paint.orange} />
            ) : null}
          </View>
          <ExampleHighLight
            text={joinMeanings(meanings.filter(Boolean))}
            textSearch={textSearch}
            numberOfLines={2}
            styleText={{ ...typography.translation, color: palette.secondaryText }}
          />
        </View>
        {isSelecting ? <ChoiceMark role="checkbox" isSelected={isSelected} /> : null}
      </Touchable>
      {isSelecting || !speaker ? null : (
        <TermDetailPronunciation
          speaker={speaker}
          speakKey={vocabularyId}
          onPress={() => speaker.speakTerm(vocabulary, props.language ?? "")}
        />
      )}
      {isSelecting ? null : (
        <IconButton
          testID={`SHOW_ACTION_MENU_BTN_BY_VOCABULARY_TERM_${vocabularyTerm}`}
          icon="more-vertical"
          label={formatString(categoryStrings.optionsOf, name)}
          onPress={() => props.showVocabularyActionMenu(vocabulary)}
        />
      )}
    </View>
  );
});

/**
 * A row grows to fill its line, so in two columns a last odd one would take both; a maxWidth of
 * 50% holds it to its half. The touch area stretches over the full height of the row, which is at
 * least 64. While selecting, the later style replaces the right padding of 8 with 16, to match the
 * left side now that no buttons follow.
 */
const styles = StyleSheet.create({
  row: {
    flex: 1,
    minHeight: 64,
    flexDirection: "row",
    alignItems: "center",
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  main: {
    flex: 1,
    alignSelf: "stretch",
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingVertical: 10,
    paddingLeft: 16,
    paddingRight: 8,
  },
  selecting: { paddingRight: 16 },
  texts: { flex: 1, gap: 2 },
  term: { flexDirection: "row", alignItems: "center", gap: 6 },
});
