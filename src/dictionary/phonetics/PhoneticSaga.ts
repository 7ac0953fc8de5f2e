/*
 * Answers requests for the pronunciation of a text, and opens the pronunciations ahead of need
 * when the init action comes. Both ways use the same `PronunModel`, so they work on one state.
 */
import { call, take } from "redux-saga/effects";
import { ActionType } from "@/core/actions/ActionType";
import { PublicSaga } from "@/core/saga/PublicSaga";
import { background } from "@/core/saga/SagaLoop";
import { serve } from "@/core/saga/serve";
import { type Pronunciations, PronunModel } from "../offline/PronunModel";

declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.API_YT__GET_PHONETIC]: { text: string };
    [ActionType.API_YT__GET_PHONETIC_SUCCEEDED]: { data: Pronunciations };
  }
}

/** Tells how the words of a text are pronounced. */
export class PhoneticSaga extends PublicSaga {
  private readonly pronunModel = new PronunModel();

  run() {
    const { pronunModel } = this;
    return [
      serve(
        {
          request: ActionType.API_YT__GET_PHONETIC,
          progress: ActionType.API_YT__GETTING_PHONETIC,
          policy: "parallel",
        },
        async ({ text }) => {
          // A request may come before the init action or without it, so the model is opened here
          // too before it is read.
          await pronunModel.checkAndOpenPronun();
          return { data: pronunModel.pronunsText(text) };
        },
      ),
      background("loading pronunciations", function* () {
        yield take(ActionType.API__GET_PHONETIC_INIT);
        // The pair gives the method its `this`, which would be lost if it were passed alone.
        yield call([pronunModel, pronunModel.checkAndOpenPronun]);
      }),
    ];
  }
}
