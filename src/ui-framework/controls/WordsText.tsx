import { observer } from "mobx-react-lite";
import type { StyleProp, TextStyle } from "react-native";
import { type CutWord, cutWords } from "@/core/text/cutWords";
import type { TextStyleName } from "@/core/theme/typography";
import { access, type WordPress } from "@/platform/access";
import { DefaultText } from "./DefaultText";

interface Props {
  testID?: string;
  text: string;
  /** In which its words are found. */
  language?: string;
  /** Where the text is not simply cut into its words. */
  cuts?: readonly (CutWord & { testID?: string })[];
  kind: TextStyleName;
  style?: StyleProp<TextStyle>;
  /** What sets this word apart from the others. */
  getWordStyle(word: CutWord): StyleProp<TextStyle>;
  onWord(word: CutWord, press: WordPress): void;
}

/** A text of which every word can be chosen: by a touch, by keys, or by a screen reader. */
export const WordsText = observer(function WordsText(props: Props) {
  const { testID, text, language, kind, style, getWordStyle, onWord } = props;
  const cuts: NonNullable<Props["cuts"]> = props.cuts ?? cutWords(text, language);
  const words = cuts.map((cut) => ({
    cut,
    word: cut.word,
    onPress: (press: WordPress) => onWord(cut, press),
  }));
  const textProps = access.useWords(words);
  let end = 0;
  const pieces = words.flatMap(({ cut, onPress }) => {
    const gap = text.slice(end, cut.index);
    end = cut.index + cut.word.length;
    return [
      gap,
      <DefaultText
        key={cut.index}
        testID={cut.testID}
        {...access.wordProps}
        kind={kind}
        suppressHighlighting
        style={[style, getWordStyle(cut)]}
        onPress={onPress}
      >
        {cut.word}
      </DefaultText>,
    ];
  });
  return (
    <DefaultText {...textProps} testID={testID} kind={kind} style={style}>
      {pieces}
      {text.slice(end)}
    </DefaultText>
  );
});
