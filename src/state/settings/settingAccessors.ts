import type { SettingRow } from "./SettingRows";

type ValueOf<Row extends SettingRow, Name> = Extract<Row, { dataName: Name }>["dataValue"] | undefined;

/**
 * One read-only property for each setting that the rules know: under the name that the table gives it, else
 * under its stored name. It is undefined while nobody has chosen anything.
 */
export type SettingAccessors<Row extends SettingRow, Names extends Readonly<Record<string, string>>> = {
  readonly [Property in keyof Names]: ValueOf<Row, Names[Property]>;
} & {
  readonly [Name in Exclude<Row["dataName"], Names[keyof Names]>]: ValueOf<Row, Name>;
};

/** Gives a class the properties that `SettingAccessors` promises. Fields of the class itself come first. */
export function defineSettingAccessors(
  prototype: { getSetting(name: string): unknown },
  storedNames: Readonly<Record<string, string>>,
  names: Readonly<Record<string, string>>,
): void {
  const renamed = new Set(Object.values(names));
  const own = Object.values(storedNames).filter((name) => !renamed.has(name));
  for (const [property, name] of [...Object.entries(names), ...own.map((name) => [name, name] as const)]) {
    if (property in prototype) continue;
    Object.defineProperty(prototype, property, {
      configurable: true,
      get(this: { getSetting(name: string): unknown }) {
        return this.getSetting(name);
      },
    });
  }
}
