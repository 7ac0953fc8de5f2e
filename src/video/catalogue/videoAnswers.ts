/*
 * Sets the shapes that answers about videos are checked against. Small schemas for lines, sources
 * and clips are put together into rows, and the rows into pages or plain lists, which the exported
 * table offers by kind of answer. The loose objects let fields through that are not named here, so
 * those arrive unchecked.
 */
import { z } from "zod";
import { dispensable, entriesOf, rowsOf } from "@/core/validator/answerRules";
import { anyText, boolean, list, number, type Rule, tableOf, text } from "@/core/validator/rules";

const PLACE = "Video service";

const someText = dispensable(anyText);
const someNumber = dispensable(number);

const line = z.looseObject({ seq: number, transcript: anyText, cueStart: number, cueEnd: number });

const source = dispensable(z.looseObject({ file: someText, host: dispensable(boolean), yt: someText }));

const clip = z.looseObject({
  _id: text,
  title: anyText.nullish(),
  description: someText,
  image: someText,
  backdrop: someText,
  difficulty: someNumber,
  difficultyDescription: someText,
  primaryCategory: someText,
  topics: dispensable(list(number)),
  duration: someNumber,
  popularityWeight: someNumber,
  created_at: someText,
  updated_at: someText,
  video: source,
  startSec: someNumber,
  stopSec: someNumber,
  dialogLines: dispensable(entriesOf(line, PLACE)),
});

/**
 * Only the outer video has its `moreClips` checked; a clip inside that list is held to the plain
 * clip shape.
 */
const video = clip.extend({ moreClips: dispensable(entriesOf(clip, PLACE)) });

/**
 * Unlike a clip, a hit must have a title and its lines in `hits`; without a count, `totalHits` is
 * 0.
 */
const hit = z.looseObject({
  _id: text,
  title: anyText,
  image: anyText.catch(""),
  video: source,
  totalHits: number.catch(0),
  hits: entriesOf(line, PLACE),
});

const category = z.looseObject({
  id: text,
  display_name: anyText,
  displayName: anyText.catch(""),
  alias: anyText.catch(""),
  type: anyText.catch(""),
  prior: number.catch(0),
  image: anyText.catch(""),
});

const track = z.looseObject({ lang: text, name: anyText.catch(""), auto: boolean.catch(false) });

/**
 * The paging fields never fail a page: without a usable `hasNextPage` it reads as the last one,
 * with an empty cursor and a total of 0.
 */
const pageOf = <Row extends Rule>(row: Row) =>
  z.looseObject({
    list: rowsOf(row, PLACE),
    total: number.catch(0),
    lastCursor: anyText.catch(""),
    hasNextPage: boolean.catch(false),
  });

/** What the content service's answers about videos must be. */
export const videoAnswers = {
  videos: pageOf(video),
  hits: pageOf(hit),
  categories: rowsOf(category, PLACE),
  tracks: rowsOf(track, PLACE),
  lines: rowsOf(line, PLACE),
  words: z.looseObject({
    wordsInfo: tableOf(z.looseObject({ pos: someText, level: someNumber }).nullable().catch(null)),
    statisticData: z.looseObject({ statistic: dispensable(tableOf(number)) }).catch({}),
  }),
};
