import type { ObservableExpTopBar } from "./ObservableExpTopBar";
import type { ObservableTitleTopBar } from "./ObservableTitleTopBar";
import type { ObservableTouchableTopBar } from "./ObservableTouchableTopBar";

/** `kind` tells them apart. */
export type ObservableTopBar = ObservableTitleTopBar | ObservableExpTopBar | ObservableTouchableTopBar;
