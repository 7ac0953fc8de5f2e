import { GraphQLError, type GraphQLSchema, graphqlSync } from "graphql";
import { z } from "zod";
import { record, text } from "@/core/validator/rules";
import { ServerError } from "./ServerError";

export const graphqlRequest = record({
  query: text,
  variables: z.record(z.string(), z.unknown()).nullish(),
});

/** Runs a query; a failure refuses the whole request, in the shape of every other refusal. */
export function answerGraphql(
  schema: GraphQLSchema,
  rootValue: object,
  { query, variables }: z.infer<typeof graphqlRequest>,
): object {
  const { data, errors } = graphqlSync({ schema, source: query, rootValue, variableValues: variables });
  const [error] = errors ?? [];
  if (!error) return { data };
  // Only what a resolver throws has a path: the rest is wrong with the query or its variables.
  if (error.path && error.originalError && !(error.originalError instanceof GraphQLError))
    throw error.originalError;
  throw new ServerError("GENERAL__INVALID_DATA", error.message);
}
