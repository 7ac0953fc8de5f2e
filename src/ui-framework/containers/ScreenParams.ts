/**
 * The properties that a screen expects from its opener, by screen name. Whoever opens one is then checked:
 * `declare module "@/ui-framework/containers/ScreenParams" {
 *   interface ScreenParams { [ScreenName.TERM_DETAIL_SCREEN]: { termId: string } }
 * }`
 * A screen that is not named here takes anything.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the features fill it
export interface ScreenParams {}

export type ParamsOf<Name> = Name extends keyof ScreenParams ? ScreenParams[Name] : Record<string, unknown>;

/** The arguments after the name: properties may be left out where the screen needs none. */
export type ParamsArguments<Name, Rest extends unknown[]> =
  Record<string, never> extends ParamsOf<Name>
    ? [passedProps?: ParamsOf<Name>, ...rest: Rest]
    : [passedProps: ParamsOf<Name>, ...rest: Rest];
