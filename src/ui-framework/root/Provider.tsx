import { Children, cloneElement, isValidElement, type ReactNode } from "react";
import { ServiceRegistry } from "@/core/store/ServiceRegistry";
import { getLinkYt } from "./getLinkYt";
import { showGlobalTrans } from "./showGlobalTrans";

/** Hands its one child the app-wide functions and every service, over the child's own properties. */
export function Provider({ children }: { children?: ReactNode }) {
  if (Children.count(children) === 0) throw new Error("Provider requires one child");
  if (!isValidElement(children)) throw new Error("Provider must have a valid child element.");
  return cloneElement(children, {
    showGlobalTrans,
    getLinkYt,
    ...ServiceRegistry.services,
  } as object);
}
