/*
 * Lays out the settings sheet: languages first, then titled sections for playback, display and the
 * text of the lines. Every part gets the same screen and delegate through `props`, so a choice
 * made in one can show or remove sections elsewhere in the sheet. Closing is left to the screen's
 * delegate.
 */
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { SheetLayer } from "@/ui-framework/dialogs/frame/SheetLayer";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import type { DetailProps } from "../detail/VideoDetailScreenDelegate";
import { videoStrings } from "../videoStrings";
import { DisplaySettings } from "./DisplaySettings";
import { LanguageSettings } from "./LanguageSettings";
import { PlaybackSettings } from "./PlaybackSettings";
import { playerSettingStrings as texts } from "./playerSettingStrings";
import { TextSettings } from "./TextSettings";

/** How the learner wants to watch: languages, pace, pauses and text. */
export const VideoSettingsSheet = observer(function VideoSettingsSheet(props: DetailProps) {
  const { observableScreen, screenDelegate } = props;
  // These two decide which text sections appear: without a translation language there is no
  // translation to style, and without phonetics no pronunciation.
  const { chosen, showsPhonetic } = observableScreen;
  const { text, hairline } = usePalette();
  // Called as a function rather than used as a component: a component defined in here would be a
  // new type at each render, and React would mount its content afresh. The title is both the
  // heading and the label of the group, so that a screen reader announces where the rows belong.
  const section = (title: string, content: ReactNode) => (
    <View role="group" aria-label={title} style={[styles.section, { borderColor: hairline }]}>
      <DefaultText kind="listTitle" role="heading" style={[styles.title, { color: text }]}>
        {title}
      </DefaultText>
      {content}
    </View>
  );
  return (
    <SheetLayer
      testID="VIDEO_SETTINGS"
      title={videoStrings.subtitleSettings}
      close={screenDelegate.closeSettings}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <LanguageSettings {...props} />
        {section(texts.playback, <PlaybackSettings {...props} />)}
        {section(texts.display, <DisplaySettings {...props} />)}
        {section(texts.subtitles, <TextSettings {...props} part="mainSub" />)}
        {chosen.translationLanguage
          ? section(texts.translation, <TextSettings {...props} part="transSub" />)
          : null}
        {showsPhonetic ? section(texts.pronunciation, <TextSettings {...props} part="phonetic" />) : null}
      </ScrollView>
    </SheetLayer>
  );
});

const styles = StyleSheet.create({
  content: { paddingBottom: 24 },
  section: { marginTop: 8, borderTopWidth: 1 },
  title: { paddingHorizontal: 16, paddingTop: 16, paddingBottom: 8 },
});
