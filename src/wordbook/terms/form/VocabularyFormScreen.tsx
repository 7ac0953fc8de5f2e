import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import type { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import { FormPage } from "@/ui-framework/forms/FormPage";
import { TermPreview } from "../views/TermPreview";
import type { ObservableAddEditVocabularyScreen } from "./ObservableAddEditVocabularyScreen";
import { VocabularyFormTopBar } from "./VocabularyFormTopBar";

interface Props {
  testID: string;
  observableScreen: ObservableAddEditVocabularyScreen;
  createPreview(): ObservableVocabulary;
  children: ReactNode;
}

/** The form of a term beside its preview. */
export const VocabularyFormScreen = observer(function VocabularyFormScreen(props: Props) {
  const { testID, observableScreen, createPreview, children } = props;
  const { screenLayout, currentTab } = observableScreen;
  return (
    <FormPage testID={testID} observableScreen={observableScreen}>
      <VocabularyFormTopBar currentTab={currentTab} />
      {currentTab.get() === "Editor" ? (
        children
      ) : (
        <TermPreview screenLayout={screenLayout} vocabulary={createPreview()} />
      )}
    </FormPage>
  );
});
