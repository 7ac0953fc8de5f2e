import { observer } from "mobx-react-lite";
import { FlatList, StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import { createTermSpeaker } from "@/state/speech/createTermSpeaker";
import type { TermSpeaker } from "@/state/speech/TermSpeaker";
import type { LearnerSettings } from "@/state/user/ObservableUser";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { StateView } from "@/ui-framework/controls/StateView";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { publicStrings } from "../publicStrings";
import type { PublicSet } from "../sagas/libraryAnswers";
import { AddedWords } from "../words/AddedWords";
import type { PublicVocabularyActionMenuDelegate } from "../words/PublicVocabularyActionMenuDelegate";
import { PublicVocabularyItem } from "../words/PublicVocabularyItem";
import { PublicWordFactory } from "../words/PublicWordFactory";
import { ObservablePublicLibrarySetDetailScreen } from "./ObservablePublicLibrarySetDetailScreen";
import { PublicSetDetailHeader } from "./PublicSetDetailHeader";
import { PublicSetDetailScreenDelegate } from "./PublicSetDetailScreenDelegate";

interface Props {
  observableScreen: ObservablePublicLibrarySetDetailScreen;
  screenDelegate: PublicSetDetailScreenDelegate;
  menu: PublicVocabularyActionMenuDelegate;
  speaker: TermSpeaker;
  learningLanguageCode: string;
  wordStoreSetting: LearnerSettings["wordStoreSettings"];
}

const PublicSetDetailScreen = observer(function PublicSetDetailScreen(props: Props) {
  const { observableScreen, screenDelegate, menu, speaker, learningLanguageCode } = props;
  const { vocabularyList, fetchState, canPractise, isTutorialDue, addedWords, screenLayout } =
    observableScreen;
  const { surface, hairline } = usePalette();
  const { width } = screenLayout;
  const margin = width >= 576 ? getPageMargin(width) : 0;
  return (
    <Screen testID="PUBLIC_SET_DETAIL_SCREEN" observableScreen={observableScreen}>
      <FlatList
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
            wordStoreSetting={props.wordStoreSetting}
            addedWords={addedWords}
            speaker={speaker}
            learningLanguageCode={learningLanguageCode}
            openTutorial={index === 0 && isTutorialDue ? screenDelegate.openTutorial : undefined}
            addVocabulary={screenDelegate.addVocabulary}
            showPublicVocabularyDetail={screenDelegate.showTermDetail}
            showPublicVocabularyActionMenu={menu.show}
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
});

const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingBottom: 24 },
  bar: {
    alignItems: "center",
    paddingVertical: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
});

const name = ScreenName.PUBLIC_SET_LIBRARY_DETAIL_SCREEN;

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.PUBLIC_SET_LIBRARY_DETAIL_SCREEN]: { publicSet: PublicSet };
  }
}

export const PublicSetDetailScreenContainer = defineScreen({
  name,
  topBarID: "PUBLIC_SET_DETAIL_TOP_BAR",
  factory: PublicWordFactory<{ publicSet: PublicSet }>,
  model: ({ eventBus, rootStore, passedProps: { publicSet } }) =>
    new ObservablePublicLibrarySetDetailScreen(publicSet, new AddedWords(eventBus, rootStore.setStore)),
  delegate: ({
    props,
    eventBus,
    screenFactory,
    observableScreen,
    navigatorDelegate,
    dialogDelegate,
    rootStore,
  }) => ({
    set: new PublicSetDetailScreenDelegate(
      eventBus,
      observableScreen,
      rootStore,
      screenFactory.createAddPublicWordDelegate(),
      screenFactory.createActionMenuDelegate(),
      dialogDelegate,
      navigatorDelegate,
    ),
    menu: screenFactory.createPublicVocabularyActionMenuDelegate(),
    speaker: createTermSpeaker(props, screenFactory),
  }),
  title: ({ passedProps }) => passedProps.publicSet.name,
  onMount: ({ observer, screenDelegate }) => screenDelegate.set.start(observer),
  onAppear: ({ screenDelegate }) => screenDelegate.set.onAppear(),
  onDisappear: ({ screenDelegate }) => screenDelegate.set.putTutorialOff(),
  view: ({ observableScreen, screenDelegate, rootStore }) => (
    <PublicSetDetailScreen
      observableScreen={observableScreen}
      screenDelegate={screenDelegate.set}
      menu={screenDelegate.menu}
      speaker={screenDelegate.speaker}
      learningLanguageCode={rootStore.setStore.currentSet?.learningLanguageCode ?? ""}
      wordStoreSetting={rootStore.userStore.settings.wordStoreSettings}
    />
  ),
});
