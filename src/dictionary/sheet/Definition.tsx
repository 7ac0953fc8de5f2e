/*
 * Shows the meanings of a word in titled sections, between a header with the AI explanation and
 * the learner's own definitions with the picture choice. The document and the stored translations
 * are turned into sections first, and the setting for English meanings then decides whether the
 * native section is left out. Everything below works from the sections that remain: the rows, the
 * list of meanings given to OwnDefinitions and the check for several head words. Each row gets its
 * saving controls from getSaving.
 */
import { observer } from "mobx-react-lite";
import { useRef } from "react";
import { SectionList, StyleSheet, useWindowDimensions, View } from "react-native";
import { getWordClassName } from "@/state/terms/getWordClassName";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Tag } from "@/ui-framework/controls/Tag";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { AiExplanation } from "../explain/AiExplanation";
import type { LookupDefinition } from "../popup/LookupDefinition";
import { ItemDef } from "../views/ItemDef";
import { TextAndMore } from "../views/TextAndMore";
import { convertDataDict, type DefinitionSection } from "./convertDataDict";
import type { DictionaryTabProps } from "./DictionaryTabProps";
import { FooterDef } from "./FooterDef";
import { getSaving } from "./getSaving";
import { OwnDefinitions } from "./OwnDefinitions";
import { PictureChoice } from "./PictureChoice";
import { tabStyles } from "./tabStyles";
import { WordHeader } from "./WordHeader";

/** In a lower window the footer scrolls with the meanings, or none of them would be seen. */
const ROOM_FOR_FOOTER = 640;

/** All meanings of the word. Each can go into the word book. */
export const Definition = observer(function Definition(props: DictionaryTabProps) {
  const { translateScreen, document, actions, isPage } = props;
  const { page, surface } = usePalette();
  const { translates, selectImage } = translateScreen.translateFullListState;
  const { showEnglishMeaning, changeShowEnglishMeaning } = actions.definitionDelegate;
  const isFooterPinned = useWindowDimensions().height >= ROOM_FOR_FOOTER;
  const all = convertDataDict(document, translates);
  const foreign = all.filter(({ key }) => key !== "native");
  // There is something to choose only when native and other sections are both present. With one
  // native section out of three, 2 > 0 and 2 < 3 hold. With native meanings alone the count is 0,
  // and they are shown even if the learner prefers English, since the list would otherwise be
  // empty.
  const hasChoice = foreign.length > 0 && foreign.length < all.length;
  const sections = hasChoice && showEnglishMeaning ? foreign : all;
  const meanings = sections.flatMap(({ data }) => data);
  // "saw" has the meanings of "see" and its own: then each says whose it is.
  const headWords = new Set(meanings.flatMap(({ headWord }) => headWord || []));
  // Lets OwnDefinitions, which stands inside the list, scroll that same list to its end.
  const list = useRef<SectionList<LookupDefinition, DefinitionSection>>(null);
  // One element for both places: under the list in a window at least 640 high, or as the last
  // thing within it. Leaving out setNativeDef tells the footer that there is no choice to offer.
  const footer = (
    <FooterDef
      selectedCategory={translateScreen.activeBook.selectedCategory}
      isShowTranslate={!showEnglishMeaning}
      setNativeDef={hasChoice ? changeShowEnglishMeaning : undefined}
      openSelectActiveBook={actions.openSelectActiveBook}
    />
  );
  return (
    <>
      <SectionList
        ref={list}
        testID="DEFINITION_LIST"
        sections={sections}
        keyExtractor={({ definition }) => definition}
        stickySectionHeadersEnabled
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={tabStyles.list}
        ListHeaderComponent={
          <>
            <WordHeader {...props} />
            <AiExplanation {...props} />
          </>
        }
        renderSectionHeader={({ section }) => (
          <View style={[styles.title, { backgroundColor: isPage ? page : surface }]}>
            <TextAndMore text={section.title} />
          </View>
        )}
        renderItem={({ item }) => <Meaning {...props} meaning={item} namesHeadWord={headWords.size > 1} />}
        ListFooterComponent={
          <>
            <OwnDefinitions
              {...props}
              listed={meanings.map(({ definition }) => definition)}
              scrollToEnd={() => list.current?.getScrollResponder()?.scrollToEnd()}
            >
              <PictureChoice
                choice={selectImage}
                entryImage={document?.image}
                setSelectImg={actions.setSelectImg}
              />
            </OwnDefinitions>
            {isFooterPinned ? null : <View style={styles.end}>{footer}</View>}
          </>
        }
      />
      {isFooterPinned ? footer : null}
    </>
  );
});

interface MeaningProps extends DictionaryTabProps {
  meaning: LookupDefinition;
  /**
   * True when the meanings on show come from more than one head word.
   */
  namesHeadWord: boolean;
}

/**
 * An observer of its own, because the list calls renderItem outside the render of Definition.
 * Observable values read here, for instance by getSaving, are tracked for this row and redraw it
 * when they change.
 */
const Meaning = observer(function Meaning(props: MeaningProps) {
  const { text, actions, namesHeadWord } = props;
  const { type: pos, definition, note, example, headWord, isNative, pronunciation } = props.meaning;
  const palette = usePalette();
  // Note and example share one text, a line each. Empty ones are filtered out first, so a meaning
  // without a note doesn't begin with a blank line. The language code is given for native meanings
  // only.
  return (
    <ItemDef
      tag={
        <View style={styles.tags}>
          {pos ? <Tag text={getWordClassName(pos)} /> : null}
          {namesHeadWord && headWord ? (
            <DefaultText kind="small" style={{ color: palette.note }}>
              {headWord}
            </DefaultText>
          ) : null}
        </View>
      }
      title={definition}
      languageCode={isNative ? actions.languages[1] : undefined}
      def={[note, example].filter(Boolean).join("\n")}
      word={text}
      {...getSaving(props, { definition, note, example, pos, pronunciation }, headWord)}
    />
  );
});

/**
 * The negative margins widen titles and footer by 16 on both sides, against the padding of the
 * list. A title adds the same 16 as padding, so its text stays in place while its background
 * covers the rows that pass beneath it.
 */
const styles = StyleSheet.create({
  title: { marginHorizontal: -16, paddingHorizontal: 16 },
  tags: { flexDirection: "row", alignItems: "center", gap: 8 },
  end: { marginTop: 12, marginHorizontal: -16 },
});
