import { execute, GraphQLError, type GraphQLSchema, parse, validate } from "graphql";
import { z } from "zod";
import { record, text } from "@/core/validator/rules";
import { ServerError } from "./ServerError";

type Variables = Record<string, unknown> | null | undefined;

export const graphqlRequest = record({
  query: text,
  variables: z.record(z.string(), z.unknown()).nullish(),
});

/** Several times what the app's longest query has. */
const MOST_TOKENS = 2000;

function run(schema: GraphQLSchema, rootValue: object, query: string, variableValues: Variables) {
  try {
    const document = parse(query, { maxTokens: MOST_TOKENS });
    const errors = validate(schema, document);
    return errors.length > 0 ? { errors } : execute({ schema, document, rootValue, variableValues });
  } catch (error) {
    if (error instanceof GraphQLError) return { errors: [error] };
    throw error;
  }
}

/** Runs a query; a failure refuses the whole request, in the shape of every other refusal. */
export async function answerGraphql(
  schema: GraphQLSchema,
  rootValue: object,
  { query, variables }: z.infer<typeof graphqlRequest>,
): Promise<object> {
  const { data, errors } = await run(schema, rootValue, query, variables);
  const [error] = errors ?? [];
  if (!error) return { data };
  // Only what a resolver throws has a path: the rest is wrong with the query or its variables.
  if (error.path && error.originalError && !(error.originalError instanceof GraphQLError))
    throw error.originalError;
  throw new ServerError("GENERAL__INVALID_DATA", error.message);
}
