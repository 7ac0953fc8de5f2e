import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { config } from "@/core/config/config";
import { ClipboardReaderState } from "@/core/enums/ClipboardReaderState";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { MAX_SPEED_AUDIO } from "@/core/tables/constants";
import type { IconPicture } from "@/core/theme/PictureSource";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { SwitchOption } from "@/ui-framework/controls/SwitchOption";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { getPalette } from "@/ui-framework/styles/getPalette";
import type { ReaderBarProps } from "./HeaderBar";
import { textReaderStrings } from "./textReaderStrings";

const SPEEDS = [0.6, 0.8, 1, 1.2, 1.5].map((rate) => rate * MAX_SPEED_AUDIO);

/** What the thumb reaches: reading aloud, the marked words, the found places, and the text itself. */
export const BottomBar = observer(function BottomBar(props: ReaderBarProps) {
  const { theme, observableScreen } = props;
  const { readerState, isReadAudio } = observableScreen;
  if (readerState === ClipboardReaderState.EDIT_STATE) return null;
  const { hairline } = getPalette(theme);
  const isSearch = readerState === ClipboardReaderState.SEARCH_STATE;
  const isSelect = readerState === ClipboardReaderState.SELECT_STATE;
  return (
    <View testID="READER_BOTTOM_BAR" style={[styles.bar, { borderTopColor: hairline }]}>
      <View style={styles.tools}>
        {isSearch ? (
          <SearchSteps {...props} />
        ) : isSelect ? (
          <WordSteps {...props} />
        ) : isReadAudio ? (
          <ReadingTools {...props} />
        ) : (
          <TextTools {...props} />
        )}
      </View>
    </View>
  );
});

const PlayButton = observer(function PlayButton({ observableScreen, screenDelegate }: ReaderBarProps) {
  const { isReadAudio } = observableScreen;
  return (
    <Touchable
      testID="READ_ALOUD_BTN"
      aria-label={isReadAudio ? textReaderStrings.stopReading : textReaderStrings.readAloud}
      shrinks
      style={styles.play}
      onPress={screenDelegate.parts.readAloudDelegate.readPage}
    >
      <Feather name={isReadAudio ? "pause" : "play"} size={22} color={config.styles.white} />
    </Touchable>
  );
});

const TextTools = observer(function TextTools(props: ReaderBarProps) {
  const { theme, observableScreen, screenDelegate } = props;
  const { originalSource, source, clipBoardTextHistory } = observableScreen;
  const { textDelegate, settingsDelegate } = screenDelegate.parts;
  const hasHistory = !source.fromWeb && clipBoardTextHistory.length > 0;
  return (
    <>
      {originalSource ? (
        <IconButton
          testID="CURRENT_TEXT_BTN"
          theme={theme}
          icon="rotate-ccw"
          label={textReaderStrings.currentText}
          onPress={textDelegate.backToCurrentClipBoard}
        />
      ) : hasHistory ? (
        <IconButton
          testID="EARLIER_TEXTS_BTN"
          theme={theme}
          icon="clock"
          label={textReaderStrings.earlierTexts}
          onPress={textDelegate.goToClipBoardHistory}
        />
      ) : (
        <View style={styles.gap} />
      )}
      <IconButton
        testID="EDIT_TEXT_BTN"
        theme={theme}
        icon="edit-2"
        label={textReaderStrings.edit}
        onPress={textDelegate.goToEdit}
      />
      <PlayButton {...props} />
      <SwitchOption
        testID="SCROLLING_SWITCH"
        theme={theme}
        label={strings.scrollingMode}
        activeText={textReaderStrings.scrolling}
        inActiveText={textReaderStrings.scrolling}
        barHeight={24}
        isSelected={observableScreen.layout.scrollingMode}
        onSelect={settingsDelegate.toggleScrollingMode}
      />
      <IconButton
        testID="READER_SETTINGS_BTN"
        theme={theme}
        icon="sliders"
        label={strings.settings}
        onPress={settingsDelegate.gotToSetting}
      />
    </>
  );
});

const ReadingTools = observer(function ReadingTools(props: ReaderBarProps) {
  const { theme, observableScreen, screenDelegate } = props;
  const { settingSpeedAudio, popupAudio } = observableScreen;
  const { readAloudDelegate, settingsDelegate } = screenDelegate.parts;
  const pace = `${settingSpeedAudio / MAX_SPEED_AUDIO}x`;
  const changeSpeed = () => {
    const speed = SPEEDS.find((next) => next > settingSpeedAudio) ?? SPEEDS[0]!;
    readAloudDelegate.changeAudioSpeed(speed);
    settingsDelegate.saveSpeed(speed);
  };
  return (
    <>
      <Touchable
        testID="SPEED_BTN"
        aria-label={formatString(textReaderStrings.speed, pace)}
        style={styles.speed}
        onPress={changeSpeed}
      >
        <DefaultText kind="label" style={{ color: getPalette(theme).text }}>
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
        onPress={settingsDelegate.togglePopupAudio}
      >
        <Feather
          name="book-open"
          size={20}
          color={popupAudio ? getPalette(theme).accentText : getPalette(theme).decoration}
        />
      </Touchable>
    </>
  );
});

const WordSteps = observer(function WordSteps(props: ReaderBarProps) {
  const { theme, screenDelegate } = props;
  const { changeEachWord, selectMultipleWord, clickTranslateParagraph } =
    screenDelegate.parts.selectionDelegate;
  const step = (testID: string, icon: IconPicture["icon"], label: string, onPress: () => void) => (
    <IconButton testID={testID} theme={theme} icon={icon} label={label} onPress={onPress} />
  );
  return (
    <>
      {step("PREVIOUS_WORD", "chevron-left", textReaderStrings.previousWord, () => changeEachWord(false))}
      {step("FEWER_WORDS", "minus", textReaderStrings.fewerWords, () => selectMultipleWord(false))}
      <PlayButton {...props} />
      {step("TRANSLATE_SENTENCE", "align-left", textReaderStrings.sentence, clickTranslateParagraph)}
      {step("MORE_WORDS", "plus", textReaderStrings.moreWords, () => selectMultipleWord(true))}
      {step("NEXT_WORD", "chevron-right", textReaderStrings.nextWord, () => changeEachWord(true))}
    </>
  );
});

const SearchSteps = observer(function SearchSteps({
  theme,
  observableScreen,
  screenDelegate,
}: ReaderBarProps) {
  const { indexSearch, searchResult } = observableScreen;
  const { goToPrevSearchIndex, goToNextSearchIndex } = screenDelegate.parts.searchDelegate;
  const place = searchResult.length > 0 ? indexSearch + 1 : 0;
  const { search_bottom_result, of_bottom_result } = strings;
  return (
    <>
      <IconButton
        testID="PREVIOUS_RESULT"
        theme={theme}
        icon="chevron-left"
        label={textReaderStrings.previousResult}
        disabled={indexSearch === 0}
        onPress={goToPrevSearchIndex}
      />
      <DefaultText testID="RESULT_POSITION" kind="label" style={{ color: getPalette(theme).secondaryText }}>
        {`${search_bottom_result} ${place} ${of_bottom_result} ${searchResult.length}`}
      </DefaultText>
      <IconButton
        testID="NEXT_RESULT"
        theme={theme}
        icon="chevron-right"
        label={textReaderStrings.nextResult}
        disabled={place >= searchResult.length}
        onPress={goToNextSearchIndex}
      />
    </>
  );
});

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
  gap: { width: 44 },
  speed: { width: 56, height: 44, borderRadius: 22, alignItems: "center", justifyContent: "center" },
});
