import { z } from "zod";
import { ActionType } from "@/core/actions/ActionType";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { httpClient } from "@/core/request/httpClient";
import { ProtectedSaga } from "@/core/saga/ProtectedSaga";
import type { SagaServices } from "@/core/saga/SagaServices";
import { serve } from "@/core/saga/serve";
import { CodedError } from "@/core/utils/CodedError";
import { createFormFile } from "@/platform/form-file";
import { PronunciationErrorType, type RecognisedSpeech, type SpeechRequest } from "@/platform/speech-service";
import { getAccessToken } from "../services/getAccessToken";

declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.AUDIO__RECOGNISE]: SpeechRequest & { address: string };
    [ActionType.AUDIO__RECOGNISE_SUCCEEDED]: RecognisedSpeech;
  }
}

/** The learner is waiting for it. */
const TIME_LIMIT = 20_000;

const assessedWord = z.object({
  Word: z.string(),
  PronunciationAssessment: z.object({
    AccuracyScore: z.number().min(0).max(100),
    ErrorType: z.enum(PronunciationErrorType),
  }),
});

const answer = z.object({
  transcript: z.string(),
  alternatives: z.array(z.string()).default([]),
  Words: z.array(assessedWord).optional(),
});

/** Has a recording of the learner understood, and judged, by a recogniser in the cloud. */
export class SpeechServiceSaga extends ProtectedSaga {
  constructor(private readonly services: SagaServices) {
    super();
  }

  run() {
    return [
      serve(
        { request: ActionType.AUDIO__RECOGNISE, policy: "parallel" },
        async ({ address, recording, languageCode, expectedText }) => {
          const form = new FormData();
          form.append("recording", await createFormFile(recording, "speech.wav", "audio/wav"));
          form.append("language", languageCode);
          if (expectedText !== undefined) form.append("expectedText", expectedText);
          const { data } = await httpClient.request({
            method: "post",
            url: address,
            data: form,
            headers: { Authorization: `Bearer ${await getAccessToken(this.services)}` },
            timeout: TIME_LIMIT,
          });
          const checked = answer.safeParse(data);
          if (!checked.success)
            throw new CodedError(ErrorCode.GENERAL__INVALID_DATA, "The recogniser's answer can't be read.");
          const { transcript, alternatives, Words } = checked.data;
          return { text: transcript, alternatives, assessment: Words && { Words } };
        },
      ),
    ];
  }
}
