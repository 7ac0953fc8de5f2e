import type { SagaServices } from "@/core/saga/SagaServices";
import { assertExists } from "@/core/utils/assertExists";

/** What tells the servers who asks. Fails when nobody is signed in. */
export async function getAccessToken({
  database,
  models,
}: Pick<SagaServices, "database" | "models">): Promise<string> {
  const accessToken = await models.sessionModel.getAccessToken(database.getDb("shared"));
  return assertExists(accessToken, "Nobody is signed in.");
}
