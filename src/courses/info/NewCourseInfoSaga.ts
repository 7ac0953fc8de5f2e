/*
 * Answers the app's requests for course lists, course content, play data and poll votes. A query
 * can answer with a failure marker, and each handler decides what that means: an error for lists
 * and play data, an empty text or a marker for some others, and the kept copy for a course that is
 * being opened. Course content goes through `fetchContent`, which stores it in the cache before
 * returning it, so that later openings and the offline screens can build on it.
 */
import { call, race, take } from "redux-saga/effects";
import type { ActionOf } from "@/core/actions/Action";
import { ActionType } from "@/core/actions/ActionType";
import type { Config } from "@/core/config/config";
import type { Env } from "@/core/config/env";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { createRequest } from "@/core/request/createRequest";
import { httpClient } from "@/core/request/httpClient";
import type { Answer } from "@/core/saga/Answer";
import { PublicSaga } from "@/core/saga/PublicSaga";
import { background, type SagaIterator } from "@/core/saga/SagaLoop";
import type { SagaServices } from "@/core/saga/SagaServices";
import { serve } from "@/core/saga/serve";
import { CodedError } from "@/core/utils/CodedError";
import type { CourseData, SavedCourse } from "@/state/course/CourseData";
import type { CourseContext } from "../records/CourseContext";
import type { LessonPlayData, ShortCutGroup } from "../records/LessonPlayData";
import type { CourseList, CourseListParams } from "../service/CourseList";
import { CourseQueries } from "../service/CourseQueries";
import { IOStorageFacade } from "../service/IOStorageFacade";
import { type FailureMarker, isFailureMarker } from "../service/isFailureMarker";
import { CourseCache } from "./CourseCache";
import { FirstCourses } from "./FirstCourses";
import { type DownloadedParts, readOfflineCourses } from "./readOfflineCourses";

/** The answer itself, unless it is none. */
async function fetchList<Result extends object>(
  request: Promise<Result | { error: true }>,
  message: string,
): Promise<Result> {
  // Throwing here makes the handler fail, so a list request never succeeds with a marker in place
  // of its list.
  const answer = await request;
  if (isFailureMarker(answer)) throw new CodedError(ErrorCode.GENERAL__NETWORK_ERROR, message);
  return answer as Result;
}

/**
 * Merges these entries into the app-wide payload types. A request and its `_SUCCEEDED` entry
 * belong together: the handler takes the first and returns the second, so a change to one side
 * usually needs a change in the handler and in whoever reads the answer.
 */
declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.NEW_COURSES___FETCH]: CourseListParams;
    [ActionType.NEW_COURSES___FETCH_SUCCEEDED]: { data: CourseList };
    [ActionType.NEW_COURSES_FEATURE___FETCH]: CourseListParams;
    [ActionType.NEW_COURSES_FEATURE___FETCH_SUCCEEDED]: { data: CourseList };
    [ActionType.NEW_COURSES_TAGS___FETCH_SUCCEEDED]: { data: string[] };
    [ActionType.SUGGEST_NEW_COURSE__BY_ID_FETCH]: { id: string | number };
    [ActionType.SUGGEST_NEW_COURSE__BY_ID_FETCH_SUCCEEDED]: { data: CourseList };
    [ActionType.NEW_COURSE__BY_IDS_FETCH]: { ids: readonly (string | number)[] };
    /**
     * Unlike the other lists, this one passes the marker on, so whoever asks has to check for it
     * before reading courses.
     */
    [ActionType.NEW_COURSE__BY_IDS_FETCH_SUCCEEDED]: { data: CourseList | FailureMarker };
    [ActionType.NEW_COURSE__BY_ID_FETCH]: DetailRequest;
    /**
     * Sent while the request is still under way. A screen can thus get a course twice, first the
     * kept copy and then the fetched one.
     */
    [ActionType.NEW_COURSE__LOAD_FROM_FILE]: { data: CourseData };
    /** The marker says that there is nothing newer than what the device holds. */
    [ActionType.NEW_COURSE__BY_ID_FETCH_SUCCEEDED]: { data: CourseData | FailureMarker };
    [ActionType.NEW_COURSE_CONTEXTS__BY_ID_FETCH]: { pathContext: string };
    [ActionType.NEW_COURSE_CONTEXTS__BY_ID_FETCH_SUCCEEDED]: { data: CourseContext[] | FailureMarker };
    [ActionType.NEW_COURSE_OFFLINE__BY_IDS_FETCH]: DownloadedParts & { ids: readonly string[] };
    [ActionType.NEW_COURSE_OFFLINE__BY_IDS_FETCH_SUCCEEDED]: { courseSaved: SavedCourse };
    /**
     * Has no answer entry: what it fetches is of use through the cache alone.
     */
    [ActionType.NEW_COURSE_RENEWS__BY_IDS_FETCH]: { ids: readonly string[] };
    [ActionType.NEW_COURSE_LESSON__TO_PLAY_GAME_FETCH]: { id: string | number; path: string };
    [ActionType.NEW_COURSE_LESSON__TO_PLAY_GAME_FETCH_SUCCEEDED]: { data: LessonPlayData };
    [ActionType.NEW_COURSE_TAKE_SHORT_CUT__TO_PLAY_GAME_FETCH]: { id: string | number; indexGroup: number };
    /**
     * Only the questions are certain to be there; the other fields of the group may be missing.
     */
    [ActionType.NEW_COURSE_TAKE_SHORT_CUT__TO_PLAY_GAME_FETCH_SUCCEEDED]: {
      data: WithQuestions<Partial<ShortCutGroup>>;
    };
    [ActionType.GET_PATCH__TO_PLAY_GAME_FETCH]: { path: string };
    /** Whatever lies at the path, unread; "" when it cannot be had. */
    [ActionType.GET_PATCH__TO_PLAY_GAME_FETCH_SUCCEEDED]: { data: unknown };
    [ActionType.COURSE_GAME__UPDATE_POLL]: PollVote;
    /** The service's own answer: `formatDataPoll` reads and checks it. */
    [ActionType.COURSE_GAME__UPDATE_POLL_SUCCEEDED]: Record<string, unknown>;
  }
}

/**
 * The renewal of courses gives nothing but the id, so the other fields must stay optional.
 */
interface DetailRequest {
  id: string | number;
  mode?: string;
  /** A demo always takes the newest content. */
  isDemo?: boolean;
}

/**
 * A vote from a demo is sent without the learner's token.
 */
interface PollVote {
  key: string;
  option: number;
  isDemo?: boolean;
}

const NO_COURSES = "Get video error";

/**
 * Handlers should pass the payload alone. `serve` gives them a second argument as well, which
 * would otherwise be taken for the access token.
 */
const fetchCourses = async (params: CourseListParams, accessToken?: string) => ({
  data: await fetchList(CourseQueries.getCoursesQuery(params, accessToken), NO_COURSES),
});

type WithQuestions<Data extends { questions?: readonly unknown[] }> = Data &
  Required<Pick<Data, "questions">>;

/**
 * Missing and empty questions are treated alike. The type can promise only that the list exists,
 * but a value that passes has at least one question.
 */
const hasQuestions = <Data extends { questions?: readonly unknown[] }>(
  data: Data,
): data is WithQuestions<Data> => Boolean(data.questions?.length);

/** Play data without a question would leave the learner in an empty lesson. */
async function fetchQuestions<Data extends { questions?: readonly unknown[] }>(
  request: Promise<Data | { error: true } | undefined>,
): Promise<{ data: WithQuestions<Data> }> {
  const data = await request;
  // The marker is tested first, because it has no questions either and a lost connection would
  // otherwise be reported as an empty lesson.
  if (isFailureMarker(data)) throw new CodedError(ErrorCode.GENERAL__NETWORK_ERROR, "Get Lesson error");
  if (!hasQuestions(data))
    throw new CodedError(ErrorCode.VOCABULARY__EMPTY_VOCABULARY_TEXT, "question not found");
  return { data };
}

/** Fetches the catalogue, the content of courses and what the player needs of a lesson. */
export class NewCourseInfoSaga extends PublicSaga {
  /**
   * Shared by the cache and the offline reader. It is set before the constructor's own lines run,
   * which is why the cache can be given it there.
   */
  private readonly courseFiles = new IOStorageFacade();
  private readonly cache: CourseCache;

  constructor(private readonly services: SagaServices) {
    super();
    this.cache = new CourseCache(services, this.courseFiles);
  }

  /**
   * Each group returns a list to be spread, except the votes, which are a single handler.
   */
  run(_env: Env, { general }: Config) {
    return [...this.serveLists(), ...this.serveContent(), ...this.servePlayData(), this.serveVotes(general)];
  }

  private serveLists() {
    // The background task and the handler of the first list must share this one object, or the
    // page fetched ahead would never reach the request it was meant for.
    const firstCourses = new FirstCourses(fetchCourses);
    return [
      // Not after a sign-up, when the server has yet to learn the level that decides the order.
      background("the first courses", function* () {
        const { payload }: ActionOf<ActionType.USER__GETTING_SESSION_START_SET_UP> = yield take(
          ActionType.USER__GETTING_SESSION_START_SET_UP,
        );
        // Without a token nothing is fetched ahead, and the first request goes to the service as
        // usual.
        if (payload.accessToken) firstCourses.fetchAhead(payload.accessToken);
        // The page was ordered for this learner, so it must be gone before somebody else signs in.
        yield take(ActionType.USER__SIGN_OUT);
        firstCourses.forget();
      }),
      serve(
        {
          request: ActionType.NEW_COURSES___FETCH,
          progress: ActionType.NEW_COURSES___FETCHING,
          policy: "parallel",
        },
        firstCourses.fetch,
      ),
      serve(
        {
          request: ActionType.NEW_COURSES_FEATURE___FETCH,
          progress: ActionType.NEW_COURSES_FEATURE___FETCHING,
          policy: "parallel",
        },
        (payload) => fetchCourses(payload),
      ),
      serve(
        { request: ActionType.NEW_COURSES_TAGS___FETCH, progress: ActionType.NEW_COURSES_TAGS___FETCHING },
        async () => ({ data: await fetchList(CourseQueries.getCourseTagsQuery(), "Get tag error") }),
      ),
      serve(
        {
          request: ActionType.SUGGEST_NEW_COURSE__BY_ID_FETCH,
          progress: ActionType.SUGGEST_NEW_COURSE__BY_ID_FETCHING,
        },
        async (payload) => {
          const ids = await CourseQueries.getCourseSuggestQuery(payload);
          // Without suggestions the learner gets the first five live courses instead. If these
          // fail too, the request fails.
          if (isFailureMarker(ids)) return fetchCourses({ mode: "live", limit: 5, start: 0 });
          const request = CourseQueries.getCoursesByIdsQuery({ ids });
          return { data: await fetchList(request, NO_COURSES) };
        },
      ),
      serve(
        {
          request: ActionType.NEW_COURSE__BY_IDS_FETCH,
          progress: ActionType.NEW_COURSE__BY_IDS_FETCHING,
          policy: "parallel",
        },
        async (payload) => ({
          data: await CourseQueries.getCoursesByIdsQuery(payload),
        }),
      ),
    ];
  }

  private serveContent() {
    return [
      serve(
        {
          request: ActionType.NEW_COURSE__BY_ID_FETCH,
          progress: ActionType.NEW_COURSE__BY_ID_FETCHING,
          policy: "latest",
        },
        (payload, answer) => this.openCourse(payload, answer),
      ),
      serve(
        {
          request: ActionType.NEW_COURSE_CONTEXTS__BY_ID_FETCH,
          progress: ActionType.NEW_COURSE_CONTEXTS__BY_ID_FETCHING,
          policy: "latest",
        },
        async (payload) => {
          // A failure is answered with a plain marker instead of an error. `fetchSharedContexts`
          // takes whatever is not an array as no words.
          const data = await CourseQueries.getCourseContextsQuery(payload);
          return { data: isFailureMarker(data) ? { error: true as const } : data };
        },
      ),
      serve(
        {
          request: ActionType.NEW_COURSE_OFFLINE__BY_IDS_FETCH,
          progress: ActionType.NEW_COURSE_OFFLINE__BY_IDS_FETCHING,
        },
        async ({ ids, ...parts }) => ({
          courseSaved: await readOfflineCourses(this.courseFiles, await this.cache.getPaths(ids), parts),
        }),
      ),
      serve({ request: ActionType.NEW_COURSE_RENEWS__BY_IDS_FETCH, failed: null }, async ({ ids }) => {
        // The paths come in the order of the ids, with a gap where none is known, and the filter
        // below relies on that.
        const paths = await this.cache.getPaths(ids);
        // Fetches just the courses without a known address: for ids 3 and 7 with paths "a" and
        // undefined, only 7 is asked for. A course that brings a failure marker does not stop the
        // others.
        await Promise.all(ids.filter((_, index) => !paths[index]).map((id) => this.fetchContent({ id })));
      }),
    ];
  }

  private servePlayData() {
    return [
      serve(
        {
          request: ActionType.NEW_COURSE_LESSON__TO_PLAY_GAME_FETCH,
          progress: ActionType.NEW_COURSE_LESSON__TO_PLAY_GAME_FETCHING,
          policy: "parallel",
        },
        ({ id, path }) => fetchQuestions(CourseQueries.getQuestionQueryToPlayGame(id, path)),
      ),
      serve(
        {
          request: ActionType.NEW_COURSE_TAKE_SHORT_CUT__TO_PLAY_GAME_FETCH,
          progress: ActionType.NEW_COURSE_TAKE_SHORT_CUT__TO_PLAY_GAME_FETCHING,
        },
        ({ id, indexGroup }) => fetchQuestions(CourseQueries.getTakeShortCutQueryToPlayGame(id, indexGroup)),
      ),
      serve(
        {
          request: ActionType.GET_PATCH__TO_PLAY_GAME_FETCH,
          progress: ActionType.GET_PATCH__TO_PLAY_GAME_FETCHING,
          policy: "parallel",
        },
        async ({ path }) => {
          const data = await CourseQueries.getPatchToPlayGame(path);
          return { data: isFailureMarker(data) ? "" : data };
        },
      ),
    ];
  }

  private serveVotes({ learningApiUrl }: Config["general"]) {
    return serve(
      { request: ActionType.COURSE_GAME__UPDATE_POLL, progress: ActionType.COURSE_GAME__UPDATING_POLL },
      async ({ key, option, isDemo }) => {
        const { database, models } = this.services;
        // A demo never reads the session, so its vote stays without a token.
        const token = isDemo ? null : await models.sessionModel.getAccessToken(database.getDb("shared"));
        // Spreading a null or empty token adds nothing, so the field is left out of the body
        // rather than sent empty.
        const body = { ...(token && { token }), key, option };
        return (await httpClient.request(createRequest("POST", learningApiUrl, "poll/count", { body }))).data;
      },
    );
  }

  /** Shows what the device holds at once, and asks the service for newer content meanwhile. */
  private *openCourse(
    request: DetailRequest,
    answer: Answer,
  ): SagaIterator<{ data: CourseData | FailureMarker }> {
    // Cancelling ends the wait but not the async function: a fetch that is already running can
    // still finish and fill the cache.
    const { opened } = yield race({
      opened: call(async () => {
        const kept = await this.cache.read(String(request.id));
        if (kept) answer.put(ActionType.NEW_COURSE__LOAD_FROM_FILE, { data: kept.data });
        // The path is undefined when nothing is kept and "" when only the last answer is left.
        // Both ask for the content without naming a version.
        const data = await this.fetchContent(request, kept?.path);
        if (data) return { data };
        // No content is an error only when there was no kept copy to show.
        if (!kept) throw new CodedError(ErrorCode.GENERAL__NETWORK_ERROR, "The course could not be fetched.");
        // A path means that the data came from the content file. Storing it as the last answer too
        // gives `read` something to fall back on if that file is later damaged. With an empty path
        // the data came from that answer already.
        if (kept.path) await this.cache.write(kept.data);
        return { data: { error: true } };
      }),
      isCancelled: take(ActionType.CANCEL__GET_COURSE_DETAIL),
    });
    // `opened` is missing exactly when the cancel action won the race, since the function returns
    // an object or throws.
    if (!opened) throw new CodedError(ErrorCode.GENERAL__CANCELLED);
    return opened;
  }

  /** Nothing when the content at `path` is still the newest, or the service cannot be reached. */
  private async fetchContent(
    { id, mode, isDemo }: DetailRequest,
    path = "",
  ): Promise<CourseData | undefined> {
    // A demo sends no address even if the device holds the course, so that the kept version plays
    // no part in the answer.
    const relation_url = isDemo ? "" : path;
    const data = await CourseQueries.getCourseDetailQuery({ id, mode, relation_url });
    // Returning before the write keeps the stored copy as it was.
    if (isFailureMarker(data)) return undefined;
    // Awaited, so that the content is stored by the time the caller hears of it; if the write
    // fails, so does the fetch.
    await this.cache.write(data);
    return data;
  }
}
