import { postGraphQL } from "@/core/request/postGraphQL";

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

const FIELDS = "_id pronunciation definition example audio POS orthography level";
const QUERY = `query defAll($orth: String!) { defAll(orth: $orth) { ${FIELDS} } }`;

/** Every definition that the content service has of a word. */
export async function allDefAPI(orthography: string): Promise<ServiceDefinition[]> {
  const { data } = await postGraphQL<{ data?: { defAll?: ServiceDefinition[] | null } }>(QUERY, {
    orth: orthography,
  });
  return data.data?.defAll ?? [];
}
