/*
 * Answers a request for an ad with one of two courses and the address of its picture on this
 * server. The query is checked, but the choice does not depend on it.
 */
import { boolean, record, text } from "@/core/validator/rules";
import { onTheRoad } from "../courses/content/onTheRoad";
import { tableForTwo } from "../courses/content/tableForTwo";
import { route } from "../http/Route";
import type { Service } from "../Service";

/** Stands in for an ad network, with ads for two of Tovi's own courses. */
export const adService: Service = {
  routes: {
    "GET /outside/ads": route({
      access: "anyone",
      query: record({
        adUnitId: text,
        keywords: text,
        maxAdContentRating: text,
        tagForChildDirectedTreatment: boolean,
        tagForUnderAgeOfConsent: boolean,
        requestNonPersonalizedAdsOnly: boolean,
      }),
      handle: ({ origin }) => {
        // Math.random() gives at least 0 and less than 1, so each course comes in about half of
        // the answers.
        const { title, description, scene } = Math.random() < 0.5 ? tableForTwo : onTheRoad;
        const image = `${origin}/media/scenes/${scene}.jpg`;
        return { ad: { title, text: `${description} A course in Tovi.`, image } };
      },
    }),
  },
};
