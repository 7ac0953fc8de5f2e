import { ActionType } from "@/core/actions/ActionType";
import { config } from "@/core/config/config";
import { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import { getLanguage } from "@/core/strings/currentLanguage";
import { startUpStrings } from "./startUpStrings";

const help = `Please contact us at ${config.general.supportEmail}`;

/** What the start-up screen says at each step, in the order in which the steps come. */
export const progressTexts = [
  [ActionType.APP__INITIALIZING, "Initializing…"],
  [ActionType.APP__INITIALIZE_SUCCEEDED, "Initialized."],
  [ActionType.APP__ALREADY_INITIALIZED, "Already initialized."],
  [ActionType.APP__INITIALIZE_FAILED, `Initializing failed. ${help}`],
  [ActionType.DATABASE__CONNECTING_SHARED_DB, "Connecting to the shared database…"],
  [ActionType.DATABASE__CONNECT_SHARED_DB_SUCCEEDED, "Connected to the shared database."],
  [ActionType.DATABASE__CONNECT_SHARED_DB_FAILED, `Connecting to the shared database failed. ${help}`],
  [ActionType.DATABASE__CHECKING_SHARED_DB, "Checking the shared database…"],
  [ActionType.DATABASE__CHECK_SHARED_DB_SUCCEEDED, "The shared database is fine."],
  [ActionType.DATABASE__CHECK_SHARED_DB_FAILED, `Checking the shared database failed. ${help}`],
  [ActionType.USER__GETTING_SESSION, "Getting the user session…"],
  [ActionType.USER__GETTING_SESSION_FROM_DB, "Getting the user session…"],
  [ActionType.USER__GETTING_SESSION_START_SET_UP, "Getting the user session…"],
  [ActionType.USER__GETTING_SESSION_FINISH_SET_UP, "Getting the user session…"],
  [ActionType.USER__GET_SESSION_SUCCEEDED, "Got the user session."],
  [ActionType.USER__GET_SESSION_FAILED, `Getting the user session failed. ${help}`],
  [ActionType.DATABASE__CONNECTING_USER_DB, "Connecting to the user database…"],
  [ActionType.DATABASE__CONNECT_USER_DB_SUCCEEDED, "Connected to the user database."],
  [ActionType.DATABASE__CONNECT_USER_DB_FAILED, `Connecting to the user database failed. ${help}`],
  [ActionType.DATABASE__CHECKING_USER_DB, "Checking the user database…"],
  [ActionType.DATABASE__CHECK_USER_DB_SUCCEEDED, "The user database is fine."],
  [ActionType.DATABASE__CHECK_USER_DB_FAILED, `Checking the user database failed. ${help}`],
  [
    ActionType.DATABASE__CHECK_USER_DB_TIMEOUT_EXCEEDED,
    "Updating the databases is taking longer than expected. Please leave the app open until it is done.",
  ],
  [ActionType.REMOTE_CONFIG__FETCHING, "Fetching the remote configuration…"],
  [ActionType.REMOTE_CONFIG__FETCH_SUCCEEDED, "Fetched the remote configuration."],
  [ActionType.REMOTE_CONFIG__FETCH_FAILED, `Fetching the remote configuration failed. ${help}`],
  [ActionType.SET__FETCHING_ALL, "Fetching set data…"],
  [ActionType.SET__FETCH_ALL_SUCCEEDED, "Welcome to Tovi!"],
  [ActionType.SET__FETCH_ALL_FAILED, `Fetching set data failed. ${help}`],
] as const;

/** English names each step. Elsewhere one text does for all, but for the step that asks for patience. */
export function describeStep([type, text]: (typeof progressTexts)[number]): string {
  if (getLanguage() === DisplayLanguage.EN) return text;
  return type === ActionType.DATABASE__CHECK_USER_DB_TIMEOUT_EXCEEDED
    ? startUpStrings.takesLonger
    : startUpStrings.opening;
}
