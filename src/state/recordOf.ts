/**
 * The base of a model that has the fields of one record and is replaced as a whole:
 * `class ObservableGoVideo extends recordOf<VideoFields>() {}`. MobX leaves such instances as they are, while it
 * would turn each plain record of a list into observable values.
 */
export const recordOf = <Fields extends object>() =>
  class {
    constructor(fields: Fields) {
      Object.assign(this, fields);
    }
  } as new (
    fields: Fields,
  ) => Fields;
