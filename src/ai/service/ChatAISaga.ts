/*
 * Answers the app's requests for chats, named prompts, prompt lists, the question count and
 * subtitles. Each handler is wrapped by serve, which links a request action to its progress action
 * and hands over the payload and an Answer for signals and further actions. One AiAccess supplies
 * address and key to all who talk to the AI service. Chats gather a stream through getData and
 * fetchSSE, named prompts go through getTextAi, and subtitles are polled until done. Replies are
 * checked before they are passed on.
 */
import { ActionType } from "@/core/actions/ActionType";
import type { Config } from "@/core/config/config";
import type { Env } from "@/core/config/env";
import { createRequest } from "@/core/request/createRequest";
import { httpClient } from "@/core/request/httpClient";
import type { Answer } from "@/core/saga/Answer";
import { ProtectedSaga } from "@/core/saga/ProtectedSaga";
import type { SagaServices } from "@/core/saga/SagaServices";
import { serve } from "@/core/saga/serve";
import { sleep } from "@/core/utils/sleep";
import { type AbstractResolver, resolverOf } from "@/core/validator/AbstractResolver";
import { receiveReply } from "@/core/validator/receiveReply";
import { anyRecord, anyText, number, type Rule, type Rules } from "@/core/validator/rules";
import type { AiPrompt, PromptType } from "@/state/ai/ChatAIDelegate";
import { AiAccess } from "./AiAccess";
import { fetchSSE } from "./fetchSSE";
import { getData } from "./getData";
import { endAiSession } from "./getOrCreateSessionId";
import { getTextAi } from "./getTextAi";
import {
  type PromptChat,
  type PromptPrefix,
  promptChatListResolver,
  promptPrefixListResolver,
} from "./promptResolvers";
import type { QueryCount } from "./QueryCount";
import { removeMarks } from "./removeMarks";

export enum ChatAiAgent {
  chatGpt = "microsoft",
  google = "google",
  bing = "bing",
}

/**
 * Checks each reply and gives the result its type. The error text may be null or absent, the other
 * two fields may not.
 */
const resolver = new (class extends resolverOf({
  percent: number,
  dataGenSub: anyRecord,
  errorMessage: anyText.nullish(),
}) {})();

/**
 * Milliseconds between a reply and the next request. As the wait starts after the reply, requests
 * never overlap, however slow the server is.
 */
const PAUSE = 1000;

/**
 * Joins what the caller asks for with what only the saga knows: server, token and signal.
 */
interface WritingRequest extends SubtitleRequest {
  server: string;
  accessToken: string;
  signal: AbortSignal;
}

/** Has the server write the subtitles of a video, and asks until they are done. */
async function getGenSubAi({ server, videoId, accessToken, signal, onProgress }: WritingRequest) {
  // The same request starts the work and asks how far it is. A reply of 40 percent is reported and
  // asked about again after the pause; 100 percent or an error text ends the loop. A failed
  // request or an unreadable reply leaves it by throwing.
  while (true) {
    const request = createRequest("post", server, "/gen-sub", {
      body: { videoId },
      credentials: { accessToken },
      cancelToken: signal,
    });
    const result = resolver.resolve((await httpClient.request(request)).data, true);
    // Reported before the check for the end, so the listener also hears the final 100.
    onProgress?.({ percent: result.percent });
    if (result.percent >= 100 || result.errorMessage) return result;
    await sleep(PAUSE);
  }
}

export interface ChatRequest {
  chatAgent?: ChatAiAgent;
  /** How the assistant is to behave. */
  promptPrefix?: string;
  message: string;
  /**
   * This id and the next are not sent to the service; they come back unchanged, so that the caller
   * can match parallel answers to their questions.
   */
  conversationId: string;
  respid: string;
  /** Takes a new key, as the service refused the old one. */
  forceRefresh?: boolean;
}

export interface ChatAnswer {
  message: string;
  conversationId: string;
  respid: string;
}

interface PromptRequest {
  params: AiPrompt;
  forceRefresh?: boolean;
}

/**
 * The three requests differ in their actions only and share one handler.
 */
type ChatType =
  | ActionType.CHAT_AI__SEND_CHAT_AI
  | ActionType.CHAT_AI__SEND_CHAT_AI_V2
  | ActionType.CHAT_AI__SEND_CHAT_AI_V3;
/**
 * Taken from the function itself, so the payload types below follow when its result changes.
 */
type PromptAnswer = Awaited<ReturnType<typeof getTextAi>>;

interface SubtitleRequest {
  videoId: string;
  onProgress?(progress: { percent: number }): void;
}

/**
 * Adds the payloads of these actions to the shared interface. This exists for the type checker
 * only and must agree with what the handlers below return.
 */
declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.CHAT_AI__GET_PROMPT_CHAT_AI_SUCCEEDED]: { data: readonly PromptChat[] };
    [ActionType.CHAT_AI__GET_PROMPT_PREFIX_CHAT_AI_SUCCEEDED]: { data: readonly PromptPrefix[] };
    [ActionType.AI__CHECK_STATUS_SUCCEEDED]: QueryCount;
    [ActionType.CHAT_AI__SEND_CHAT_AI]: ChatRequest;
    [ActionType.CHAT_AI__SEND_CHAT_AI_SUCCEEDED]: { data: ChatAnswer };
    CHAT_AI__SEND_CHAT_AI_V2: ChatRequest;
    CHAT_AI__SEND_CHAT_AI_V2_SUCCEEDED: { data: ChatAnswer };
    CHAT_AI__SEND_CHAT_AI_V3: ChatRequest;
    CHAT_AI__SEND_CHAT_AI_V3_SUCCEEDED: { data: ChatAnswer };
    [ActionType.AI__GET_AI]: PromptRequest;
    [ActionType.AI__GET_AI_SUCCEEDED]: PromptAnswer;
    [ActionType.AI__GET_AI_MORE]: PromptRequest;
    [ActionType.AI__GET_AI_MORE_SUCCEEDED]: PromptAnswer;
    [ActionType.AI__GEN_SUB]: SubtitleRequest;
    [ActionType.AI__GEN_SUB_SUCCEEDED]: { data: Awaited<ReturnType<typeof getGenSubAi>> };
  }
}

/** Without a piece of the answer, in milliseconds. */
const CHAT_LIMIT = 60_000;

/** The only one who talks to the AI service. */
export class ChatAISaga extends ProtectedSaga {
  constructor(private readonly services: SagaServices) {
    super();
  }

  run(_env: Env, { general }: Config) {
    const { CMS_URL, CMS_URL_CHAT_V2 } = general;
    // Shared by all handlers of this run, so they work with the same key.
    const access = new AiAccess(this.services, CMS_URL_CHAT_V2);
    // Parallel, so a second question doesn't disturb one still being answered. The time limit
    // holds for silence, which sendChat breaks with each piece.
    const chat = (request: ChatType, progress: ActionType) =>
      serve({ request, progress, policy: "parallel", timeLimit: CHAT_LIMIT }, (payload, answer) =>
        sendChat(access, payload, answer),
      );
    const prompt = (request: PromptType, progress: ActionType) =>
      serve({ request, progress, policy: "parallel" }, (payload, answer) => getAi(access, payload, answer));
    // Fetches a list from the CMS. The path also goes to receiveReply, along with the resolver
    // that checks the body.
    const list = async <R extends Rules | Rule>(
      path: string,
      resolver: AbstractResolver<R>,
      signal: AbortSignal,
    ) => {
      const reply = await httpClient.request(
        createRequest("get", CMS_URL, path, { cancelToken: signal, hasTimeLimit: true }),
      );
      return { data: receiveReply(reply.data, resolver, path) };
    };
    return [
      serve(
        {
          request: ActionType.CHAT_AI__GET_PROMPT_CHAT_AI,
          progress: ActionType.CHAT_AI__GETTING_PROMPT_CHAT_AI,
        },
        (_, { signal }) => list("/prompt-chats", promptChatListResolver, signal),
      ),
      serve(
        {
          request: ActionType.CHAT_AI__GET_PROMPT_PREFIX_CHAT_AI,
          progress: ActionType.CHAT_AI__GETTING_PROMPT_PREFIX_CHAT_AI,
        },
        (_, { signal }) => list("/prompt-prefixes?_limit=-1", promptPrefixListResolver, signal),
      ),
      serve({ request: ActionType.AI__CHECK_STATUS }, () => access.withKey((key) => access.getStatus(key))),
      chat(ActionType.CHAT_AI__SEND_CHAT_AI, ActionType.CHAT_AI__SENDING_CHAT_AI),
      chat(ActionType.CHAT_AI__SEND_CHAT_AI_V2, ActionType.CHAT_AI__SENDING_CHAT_AI_V2),
      chat(ActionType.CHAT_AI__SEND_CHAT_AI_V3, ActionType.CHAT_AI__SENDING_CHAT_AI_V3),
      prompt(ActionType.AI__GET_AI, ActionType.AI__GETTING_AI),
      prompt(ActionType.AI__GET_AI_MORE, ActionType.AI__GETTING_AI_MORE),
      serve(
        { request: ActionType.AI__GEN_SUB, policy: "parallel" },
        async ({ videoId, onProgress }, answer) => {
          const accessToken = await access.getAccessToken();
          // Put before the login check, so the progress action precedes a refusal too.
          answer.put(ActionType.AI__GENERATING_SUB);
          // Without a token the server is not asked at all.
          if (!accessToken) throw "not login";
          const data = await getGenSubAi({
            server: CMS_URL_CHAT_V2,
            videoId,
            accessToken,
            signal: answer.signal,
            onProgress(progress) {
              // Long videos take their time, as long as they get on.
              answer.put(ActionType.AI__GENERATING_SUB);
              onProgress?.(progress);
            },
          });
          return { data };
        },
      ),
    ];
  }

  /**
   * The sitting in memory is dropped at once; the promise settles when the stored one is deleted.
   */
  override destroy(): Promise<void> {
    return endAiSession();
  }
}

/**
 * Takes the answer first and the count later, so that the result fits as onCount. Both askers call
 * it before they check the limit, so a refusal finds the count already told.
 */
const tellCount = (answer: Answer) => (count: QueryCount) =>
  answer.put(ActionType.AI__CHECK_STATUS_SUCCEEDED, count);

/**
 * Gets a key, builds the request for the fitting model and gathers the stream. It doesn't repeat a
 * question whose key has expired: the failure goes to the caller, who may ask again with
 * forceRefresh.
 */
async function sendChat(
  access: AiAccess,
  request: ChatRequest,
  answer: Answer,
): Promise<{ data: ChatAnswer }> {
  const { message, promptPrefix, conversationId, respid, forceRefresh } = request;
  // Address and key come as a pair and must be used together.
  const { apiHost, token } = await access.checkAndRefreshToken(forceRefresh);
  const { url, reqParams, gptModel } = await getData(message, apiHost, promptPrefix);
  const text = await fetchSSE({
    url,
    headers: { "Content-Type": "application/json", Authorization: `Bearer ${token}` },
    body: JSON.stringify(reqParams),
    signal: answer.signal,
    model: gptModel,
    onCount: tellCount(answer),
    // Any event counts as life, even one without text.
    onPiece: () => answer.showLife(),
  });
  // Marks are removed from the whole text, because a pair of them may be spread over several
  // pieces.
  return { data: { message: removeMarks(text), conversationId, respid } };
}

/**
 * Asks through withKey, which may run the callback again with a new key. The callback therefore
 * takes address and key from its argument and keeps neither.
 */
async function getAi(access: AiAccess, { params, forceRefresh }: PromptRequest, answer: Answer) {
  const userId = await access.getUserId();
  const { message, traceId } = await access.withKey(
    ({ apiHost, token }) =>
      getTextAi(params, {
        url: `${apiHost}/v1/prompts`,
        key: token,
        userId,
        onCount: tellCount(answer),
      }),
    forceRefresh,
  );
  return { message: removeMarks(message), traceId };
}
