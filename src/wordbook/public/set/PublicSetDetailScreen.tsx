import { observer } from "mobx-react-lite";
import { FlatList, StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import type { TermSpeaker } from "@/state/speech/TermSpeaker";
import type { LearnerSettings } from "@/state/user/ObservableUser";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { StateView } from "@/ui-framework/controls/StateView";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { publicStrings } from "../publicStrings";
import type { PublicVocabularyActionMenuDelegate } from "../words/PublicVocabularyActionMenuDelegate";
import { PublicVocabularyItem } from "../words/PublicVocabularyItem";
import type { ObservablePublicLibrarySetDetailScreen } from "./ObservablePublicLibrarySetDetailScreen";
import { PublicSetDetailHeader } from "./PublicSetDetailHeader";
import type { PublicSetDetailScreenDelegate } from "./PublicSetDetailScreenDelegate";

interface Props {
  observableScreen: ObservablePublicLibrarySetDetailScreen;
  screenDelegate: PublicSetDetailScreenDelegate;
  menu: PublicVocabularyActionMenuDelegate;
  speaker: TermSpeaker;
  learningLanguageCode: string;
  wordStoreSetting: LearnerSettings["wordStoreSettings"];
}

export const PublicSetDetailScreen = observer(function PublicSetDetailScreen(props: Props) {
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
