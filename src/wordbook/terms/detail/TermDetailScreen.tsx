import { observer } from "mobx-react-lite";
import { ScrollView, StyleSheet, View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { getPageMargin } from "@/core/theme/measures";
import { Screen } from "@/ui-framework/containers/Screen";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { TermDetailPronunciation } from "../speech/TermDetailPronunciation";
import type { TermSpeaker } from "../speech/TermSpeaker";
import { termStrings } from "../termStrings";
import { LeafBar } from "../views/LeafBar";
import { SpokenDefinitions } from "../views/SpokenDefinitions";
import { TermCard } from "../views/TermCard";
import type { ObservableTermDetailScreen } from "./ObservableTermDetailScreen";
import { StatusButtons } from "./StatusButtons";
import type { TermDetailScreenDelegate } from "./TermDetailScreenDelegate";
import { TermDetailScreenIds as Ids } from "./TermDetailScreenIds";
import { TermStatistics } from "./TermStatistics";

interface Props {
  theme: Theme;
  observableScreen: ObservableTermDetailScreen;
  screenDelegate: TermDetailScreenDelegate;
  speaker: TermSpeaker | undefined;
  /** The codes of the learned language and of the one of the meanings. */
  languages: { learning: string; meaning: string };
  /** There is no leafing to the terms before and after. */
  hiddenControlButton: boolean;
}

/** One term with all that is known of it. */
export const TermDetailScreen = observer(function TermDetailScreen(props: Props) {
  const { theme, observableScreen, screenDelegate, speaker, languages, hiddenControlButton } = props;
  const { screenLayout, vocabulary, vocabularyListState, hasPrevious, hasNext } = observableScreen;
  const { page } = getPalette(theme);
  return (
    <Screen testID={Ids.SCREEN} observableScreen={observableScreen} style={{ backgroundColor: page }}>
      <ScrollView
        // A new term is read from its top.
        key={vocabulary.vocabularyId}
        contentContainerStyle={[styles.content, { paddingHorizontal: getPageMargin(screenLayout.width) }]}
      >
        <TermCard
          theme={theme}
          screenLayout={screenLayout}
          vocabulary={vocabulary}
          right={
            <View style={styles.buttons}>
              <TermDetailPronunciation
                testID={Ids.SPEAK_BTN}
                theme={theme}
                speaker={speaker}
                speakKey={vocabulary.vocabularyId}
                onPress={(speaks) => speaks.speakTerm(vocabulary, languages.learning)}
              />
              <IconButton
                testID={Ids.IMAGE_BTN}
                theme={theme}
                icon="image"
                label={termStrings.changePicture}
                onPress={screenDelegate.changeImage}
              />
            </View>
          }
        >
          <StatusButtons
            theme={theme}
            vocabularyStatus={vocabulary.vocabularyStatus}
            toggleStatus={screenDelegate.toggleStatus}
          />
        </TermCard>
        <SpokenDefinitions
          theme={theme}
          screenLayout={screenLayout}
          definitions={vocabulary.definitions}
          term={vocabulary.vocabularyTerm}
          speaker={speaker}
          languageCode={languages.meaning}
        />
        <TermStatistics
          theme={theme}
          vocabulary={vocabulary}
          pressViewHistory={screenDelegate.pressViewHistory}
        />
      </ScrollView>
      {!hiddenControlButton && vocabularyListState.terms.length > 1 ? (
        <LeafBar
          theme={theme}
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
