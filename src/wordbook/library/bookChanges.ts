import { ActionType } from "@/core/actions/ActionType";
import { wordChanges } from "@/state/terms/wordChanges";

/** After these answers there may be other word books or clip books, other terms in them, or other terms due. */
export const bookChanges: readonly ActionType[] = [
  ...wordChanges,
  ActionType.MANAGE__INSERT_CATEGORY_SUCCEEDED,
  ActionType.MANAGE__UPDATE_CATEGORY_SUCCEEDED,
  ActionType.SET__ADD_SUCCEEDED,
  ActionType.SET__EDIT_SUCCEEDED,
  ActionType.VIDEO__ADD_SUCCEEDED,
  ActionType.VIDEO__ADD_MULTIPLE_SUCCEEDED,
  ActionType.VIDEO__EDIT_SUCCEEDED,
  ActionType.VIDEO__EDIT_MULTIPLE_SUCCEEDED,
  ActionType.VIDEO__BULK_EDIT_SUCCEEDED,
  ActionType.GAME__SAVE_RESULT_SUCCEEDED,
  ActionType.SPACED_REPETITION__SAVE_RESULT_SUCCEEDED,
  ActionType.WRITING__SAVE_RESULT_SUCCEEDED,
  ActionType.SPEAKING__SAVE_RESULT_SUCCEEDED,
];
