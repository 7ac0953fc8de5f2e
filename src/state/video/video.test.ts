/*
 * Covers the way from saved terms and service records to what the screens show, together with the
 * cleaning of subtitles and the writing of durations. The clip test starts from a built term, the
 * others from plain values.
 */
import { VocabularyBuilder } from "@/database/builders/VocabularyBuilder";
import { convertToObservableGoVideo } from "./convertToObservableGoVideo";
import { convertToObservableVideoDetail } from "./convertToObservableVideoDetail";
import { convertVocabularyToCutClip } from "./convertVocabularyToCutClip";
import { formatDialogLines } from "./formatDialogLines";
import { formatTimeFromDuration } from "./formatTimeFromDuration";

/**
 * Writes each field on a line of its own after the word "clip", such as `[startTime: 12.5]`, which
 * is the form that `readVideoFacts` parses; `levels` adds learning state to the term.
 */
const save = (fields: Record<string, string>, levels = {}) =>
  new VocabularyBuilder().build({
    vocabularyText: ["clip", ...Object.entries(fields).map(([name, value]) => `[${name}: ${value}]`)].join(
      "\n",
    ),
    ...levels,
  });

test("a cut clip tells how well it is known with each skill", () => {
  const clip = convertVocabularyToCutClip(
    save({ isCutClip: "false", startTime: "12.5" }, { level: 7, speaking: { level: 3 } }),
  );
  // The end time was not saved and reads 0, and "false" comes back as text.
  expect(clip).toMatchObject({ isCutClip: "false", startTime: 12.5, endTime: 0, challengePoint: 0 });
  // Level 7 shows as 70, and the level 3 saved under `speaking` shows as 30 for reading.
  expect(clip.fluency).toEqual({ listening: 70, reading: 30, writing: 0 });
});

test("a clip of a video and a listed video open alike", () => {
  const record = {
    _id: "v1",
    title: "Sea",
    duration: 3729,
    topics: [4],
    backdrop: "sea.jpg",
    description: null,
  };
  // The record has only a backdrop, which must also appear as the image.
  const shown = { videoId: "v1", title: "Sea", timestamp: "1:02:09", topics: ["4"], image: "sea.jpg" };
  expect(convertToObservableVideoDetail({ ...record, startSec: 5, stopSec: 9 })).toMatchObject({
    ...shown,
    startTime: 5,
    endTime: 9,
  });
  expect(convertToObservableVideoDetail(convertToObservableGoVideo(record))).toMatchObject(shown);
});

// The third case is encoded twice and needs a second pass. The last holds angle brackets and
// braces that are no markup and must survive.
test.each([
  ["<i>♪ whales singing ♪</i>", "♪ whales singing ♪"],
  ["I don&#39;t, Tom &amp; Ann", "I don't, Tom & Ann"],
  ["It&amp;#39;s late", "It's late"],
  ['<font color="#fff">- Hi.</font><br/><v Ann>- Hello.', "- Hi.\n- Hello."],
  ["{\\an8}One <00:00:12.500><c.white>two</c>", "One two"],
  ["I <3 x < y and y > z {really}", "I <3 x < y and y > z {really}"],
])("the subtitle %s reads %s, however often it is formatted", (transcript, text) => {
  // The second line holds nothing but a tag pair and a space, so it must vanish and leave one
  // line.
  const lines = [transcript, "<i> </i>"].map((written) => ({
    seq: 1,
    transcript: written,
    cueStart: 0,
    cueEnd: 9,
  }));
  const formatted = formatDialogLines(lines);
  expect(formatted.map((line) => line.transcript)).toEqual([text]);
  // Formatting again must change nothing, since lines may pass through more than once.
  expect(formatDialogLines(formatted)).toEqual(formatted);
});

// The fraction of 59.9 is cut off, not rounded up to a minute, and the hour appears from 3600 on.
test.each([
  [0, "0:00"],
  [59.9, "0:59"],
  [3600, "1:00:00"],
  [Number.NaN, "0:00"],
])("%d seconds read %s", (duration, text) => {
  expect(formatTimeFromDuration(duration)).toBe(text);
});
