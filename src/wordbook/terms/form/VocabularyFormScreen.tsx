/*
 * Draws the form of a term under a bar with two tabs and swaps the body between the caller's
 * children and a preview. The switch is one MobX box, currentTab, held by the screen model: a
 * press in the bar writes it, and both the bar and the screen read it while rendering, so both are
 * drawn again. On the preview side createPreview() supplies the vocabulary, which TermPreview
 * turns into cards, or into an empty state when there is no term yet.
 */
import type { IObservableValue } from "mobx";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { Keyboard, StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import type { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { StateView } from "@/ui-framework/controls/StateView";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { FormPage } from "@/ui-framework/forms/FormPage";
import type { Layout } from "@/ui-framework/styles/Layout";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { termStrings } from "../termStrings";
import { DefinitionCard } from "../views/DefinitionCard";
import { TermCard } from "../views/TermCard";
import type { FormTab, ObservableAddEditVocabularyScreen } from "./ObservableAddEditVocabularyScreen";

interface Props {
  testID: string;
  observableScreen: ObservableAddEditVocabularyScreen;
  /**
   * Called during rendering and only on the preview side, so the observables it reads there become
   * dependencies of this screen.
   */
  createPreview(): ObservableVocabulary;
  /**
   * Mounted only while the tab is "Editor": what must outlast a switch of tabs belongs in the
   * model, not in the children's local state.
   */
  children: ReactNode;
}

/** The form of a term beside its preview. */
export const VocabularyFormScreen = observer(function VocabularyFormScreen(props: Props) {
  const { testID, observableScreen, createPreview, children } = props;
  // currentTab stays a box here; reading it with get() inside the render is what subscribes the
  // screen to it.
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

interface VocabularyFormTopBarProps {
  currentTab: IObservableValue<FormTab>;
}

/**
 * The order is that of the bar. Each value is also the key into strings and the end of the testID,
 * so renaming one changes both.
 */
const tabs: readonly FormTab[] = ["Editor", "Preview"];

/** Writing a term, and seeing it as it will be saved. */
const VocabularyFormTopBar = observer(function VocabularyFormTopBar({
  currentTab,
}: VocabularyFormTopBarProps) {
  const { text, secondaryText } = usePalette();
  return (
    <View role="tablist" style={styles.bar}>
      {tabs.map((tab) => {
        const isSelected = tab === currentTab.get();
        return (
          <Touchable
            key={tab}
            testID={`SELECT_TAB_BTN_BY_TAB_TYPE_${tab}`}
            role="tab"
            aria-selected={isSelected}
            style={[styles.tab, { borderBottomColor: isSelected ? paint.accent : "transparent" }]}
            onPress={() => {
              // The keyboard goes first, since the switch to the preview unmounts the editor's
              // children.
              Keyboard.dismiss();
              currentTab.set(tab);
            }}
          >
            <DefaultText kind="listTitle" style={{ color: isSelected ? text : secondaryText }}>
              {strings[tab]}
            </DefaultText>
          </Touchable>
        );
      })}
    </View>
  );
});

interface TermPreviewProps {
  screenLayout: Layout;
  vocabulary: ObservableVocabulary;
}

/** A term as it will look once it is saved. */
const TermPreview = observer(function TermPreview({ screenLayout, vocabulary }: TermPreviewProps) {
  // Stands above the early return because hooks must run in the same order on every render. The
  // bright text colour marks the tip's parts between asterisks: "Tap *here* now" splits into "Tap
  // ", "here" and " now", and the odd index 1 is drawn bold.
  const { text, secondaryText } = usePalette();
  if (!vocabulary.vocabularyTerm) return <StateView kind="empty" text={termStrings.emptyPreview} />;
  return (
    <>
      <TermCard vocabulary={vocabulary} />
      {vocabulary.definitions.map((definition) => (
        <DefinitionCard
          key={definition.definitionId}
          screenLayout={screenLayout}
          definition={definition}
          term={vocabulary.vocabularyTerm}
        />
      ))}
      <DefaultText kind="note" style={{ textAlign: "center", color: secondaryText }}>
        {termStrings.previewTip.split("*").map((part, index) =>
          index % 2 ? (
            <DefaultText key={part} kind="note" style={{ fontWeight: "700", color: text }}>
              {part}
            </DefaultText>
          ) : (
            part
          ),
        )}
      </DefaultText>
    </>
  );
});

/**
 * The border keeps its width of 2 on both tabs and changes only its colour, so selecting a tab
 * doesn't move its label.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: "row" },
  tab: { flex: 1, minHeight: 44, alignItems: "center", justifyContent: "center", borderBottomWidth: 2 },
});
