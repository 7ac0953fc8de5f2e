import { takingToken } from "../http/Route";
import type { Service } from "../Service";
import { catalogueRoutes } from "./catalogueRoutes";
import { progressRoutes, progressTables } from "./progressRoutes";

export const courseService: Service = {
  tables: progressTables,
  routes: { ...catalogueRoutes, ...takingToken(progressRoutes) },
};
