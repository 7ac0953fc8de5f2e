/*
 * Lists the meanings of a word by section, with a picture choice on top and a fixed bar below for
 * the native meanings and the word book. The sections are worked out on each render from the
 * document, the translations and the local switch. Each row asks the actions whether its meaning
 * is already saved and passes its definition, example and the searched word on when it is added.
 * The component is an observer, so changes to the observable state it reads redraw it.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { SectionList, StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Switch } from "@/ui-framework/controls/Switch";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { GroupTitle } from "../views/GroupTitle";
import { MeaningRow } from "../views/MeaningRow";
import { WordBookBar } from "../views/WordBookBar";
import type { DictionaryTabProps } from "./DictionaryTabProps";
import { listDefinitionSections } from "./listDefinitionSections";
import { PictureChoice } from "./PictureChoice";

/** All meanings of the word. Each can go into the word book. */
export const DefinitionTab = observer(function DefinitionTab(props: DictionaryTabProps) {
  const { theme, text, translateScreen, document, actions } = props;
  const { translateFullListState, activeBook } = translateScreen;
  // Kept in this component only: native meanings are on whenever the tab is mounted anew, whatever
  // was chosen before.
  const [showsNative, setShowsNative] = useState(true);
  const { surface, secondaryText, hairline } = getPalette(theme);
  const sections = listDefinitionSections(document, translateFullListState.translates, showsNative);
  // The key joins type and definition, so the same wording can stand once as a noun and once as a
  // verb. Section titles stick to the top and need the surface colour behind them, or the rows
  // would show through. The bar stands outside the list and stays in view. In it the whole row is
  // the control: Touchable carries the role, the state and the press, while Switch only displays
  // the value.
  return (
    <>
      <SectionList
        testID="DEFINITION_LIST"
        sections={sections}
        // Rows are drawn anew when something was saved.
        extraData={activeBook.wordCheckAdded}
        keyExtractor={({ type, definition }) => `${type} ${definition}`}
        stickySectionHeadersEnabled
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          <PictureChoice
            theme={theme}
            choice={translateFullListState.selectImage}
            setSelectImg={actions.setSelectImg}
          />
        }
        renderSectionHeader={({ section }) => (
          <View style={{ backgroundColor: surface }}>
            <GroupTitle theme={theme} text={section.title} />
          </View>
        )}
        renderItem={({ item }) => (
          <MeaningRow
            theme={theme}
            text={item.definition}
            type={item.type}
            example={item.example}
            word={text}
            isAdded={actions.checkAdded(text, item.definition)}
            add={() => actions.addWord(item.definition, item.example, text)}
          />
        )}
      />
      <View style={[styles.footer, { borderTopColor: hairline }]}>
        <Touchable
          role="switch"
          aria-checked={showsNative}
          aria-label={strings.NativeDefiniton}
          style={styles.switch}
          onPress={() => setShowsNative(!showsNative)}
        >
          <DefaultText kind="note" style={[styles.label, { color: secondaryText }]}>
            {strings.NativeDefiniton}
          </DefaultText>
          <Switch theme={theme} value={showsNative} />
        </Touchable>
        <WordBookBar
          wbSelected={activeBook.wbSelected}
          color={secondaryText}
          onPress={actions.openSelectActiveBook}
        />
      </View>
    </>
  );
});

/**
 * Label and row may both shrink, so a long translation of the label wraps instead of pushing the
 * word book out of the bar. The minimum height of 44 keeps the row easy to hit even when its text
 * is a single line.
 */
const styles = StyleSheet.create({
  list: { paddingHorizontal: 16, paddingBottom: 16 },
  footer: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 16,
    borderTopWidth: StyleSheet.hairlineWidth,
    paddingHorizontal: 16,
    paddingVertical: 4,
  },
  switch: {
    flexShrink: 1,
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    borderRadius: 8,
  },
  label: { flexShrink: 1 },
});
