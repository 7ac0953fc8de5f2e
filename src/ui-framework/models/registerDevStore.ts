/** The latest model of each name, for looking into from the development tools: `devStores.SIGN_IN_SCREEN`. */
export function registerDevStore(name: string, model: object): void {
  if (!__DEV__) return;
  const tools = globalThis as { devStores?: Record<string, object> };
  tools.devStores ??= {};
  tools.devStores[name] = model;
}
