import { postGraphQL } from "@/core/request/postGraphQL";
import { DEFINITION_FIELDS, type ServiceDefinition } from "./ServiceDefinition";

const QUERY = `query topDef($id: String!, $orth: String) { topDef(id: $id, orth: $orth) { ${DEFINITION_FIELDS} } }`;

/** The definitions of a word that the content service puts first. */
export async function topDefAPI(id: string, orthography?: string): Promise<ServiceDefinition[]> {
  const { data } = await postGraphQL<{ data?: { topDef?: ServiceDefinition[] | null } }>(QUERY, {
    id,
    orth: orthography,
  });
  return data.data?.topDef ?? [];
}
