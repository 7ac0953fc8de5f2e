/*
 * Defines the page of one ready-made word book: a list of its words under a header, and a practice
 * bar at the bottom. The book comes in as a passed prop and goes into the model, which the
 * delegate fills by a fetch when the screen mounts. The view reads the model and hands the
 * delegate's methods to the header, the rows and the bar, so a press travels to the delegate and
 * its result comes back through the model. The model's AddedWords is shared by the delegate, the
 * header's count and the rows.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { countText } from "@/core/strings/countText";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { StateView } from "@/ui-framework/controls/StateView";
import { PageFlatList } from "@/ui-framework/lists/pageScrolling";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { BookCover } from "../../library/BookCover";
import { publicStrings } from "../publicStrings";
import type { PublicSet } from "../sagas/libraryAnswers";
import { AddedWords } from "../words/AddedWords";
import { PublicVocabularyItem } from "../words/PublicVocabularyItem";
import {
  ObservablePublicLibrarySetDetailScreen,
  PublicSetDetailScreenDelegate,
} from "./PublicSetDetailScreenDelegate";

/**
 * Merges the props of this screen into the shared ScreenParams, keyed by screen name. The title
 * and the model below both rely on publicSet being passed.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.PUBLIC_SET_LIBRARY_DETAIL_SCREEN]: { publicSet: PublicSet };
  }
}

export const PublicSetDetailScreenContainer = defineScreen({
  name: ScreenName.PUBLIC_SET_LIBRARY_DETAIL_SCREEN,
  topBarID: "PUBLIC_SET_DETAIL_TOP_BAR",
  // Taken from the passed book and not from the fetched answer, so the title is there while the
  // words still load.
  title: ({ passedProps }) => passedProps.publicSet.name,
  // The model is given its AddedWords here, once, so whatever asks whether a word is added gets
  // the same answer.
  model: ({ eventBus, rootStore, passedProps: { publicSet } }) =>
    new ObservablePublicLibrarySetDetailScreen(publicSet, new AddedWords(eventBus, rootStore.setStore)),
  delegate: (screen) => new PublicSetDetailScreenDelegate(screen),
  // Sets up the check for added words and the reaction to their number before it fetches, so both
  // are in place when the words arrive.
  onMount: ({ screenDelegate }) => screenDelegate.start(),
  // Runs at each appearance, as the word book may have changed behind another screen. It also
  // starts the 600 ms wait for the tutorial, unless that has been seen.
  onAppear: ({ screenDelegate }) => screenDelegate.onAppear(),
  // Clears the waiting timer as well as the flag. Otherwise the tutorial could come due while this
  // screen is no longer in front.
  onDisappear: ({ screenDelegate }) => screenDelegate.putTutorialOff(),
  view: ({ observableScreen, screenDelegate, rootStore }) => {
    const { vocabularyList, fetchState, canPractise, isTutorialDue, addedWords, screenLayout } =
      observableScreen;
    const { surface, hairline } = usePalette();
    // What the rows show is read here: a list draws them by itself.
    const { wordStoreSettings } = rootStore.userStore.settings;
    // Rows take a plain string, so having no current set becomes an empty code.
    const learningLanguageCode = rootStore.setStore.currentSet?.learningLanguageCode ?? "";
    const { width } = screenLayout;
    // Narrow screens let the rows run from edge to edge: a width of 390 gives a margin of 0, while
    // from 576 on getPageMargin decides.
    const margin = width >= 576 ? getPageMargin(width) : 0;
    // The tutorial flag is no part of the data, so extraData carries it to the list; without it
    // the first row might not learn that it should report its place. A null and an empty
    // vocabularyList both bring up the StateView, but the text for no results is passed just for
    // the loaded, empty one. While the list is null, fetchState alone tells loading from failure,
    // and the action fetches again.
    return (
      <Screen testID="PUBLIC_SET_DETAIL_SCREEN" observableScreen={observableScreen}>
        <PageFlatList
          testID="PUBLIC_VOCABULARY_LIST"
          data={vocabularyList ?? []}
          extraData={isTutorialDue}
          keyExtractor={({ vocabularyId }) => vocabularyId}
          contentContainerStyle={[styles.list, { paddingHorizontal: margin }]}
          ListHeaderComponent={
            <PublicSetDetailHeader
              observableScreen={observableScreen}
              addAllVocabulary={screenDelegate.showAddAllDialog}
            />
          }
          ListEmptyComponent={
            <StateView
              state={fetchState}
              emptyText={vocabularyList ? strings.noResultFound : undefined}
              onAction={screenDelegate.fetch}
            />
          }
          renderItem={({ item, index }) => (
            <PublicVocabularyItem
              vocabulary={item}
              wordStoreSetting={wordStoreSettings}
              addedWords={addedWords}
              speaker={screenDelegate.speaker}
              learningLanguageCode={learningLanguageCode}
              openTutorial={index === 0 && isTutorialDue ? screenDelegate.openTutorial : undefined}
              addVocabulary={screenDelegate.addVocabulary}
              showPublicVocabularyDetail={screenDelegate.showTermDetail}
              showPublicVocabularyActionMenu={screenDelegate.menu.show}
            />
          )}
        />
        {canPractise ? (
          <View style={[styles.bar, { backgroundColor: surface, borderTopColor: hairline }]}>
            <Button
              testID="BTN_PLAY_GAME"
              size={ButtonSize.LARGE}
              icon="play"
              text={publicStrings.practise}
              onPress={screenDelegate.practise}
            />
          </View>
        ) : null}
      </Screen>
    );
  },
});

interface PublicSetDetailHeaderProps {
  observableScreen: ObservablePublicLibrarySetDetailScreen;
  addAllVocabulary(): void;
}

/** What the word book is about, and the button that takes all of it. */
const PublicSetDetailHeader = observer(function PublicSetDetailHeader(props: PublicSetDetailHeaderProps) {
  const { observableScreen, addAllVocabulary } = props;
  // isAddedAll needs at least one word and all of them added: 12 of 12 shows the label, 11 of 12
  // or 0 of 0 the button.
  const { publicSet, vocabularyList, isAddedAll } = observableScreen;
  const { name, image, desc, phraseCount } = publicSet;
  const palette = usePalette();
  // Until the list is loaded the book's own phraseCount stands in, and 0 if it has none.
  const numberOfTerms = vocabularyList?.length ?? phraseCount ?? 0;
  return (
    <View style={styles.header}>
      <BookCover image={image} name={name} width={96} height={96} />
      <View style={styles.texts}>
        <DefaultText kind="label" style={{ color: palette.text }}>
          {countText(numberOfTerms, publicStrings.oneWord, publicStrings.wordCount)}
        </DefaultText>
        {desc ? (
          <DefaultText kind="translation" style={{ color: palette.secondaryText }}>
            {desc}
          </DefaultText>
        ) : null}
        {isAddedAll ? (
          <DefaultText testID="ADD_ALL_BTN" kind="label" style={{ color: palette.success }}>
            {strings.addedAll}
          </DefaultText>
        ) : (
          <Button
            testID="ADD_ALL_BTN"
            icon="plus"
            text={strings.addAllToCategory}
            numberOfLines={3}
            disabled={!vocabularyList?.length}
            style={styles.button}
            onPress={addAllVocabulary}
          />
        )}
      </View>
    </View>
  );
});

/**
 * With flexGrow the content fills the list's height even when there are no rows, which leaves room
 * for the StateView, and a longer list still scrolls.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingBottom: 24 },
  bar: {
    alignItems: "center",
    paddingVertical: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  header: { flexDirection: "row", alignItems: "center", gap: 16, padding: 16 },
  texts: { flex: 1, gap: 6 },
  button: { alignSelf: "flex-start", maxWidth: "100%" },
});
