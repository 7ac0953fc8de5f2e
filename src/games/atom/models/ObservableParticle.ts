/*
 * Holds the state of one letter on the board. Each field is observable by itself, so a view that
 * reads only the position is not redrawn for a new colour.
 */
import { observable, observableRef } from "mobx";
import { ObservableCommandList } from "@/exercises/commands/ObservableCommandList";
import type { AtomShellType } from "../AtomShellType";
import type { Point } from "./Point";

/** One letter to drag. */
export class ObservableParticle {
  @observable accessor id: string;
  @observable accessor enabled: boolean;
  @observable accessor character: string;
  /** Its top left corner. */
  @observableRef accessor position: Point;
  /**
   * Undefined until it is set after construction. As with `position`, assign a new point: MobX
   * does not notice a change of `x` or `y` in place.
   */
  @observableRef accessor newPosition: Point | undefined;
  /**
   * Together with `index` it gives the letter its place.
   */
  @observable accessor shellType: AtomShellType;
  /** Its place among the particles of its shell. */
  @observable accessor index: number;
  /** "normal" at first. */
  @observable accessor color: string;
  @observableRef accessor commandList = new ObservableCommandList();

  constructor(
    id: string,
    enabled: boolean,
    character: string,
    position: Point,
    shellType: AtomShellType,
    index: number,
    color: string,
  ) {
    this.id = id;
    this.enabled = enabled;
    this.character = character;
    this.position = position;
    this.shellType = shellType;
    this.index = index;
    this.color = color;
  }
}
