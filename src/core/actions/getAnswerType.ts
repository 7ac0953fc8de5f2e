import { ActionType } from "./ActionType";

/** The answer that the naming rule gives to a request, or nothing when the app has no such action. */
export const getAnswerType = (request: ActionType, ending: "SUCCEEDED" | "FAILED"): ActionType | undefined =>
  ActionType[`${request}_${ending}` as keyof typeof ActionType];
