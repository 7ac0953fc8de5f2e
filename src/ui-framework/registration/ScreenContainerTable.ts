import type { ScreenName } from "@/core/enums/ScreenName";
import type { ContainerClass } from "../containers/ContainerClass";

/** Runs when the screen is first opened: `async () => (await import("./SignInScreenContainer")).SignInScreenContainer` */
export type LoadContainer<Name extends ScreenName = ScreenName> = () =>
  | ContainerClass<Name>
  | Promise<ContainerClass<Name>>;

/** The screens of one feature. */
export type ScreenContainerTable = { readonly [Name in ScreenName]?: LoadContainer<Name> };
