import { GameAnswerType } from "@/core/enums/GameAnswerType";

/** What a flash card shows, by its name on the service. */
export const flashCardMap: Readonly<Record<string, GameAnswerType | undefined>> = {
  video_details: GameAnswerType.FLASH_CARD_VIDEO_DETAIL,
  video_player: GameAnswerType.FLASH_CARD_VIDEO_PLAYER,
  video_fast_play: GameAnswerType.FLASH_CARD_VIDEO_FAST_PLAY,
  text_def: GameAnswerType.FLASH_CARD_TEXT_DEF,
  image_def: GameAnswerType.FLASH_CARD_IMAGE_DEF,
  image_text: GameAnswerType.FLASH_CARD_IMAGE_TEXT,
  audio_text: GameAnswerType.FLASH_CARD_AUDIO_TEXT,
  text_means: GameAnswerType.FLASH_CARD_AUDIO_TEXT,
  audio_image: GameAnswerType.FLASH_CARD_AUDIO_IMAGE,
};
