import { StyleSheet, type TextStyle } from "react-native";
import { compareText } from "@/core/text/compareText";
import { typography } from "@/core/theme/typography";
import { getLearnedLanguage } from "@/state/set/getLearnedLanguage";
import { WordsText } from "@/ui-framework/controls/WordsText";
import { paint } from "@/ui-framework/styles/paint";
import { getPossibleBases } from "../getPossibleBases";
import { useShowGlobalTrans } from "./useShowGlobalTrans";

interface Props {
  text: string;
  /** Marked yellow wherever it, or a form of it, stands in the text. */
  word?: string;
  /** The whole text, where this is a piece of it. */
  context?: string;
  /** Where it is not the one that is learned. */
  languageCode?: string;
  kind?: "body" | "name" | "translation" | "note";
  style?: TextStyle;
}

const isFormOf = (form: string, word: string): boolean =>
  [form, ...getPossibleBases(form.toLowerCase())].some((base) => compareText(base, word));

/** A text in which every word can be looked up by touching it. */
export function LookupText({ text, word = "", context, languageCode, kind = "body", style }: Props) {
  const showGlobalTrans = useShowGlobalTrans();
  return (
    <WordsText
      text={text}
      language={languageCode ?? getLearnedLanguage()}
      kind={kind}
      style={style}
      getWordStyle={(cut) => (word !== "" && isFormOf(cut.word, word) ? styles.marked : undefined)}
      onWord={({ word: content, index }, { nativeEvent: { pageX: x, pageY: y } }) =>
        showGlobalTrans({
          content,
          context: context ?? text,
          index: context === undefined ? index : undefined,
          languageCode,
          x,
          y,
          charHeight: typography[kind].lineHeight,
        })
      }
    />
  );
}

const styles = StyleSheet.create({
  marked: { backgroundColor: paint.marker, color: paint.ink, fontWeight: "700" },
});
