import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { dictionaryStrings } from "../dictionaryStrings";
import { ItemDef } from "../views/ItemDef";
import { TextAndMore } from "../views/TextAndMore";
import { CustomDefinitionInput } from "./CustomDefinitionInput";
import { toMeaningKey } from "./convertDataDict";
import type { DictionaryTabProps } from "./DictionaryTabProps";
import { getSaving } from "./getSaving";

interface Props extends DictionaryTabProps {
  /** The meanings that stand above already. */
  listed: readonly string[];
  /** Of the list that ends with this. */
  scrollToEnd(): void;
  /** Between the meanings and the field. */
  children?: ReactNode;
}

/** What else the word book says of the word, and the way to write one more meaning. */
export const OwnDefinitions = observer(function OwnDefinitions(props: Props) {
  const { text, actions, listed, explainDelegate } = props;
  const shown = new Set([...listed, explainDelegate?.aiExplainItem.explain ?? ""].map(toMeaningKey));
  const saved = actions.definitionDelegate.listSaved(text).filter((own) => !shown.has(toMeaningKey(own)));
  return (
    <>
      {saved.length > 0 ? <TextAndMore text={dictionaryStrings.savedMeanings} /> : null}
      {saved.map((definition) => (
        <ItemDef key={definition} title={definition} languageCode="" {...getSaving(props, { definition })} />
      ))}
      {props.children}
      <CustomDefinitionInput
        reveal={props.scrollToEnd}
        setText={(definition) => actions.addWord({ definition, term: text })}
      />
    </>
  );
});
