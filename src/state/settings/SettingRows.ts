import { compareStructural, computed, type IComputedValue, observableRef } from "mobx";

export interface SettingRow {
  dataName: string;
  dataValue: unknown;
}

/** The settings of a user or a set. Whoever reads one is told of changes of that one only. */
export class SettingRows<Row extends SettingRow> {
  @observableRef accessor rows: readonly Row[] = [];
  private readonly values = new Map<string, IComputedValue<unknown>>();

  get(name: string): unknown {
    let value = this.values.get(name);
    if (!value) {
      value = computed(() => this.rows.find(({ dataName }) => dataName === name)?.dataValue, {
        equals: compareStructural,
      });
      this.values.set(name, value);
    }
    return value.get();
  }

  /** Answers to a saved setting may carry only what was saved: the other rows stay. */
  merge(changed: readonly SettingRow[]): void {
    const rows = new Map<string, SettingRow>(this.rows.map((row) => [row.dataName, row]));
    for (const row of changed) rows.set(row.dataName, { ...rows.get(row.dataName), ...row });
    this.rows = [...rows.values()] as Row[];
  }
}
