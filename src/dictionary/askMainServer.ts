import { createRequest } from "@/core/request/createRequest";
import { httpClient } from "@/core/request/httpClient";
import type { SagaServices } from "@/core/saga/SagaServices";
import { assertExists } from "@/core/utils/assertExists";

/** Reads what the main server gives to signed-in learners only. The body is not checked yet. */
export async function askMainServer(
  { database, models }: SagaServices,
  address: { base: string; path: string; query: object },
  signal: AbortSignal,
): Promise<unknown> {
  const accessToken = assertExists(
    await models.sessionModel.getAccessToken(database.getDb("shared")),
    "Nobody is signed in.",
  );
  const { base, path, query } = address;
  return (await httpClient.request(createRequest("get", base, path, query, null, { accessToken }, signal)))
    .data;
}
