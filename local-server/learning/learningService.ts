/*
 * Joins the tables, sample data and routes of the learning features into one service; a path that
 * two route records declared would get the handler of the later one.
 */
import { takingToken } from "../http/Route";
import type { Service } from "../Service";
import { coinRoutes } from "./coinRoutes";
import { learningTables } from "./LearningBook";
import { learningRoutes } from "./learningRoutes";
import { purseTables } from "./Purse";
import { pollRoutes, pollTables } from "./pollRoutes";
import { seedLearning } from "./seedLearning";

export const learningService: Service = {
  tables: learningTables + purseTables + pollTables,
  seed: seedLearning,
  routes: takingToken({ ...learningRoutes, ...coinRoutes, ...pollRoutes }),
};
