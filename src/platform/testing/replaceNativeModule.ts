const core = jest.requireMock<{ requireNativeModule(name: string): unknown }>("expo-modules-core");

/**
 * For tests of the phones' twins: only the Kotlin and Swift of a library is replaced, and its own JavaScript runs. A
 * library asks for its module as it loads, so import the stand-in before the twin.
 */
export function replaceNativeModule<Module>(name: string, module: Module): Module {
  const { requireNativeModule } = core;
  core.requireNativeModule = (wanted) => (wanted === name ? module : requireNativeModule(wanted));
  return module;
}

/** Sends events as native objects do. */
export const Emitter = globalThis.expo.EventEmitter<Record<string, (event?: unknown) => void>>;
