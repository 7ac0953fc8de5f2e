import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "./ScreenContainerTable";

/** The screens of all features together. */
export class ScreenContainers {
  readonly table: ScreenContainerTable;

  constructor(...tables: ScreenContainerTable[]) {
    const names = tables.flatMap((table) => Object.keys(table));
    const twice = names.find((name, index) => names.indexOf(name) !== index);
    if (twice) throw new Error(`Two features register "${twice}"`);
    this.table = Object.assign({}, ...tables);
  }

  /** Names that no feature has built a screen for. */
  get missing(): ScreenName[] {
    return Object.values(ScreenName).filter((name) => !this.table[name]);
  }
}
