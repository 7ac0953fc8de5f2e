/*
 * Draws the card of one term: the word, its meaning, and a GradeLine for each skill that was
 * graded. The saved term is wrapped in an ObservableVocabulary, which supplies the displayed texts
 * and is also what a press on the word hands to editVocab. Long meanings are folded by
 * SeeMoreText, which keeps its own open state.
 */
import { useMemo, useState } from "react";
import { type StyleProp, StyleSheet, type TextStyle, View } from "react-native";
import { get } from "@/core/config/remoteSettings";
import { strings } from "@/core/strings/strings";
import { corners } from "@/core/theme/measures";
import { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { GradeLine, type SkillGrade } from "./GradeLine";

interface SeeMoreTextProps {
  text: string | undefined;
  style?: StyleProp<TextStyle>;
}

/** A text that is folded while it is long. */
function SeeMoreText({ text = "", style }: SeeMoreTextProps) {
  const { accentText } = usePalette();
  const [isOpen, setIsOpen] = useState(false);
  // Goes by characters, not by lines. If the setting is missing or 0, the limit is 100: a text of
  // 100 characters is shown without a button, one of 101 is folded to 3 lines.
  const isLong = text.length > (get("maxLenShowMore") || 100);
  return (
    <>
      <DefaultText kind="note" numberOfLines={isLong && !isOpen ? 3 : 30} style={style}>
        {text}
      </DefaultText>
      {isLong ? (
        <DefaultText
          kind="note"
          role="button"
          suppressHighlighting
          style={{ color: accentText }}
          onPress={() => setIsOpen(!isOpen)}
        >
          {isOpen ? strings.SeeLess : strings.SeeMore}
        </DefaultText>
      ) : null}
    </>
  );
}

interface Props {
  term: SavedTerm;
  /** One for each skill that the play trained. */
  grades: readonly SkillGrade[];
  /**
   * Affects only the colour of the border.
   */
  isSelected?: boolean;
  isArchived: boolean;
  /** Shows all about the term. */
  editVocab?(vocabulary: ObservableVocabulary): void;
}

/** A term of a play: the grades it got, and what they do to it. */
export function GradeItem({ term, grades, isSelected = false, isArchived, editVocab }: Props) {
  const { surface, text, secondaryText } = usePalette();
  // Wrapped anew only when another term object comes in, so other renders keep the same instance.
  const vocabulary = useMemo(() => new ObservableVocabulary(term), [term]);
  const { vocabularyTerm, definitions } = vocabulary;
  // The first definition with a meaning that is not empty: "" followed by "to run" gives "to run".
  // If there is none, SeeMoreText gets undefined and shows an empty text.
  const meaning = definitions.find(({ plainMeaning }) => plainMeaning)?.plainMeaning;
  // Without editVocab the word cannot be pressed. Lines are keyed by skill, with "" for a grade
  // that names none, so a list may hold at most one of those.
  return (
    <View style={[styles.card, { backgroundColor: surface }, isSelected ? styles.selected : undefined]}>
      <Touchable
        disabled={!editVocab}
        pressedColor="transparent"
        style={styles.word}
        onPress={() => editVocab?.(vocabulary)}
      >
        <DefaultText kind="listTitle" style={{ color: text }}>
          {vocabularyTerm}
        </DefaultText>
      </Touchable>
      <SeeMoreText text={meaning} style={{ color: secondaryText }} />
      {grades.map((skillGrade) => (
        <GradeLine
          key={skillGrade.skill ?? ""}
          {...skillGrade}
          name={vocabularyTerm}
          text={term.vocabularyText}
          isArchived={isArchived}
        />
      ))}
    </View>
  );
}

/**
 * The card has its border even when not selected, only transparent, so that selecting it does not
 * shift the content by 2 points.
 */
const styles = StyleSheet.create({
  // Its reach lies over the meaning.
  word: { zIndex: 1 },
  card: {
    gap: 4,
    borderRadius: corners.card,
    borderWidth: 2,
    borderColor: "transparent",
    padding: 14,
  },
  selected: { borderColor: paint.accent },
});
