import { ActionType } from "@/core/actions/ActionType";

/** After these answers the learner may have other words, or other meanings of them. */
export const wordChanges: readonly ActionType[] = [
  ActionType.VOCABULARY__ADD_SUCCEEDED,
  ActionType.VOCABULARY__ADD_MULTIPLE_SUCCEEDED,
  ActionType.VOCABULARY__EDIT_SUCCEEDED,
  ActionType.VOCABULARY__EDIT_CATEGORY_SUCCEEDED,
  ActionType.VOCABULARY__EDIT_MULTIPLE_SUCCEEDED,
  ActionType.VOCABULARY__BULK_EDIT_SUCCEEDED,
];
