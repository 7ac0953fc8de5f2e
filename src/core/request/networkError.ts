/** The device has no connection, so nothing was sent. */
export const networkError = (): Error & { code: number } =>
  Object.assign(new Error("Network Error"), { code: 503 });
