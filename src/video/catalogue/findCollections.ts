/*
 * Asks the course host for one page of video collections and checks the answer before handing it
 * on. The query is built first, then sent, and the schemas parse what comes back. A collection
 * needs its `courseID` and `title`, while its other text and number fields fall back to empty text
 * or 0.
 */
import { z } from "zod";
import { get } from "@/core/config/remoteSettings";
import { createRequest } from "@/core/request/createRequest";
import { httpClient } from "@/core/request/httpClient";
import { rowsOf } from "@/core/validator/answerRules";
import { anyText, text } from "@/core/validator/rules";
import type { ObservableGoCourse } from "@/state/video/ObservableGoCourse";

export type Collection = ConstructorParameters<typeof ObservableGoCourse>[0];

/** What is left out does not narrow the search. */
interface CollectionQuery {
  ids?: readonly string[];
  categories?: readonly string[];
  difficulties?: readonly number[];
  feature?: boolean;
  after?: string;
  number?: number;
}

/**
 * Missing `dialogs` become an empty list, but a dialog without an `_id` fails its unit and so the
 * whole collection, as `units` has no fallback.
 */
const unit = z.looseObject({ unitID: text, dialogs: z.array(z.looseObject({ _id: text })).default([]) });

const collection = z.looseObject({
  courseID: text,
  title: text,
  description: anyText.catch(""),
  backdrop: anyText.catch(""),
  difficulty: z.number().catch(0),
  difficultyDescription: anyText.catch(""),
  primaryCategory: anyText.catch(""),
  units: z.array(unit).optional(),
});

const page = z.object({
  list: rowsOf(collection, "Video collections"),
  lastCursor: anyText.catch(""),
  hasNextPage: z.boolean().catch(false),
});

/** A page of the collections of videos; one that is not whole is left out. Fails where the service does. */
export async function findCollections({ ids, categories, difficulties, ...rest }: CollectionQuery) {
  // Lists travel as comma-separated text, so `[1, 3]` becomes `1,3`, and a list that is not given
  // stays undefined.
  const query = {
    ...rest,
    ids: ids?.join(),
    categories: categories?.join(),
    difficulties: difficulties?.join(),
  };
  const request = createRequest("get", get("hostApiCourse"), "get-video-courses", { query });
  return page.parse((await httpClient.request<unknown>({ ...request, isPersonal: true })).data);
}
