import { diffChars } from "diff";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { gameViewStrings } from "../stage/gameViewStrings";
import { stage } from "../stage/stage";
import { isBeginningOf } from "./isBeginningOf";

/** Whether all that was typed belongs there: then nothing can be marked in it. */
export const lacksOnly = (text: string, textCorrect: string): boolean =>
  diffChars(text.trim(), textCorrect, { ignoreCase: true }).every(({ removed }) => !removed);

interface Props {
  text: string;
  textCorrect: string;
}

export const getMistakeText = ({ text, textCorrect }: Props): string => {
  if (isBeginningOf(textCorrect, text)) return gameViewStrings.almost;
  return lacksOnly(text, textCorrect) ? gameViewStrings.incomplete : gameViewStrings.notQuite;
};

/** Tells of an answer that is not right whether it is at least a part of the term. */
export const WrongAnswerNote = (props: Props) => (
  <DefaultText
    testID={
      isBeginningOf(props.textCorrect, props.text) ? "ANSWER_IS_PARTIALLY_CORRECT" : "ANSWER_IS_INCORRECT"
    }
    aria-live="polite"
    style={{ color: stage.text, textAlign: "center" }}
  >
    {getMistakeText(props)}
  </DefaultText>
);
