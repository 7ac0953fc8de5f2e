import type { Service } from "../Service";
import { credentialRoutes } from "./credentialRoutes";
import { deletionRoutes } from "./deletionRoutes";
import { signOnRoutes } from "./signOnRoutes";
import { userRoutes } from "./userRoutes";

export const accountService: Service = {
  routes: { ...credentialRoutes, ...signOnRoutes, ...userRoutes, ...deletionRoutes },
};
