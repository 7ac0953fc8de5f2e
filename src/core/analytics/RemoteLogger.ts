import { baseConstants } from "../config/baseConstants";
import { env } from "../config/env";
import { AnalyticsClient, type EventData } from "./AnalyticsClient";

export const analyticsClient = new AnalyticsClient({
  url: env.ANALYTICS_URL,
  writeKey: baseConstants.segmentKey,
});

/** The one door through which the app tells what learners do. Nobody has to wait for it. */
export const RemoteLogger = {
  /** The learner's choice, as the data-sharing settings have last seen it confirmed. */
  analyticsEnabled: false,
  crashlyticsEnabled: false,

  logEvent(name: string, data?: EventData): void {
    analyticsClient.track(name, data);
  },
};
