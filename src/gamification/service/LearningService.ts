import { get } from "@/core/config/remoteSettings";
import { createRequest } from "@/core/request/createRequest";
import { httpClient } from "@/core/request/httpClient";
import type { SagaServices } from "@/core/saga/SagaServices";

/** Speaks to the service that keeps learning days and coins, in the signed-in learner's name. */
export class LearningService {
  constructor(private readonly services: SagaServices) {}

  /** Gives the answer's body, which no resolver has checked yet. */
  async request(method: "get" | "post", path: string, body?: object, query?: object): Promise<unknown> {
    const { database, models, getUtcOffset } = this.services;
    const accessToken = await models.sessionModel.getAccessToken(database.getDb("shared"));
    const request = createRequest(method, get("learningApiUrl"), path, {
      // Every answer depends on which day it is for the learner.
      query: { utcOffset: getUtcOffset(), ...query },
      body,
      credentials: { accessToken },
      hasTimeLimit: true,
    });
    return (await httpClient.request(request)).data;
  }
}
