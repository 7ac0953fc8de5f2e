/*
 * Merges the routes of five modules into one service, which names no tables because the `Accounts`
 * constructor creates them itself.
 */
import type { Service } from "../Service";
import { credentialRoutes } from "./credentialRoutes";
import { deletionRoutes } from "./deletionRoutes";
import { newPasswordRoutes } from "./newPasswordRoutes";
import { signOnRoutes } from "./signOnRoutes";
import { userRoutes } from "./userRoutes";

export const accountService: Service = {
  routes: { ...credentialRoutes, ...signOnRoutes, ...userRoutes, ...newPasswordRoutes, ...deletionRoutes },
};
