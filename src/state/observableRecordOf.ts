import { observableRef } from "mobx";

type Plain<Value> = Value extends { toRaw(): infer Raw }
  ? Raw
  : Value extends readonly (infer Item)[]
    ? Plain<Item>[]
    : Value;
type PlainFields<Fields> = { [Key in keyof Fields]: Plain<Fields[Key]> };

function toPlain(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(toPlain);
  if (typeof value !== "object" || value === null || value instanceof Date) return value;
  if ("toRaw" in value && typeof value.toRaw === "function") return value.toRaw();
  return Object.fromEntries(Object.entries(value).map(([key, part]) => [key, toPlain(part)]));
}

/**
 * The base of a model that has the fields of one record, observes them, and gives a plain copy of the record back:
 * `class ObservableNews extends observableRecordOf<News>() {}`. A list in a field is replaced, not changed in place;
 * a field that is filled only later is given as undefined.
 */
export function observableRecordOf<Fields extends object>() {
  class Model {
    // One observable for all fields: a list holds hundreds of models, with twenty fields each.
    @observableRef accessor record: Fields;

    constructor(fields: Fields) {
      this.record = fields;
      for (const key of Object.keys(fields)) if (!(key in Model.prototype)) defineField(key as keyof Fields);
    }

    toRaw(): PlainFields<Fields> {
      return toPlain(this.record) as PlainFields<Fields>;
    }
  }

  const defineField = (key: keyof Fields) =>
    Object.defineProperty(Model.prototype, key, {
      get(this: Model) {
        return this.record[key];
      },
      set(this: Model, value) {
        this.record = { ...this.record, [key]: value };
      },
    });

  return Model as unknown as new (
    fields: Fields,
  ) => Fields & { toRaw(): PlainFields<Fields> };
}
