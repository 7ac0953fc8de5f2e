/*
 * Answers the requests that open and check the shared database and the learner's own one, leaving
 * the work itself to the database facade. The shared pair records its progress in one field, so a
 * repeated request gets an "already" answer instead of a second run. The user pair keeps no such
 * record and does its work on each request, under a timer that reports slowness without stopping
 * the work.
 */
import { ActionType } from "@/core/actions/ActionType";
import type { Answer } from "@/core/saga/Answer";
import { PublicSaga } from "@/core/saga/PublicSaga";
import { inOrder, serve } from "@/core/saga/serve";
import type { DatabaseFacade } from "../facade/DatabaseFacade";
import { getUserDatabaseName } from "../facade/getUserDatabaseName";

declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.DATABASE__CONNECT_USER_DB]: { userId: string };
    /** `hasLosses`: it was damaged, and not all of it could be read any more. */
    [ActionType.DATABASE__CONNECT_USER_DB_SUCCEEDED]: { hasLosses: boolean };
  }
}

const SHARED_NAME = "shared";
/** After this the start-up screen asks for patience. */
const PATIENCE = 10_000;

export class DatabaseSaga extends PublicSaga {
  /**
   * Each step is recorded after its `await` has returned, so a connect or check that throws leaves
   * the state as it was and the next request tries again. "checked" implies connected, which is
   * why connecting tests for "closed" alone.
   */
  private sharedState: "closed" | "connected" | "checked" = "closed";

  constructor(private readonly database: DatabaseFacade) {
    super();
  }

  run() {
    return [
      inOrder(
        serve(
          {
            request: ActionType.DATABASE__CONNECT_SHARED_DB,
            progress: ActionType.DATABASE__CONNECTING_SHARED_DB,
          },
          async (_, answer) => {
            if (this.sharedState !== "closed") {
              return answer.instead(ActionType.DATABASE__ALREADY_CONNECTED_SHARED_DB);
            }
            await this.database.connectSharedDb(SHARED_NAME);
            this.sharedState = "connected";
          },
        ),
        serve(
          {
            request: ActionType.DATABASE__CHECK_SHARED_DB,
            progress: ActionType.DATABASE__CHECKING_SHARED_DB,
          },
          async (_, answer) => {
            // A check that comes while the state is still "closed" is not held back here: it goes
            // on to the facade and fails there.
            if (this.sharedState === "checked") {
              return answer.instead(ActionType.DATABASE__ALREADY_CHECKED_SHARED_DB);
            }
            await this.database.checkSharedDb();
            this.sharedState = "checked";
          },
        ),
      ),
      inOrder(
        serve(
          {
            request: ActionType.DATABASE__CONNECT_USER_DB,
            progress: ActionType.DATABASE__CONNECTING_USER_DB,
          },
          ({ userId }, answer) =>
            askForPatience(answer, async () => {
              // A second try after a failure must not leave the first connection open.
              await this.database.close("user");
              return this.database.connectUserDb(getUserDatabaseName(userId));
            }),
        ),
        serve(
          { request: ActionType.DATABASE__CHECK_USER_DB, progress: ActionType.DATABASE__CHECKING_USER_DB },
          (_, answer) => askForPatience(answer, () => this.database.checkUserDb()),
        ),
      ),
    ];
  }
}

/** A big word book takes long to be mended or brought up to date. */
async function askForPatience<Result>(answer: Answer, work: () => Promise<Result>): Promise<Result> {
  const timer = setTimeout(() => answer.put(ActionType.DATABASE__CHECK_USER_DB_TIMEOUT_EXCEEDED), PATIENCE);
  try {
    // The `await` is needed: with a bare `return work()` the `finally` would clear the timer at
    // once, and slow work would never be reported.
    return await work();
  } finally {
    clearTimeout(timer);
  }
}
