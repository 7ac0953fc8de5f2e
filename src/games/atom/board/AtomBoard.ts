import type { ObservableAtomPlayScreen } from "../models/ObservableAtomPlayScreen";
import type { ObservableArc } from "./ObservableArc";
import type { ObservableShell } from "./ObservableShell";

/** What is played on, in the game and in its tutorial. */
export type AtomBoard = ObservableAtomPlayScreen<ObservableShell, ObservableArc>;
