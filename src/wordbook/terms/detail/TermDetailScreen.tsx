import { observer } from "mobx-react-lite";
import { ScrollView, StyleSheet, View } from "react-native";
import { getPageMargin } from "@/core/theme/measures";
import type { TermSpeaker } from "@/state/speech/TermSpeaker";
import { Screen } from "@/ui-framework/containers/Screen";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { termStrings } from "../termStrings";
import { LeafBar } from "../views/LeafBar";
import { SpokenDefinitions } from "../views/SpokenDefinitions";
import { TermCard } from "../views/TermCard";
import { TermDetailPronunciation } from "../views/TermDetailPronunciation";
import type { ObservableTermDetailScreen } from "./ObservableTermDetailScreen";
import { StatusButtons } from "./StatusButtons";
import type { TermDetailScreenDelegate } from "./TermDetailScreenDelegate";
import { TermStatistics } from "./TermStatistics";

interface Props {
  observableScreen: ObservableTermDetailScreen;
  screenDelegate: TermDetailScreenDelegate;
  speaker: TermSpeaker;
  /** The codes of the learned language and of the one of the meanings. */
  languages: { learning: string; meaning: string };
  /** There is no leafing to the terms before and after. */
  hiddenControlButton: boolean;
}

/** One term with all that is known of it. */
export const TermDetailScreen = observer(function TermDetailScreen(props: Props) {
  const { observableScreen, screenDelegate, speaker, languages, hiddenControlButton } = props;
  const { screenLayout, vocabulary, vocabularyListState, hasPrevious, hasNext } = observableScreen;
  const { page } = usePalette();
  return (
    <Screen testID="TERM_DETAIL_SCREEN" observableScreen={observableScreen} style={{ backgroundColor: page }}>
      <ScrollView
        // A new term is read from its top.
        key={vocabulary.vocabularyId}
        contentContainerStyle={[styles.content, { paddingHorizontal: getPageMargin(screenLayout.width) }]}
      >
        <TermCard
          vocabulary={vocabulary}
          right={
            <View style={styles.buttons}>
              <TermDetailPronunciation
                testID="SPEAK_BTN"
                speaker={speaker}
                speakKey={vocabulary.vocabularyId}
                onPress={() => speaker.speakTerm(vocabulary, languages.learning)}
              />
              <IconButton
                testID="IMAGE_BTN"
                icon="image"
                label={termStrings.changePicture}
                onPress={screenDelegate.changeImage}
              />
            </View>
          }
        >
          <StatusButtons
            vocabularyStatus={vocabulary.vocabularyStatus}
            toggleStatus={screenDelegate.toggleStatus}
          />
        </TermCard>
        <SpokenDefinitions
          screenLayout={screenLayout}
          definitions={vocabulary.definitions}
          term={vocabulary.vocabularyTerm}
          speaker={speaker}
          languageCode={languages.meaning}
        />
        <TermStatistics vocabulary={vocabulary} pressViewHistory={screenDelegate.pressViewHistory} />
      </ScrollView>
      {!hiddenControlButton && vocabularyListState.terms.length > 1 ? (
        <LeafBar
          showPrevious={hasPrevious ? screenDelegate.previousVocabulary : undefined}
          showNext={hasNext ? screenDelegate.nextVocabulary : undefined}
        />
      ) : null}
    </Screen>
  );
});

const styles = StyleSheet.create({
  content: { gap: 12, paddingVertical: 16 },
  buttons: { flexDirection: "row", marginRight: -8 },
});
