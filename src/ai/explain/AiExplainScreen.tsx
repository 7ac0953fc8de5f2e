/*
 * Puts together the screen on which the AI explains a text. The passed props become the model, the
 * delegate is built on the opened screen that carries this model, and the top bar and the view
 * then work with both. Mounting calls init, which starts the requests; their answers land in the
 * model, from which the blocks of the view read. What the learner presses goes back to the
 * delegate. Speech is stopped when the screen disappears and again when it unmounts.
 */
import { StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { BtnSayIt } from "@/dictionary/views/BtnSayIt";
import { SoundIcon } from "@/dictionary/views/SoundIcon";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Phonetics } from "@/ui-framework/controls/Phonetics";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { aiStrings } from "../aiStrings";
import { AiPage } from "../shared/AiPage";
import { AiExplainScreenDelegate } from "./AiExplainScreenDelegate";
import { ExplanationBlock } from "./ExplanationBlock";
import { ObservableAiExplainScreen } from "./ObservableAiExplainScreen";
import { TranslationBlock } from "./TranslationBlock";
import { TranslationOptions } from "./TranslationOptions";

interface Params {
  text: string;
  /** The sentence in which the text stood. */
  context?: string;
}

/**
 * Merges this screen's entry into the shared table of parameters, so that the text is required and
 * the context optional wherever the table types a screen's props. It exists for the type checker
 * only and leaves nothing at run time.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.AI_EXPLAIN_SCREEN]: Params;
  }
}

export const AiExplainScreenContainer = defineScreen({
  name: ScreenName.AI_EXPLAIN_SCREEN,
  topBarID: "THEME_TOP_BAR",
  // The model takes a plain string, so a missing context becomes an empty one; the delegate later
  // sends the text itself in its place.
  model: ({ passedProps: { text, context = "" } }) => new ObservableAiExplainScreen(text, context),
  delegate: (screen) => new AiExplainScreenDelegate(screen),
  topBar: ({ navigatorDelegate, screenDelegate }) => {
    // The handler can be passed on bare because the delegate defines it as an arrow function,
    // which keeps its own "this".
    const dictionaries = new ObservableTopBarButton({
      testID: "WEB_DICTIONARY_BTN",
      icon: "globe",
      label: aiStrings.moreDictionaries,
      onPress: screenDelegate.goToListOnlineTranslate,
    });
    const back = createBackButton(() => navigatorDelegate.dismissScreen());
    return new ObservableTitleTopBar({ title: () => strings.AI_Explain, left: back, right: dictionaries });
  },
  view: ({ observableScreen, screenDelegate }) => {
    const { originText, txtPhonetic } = observableScreen;
    const parts = { observableScreen, screenDelegate };
    // The translation block is left out when the target language is the language of the
    // explanations, as there would be nothing to translate. The options stay in either case.
    return (
      <AiPage
        testID="AI_EXPLAIN_SCREEN"
        observableScreen={observableScreen}
        activeBookDelegate={screenDelegate.tools.saveWordDelegate.activeBookDelegate}
      >
        <WordAi
          text={originText}
          phonetic={txtPhonetic}
          isSpeaking={screenDelegate.speaker.part === "text"}
          speakText={() => screenDelegate.speakText("text", originText)}
          onClick={screenDelegate.goToWordHunt}
        />
        <ExplanationBlock {...parts} />
        {screenDelegate.hasTranslation ? <TranslationBlock {...parts} /> : null}
        <TranslationOptions {...parts} />
      </AiPage>
    );
  },
  onMount: ({ screenDelegate }) => screenDelegate.init(),
  // Disappearing and unmounting are separate events, so both stop the speech and neither relies on
  // the other having come first.
  onDisappear: ({ screenDelegate }) => screenDelegate.speaker.stop(),
  onUnmount: ({ screenDelegate }) => screenDelegate.speaker.stop(),
});

interface WordProps {
  text: string;
  phonetic: string;
  isSpeaking: boolean;
  speakText(): void;
  /** Shows videos in which the text is said. */
  onClick(): void;
}

/** The text that is explained, and how it sounds. */
function WordAi({ text, phonetic, isSpeaking, speakText, onClick }: WordProps) {
  const palette = usePalette();
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <DefaultText
          kind="title"
          role="heading"
          numberOfLines={3}
          adjustsFontSizeToFit
          minimumFontScale={0.5}
          style={{ color: palette.text }}
        >
          {text}
        </DefaultText>
        {phonetic ? <Phonetics text={phonetic} kind="translation" style={{ color: palette.note }} /> : null}
      </View>
      <SoundIcon testID="SPEAK_BTN" isActive={isSpeaking} onPress={speakText} />
      <BtnSayIt onClick={onClick} />
    </View>
  );
}

/**
 * The texts may grow to the full width and the row wraps, so a long text moves the two buttons to
 * the next line instead of being squeezed by them.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 4 },
  texts: { flexGrow: 1, maxWidth: "100%", marginRight: 4 },
});
