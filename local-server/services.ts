import { accountService } from "./account/accountService";
import { filesService } from "./files/filesService";
import { mailService } from "./mail/mailService";
import type { Service } from "./Service";
import { settingsService } from "./settings/settingsService";
import { statisticsService } from "./statistics/statisticsService";
import { syncService } from "./sync/syncService";

/** To add a service, write its folder and name it here. */
export const services: Service[] = [
  accountService,
  syncService,
  statisticsService,
  settingsService,
  filesService,
  mailService,
];
