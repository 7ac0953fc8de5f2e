/*
 * Draws one card of a lesson on paper, with sections that appear only when they have something to
 * show. What the card holds decides the form: a clip plays in place, or a button leads to its own
 * screen, or a picture stands above or beside the word. Texts come from the card, while
 * translation, sharing and speech come from the delegate, and word lookups go through the player.
 * The choices are made before the markup, which relies on them to show the share button exactly
 * once.
 */
import { observer } from "mobx-react-lite";
import { ScrollView, StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { GameAnswerType } from "@/core/enums/GameAnswerType";
import type { LookupRequest } from "@/core/store/ObservablePopupLookupStore";
import { scenes } from "@/core/theme/Images";
import { corners } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { typography } from "@/core/theme/typography";
import { gameViewStrings } from "@/exercises/stage/gameViewStrings";
import { onPaper } from "@/exercises/stage/onPaper";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { FallbackImage } from "@/ui-framework/controls/FallbackImage";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { Phonetics } from "@/ui-framework/controls/Phonetics";
import { isLowScreen } from "@/ui-framework/styles/isLowScreen";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { useWordFit } from "@/ui-framework/styles/useWordFit";
import { VideoBox } from "../clips/VideoBox";
import type { QuestionViewProps } from "../kinds/QuestionKind";
import { playerStrings } from "../playerStrings";
import type { QuestionPlayer } from "../QuestionPlayer";
import { RichText } from "../rich/RichText";
import { isLow } from "../views/isLow";
import type { CourseFlashCard } from "./createCards";
import type { FlashCardDelegate } from "./FlashCardDelegate";

interface CardSubtitleProps {
  /**
   * showGlobalTrans may be undefined, as in the demo; then the words can't be looked up.
   */
  player: Pick<QuestionPlayer, "clips" | "showGlobalTrans">;
  /** The card's own, which is marked. */
  word: string;
  color: string;
}

/** The line that is being said in a card's video. The video waits while one of its words is looked up. */
const CardSubtitle = observer(function CardSubtitle({ player, word, color }: CardSubtitleProps) {
  const { clips, showGlobalTrans } = player;
  // Read while rendering inside observer, so that the text can follow the clip as it plays.
  const { line, lines, range } = clips.player;
  // The range is in seconds and the cues are in milliseconds: for a start of 12, this finds the
  // first line that ends after 12000. A line that is already running at the start counts too.
  const first = lines.find(({ cueEnd }) => cueEnd > range.start * 1000);
  // Before the first line of the range is reached, that line is shown ahead. With a first line at
  // 11500, a current line at 9000 gives way to it, and one at 15000 is shown itself. If no line
  // ends after the start, the text is empty.
  const shown = line && first && line.cueStart >= first.cueStart ? line : first;
  return (
    <View style={styles.subtitle}>
      <RichText
        testID="CARD_SUBTITLE"
        html={(clips.video && shown?.transcript) || ""}
        kind="name"
        color={color}
        word={word}
        showGlobalTrans={
          showGlobalTrans &&
          ((request) => {
            // Pauses first, so that the line stays in view while its word is looked up.
            clips.pauseVideo();
            showGlobalTrans(request);
          })
        }
      />
    </View>
  );
});

const ShareIcon = ({ onShare }: { onShare(): void }) => (
  <IconButton testID="SHARE_CARD_BTN" icon="share-2" label={playerStrings.shareCard} onPress={onShare} />
);

/**
 * Card and delegate arrive separately but must be about the same card: its texts are drawn from
 * one, its translation from the other.
 */
type Props = QuestionViewProps<FlashCardDelegate> & { card: CourseFlashCard };

/**
 * Picture and video are heights, the latter a maximum; low is for layouts with little height.
 */
const MEASURES = {
  usual: { padding: 20, gap: 8, picture: 160, video: 300 },
  low: { padding: 10, gap: 2, picture: 64, video: 140 },
};

/** A word with its meaning and a sentence, or a video to watch. */
export const FlashCard = onPaper(
  observer(function FlashCard({ layout, card, delegate, player }: Props) {
    const { surface, text, secondaryText, note, page } = usePalette();
    const { answerType, wordP, pronun, def, context, image, clip } = card;
    // Not card.translate: the delegate decides which translation is shown, and an empty one leaves
    // its line out.
    const { translation } = delegate;
    const { showGlobalTrans: lookUp, clips } = player;
    // Sends the card's translation along with each lookup, in place of one that the request may
    // hold. Without a dictionary it stays undefined, so the texts get no lookup at all. The
    // subtitle uses the player's own function, without this translation.
    const showGlobalTrans = lookUp && ((request: LookupRequest) => lookUp({ ...request, translation }));
    // What remains after padding and gap is the pair of heights, picture and video.
    const { padding, gap, ...heights } = MEASURES[isLow(layout) ? "low" : "usual"];
    const nameKind = isLow(layout) ? "title" : "display";
    // Two halves that belong together: fit.onLayout goes on the box around the word, fit.style on
    // the word itself. The size of the chosen kind is the upper limit.
    const fit = useWordFit(wordP, { largest: typography[nameKind].fontSize });
    // This and playsVideo exclude each other, and both are false without a clip. Any answer type
    // but this one plays its clip in place.
    const leadsToVideo = clip !== undefined && answerType === GameAnswerType.FLASH_CARD_VIDEO_DETAIL;
    const playsVideo = clip !== undefined && !leadsToVideo;
    // The card's own text comes first, then the hint to watch. The video's description serves only
    // where a clip plays and there is no word. The result may be empty or false, so it is tested
    // before it is drawn.
    const describe =
      card.describe ||
      (leadsToVideo && playerStrings.watchNote) ||
      (playsVideo && !wordP && clips.video?.record.description);
    // The card's picture wins over that of the video. A clip that plays in place lends no picture.
    const cover = image || (leadsToVideo && clip.videoDetail?.image);
    // On a lying phone a picture above the word would push its meaning out of view.
    const coverBeside = isLowScreen(layout) && wordP && !playsVideo ? cover : undefined;
    // Also true without any picture if the card leads to a video: then the television is drawn, at
    // 16:9, so about 284 wide for a height of 160. A picture beside the word rules this out, or it
    // would appear twice.
    const hasTop = !coverBeside && Boolean(cover || leadsToVideo);
    // The border has the colour of the page, so the sections look cut apart.
    const row = [styles.row, { padding, gap, borderTopColor: page }];
    // Made once and placed in one of three spots: below a playing video, in the corner of the top
    // picture, or else beside the word. For the last case the word's row is drawn even when the
    // word is empty, if there is neither clip nor picture; otherwise such a card could not be
    // shared.
    const share = <ShareIcon onShare={delegate.share} />;
    return (
      <ScrollView testID="FLASH_CARD" style={[styles.card, { backgroundColor: surface }]}>
        {playsVideo ? (
          <View style={{ padding, gap }}>
            <VideoBox
              clip={clip}
              delegate={clips}
              plays={answerType === GameAnswerType.FLASH_CARD_VIDEO_FAST_PLAY}
              maxHeight={heights.video}
            />
            <View style={styles.head}>
              <View style={styles.texts}>
                <CardSubtitle player={player} word={wordP} color={text} />
              </View>
              {share}
            </View>
          </View>
        ) : hasTop ? (
          <View style={[styles.top, { padding, paddingBottom: wordP ? 0 : padding }]}>
            {cover ? (
              <FallbackImage
                uri={cover}
                resizeMode="contain"
                style={[styles.picture, { height: heights.picture }]}
              />
            ) : (
              <Picture
                source={scenes.television}
                width={(heights.picture * 16) / 9}
                height={heights.picture}
              />
            )}
            <View style={styles.corner}>{share}</View>
          </View>
        ) : null}
        {wordP || !(clip || cover) ? (
          <View style={[styles.head, { padding }]}>
            {coverBeside ? (
              <FallbackImage
                uri={coverBeside}
                resizeMode="contain"
                style={[styles.picture, styles.beside, { height: heights.picture }]}
              />
            ) : null}
            <View style={styles.texts} onLayout={fit.onLayout}>
              <DefaultText kind={nameKind} role="heading" style={[fit.style, { color: text }]}>
                {wordP}
              </DefaultText>
              {pronun ? <Phonetics text={pronun} style={{ color: note }} /> : null}
            </View>
            {wordP ? (
              <IconButton
                testID="SPEAK_BTN"
                kind="tinted"
                icon="volume-2"
                label={gameViewStrings.listen}
                onPress={delegate.speak}
              />
            ) : null}
            {playsVideo || hasTop ? null : share}
          </View>
        ) : null}
        {translation || def || describe ? (
          <View style={row}>
            {describe ? <RichText html={describe} color={text} showGlobalTrans={showGlobalTrans} /> : null}
            {translation ? (
              <RichText
                html={translation}
                kind={card.describe ? "translation" : "heading"}
                color={card.describe ? secondaryText : text}
              />
            ) : null}
            {def ? (
              <RichText
                html={def}
                color={translation ? secondaryText : text}
                showGlobalTrans={showGlobalTrans}
              />
            ) : null}
          </View>
        ) : null}
        {context ? (
          <View style={row}>
            <RichText html={context} color={text} word={wordP} showGlobalTrans={showGlobalTrans} />
          </View>
        ) : null}
        {leadsToVideo ? (
          <View style={{ padding, paddingTop: 0 }}>
            <Button
              testID="WATCH_BTN"
              kind="tinted"
              size={ButtonSize.LARGE}
              icon="play"
              text={playerStrings.watch}
              onPress={delegate.navigateToVideoDetailScreen}
            />
          </View>
        ) : null}
      </ScrollView>
    );
  }),
);

/**
 * The card grows no further than its content and scrolls beyond the room it has. The corner lies
 * over the top section, so the share button takes no height from the picture.
 */
const styles = StyleSheet.create({
  // Lines of different lengths don't make the card jump.
  subtitle: { minHeight: 2 * typography.name.lineHeight, justifyContent: "center" },
  card: { flexGrow: 0, borderRadius: corners.lessonCard },
  top: { alignItems: "center" },
  picture: { aspectRatio: 4 / 3, borderRadius: corners.field },
  beside: { marginRight: 8 },
  corner: { position: "absolute", top: 4, right: 4 },
  head: { flexDirection: "row", alignItems: "center", gap: 4 },
  texts: { flex: 1 },
  row: { borderTopWidth: 2 },
});
