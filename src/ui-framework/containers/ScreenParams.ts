import type { ScreenName } from "@/core/enums/ScreenName";

/**
 * The properties that a screen expects from its opener, by screen name. Whoever opens one is then checked:
 * `declare module "@/ui-framework/containers/ScreenParams" {
 *   interface ScreenParams { [ScreenName.TERM_DETAIL_SCREEN]: { termId: string } }
 * }`
 * A screen that is not named here takes none.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the features fill it
export interface ScreenParams {}

type NoParams = Record<string, never>;

/** What a screen is given. */
export type ParamsOf<Name> = Name extends keyof ScreenParams ? ScreenParams[Name] : NoParams;

/** What an opener gives. Where the name is one of several, it has to suit them all. */
export type ParamsFor<Name> = (Name extends unknown ? (params: ParamsOf<Name>) => void : never) extends (
  params: infer Params extends object,
) => void
  ? Params
  : never;

/** The screens that open by their name alone. */
export type PlainScreenName = {
  [Name in ScreenName]: NoParams extends ParamsOf<Name> ? Name : never;
}[ScreenName];

/** The arguments after the name: properties may be left out where the screen needs none. */
export type ParamsArguments<Name, Rest extends unknown[]> = [Name] extends [PlainScreenName]
  ? [passedProps?: ParamsFor<Name>, ...rest: Rest]
  : [passedProps: ParamsFor<Name>, ...rest: Rest];
