/*
 * Pairs each start-up action with an English sentence and turns such a pair into the text to show.
 * The caller picks a row from the table and hands it whole to the function, which takes it apart
 * into type and text. In English the row's own text is the answer; in other languages only the
 * type matters, and it leads to one of two translated strings. A new row therefore shows the
 * general opening text outside English, unless the function gets a case for it.
 */
import { ActionType } from "@/core/actions/ActionType";
import { config } from "@/core/config/config";
import { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import { getLanguage } from "@/core/strings/currentLanguage";
import { startUpStrings } from "./startUpStrings";

/**
 * Put together once, when the module loads, and shared by the failure texts. A support address
 * that changes in the config afterwards doesn't reach them.
 */
const help = `Please contact us at ${config.general.supportEmail}`;

/** What the start-up screen says at each step, in the order in which the steps come. */
export const progressTexts = [
  [ActionType.APP__INITIALIZING, "Initializing..."],
  [ActionType.APP__INITIALIZE_SUCCEEDED, "Initialization succeeded."],
  [ActionType.APP__ALREADY_INITIALIZED, "Already initialized."],
  [ActionType.APP__INITIALIZE_FAILED, `Initialization failed. ${help}`],
  [ActionType.DATABASE__CONNECTING_SHARED_DB, "Connecting to shared database..."],
  [ActionType.DATABASE__CONNECT_SHARED_DB_SUCCEEDED, "Connected to shared database."],
  [ActionType.DATABASE__CONNECT_SHARED_DB_FAILED, `Connecting to shared database failed. ${help}`],
  [ActionType.DATABASE__CHECKING_SHARED_DB, "Checking shared database..."],
  [ActionType.DATABASE__CHECK_SHARED_DB_SUCCEEDED, "Checking shared database succeeded."],
  [ActionType.DATABASE__CHECK_SHARED_DB_FAILED, `Checking shared database failed. ${help}`],
  [ActionType.USER__GETTING_SESSION, "Getting user session..."],
  [ActionType.USER__GETTING_SESSION_FROM_DB, "Getting user session..."],
  [ActionType.USER__GETTING_SESSION_START_SET_UP, "Getting user session..."],
  [ActionType.USER__GETTING_SESSION_FINISH_SET_UP, "Getting user session..."],
  [ActionType.USER__GET_SESSION_SUCCEEDED, "Getting user session succeeded."],
  [ActionType.USER__GET_SESSION_FAILED, `Getting user session failed. ${help}`],
  [ActionType.DATABASE__CONNECTING_USER_DB, "Connecting to user database..."],
  [ActionType.DATABASE__CONNECT_USER_DB_SUCCEEDED, "Connected to user database."],
  [ActionType.DATABASE__CONNECT_USER_DB_FAILED, `Connecting to user database failed. ${help}`],
  [ActionType.DATABASE__CHECKING_USER_DB, "Checking user database..."],
  [ActionType.DATABASE__CHECK_USER_DB_SUCCEEDED, "Checking user database succeeded."],
  [ActionType.DATABASE__CHECK_USER_DB_FAILED, `Checking user database failed. ${help}`],
  [
    ActionType.DATABASE__CHECK_USER_DB_TIMEOUT_EXCEEDED,
    "Updating the databases is taking longer than expected. Please leave the app open until it completes.",
  ],
  [ActionType.REMOTE_CONFIG__FETCHING, "Fetching remote config..."],
  [ActionType.REMOTE_CONFIG__FETCH_SUCCEEDED, "Fetching remote config succeeded."],
  [ActionType.REMOTE_CONFIG__FETCH_FAILED, `Fetching remote config failed. ${help}`],
  [ActionType.SET__FETCHING_ALL, "Fetching set data..."],
  [ActionType.SET__FETCH_ALL_SUCCEEDED, "Welcome to Tovi!"],
  [ActionType.SET__FETCH_ALL_FAILED, `Fetching set data failed. ${help}`],
] as const;

/** English names each step. Elsewhere one text does for all, but for the step that asks for patience. */
export function describeStep([type, text]: (typeof progressTexts)[number]): string {
  // The language is read at each call, so a switch shows with the next step that is described.
  if (getLanguage() === DisplayLanguage.EN) return text;
  // In Vietnamese, for example, connecting to the user database gives the opening text, and so
  // does fetching the set data; only the exceeded timeout gives the longer one.
  return type === ActionType.DATABASE__CHECK_USER_DB_TIMEOUT_EXCEEDED
    ? startUpStrings.takesLonger
    : startUpStrings.opening;
}
