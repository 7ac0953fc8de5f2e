import type { ActionType } from "./ActionType";
import type { Failure } from "./Failure";

/**
 * What each action carries. A saga lists its own beside itself:
 *
 *     declare module "@/core/actions/ActionPayloads" {
 *       interface ActionPayloads {
 *         [ActionType.SET__EDIT]: { set: SetChange };
 *         [ActionType.SET__EDIT_SUCCEEDED]: { set: Set };
 *       }
 *     }
 *
 * An action without an entry carries null. A `_FAILED` action carries `Failure`; its entry names only what it adds.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the sagas fill it
export interface ActionPayloads {}

export type PayloadOf<Type extends ActionType> = Type extends `${string}_FAILED`
  ? Failure & Listed<Type, unknown>
  : Listed<Type, null>;

type Listed<Type, Otherwise> = Type extends keyof ActionPayloads ? ActionPayloads[Type] : Otherwise;

/** The payload as the rest of a list of arguments: it may be left out where it is null. */
export type PayloadArgument<Type extends ActionType> =
  null extends PayloadOf<Type> ? [payload?: PayloadOf<Type>] : [payload: PayloadOf<Type>];
