import type { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainer } from "../containers/defineScreen";

/** Runs when the screen is first opened: `async () => (await import("./SignInScreenContainer")).SignInScreenContainer` */
export type LoadContainer<Name extends ScreenName = ScreenName> = () =>
  | ScreenContainer<Name>
  | Promise<ScreenContainer<Name>>;

/** The screens of one feature. */
export type ScreenContainerTable = { readonly [Name in ScreenName]?: LoadContainer<Name> };
