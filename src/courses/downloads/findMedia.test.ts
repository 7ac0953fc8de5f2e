/*
 * Runs one made-up lesson through the three finders, with repeated media and texts that merely
 * look like paths, and compares the exact lists.
 */
import { set } from "@/core/config/remoteSettings";
import { link } from "@/core/media/link";
import { getAudioInString, getImgInString, getVideoToviIdInLesson } from "./findMedia";

test("a lesson's media are found as addresses and as stored paths, without the ignored pictures", () => {
  set("ignoreImageDownload", ["ads."]);
  // "and/or" counts as a path because of its slash, and falls out later for want of a media
  // ending.
  const lesson = {
    questions: [
      { audio: "speech/1.m4a", image: "cup.png", answers: ["photo.jpg", "and/or"], videoId: "train" },
      { audio: "https://example.com/2.mp3", html: '<img src="https://example.com/a.svg">', videoId: "" },
    ],
    contexts: [{ audio: "speech/1.m4a", image: "https://ads.example.com/b.png", videoId: "train" }],
  };
  expect(getAudioInString(lesson)).toEqual([link("speech/1.m4a"), "https://example.com/2.mp3"]);
  expect(getImgInString(lesson)).toEqual([link("cup.png"), "https://example.com/a.svg"]);
  expect(getVideoToviIdInLesson(lesson)).toEqual(["train"]);
});
