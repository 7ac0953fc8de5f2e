import type { SettingRow } from "./SettingRows";

/** Gives the model those of the named fields that the record brings. */
export function takeFields<Field extends string>(
  model: { [Name in Field]?: unknown },
  record: { [Name in Field]?: unknown },
  fields: readonly Field[],
): void {
  for (const field of fields) if (record[field] !== undefined) model[field] = record[field];
}

type ValueOf<Row extends SettingRow, Name, Defaults> =
  Extract<Row, { dataName: Name }>["dataValue"] | (Name extends keyof Defaults ? never : undefined);

/**
 * One read-only property for each setting that the rules know: under the name that the table gives it, else
 * under its stored name. While nobody has chosen anything it has its default or, without one, is undefined.
 */
export type SettingAccessors<
  Row extends SettingRow,
  Names extends Readonly<Record<string, string>>,
  Defaults = object,
> = {
  readonly [Property in keyof Names]: ValueOf<Row, Names[Property], Defaults>;
} & {
  readonly [Name in Exclude<Row["dataName"], Names[keyof Names]> as `${Name}`]: ValueOf<Row, Name, Defaults>;
};

/** Gives a class the properties that `SettingAccessors` promises. Fields of the class itself come first. */
export function defineSettingAccessors(
  prototype: { getSetting(name: string): unknown },
  storedNames: Readonly<Record<string, string>>,
  names: Readonly<Record<string, string>>,
  defaults: Readonly<Record<string, unknown>> = {},
): void {
  const renamed = new Set(Object.values(names));
  const own = Object.values(storedNames).filter((name) => !renamed.has(name));
  for (const [property, name] of [...Object.entries(names), ...own.map((name) => [name, name] as const)]) {
    if (property in prototype) continue;
    Object.defineProperty(prototype, property, {
      configurable: true,
      get(this: { getSetting(name: string): unknown }) {
        return this.getSetting(name) ?? defaults[name];
      },
    });
  }
}
