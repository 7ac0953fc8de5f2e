/*
 * Builds the two shells around one origin, the inner first, with room for 10 and 20 letters. Both
 * read their centre from that origin, so they move with it.
 */
import { config } from "@/core/config/config";
import { AtomShellType } from "../AtomShellType";
import type { ObservableOrigin } from "../models/ObservableOrigin";
import { ObservableShell } from "./ObservableShell";

const { innerShellDiameter, outerShellDiameter } = config.atom;

export class ShellFactory {
  make(origin: ObservableOrigin): [inner: ObservableShell, outer: ObservableShell] {
    return [
      new ObservableShell(origin, AtomShellType.INNER, innerShellDiameter, undefined, 10),
      new ObservableShell(origin, AtomShellType.OUTER, outerShellDiameter, undefined, 20),
    ];
  }
}
