import { accountService } from "./account/accountService";
import { aiService } from "./ai/aiService";
import { contentService } from "./content/contentService";
import { courseService } from "./courses/courseService";
import { dictionaryService } from "./dictionary/dictionaryService";
import { filesService } from "./files/filesService";
import { learningService } from "./learning/learningService";
import { libraryService } from "./library/libraryService";
import { mailService } from "./mail/mailService";
import { newsService } from "./news/newsService";
import { offlineService } from "./offline/offlineService";
import { adService } from "./outside/adService";
import { outsideService } from "./outside/outsideService";
import { reportService } from "./outside/reportService";
import { pageService } from "./pages/pageService";
import { pictureService } from "./pictures/pictureService";
import type { Service } from "./Service";
import { settingsService } from "./settings/settingsService";
import { speechService } from "./speech/speechService";
import { statisticsService } from "./statistics/statisticsService";
import { syncService } from "./sync/syncService";
import { translationService } from "./translation/translationService";
import { videoService } from "./video/videoService";

/** To add a service, write its folder and name it here. */
export const services: Service[] = [
  accountService,
  syncService,
  statisticsService,
  settingsService,
  learningService,
  courseService,
  videoService,
  aiService,
  newsService,
  outsideService,
  adService,
  reportService,
  contentService,
  dictionaryService,
  translationService,
  speechService,
  libraryService,
  pictureService,
  offlineService,
  pageService,
  filesService,
  mailService,
];
