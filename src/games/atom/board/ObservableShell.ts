import { observable } from "mobx";
import type { AtomShellType } from "../AtomShellType";
import type { ObservableOrigin } from "../models/ObservableOrigin";
import type { Point } from "../models/Point";

/** One of the two circles on which the letters lie. */
export class ObservableShell {
  @observable accessor highlightColor: string | undefined;

  /** @param capacity how many letters it takes */
  constructor(
    private readonly origin: ObservableOrigin,
    readonly shellType: AtomShellType,
    readonly diameter: number,
    highlightColor: string | undefined,
    readonly capacity: number,
  ) {
    this.highlightColor = highlightColor;
  }

  /** Its centre. */
  get position(): Point {
    return this.origin.position;
  }
}
