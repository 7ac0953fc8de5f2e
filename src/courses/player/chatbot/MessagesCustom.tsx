/*
 * Draws one chat bubble with its avatar, optional picture, text and translation, and beside it the
 * icons for sound and translation. The message, its translation and whether it is being heard come
 * from outside; the bubble itself remembers just whether the translation is unfolded. Pressing the
 * sound icon hands the message back through `onSpeak`, and `isSpeaking` then returns from the
 * parent to light the icon.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { corners } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { LookupText } from "@/dictionary/views/LookupText";
import { SoundIcon } from "@/dictionary/views/SoundIcon";
import { StageButton } from "@/exercises/stage/StageButton";
import { stage } from "@/exercises/stage/stage";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { FallbackImage } from "@/ui-framework/controls/FallbackImage";
import { getCardPalette } from "@/ui-framework/styles/getPalette";
import { paint } from "@/ui-framework/styles/paint";
import { useAppTheme } from "@/ui-framework/styles/ThemeContext";
import type { CourseChatMessage } from "./Conversation";

interface Props {
  message: CourseChatMessage;
  /**
   * True while this message is the one being heard; it lights the sound icon.
   */
  isSpeaking: boolean;
  /** Its words cannot be tapped. */
  isNormalText: boolean;
  /** Empty when there is none. */
  translation: string;
  /** The learner's picture. */
  photoURL?: string;
  onSpeak(message: CourseChatMessage): void;
}

/**
 * Width of both avatars; half of it, 14, is the radius that makes the learner's a circle.
 */
const AVATAR = 28;
/**
 * Stands in for the learner's photo when there is none. It brings its own size of 18, so the
 * picture is given no width and sits centred in the 28 wide circle.
 */
const DEFAULT_AVATAR = { icon: "user", color: stage.secondaryText, size: 18 } as const;

/** One bubble, whose words can be looked up: the bot's on the left, the learner's on the right. */
export function MessagesCustom(props: Props) {
  const { message, isSpeaking, isNormalText, translation, photoURL, onSpeak } = props;
  const { text, image, isOwn } = message;
  // Belongs to this bubble alone, so unfolding one translation leaves the others folded. Each
  // starts folded.
  const [showTrans, setShowTrans] = useState(false);
  // The palette's `text` is renamed because the message's own `text` already has that name here.
  const { surface, text: dark, secondaryText } = getCardPalette(useAppTheme());
  // The learner's bubble has the accent as its ground and needs white words; the bot's lies on the
  // theme's surface and takes the palette's text colour.
  const color = isOwn ? paint.white : dark;
  return (
    <View testID={isOwn ? "OWN_MESSAGE" : "BOT_MESSAGE"} style={[styles.row, isOwn ? styles.own : undefined]}>
      {isOwn ? (
        <Picture
          testID="OWN_AVATAR"
          source={photoURL ? { uri: photoURL } : DEFAULT_AVATAR}
          width={photoURL ? AVATAR : undefined}
          fit="cover"
          style={styles.avatar}
        />
      ) : (
        <Picture source={Images.AVATAR} width={AVATAR} />
      )}
      <View style={[styles.bubble, { backgroundColor: isOwn ? paint.accent : surface }]}>
        {image ? <FallbackImage uri={image} style={styles.image} /> : null}
        {text && isNormalText ? <DefaultText style={{ color }}>{text}</DefaultText> : null}
        {text && !isNormalText ? <LookupText text={text} style={{ color }} /> : null}
        {showTrans ? (
          <DefaultText kind="translation" style={{ color: secondaryText }}>
            {translation}
          </DefaultText>
        ) : null}
      </View>
      <SoundIcon color={stage.secondaryText} isActive={isSpeaking} onPress={() => onSpeak(message)} />
      {translation ? (
        <StageButton
          icon="globe"
          isQuiet
          isActive={showTrans}
          label={strings.Translate}
          onPress={() => setShowTrans(!showTrans)}
        />
      ) : null}
    </View>
  );
}

/**
 * `own` reverses the row, so the same order of children puts the learner's avatar at the right
 * edge and the icons left of the bubble. The bubble may shrink and stops at three quarters of the
 * row, which makes long texts wrap.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  own: { flexDirection: "row-reverse" },
  avatar: {
    width: AVATAR,
    height: AVATAR,
    borderRadius: AVATAR / 2,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: stage.control,
  },
  bubble: {
    flexShrink: 1,
    maxWidth: "75%",
    gap: 4,
    borderRadius: corners.lessonCard,
    paddingHorizontal: 16,
    paddingVertical: 10,
  },
  image: { width: 180, height: 120, borderRadius: corners.field },
});
