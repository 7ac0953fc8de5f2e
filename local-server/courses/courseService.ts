/*
 * Joins the course tables, the sample progress and two sets of routes into one service; only the
 * progress routes pass through takingToken.
 */
import { takingToken } from "../http/Route";
import type { Service } from "../Service";
import { catalogueRoutes } from "./catalogueRoutes";
import { progressRoutes, progressTables } from "./progressRoutes";
import { seedProgress } from "./seedProgress";

export const courseService: Service = {
  tables: progressTables,
  seed: seedProgress,
  routes: { ...catalogueRoutes, ...takingToken(progressRoutes) },
};
