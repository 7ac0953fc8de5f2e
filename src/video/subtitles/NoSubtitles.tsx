/*
 * Shows a short note with either an offer to have subtitles written or the progress of that work.
 * The percentage that the delegate holds for this video decides between the two, and pressing the
 * button only calls onMake, so starting the work is left to the parent.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import type { Theme } from "@/core/enums/Theme";
import { formatString } from "@/core/strings/formatString";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { videoStrings } from "../videoStrings";
import type { AiSubtitleDelegate } from "./AiSubtitleDelegate";

interface Props {
  theme: Theme;
  videoId: string;
  aiSubtitleDelegate: AiSubtitleDelegate;
  onMake(): void;
}

/** In place of the line that is said, where nobody has written it down. */
export const NoSubtitles = observer(function NoSubtitles(props: Props) {
  const { theme, videoId, aiSubtitleDelegate, onMake } = props;
  // Undefined means that no progress is known. It has to be told apart from 0, which already
  // counts as progress: the text then shows 0 and the button is gone.
  const percent = aiSubtitleDelegate.percents.get(videoId);
  return (
    <View style={styles.note}>
      <DefaultText aria-live="polite" style={{ color: getPalette(theme).note }}>
        {percent === undefined
          ? videoStrings.noSubtitles
          : formatString(videoStrings.writingSubtitles, Math.round(percent))}
      </DefaultText>
      {percent === undefined ? (
        <Button
          testID="AI_SUBTITLES_BTN"
          theme={theme}
          kind="tinted"
          size={ButtonSize.SMALL}
          text={videoStrings.writeSubtitles}
          onPress={onMake}
        />
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({ note: { alignItems: "flex-start", gap: 8 } });
