import { analyticsClient } from "@/core/analytics/RemoteLogger";
import { crashReports } from "@/core/crash-reports/crashReports";
import type { SagaTables } from "@/core/saga/SagaFacade";
import { ReminderSaga } from "../reminders/ReminderSaga";
import { AppSaga } from "./AppSaga";
import { DataSharingSaga } from "./DataSharingSaga";
import { NetworkSaga } from "./NetworkSaga";
import { RemoteConfigSaga } from "./RemoteConfigSaga";
import { ThemeSaga } from "./ThemeSaga";

/** What serves the app as a whole, whoever is signed in. */
export const serviceSagas: SagaTables = {
  publicSagas: [
    () => new AppSaga(),
    () => new NetworkSaga(),
    (services) => new RemoteConfigSaga(services),
    () => new ThemeSaga(),
    () => new ReminderSaga(),
    () => new DataSharingSaga(analyticsClient, crashReports),
  ],
  protectedSagas: [],
};
