import { ActionType } from "./ActionType";

type Ending = "SUCCEEDED" | "FAILED";
type Named<Name> = Name extends keyof typeof ActionType ? (typeof ActionType)[Name] : never;

export type FailedType = Extract<ActionType, `${string}_FAILED`>;

/** The answer that the naming rule gives to a request; `never` when the app has no such action. */
export type AnswerType<Request extends ActionType, End extends Ending> = Named<`${Request}_${End}`>;

/** The answer that the naming rule gives to a request, or nothing when the app has no such action. */
export const getAnswerAction = (request: ActionType, ending: Ending): ActionType | undefined =>
  ActionType[`${request}_${ending}` as keyof typeof ActionType];
