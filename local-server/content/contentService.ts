/*
 * Joins the queries of all content parts under one GraphQL address, and serves a video's words at
 * a plain one. The schema is built from the parts' types at the first query and kept, while the
 * answering functions are made anew each time to carry that call's context, account and origin.
 */
import { buildSchema, type GraphQLSchema } from "graphql";
import { record, text } from "@/core/validator/rules";
import { answerGraphql, graphqlRequest } from "../http/answerGraphql";
import { route } from "../http/Route";
import type { Service } from "../Service";
import { contentParts } from "./contentParts";
import { getVideoContexts } from "./getVideoContexts";

let schema: GraphQLSchema | undefined;

/** One address for the queries of all services that have any, and the words of a video. */
export const contentService: Service = {
  routes: {
    "POST /graphql": route({
      access: "optional",
      body: graphqlRequest,
      handle: ({ context, account, origin, body }) => {
        // “type Query” has no fields of its own here; the parts extend it, so it must be declared
        // once for all of them.
        schema ??= buildSchema(
          ["scalar JSON type Query", ...contentParts.map(({ types }) => types)].join("\n"),
        );
        const queries = contentParts.flatMap((part) => Object.entries(part.queries));
        const call = { context, account, origin };
        const root = queries.map(([name, answer]) => [name, (args: never) => answer(args, call)]);
        return answerGraphql(schema, Object.fromEntries(root), body);
      },
    }),

    "GET /content/contexts": route({
      access: "anyone",
      query: record({ videoId: text }),
      handle: ({ query, origin }) => getVideoContexts(query.videoId, origin),
    }),
  },
};
