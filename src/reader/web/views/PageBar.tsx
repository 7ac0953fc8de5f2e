import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { config } from "@/core/config/config";
import { formatString } from "@/core/strings/formatString";
import { MAX_SPEED_AUDIO } from "@/core/tables/constants";
import type { IconPicture } from "@/core/theme/PictureSource";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { textReaderStrings } from "../../text/textReaderStrings";
import { webReaderStrings } from "../webReaderStrings";
import type { WebReaderProps } from "./WebReaderProps";

const SPEEDS = [0.6, 0.8, 1, 1.2, 1.5].map((rate) => rate * MAX_SPEED_AUDIO);

/** What the thumb reaches: the pages before and after, reading aloud, and the marked words. */
export const PageBar = observer(function PageBar(props: WebReaderProps) {
  const { theme, observableScreen } = props;
  const { popup, isReadAudio, state } = observableScreen;
  return (
    <View testID="READER_BOTTOM_BAR" style={[styles.bar, { borderTopColor: getPalette(theme).hairline }]}>
      <View style={styles.tools}>
        {popup.args ? (
          <WordSteps {...props} />
        ) : isReadAudio ? (
          <ReadingTools {...props} />
        ) : (
          <PageTools {...props} isShown={state === "shown"} />
        )}
      </View>
    </View>
  );
});

const PlayButton = observer(function PlayButton({ observableScreen, screenDelegate }: WebReaderProps) {
  const { isReadAudio, state } = observableScreen;
  return (
    <Touchable
      testID="READ_ALOUD_BTN"
      aria-label={isReadAudio ? textReaderStrings.stopReading : textReaderStrings.readAloud}
      shrinks
      disabled={state !== "shown"}
      style={[styles.play, state === "shown" ? undefined : styles.disabled]}
      onPress={screenDelegate.parts.readAloudDelegate.playAudio}
    >
      <Feather name={isReadAudio ? "pause" : "play"} size={22} color={config.styles.white} />
    </Touchable>
  );
});

const PageTools = observer(function PageTools(props: WebReaderProps & { isShown: boolean }) {
  const { theme, observableScreen, screenDelegate, isShown } = props;
  const { canGoBack, canGoForward, disable } = observableScreen;
  const { menuDelegate, articleDelegate } = screenDelegate.parts;
  return (
    <>
      <IconButton
        testID="PREVIOUS_PAGE"
        theme={theme}
        icon="arrow-left"
        label={webReaderStrings.previousPage}
        disabled={!canGoBack}
        onPress={screenDelegate.backBrowser}
      />
      <IconButton
        testID="NEXT_PAGE"
        theme={theme}
        icon="arrow-right"
        label={webReaderStrings.nextPage}
        disabled={!canGoForward}
        onPress={screenDelegate.forwardBrowser}
      />
      <PlayButton {...props} />
      <IconButton
        testID="LOOKUP_MODE_BTN"
        theme={theme}
        icon={disable ? "book" : "book-open"}
        label={webReaderStrings.lookupMode}
        onPress={menuDelegate.chooseLookup}
      />
      <IconButton
        testID="AS_TEXT_BTN"
        theme={theme}
        icon="align-left"
        label={webReaderStrings.asText}
        disabled={!isShown}
        onPress={articleDelegate.openAsText}
      />
    </>
  );
});

const ReadingTools = observer(function ReadingTools(props: WebReaderProps) {
  const { theme, observableScreen, screenDelegate } = props;
  const { speedAudio, popupAudio } = observableScreen;
  const { readAloudDelegate } = screenDelegate.parts;
  const palette = getPalette(theme);
  const pace = `${speedAudio / MAX_SPEED_AUDIO}x`;
  return (
    <>
      <Touchable
        testID="SPEED_BTN"
        aria-label={formatString(textReaderStrings.speed, pace)}
        style={styles.speed}
        onPress={() =>
          readAloudDelegate.changeAudioSpeed(SPEEDS.find((next) => next > speedAudio) ?? SPEEDS[0]!)
        }
      >
        <DefaultText kind="label" style={{ color: palette.text }}>
          {pace}
        </DefaultText>
      </Touchable>
      <PlayButton {...props} />
      <Touchable
        testID="LOOK_UP_WHILE_READING"
        role="switch"
        aria-checked={popupAudio}
        aria-label={textReaderStrings.lookUpWhileReading}
        style={styles.speed}
        onPress={readAloudDelegate.togglePopupAudio}
      >
        <Feather name="book-open" size={20} color={popupAudio ? palette.accentText : palette.decoration} />
      </Touchable>
    </>
  );
});

function WordSteps(props: WebReaderProps) {
  const { theme, screenDelegate } = props;
  const { clickPrev, clickNext, clickSelectPrev, clickSelectNext } = screenDelegate.parts.lookupDelegate;
  const step = (testID: string, icon: IconPicture["icon"], label: string, onPress: () => void) => (
    <IconButton testID={testID} theme={theme} icon={icon} label={label} onPress={onPress} />
  );
  return (
    <>
      {step("PREVIOUS_WORD", "chevron-left", textReaderStrings.previousWord, clickPrev)}
      {step("FEWER_WORDS", "minus", textReaderStrings.fewerWords, clickSelectPrev)}
      <PlayButton {...props} />
      {step("MORE_WORDS", "plus", textReaderStrings.moreWords, clickSelectNext)}
      {step("NEXT_WORD", "chevron-right", textReaderStrings.nextWord, clickNext)}
    </>
  );
}

const styles = StyleSheet.create({
  bar: { alignItems: "center", borderTopWidth: StyleSheet.hairlineWidth },
  tools: {
    width: "100%",
    maxWidth: 480,
    minHeight: 64,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-evenly",
    paddingHorizontal: 8,
  },
  play: {
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: config.styles.primaryColor,
  },
  disabled: { opacity: 0.4 },
  speed: { width: 56, height: 44, borderRadius: 22, alignItems: "center", justifyContent: "center" },
});
