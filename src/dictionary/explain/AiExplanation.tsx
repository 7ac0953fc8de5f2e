import { observer } from "mobx-react-lite";
import { ActivityState } from "@/core/enums/ActivityState";
import type { DictionaryTabProps } from "../sheet/DictionaryTabProps";
import { getSaving } from "../sheet/getSaving";
import { ItemAiExplain } from "./ItemAiExplain";
import { ItemDefAi } from "./ItemDefAi";

/** The way to the AI's explanation, and then the explanation. Nothing on screens that offer none. */
export const AiExplanation = observer(function AiExplanation(props: DictionaryTabProps) {
  const { text, explainDelegate } = props;
  if (!explainDelegate) return null;
  const { explain, exam, state } = explainDelegate.aiExplainItem;
  return explain ? (
    <ItemDefAi
      title={explain}
      def={exam}
      word={text}
      {...getSaving(props, { definition: explain, example: exam })}
    />
  ) : (
    <ItemAiExplain
      isLoading={state === ActivityState.ACTIVE}
      isError={state === ActivityState.ERROR}
      onClick={() => explainDelegate.getExplainAndExam(text)}
    />
  );
});
