import { baseConstants } from "../config/baseConstants";
import { env } from "../config/env";
import { AnalyticsClient, type EventData } from "./AnalyticsClient";

export const analyticsClient = new AnalyticsClient({
  url: env.ANALYTICS_URL,
  writeKey: baseConstants.segmentKey,
});

/** The one door through which the app tells what learners do. Nobody has to wait for it. */
export const RemoteLogger = {
  /** Whether the learner's data may be collected. The client is told as well, and drops what it may not send. */
  analyticsEnabled: false,
  crashlyticsEnabled: false,

  logEvent(name: string, data?: EventData): void {
    analyticsClient.track(name, data);
  },

  /** A link has opened the app. */
  logLink(address: string): void {
    analyticsClient.link(address);
  },

  logScreen(name: string): void {
    analyticsClient.screen(name);
  },
};
