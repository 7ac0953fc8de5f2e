export interface ServiceDefinition {
  _id?: string;
  pronunciation?: string;
  definition?: string;
  example?: string;
  audio?: string;
  POS?: string;
  orthography?: string;
  level?: number;
}

/** What a query selects of a definition. */
export const DEFINITION_FIELDS = "_id pronunciation definition example audio POS orthography level";
