/*
 * Maps the service's name of a question type to how the question is presented. A missing or
 * unknown name counts as text.
 */
import { TypeCourseGame } from "../TypeCourseGame";

/**
 * Several names may share a value: "video" and "videofull" both give VIDEO.
 */
const types: Readonly<Record<string, TypeCourseGame | undefined>> = {
  audio: TypeCourseGame.AUDIO,
  video: TypeCourseGame.VIDEO,
  videofull: TypeCourseGame.VIDEO,
  audiovideo: TypeCourseGame.AUDIO_VIDEO,
  "video/quest": TypeCourseGame.VIDEO_QUEST,
  image: TypeCourseGame.IMAGE,
  pronunciation: TypeCourseGame.PRONUNCIATION,
  textimage: TypeCourseGame.TEXT_IMAGE,
  audiotext: TypeCourseGame.AUDIO_TEXT,
  imagetranslate: TypeCourseGame.TRANSLATE_IMAGE,
  "pronunciation-compare": TypeCourseGame.PRONUNCIATION_COMPARE,
  "text/image/audio": TypeCourseGame.AUDIO_IMAGE_TEXT,
};

/** How a question presents what it asks. */
export const getType = (questionType = ""): TypeCourseGame => types[questionType] ?? TypeCourseGame.TEXT;
