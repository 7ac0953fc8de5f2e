import { runInAction } from "mobx";
import type { Middleware } from "redux";

/** Views and reactions see all that one dispatch changes at once. */
export const transactionMiddleware: Middleware = () => (next) => (action) => runInAction(() => next(action));
