import { observer } from "mobx-react-lite";
import { ScrollView, StyleSheet, View } from "react-native";
import { languageTable } from "@/core/config/languageTable";
import type { Theme } from "@/core/enums/Theme";
import { TransFirst } from "@/core/enums/TransFirst";
import { formatString } from "@/core/strings/formatString";
import { SheetLayer } from "@/dictionary/views/SheetLayer";
import { Chip } from "@/ui-framework/controls/Chip";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { SwitchRow } from "@/ui-framework/controls/SwitchRow";
import { getPalette } from "@/ui-framework/styles/getPalette";
import type { ObservableVideoDetailScreen } from "../detail/ObservableVideoDetailScreen";
import { RATES, type VideoDetailScreenDelegate } from "../detail/VideoDetailScreenDelegate";
import { NO_TRANSLATION } from "../subtitles/SubtitleDelegate";
import { videoStrings } from "../videoStrings";

interface Props {
  theme: Theme;
  observableScreen: ObservableVideoDetailScreen;
  screenDelegate: VideoDetailScreenDelegate;
}

interface ChoiceProps<Value> {
  theme: Theme;
  testID: string;
  title: string;
  options: readonly (readonly [value: Value, text: string])[];
  selected: Value;
  onSelect(value: Value): void;
}

function Choice<Value extends string | number>(props: ChoiceProps<Value>) {
  const { theme, testID, title, options, selected, onSelect } = props;
  return (
    <View role="radiogroup" aria-label={title} style={styles.choice}>
      <DefaultText kind="label" style={{ color: getPalette(theme).secondaryText }}>
        {title}
      </DefaultText>
      <View style={styles.chips}>
        {options.map(([value, text]) => (
          <Chip
            key={value}
            testID={`${testID}_${value}`}
            theme={theme}
            text={text}
            isSelected={value === selected}
            onPress={() => onSelect(value)}
          />
        ))}
      </View>
    </View>
  );
}

/** How the learner wants to watch: languages, text, pace and pauses. */
export const VideoSettingsSheet = observer(function VideoSettingsSheet(props: Props) {
  const { theme, observableScreen, screenDelegate } = props;
  const { settings, tracks, player, screenLayout } = observableScreen;
  const { mainSub, other } = settings;
  const { changeOther, changeLanguage } = screenDelegate;
  const inSeconds = [2, 4].map(
    (seconds) => [seconds, formatString(videoStrings.afterSeconds, seconds)] as const,
  );
  const native = screenDelegate.parts.subtitleDelegate.translationLanguage;
  const languages = tracks.map(({ lang, name }) => [lang, name] as const);
  const nativeName = languageTable.find(({ code }) => code === native)?.globalName;
  // The learner's own language is always there: a machine translates where nobody did.
  const others =
    languages.some(([lang]) => lang === native) || !nativeName ? [] : [[native, nativeName] as const];
  return (
    <SheetLayer
      testID="VIDEO_SETTINGS"
      theme={theme}
      title={videoStrings.subtitleSettings}
      close={screenDelegate.closeSettings}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <SwitchRow
          testID="PAUSE_AFTER_LINE"
          theme={theme}
          screenLayout={screenLayout}
          leftText={videoStrings.pauseAfterLine}
          description={videoStrings.pauseAfterLineNote}
          value={player.pausesAfterLine}
          onChange={player.setPausesAfterLine}
        />
        {player.pausesAfterLine ? (
          <Choice
            theme={theme}
            testID="GO_ON"
            title={videoStrings.goOnByItself}
            options={[[0, videoStrings.never], ...inSeconds]}
            selected={other.autoJumpNextSub}
            onSelect={(autoJumpNextSub) => changeOther({ autoJumpNextSub })}
          />
        ) : null}
        <Choice
          theme={theme}
          testID="PACE"
          title={videoStrings.pace}
          options={RATES.map((rate) => [rate, `${rate}x`] as const)}
          selected={other.speed}
          onSelect={(speed) => changeOther({ speed })}
        />
        {languages.length > 1 ? (
          <Choice
            theme={theme}
            testID="MAIN_LANGUAGE"
            title={videoStrings.spokenLanguage}
            options={languages}
            selected={mainSub.language || "en"}
            onSelect={(language) => changeLanguage("mainSub", language)}
          />
        ) : null}
        <Choice
          theme={theme}
          testID="TRANSLATION"
          title={videoStrings.translation}
          options={[
            [NO_TRANSLATION, videoStrings.none],
            ...languages.filter(([lang]) => lang !== (mainSub.language || "en")),
            ...others,
          ]}
          selected={native || NO_TRANSLATION}
          onSelect={(language) => changeLanguage("transSub", language)}
        />
        <Choice
          theme={theme}
          testID="TEXT_SIZE"
          title={videoStrings.textSize}
          options={[
            [14, videoStrings.small],
            [16, videoStrings.medium],
            [20, videoStrings.large],
          ]}
          selected={mainSub.fontSize}
          onSelect={screenDelegate.changeFontSize}
        />
        <Choice
          theme={theme}
          testID="SHOW_TEXT"
          title={videoStrings.showText}
          options={[[0, videoStrings.atOnce], ...inSeconds]}
          selected={other.delayShowSub}
          onSelect={(delayShowSub) => changeOther({ delayShowSub })}
        />
        <SwitchRow
          testID="TRANSLATION_FIRST"
          theme={theme}
          screenLayout={screenLayout}
          leftText={videoStrings.translationFirst}
          value={other.transFirst === TransFirst.On}
          onChange={(isFirst) => changeOther({ transFirst: isFirst ? TransFirst.On : TransFirst.Off })}
        />
      </ScrollView>
    </SheetLayer>
  );
});

const styles = StyleSheet.create({
  content: { paddingBottom: 24 },
  choice: { gap: 8, paddingHorizontal: 16, paddingVertical: 10 },
  chips: { flexDirection: "row", flexWrap: "wrap", gap: 8 },
});
