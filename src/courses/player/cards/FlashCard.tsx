import { ScrollView, StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import type { Theme } from "@/core/enums/Theme";
import { scenes } from "@/core/theme/Images";
import { corners } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { FallbackImage } from "@/dictionary/views/FallbackImage";
import { ExampleText } from "@/games/framework/views/ExampleText";
import { gameViewStrings } from "@/games/framework/views/gameViewStrings";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { playerStrings } from "../playerStrings";
import type { CourseFlashCard } from "./CourseFlashCard";

interface Props {
  theme: Theme;
  card: CourseFlashCard;
  onSpeak(): void;
  onOpenVideo(): void;
}

/** A word with its meaning and a sentence, or a video to watch. */
export function FlashCard({ theme, card, onSpeak, onOpenVideo }: Props) {
  const { surface, text, secondaryText, note, page } = getPalette(theme);
  const { wordP, pronun, translate, def, context, image, videoId } = card;
  return (
    <ScrollView style={[styles.card, { backgroundColor: surface }]}>
      {image ? <FallbackImage uri={image} style={styles.picture} /> : null}
      {videoId ? (
        <View style={styles.video}>
          <Picture source={scenes.television} width={180} />
        </View>
      ) : null}
      {wordP ? (
        <View style={styles.head}>
          <View style={styles.texts}>
            <DefaultText kind="display" role="heading" style={{ color: text }}>
              {wordP}
            </DefaultText>
            {pronun ? <DefaultText style={{ color: note }}>{`[${pronun}]`}</DefaultText> : null}
          </View>
          <IconButton
            testID="SPEAK_BTN"
            theme={theme}
            kind="tinted"
            icon="volume-2"
            label={gameViewStrings.listen}
            onPress={onSpeak}
          />
        </View>
      ) : null}
      {translate || def ? (
        <View style={[styles.row, { borderTopColor: page }]}>
          {translate ? (
            <DefaultText kind="heading" style={{ color: text }}>
              {translate}
            </DefaultText>
          ) : null}
          {def ? <DefaultText style={{ color: translate ? secondaryText : text }}>{def}</DefaultText> : null}
        </View>
      ) : null}
      {context ? (
        <View style={[styles.row, { borderTopColor: page }]}>
          <ExampleText text={context} word={wordP} style={{ color: text }} />
        </View>
      ) : null}
      {videoId ? (
        <View style={[styles.row, { borderTopColor: page }]}>
          <DefaultText style={{ color: text }}>{playerStrings.watchNote}</DefaultText>
          <Button
            testID="WATCH_BTN"
            theme={theme}
            kind="tinted"
            size={ButtonSize.LARGE}
            icon="play"
            text={playerStrings.watch}
            onPress={onOpenVideo}
          />
        </View>
      ) : null}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 0, borderRadius: corners.lessonCard },
  picture: { width: "100%", height: 180 },
  video: { alignItems: "center", padding: 20 },
  head: { flexDirection: "row", alignItems: "flex-start", gap: 8, padding: 20 },
  texts: { flex: 1, gap: 4 },
  row: { gap: 8, padding: 20, borderTopWidth: 2 },
});
