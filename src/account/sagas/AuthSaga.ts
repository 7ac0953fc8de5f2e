/*
 * Answers the account requests by restoring, opening, ending and erasing the learner's session.
 * The ways in meet in `open`, which connects the user database, starts the protected sagas and
 * then runs the caller's work, undoing a half-made session on failure. `openUserId` records whose
 * session is running and lets a repeated request reuse it. Requests that change the session share
 * one queue, while signing up stays outside and asks that queue for a sign-in. Session values are
 * read through the shared database, so they are available before any user database is open.
 */
import type { Task } from "redux-saga";
import { call, cancel, delay, fork, race, take } from "redux-saga/effects";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { Config } from "@/core/config/config";
import type { Env } from "@/core/config/env";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { KeyStorage } from "@/core/names/KeyStorage";
import { apiHttpClient } from "@/core/request/apiHttpClient";
import { createRequest } from "@/core/request/createRequest";
import { isRefused } from "@/core/request/getStatus";
import type { Answer } from "@/core/saga/Answer";
import { ask } from "@/core/saga/ask";
import { PublicSaga } from "@/core/saga/PublicSaga";
import type { SagaIterator } from "@/core/saga/SagaLoop";
import type { SagaServices } from "@/core/saga/SagaServices";
import { inOrder, serve } from "@/core/saga/serve";
import { wait } from "@/core/saga/wait";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { getLanguage } from "@/core/strings/currentLanguage";
import { isWebAddress } from "@/core/text/isWebAddress";
import { assertRequired } from "@/core/utils/assertRequired";
import { CodedError } from "@/core/utils/CodedError";
import { reportFailure } from "@/core/utils/reportFailure";
import type { Resolved } from "@/core/validator/AbstractResolver";
import { text } from "@/core/validator/rules";
import { UserBuilder } from "@/database/builders/UserBuilder";
import { getUserDatabaseName } from "@/database/facade/getUserDatabaseName";
import { files } from "@/platform/files";
import { random } from "@/platform/random";
import { socialSignIn } from "@/platform/social-sign-in";
import { storage } from "@/platform/storage";
import {
  DownloadUserResponseResolver,
  RequestPasswordResetResponseResolver,
  SignUpResponseResolver,
} from "@/validation/answers";
import type { UserResolver } from "@/validation/entities";
import { receiveUser } from "@/validation/receiveUser";
import {
  createGuestPassword,
  forgetGuestPassword,
  getGuestPassword,
  keepGuestPassword,
} from "../guestPasswords";
import { LoginProviderEnum } from "../LoginProviderEnum";
import { rememberedEmail } from "../sign-in/rememberedEmail";
import { createCredentialRules } from "./credentialRules";
import { postToAccountServer } from "./postToAccountServer";
import { signInToAccountServer } from "./signInToAccountServer";

/** The `caseMessage` of `USER__SIGNING_IN_CUSTOM`: what a signing-in learner is waiting for. */
enum SignInStage {
  CHECKING_ACCOUNT = 0,
  OPENING_WORD_BOOK = 1,
}

/**
 * Merges the payload types of these actions into the shared `ActionPayloads`, so that their use is
 * checked at compile time.
 */
declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.USER__GET_SESSION_SUCCEEDED]: { user: User | null };
    /** Without a token nobody is signed in. */
    [ActionType.USER__GETTING_SESSION_START_SET_UP]: { accessToken: string | null };
    [ActionType.USER__SIGN_IN]: SignInPayload;
    [ActionType.USER__SIGNING_IN_CUSTOM]: { caseMessage: SignInStage };
    [ActionType.USER__SIGN_IN_SUCCEEDED]: { user: User };
    [ActionType.USER__SIGN_IN_AS_GUEST_SUCCEEDED]: { user: User };
    [ActionType.USER__SIGN_UP]: SignUpPayload;
    [ActionType.USER__SIGNING_UP_CUSTOM]: { caseMessage: number };
    [ActionType.USER__SIGN_UP_SUCCEEDED]: { user: User };
    [ActionType.USER__SIGN_UP_SEND_EMAIL]: { email: string };
    [ActionType.USER__REQUEST_PASSWORD_RESET_EMAIL]: { email: string };
    [ActionType.USER__GET_TOKEN_SUCCEEDED]: { accessToken: string | null };
    [ActionType.USER__CHECK_SESSION_SUCCEEDED]: { valid: boolean };
    /**
     * Both are needed: the database, keys and files are found by user ID, the remembered address
     * and guest password by email.
     */
    [ActionType.USER__FORGET]: { userId: string; email: string };
  }
}

type User = Resolved<UserResolver>;

/**
 * With `jwt` the email and password count; with another provider `getCredentials` ignores them and
 * asks that provider for a token.
 */
interface SignInPayload {
  email?: string;
  password?: string;
  /**
   * The template type accepts the enum's plain string values, such as "jwt", without importing the
   * enum.
   */
  type: `${LoginProviderEnum}`;
}

interface SignUpPayload {
  email: string;
  password: string;
  confirmPassword: string;
  userName?: string;
}

/**
 * Written by `signIn` and read by `signOut`, which must know the provider to sign out of it; a
 * guest sign-in writes nothing here.
 */
const LOGIN_PROVIDER_KEY = "LOGIN_PROVIDER_KEY";
/**
 * Milliseconds between two tries at closing the user database.
 */
const CLOSE_PAUSE = 500;

/** Opens and ends the learner's session: the account's database, its sagas, and what is stored of it. */
export class AuthSaga extends PublicSaga {
  /** Whose database is open and whose sagas run. */
  private openUserId?: string;

  constructor(private readonly services: SagaServices) {
    super();
  }

  run(env: Env, config: Config) {
    const { SSO_API } = config.general;
    // The requests in the queue share `openUserId` and the one user database, so a sign-out must
    // not overlap with a session that is still opening.
    return [
      inOrder(
        serve(
          { request: ActionType.USER__GET_SESSION, progress: ActionType.USER__GETTING_SESSION },
          (_, answer) => this.getSession(env, answer),
        ),
        serve(
          { request: ActionType.USER__SIGN_IN, progress: ActionType.USER__SIGNING_IN },
          (payload, answer) => this.unlessLeft(this.signIn(SSO_API, payload, answer)),
        ),
        serve(
          { request: ActionType.USER__SIGN_IN_AS_GUEST, progress: ActionType.USER__SIGNING_IN_AS_GUEST },
          () => this.unlessLeft(this.signInAsGuest(env, config)),
        ),
        serve({ request: ActionType.USER__SIGN_OUT, progress: ActionType.USER__SIGNING_OUT }, () =>
          this.signOut(),
        ),
        serve({ request: ActionType.USER__FORGET, failed: null }, ({ userId, email }) =>
          this.forget(userId, email),
        ),
      ),
      // Outside that queue, because it waits for a sign-in of its own.
      serve({ request: ActionType.USER__SIGN_UP }, (payload, answer) => this.signUp(config, payload, answer)),
      serve(
        { request: ActionType.USER__SIGN_UP_SEND_EMAIL, progress: ActionType.USER__SIGN_UP_SENDING_EMAIL },
        async ({ email }) => {
          await postToAccountServer(SSO_API, "/new-register", { email, lang: getLanguage() });
        },
      ),
      serve(
        {
          request: ActionType.USER__REQUEST_PASSWORD_RESET_EMAIL,
          progress: ActionType.USER__REQUESTING_PASSWORD_RESET_EMAIL,
        },
        async ({ email }) => {
          const answer = await postToAccountServer(SSO_API, "/auth/forgot-password", {
            email,
            lang: getLanguage(),
          });
          new RequestPasswordResetResponseResolver().resolve(answer, true);
        },
      ),
      serve({ request: ActionType.USER__GET_TOKEN, progress: ActionType.USER__GETTING_TOKEN }, async () => ({
        accessToken: await this.services.models.sessionModel.getAccessToken(this.sharedDb),
      })),
      serve(
        { request: ActionType.USER__CHECK_SESSION, progress: ActionType.USER__CHECKING_SESSION },
        async () => {
          // The value itself is dropped: the answer is valid whenever this read does not throw.
          await this.services.models.sessionModel.getUpdatedTimeAccessToken(this.sharedDb);
          return { valid: true };
        },
      ),
    ];
  }

  private get sharedDb() {
    return this.services.database.getDb("shared");
  }

  /**
   * Looked up on each use rather than kept, because the user database is closed and opened again
   * as sessions change.
   */
  private get userDb() {
    return this.services.database.getDb("user");
  }

  /** Needs no network: whoever was signed in finds their words again. */
  private *getSession({ API_URL }: Env, answer: Answer): SagaIterator<{ user: User | null }> {
    const { sessionModel } = this.services.models;
    answer.put(ActionType.USER__GETTING_SESSION_FROM_DB);
    const userId = yield* wait(sessionModel.getUserId(this.sharedDb));
    // A token that secure storage has lost is lost for good: trying again would not help, signing in does.
    const accessToken = yield* wait(
      sessionModel.getAccessToken(this.sharedDb).catch((failure) => {
        reportFailure(failure, "Reading the access token");
        return null;
      }),
    );
    answer.put(ActionType.USER__GETTING_SESSION_START_SET_UP, { accessToken });
    let user: User | null = null;
    // After signing out the stored values are gone, so the answer is a null user and not a
    // failure.
    if (userId && accessToken) {
      try {
        // The work is passed as a function because `userDb` can be used only after `open` has
        // connected it.
        user = yield* this.open(userId, accessToken, () => this.readUser(API_URL, userId, accessToken));
      } catch (failure) {
        // Neither the device nor the token can give the account: only signing in again can.
        if (!isRefused(failure)) throw failure;
      }
    }
    // Also reached with no user or a refused token, but not after other failures: those are
    // rethrown and leave the stored session for a later try.
    answer.put(ActionType.USER__GETTING_SESSION_FINISH_SET_UP);
    return { user };
  }

  private async readUser(base: string, userId: string, accessToken: string): Promise<User> {
    const { userModel } = this.services.models;
    const { user } = await userModel.getUserById(this.userDb, userId);
    // The device's copy wins, so an ordinary start sends no download request.
    if (user) return user as User;
    // The learner's database was damaged, or the system has removed it and left the session.
    const request = createRequest("get", base, "/download-user", { credentials: { accessToken } });
    const { data } = await apiHttpClient.request(request);
    const downloaded = receiveUser(data, new DownloadUserResponseResolver()).user;
    // Stored so that the next start finds the account here without a network.
    await userModel.storeServerUser(this.userDb, downloaded);
    return downloaded;
  }

  /** A form that its learner has left signs nobody in: the device may be in other hands by then. */
  private *unlessLeft<Result>(signIn: SagaIterator<Result>): SagaIterator<Result> {
    // Runs beside the sign-in and ends once `USER__LEAVE_SIGN_IN` arrives, so `isRunning()` tells
    // whether the learner is still at the form.
    const leaving: Task = yield fork(waitForLeaving);
    try {
      const result = yield* signIn;
      if (leaving.isRunning()) return result;
      // Leaving came too late for `untilLeft` to stop the sign-in, so the session is complete and
      // has to be ended like any other.
      yield* this.signOut();
      throw new CodedError(ErrorCode.GENERAL__CANCELLED);
    } finally {
      // A saga does not finish while a task it forked is still attached, so without this the
      // request would hang until somebody left a form.
      yield cancel(leaving);
    }
  }

  private *signIn(base: string, payload: SignInPayload, answer: Answer): SagaIterator<{ user: User }> {
    answer.put(ActionType.USER__SIGNING_IN_CUSTOM, { caseMessage: SignInStage.CHECKING_ACCOUNT });
    // Getting the credentials lies inside the race too, so leaving also ends the wait for a
    // provider's token.
    const { user, jwt } = yield* untilLeft(async () =>
      signInToAccountServer(base, await getCredentials(payload)),
    );
    answer.put(ActionType.USER__SIGNING_IN_CUSTOM, { caseMessage: SignInStage.OPENING_WORD_BOOK });
    // If one of these writes fails, `open` takes down the session it has just set up.
    const stored = yield* this.open(user.userId, jwt, async () => {
      await this.insertUserAndSessionIntoDatabase(user, jwt);
      await KeyValueStorage.saveString(LOGIN_PROVIDER_KEY, payload.type);
      // With the settings that this device has and the server does not know yet.
      return (await this.services.models.userModel.getUserById(this.userDb, user.userId)).user as User;
    });
    return { user: stored };
  }

  private *signInAsGuest({ API_URL }: Env, { general }: Config): SagaIterator<{ user: User }> {
    // A random UUID before the configured domain keeps guest addresses from colliding.
    const email = `${random.uuid()}${general.guestEmailDomain}`;
    const password = createGuestPassword();
    const reply = yield* untilLeft(() => postToAccountServer(API_URL, "/sign-up", { email, password }));
    const { currentUser, accessToken } = receiveUser(reply, new SignUpResponseResolver());
    // Without it nobody could ever enter this account again.
    yield* wait(keepGuestPassword(email, password));
    // The fixed fields come after the spread, so they override what the builder made from the
    // server's user.
    const guest = {
      ...new UserBuilder().build(currentUser),
      campaign: null,
      displayName: "guest",
      confirmed: true,
      lang: "vi",
      phoneNumber: null,
      photoURL: null,
      provider: "guest",
      username: "guest",
    };
    yield* this.open(currentUser.userId, accessToken, () =>
      this.insertUserAndSessionIntoDatabase(guest, accessToken),
    );
    // This is the server's user, not the `guest` record stored above; a later `getSession` returns
    // the stored one.
    return { user: currentUser };
  }

  private *signUp(config: Config, payload: SignUpPayload, answer: Answer): SagaIterator<{ user: User }> {
    const { email, password, userName } = payload;
    const rules = createCredentialRules(config);
    // Throws before any progress is put or any request is sent. `rules.repeated` is given the
    // password, so the confirmation is checked against it.
    assertRequired(payload, {
      userName: text.optional(),
      email: rules.email,
      password: rules.password,
      confirmPassword: rules.repeated(password),
    });
    // Stage 0 covers the registration request; stage 1 means that the account exists and only the
    // sign-in remains.
    answer.put(ActionType.USER__SIGNING_UP_CUSTOM, { caseMessage: 0 });
    const body = { username: userName, displayName: userName, email, password };
    yield* wait(postToAccountServer(config.general.SSO_API, "/auth/local/register", body));
    answer.put(ActionType.USER__SIGNING_UP_CUSTOM, { caseMessage: 1 });
    // The answer to this sign-in becomes the answer to the sign-up. If it fails, the account is
    // registered all the same.
    return yield* ask(
      createAction(ActionType.USER__SIGN_IN, { email, password, type: LoginProviderEnum.JWT }),
    );
  }

  private *signOut(): SagaIterator<void> {
    const { sessionModel } = this.services.models;
    // The sagas end first, so that none of them is still using the database when it is closed.
    yield* this.endProtectedSagas();
    // The provider has to be read here, before its key is deleted in the last step.
    yield* wait(socialSignIn.signOut(yield* wait(KeyValueStorage.getString(LOGIN_PROVIDER_KEY))));
    // Repeats without a limit: if closing fails twice, there are two pauses of 500 ms before the
    // third try.
    while (!(yield* wait(this.closeUserDb()))) yield delay(CLOSE_PAUSE);
    // Until these values are deleted, the next start would restore the session.
    yield* wait(this.sharedDb.transaction((transaction) => sessionModel.deleteAllSessionValues(transaction)));
    yield* wait(KeyValueStorage.delete(LOGIN_PROVIDER_KEY));
  }

  /** Takes off the device what it holds of a deleted account. */
  private async forget(userId: string, email: string): Promise<void> {
    await this.services.database.databaseAdapter.deleteDatabase(getUserDatabaseName(userId));
    const keys = await storage.getKeys();
    // Previews are stored under the addresses of the pages that somebody has opened.
    const isTheirs = (key: string) =>
      key.includes(userId) || isWebAddress(key) || key === KeyStorage.LINK_PREVIEWS;
    // Web-address keys and the preview list go whichever account they came from, since the key
    // alone does not say whose they are.
    await Promise.all(keys.filter(isTheirs).map(KeyValueStorage.delete));
    // What a learner keeps in files lies under their id: texts, documents, chats.
    for (const folder of await files.list("documents")) {
      // Looks one level below `documents` and takes only names that contain the ID, so other
      // learners' files stay.
      const names = (await files.list(`documents/${folder}`)).filter((name) => name.includes(userId));
      for (const name of names) await files.delete(`documents/${folder}/${name}`);
    }
    await rememberedEmail.forget(email);
    await forgetGuestPassword(email);
  }

  /**
   * Opens the learner's database and starts their sagas, unless that has been done, then does the work. When
   * anything fails, or the request is given up, nothing of the half-opened session stays.
   */
  private *open<Result>(
    userId: string,
    accessToken: string,
    work: () => Promise<Result>,
  ): SagaIterator<Result> {
    // With "a" open, a request for "a" skips the set-up, while a request for "b" or a suspect
    // database goes through it.
    let isHalfOpen = this.openUserId !== userId || this.services.database.isUserDbSuspect;
    try {
      if (isHalfOpen) {
        // Sagas of the earlier session must not go on running while the database is connected
        // anew.
        if (this.openUserId) yield* this.endProtectedSagas();
        yield* this.setUpAfterAuthenticated(userId, accessToken);
      }
      const result = yield* wait(work());
      // Cleared only once the work has succeeded. For a session that was open beforehand the flag
      // was already false, so failing work leaves that session running.
      isHalfOpen = false;
      return result;
    } finally {
      // `finally` also runs when the saga is cancelled, which a `catch` would miss.
      if (isHalfOpen) {
        yield* this.endProtectedSagas();
        yield* wait(this.closeUserDb());
      }
    }
  }

  /**
   * The order matters: the check needs a connected database, and the protected sagas are started
   * with the fetched `remoteConfig`.
   */
  private *setUpAfterAuthenticated(userId: string, accessToken: string): SagaIterator<void> {
    yield* ask(createAction(ActionType.DATABASE__CONNECT_USER_DB, { userId }));
    yield* ask(createAction(ActionType.DATABASE__CHECK_USER_DB));
    const { remoteConfig } = yield* ask(createAction(ActionType.REMOTE_CONFIG__FETCH));
    yield* ask(createAction(ActionType.ROOT__FORK_PROTECTED_SAGAS, { userId, accessToken, remoteConfig }));
    // Set last, so that a failure in an earlier step never marks the session as open.
    this.openUserId = userId;
  }

  private async insertUserAndSessionIntoDatabase(user: User, accessToken: string): Promise<void> {
    const { userModel, sessionModel } = this.services.models;
    // The user is written before the session, so that a stored session does not point to a user
    // who was never saved.
    await userModel.storeServerUser(this.userDb, user);
    await sessionModel.keepAccessToken(accessToken);
    // One transaction keeps the user ID, token and session time together: all three are stored or
    // none is.
    await this.sharedDb.transaction((transaction) => {
      sessionModel.upsertUserId(transaction, user.userId);
      sessionModel.upsertAccessToken(transaction, accessToken);
      sessionModel.upsertSessionTime(transaction);
    });
  }

  private *endProtectedSagas(): SagaIterator<void> {
    // Cleared before asking, so that a failing cancellation cannot leave the session counted as
    // open.
    this.openUserId = undefined;
    yield* ask(createAction(ActionType.ROOT__CANCEL_PROTECTED_SAGAS));
  }

  /**
   * Turns a failed close into `false`, which lets `signOut` try again. In the `finally` of `open`,
   * a throw would replace the error that led there.
   */
  private closeUserDb(): Promise<boolean> {
    return this.services.database.close("user").then(
      () => true,
      () => false,
    );
  }
}

function* waitForLeaving(): SagaIterator<void> {
  yield take(ActionType.USER__LEAVE_SIGN_IN);
}

/** A server that is slow must not keep the next sign-in waiting. */
function* untilLeft<Result>(ask: () => Promise<Result>): SagaIterator<Result> {
  // Leaving drops the answer but does not by itself abort the request, so the server may still
  // carry it out.
  const { answered } = yield race({ answered: call(ask), left: call(waitForLeaving) });
  // Only the winner's key is filled, so `ask` must not resolve to `undefined`, which would be
  // taken for leaving.
  if (answered === undefined) throw new CodedError(ErrorCode.GENERAL__CANCELLED);
  return answered;
}

async function getCredentials({ email, password, type }: SignInPayload) {
  // Because of `||`, an empty password counts as missing just like `undefined`, and the one kept
  // for the address is looked up.
  if (type === LoginProviderEnum.JWT) {
    // A guest who comes back has never seen the password.
    return { provider: type, email, password: password || (await getGuestPassword(email ?? "")) };
  }
  const token = await socialSignIn.signIn(type);
  // No token means that the learner turned back at the provider, so it is answered as a
  // cancellation and not as wrong credentials.
  if (!token) throw new CodedError(ErrorCode.GENERAL__CANCELLED);
  return { provider: type, token };
}
