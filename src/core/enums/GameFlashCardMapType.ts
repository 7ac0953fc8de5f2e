/*
 * Translates between names such as "text_def" and the flash card members of GameAnswerType, in
 * both directions through one object. Each pair stands in it twice: with only one of its entries,
 * the lookup the other way finds nothing.
 */
import { GameAnswerType } from "./GameAnswerType";

/**
 * Both directions share one set of keys, so a GameAnswerType value equal to another key would
 * overwrite that entry.
 */
export const GameFlashCardMapType = {
  video_details: GameAnswerType.FLASH_CARD_VIDEO_DETAIL,
  video_fast_play: GameAnswerType.FLASH_CARD_VIDEO_FAST_PLAY,
  text_def: GameAnswerType.FLASH_CARD_TEXT_DEF,
  image_def: GameAnswerType.FLASH_CARD_IMAGE_DEF,
  image_text: GameAnswerType.FLASH_CARD_IMAGE_TEXT,
  audio_text: GameAnswerType.FLASH_CARD_AUDIO_TEXT,
  audio_image: GameAnswerType.FLASH_CARD_AUDIO_IMAGE,
  [GameAnswerType.FLASH_CARD_VIDEO_DETAIL]: "video_details",
  [GameAnswerType.FLASH_CARD_VIDEO_FAST_PLAY]: "video_fast_play",
  [GameAnswerType.FLASH_CARD_TEXT_DEF]: "text_def",
  [GameAnswerType.FLASH_CARD_IMAGE_DEF]: "image_def",
  [GameAnswerType.FLASH_CARD_IMAGE_TEXT]: "image_text",
  [GameAnswerType.FLASH_CARD_AUDIO_TEXT]: "audio_text",
  [GameAnswerType.FLASH_CARD_AUDIO_IMAGE]: "audio_image",
} as const;
