import { postGraphQL } from "@/core/request/postGraphQL";
import { DEFINITION_FIELDS, type ServiceDefinition } from "./ServiceDefinition";

const QUERY = `query defAll($orth: String!) { defAll(orth: $orth) { ${DEFINITION_FIELDS} } }`;

/** Every definition that the content service has of a word. */
export async function allDefAPI(orthography: string): Promise<ServiceDefinition[]> {
  const { data } = await postGraphQL<{ data?: { defAll?: ServiceDefinition[] | null } }>(QUERY, {
    orth: orthography,
  });
  return data.data?.defAll ?? [];
}
