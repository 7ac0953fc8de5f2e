import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { gameViewStrings } from "../stage/gameViewStrings";
import { stage } from "../stage/stage";

/** Tells of an answer that is not right whether it is at least how the term begins. */
export const WrongAnswerNote = ({ isPartial }: { isPartial: boolean }) => (
  <DefaultText
    testID={isPartial ? "ANSWER_IS_PARTIALLY_CORRECT" : "ANSWER_IS_INCORRECT"}
    aria-live="polite"
    style={{ color: stage.text, textAlign: "center" }}
  >
    {isPartial ? gameViewStrings.almost : gameViewStrings.notQuite}
  </DefaultText>
);
