/*
 * Picks at most one message about the subtitles and draws it, with a button where the learner can
 * act. The choice is made from the screen model's state and from the progress and queue of the AI
 * subtitles. The conditions are tried in order and the first that fits wins, so each later one
 * relies on the earlier ones having been ruled out. The buttons call into the screen delegate or
 * the subtitle delegate, and the notice follows as the observed state changes.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { get } from "@/core/config/remoteSettings";
import { ActivityState } from "@/core/enums/ActivityState";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { formatString } from "@/core/strings/formatString";
import { nameLanguageWithin } from "@/core/strings/nameLanguage";
import { strings } from "@/core/strings/strings";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import type { DetailProps } from "../detail/VideoDetailScreenDelegate";
import { videoStrings } from "../videoStrings";
import { getBaseLanguage } from "./chooseTracks";

interface Notice {
  text: string;
  button?: { testID: string; text: string; onPress(): void };
}

/** So many lines without a translation are no exception. */
const MANY = 4;

/**
 * Called while the observer component renders, so the observable values read here bring a new
 * notice when they change.
 */
function getNotice({ observableScreen, screenDelegate }: DetailProps): Notice | undefined {
  const { settings, lines, subtitleState, lacksTranslation, untranslated, chosen, clipDetail, player } =
    observableScreen;
  const { subtitleDelegate, aiSubtitleDelegate } = screenDelegate;
  if (!clipDetail) return undefined;
  // Comes before the checks on lines: with subtitles hidden, a message about loading or
  // translation would explain nothing.
  if (!settings.other.visible) {
    const onPress = () => screenDelegate.change("other", { visible: true });
    return {
      text: videoStrings.subtitlesOff,
      button: { testID: "SHOW_SUBTITLES_BTN", text: videoStrings.showSubtitles, onPress },
    };
  }
  // A failure is told only if something is missing on the screen. When a reload fails but lines
  // and translation are still there, this branch is passed over.
  if (subtitleState === ActivityState.ERROR && (lines.length === 0 || lacksTranslation))
    return {
      text: lines.length === 0 ? videoStrings.subtitlesFailed : videoStrings.translationFailed,
      button: { testID: "RELOAD_SUBTITLES_BTN", text: strings.tryAgain, onPress: subtitleDelegate.reload },
    };
  if (lacksTranslation && untranslated >= Math.min(MANY, lines.length) && lines.length > 0)
    return {
      text: formatString(
        videoStrings.noTranslation,
        nameLanguageWithin(getBaseLanguage(chosen.translationLanguage)),
      ),
      button: {
        testID: "OTHER_LANGUAGE_BTN",
        text: videoStrings.otherLanguage,
        onPress: screenDelegate.openSettings,
      },
    };
  // Everything below deals with a video that has no lines at all.
  if (lines.length > 0) return undefined;
  if (subtitleState === ActivityState.ACTIVE) return { text: videoStrings.loadingSubtitles };

  const percent = aiSubtitleDelegate.percents.get(clipDetail._id);
  // Compared with undefined, since work that stands at 0 percent is under way too.
  if (percent !== undefined)
    return { text: formatString(videoStrings.writingSubtitles, Math.round(percent)) };
  const longest = get("maxTimeToGen");
  // Both are in seconds. The player's duration steps in when the record has none or 0. The text
  // rounds the limit down to whole minutes: 1510 is shown as 25.
  if ((clipDetail.duration || player.duration) > longest)
    return { text: formatString(videoStrings.tooLongForAi, Math.floor(longest / 60)) };
  // Asking for the first time and checking on a queued request run the same action; only the texts
  // differ.
  const ask = { testID: "AI_SUBTITLES_BTN", onPress: screenDelegate.makeSubtitles };
  return aiSubtitleDelegate.queued.has(clipDetail._id)
    ? { text: videoStrings.subtitlesQueued, button: { ...ask, text: videoStrings.checkAgain } }
    : { text: videoStrings.noSubtitles, button: { ...ask, text: videoStrings.writeSubtitles } };
}

/** Says why the lines or their translation are missing, and what the learner can do about it. */
export const SubtitleNotice = observer(function SubtitleNotice(props: DetailProps) {
  // Read before the early return, because hooks may not be skipped between renders.
  const { note } = usePalette();
  const notice = getNotice(props);
  if (!notice) return null;
  return (
    <View testID="SUBTITLE_NOTICE" style={styles.notice}>
      <DefaultText aria-live="polite" style={[styles.text, { color: note }]}>
        {notice.text}
      </DefaultText>
      {notice.button ? <Button {...notice.button} kind="tinted" size={ButtonSize.SMALL} /> : null}
    </View>
  );
});

const styles = StyleSheet.create({
  notice: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  text: { flexShrink: 1 },
});
