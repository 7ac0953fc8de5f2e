import type { Resolved } from "../validator/AbstractResolver";
import { isSchemaError } from "../validator/SchemaError";
import { serviceNames } from "./createRawEnv";
import { EnvResolver } from "./EnvResolver";

export type Env = Resolved<EnvResolver>;

/** Fails with the names of what whoever builds the app has to set. */
export function resolveEnv(rawEnv: unknown): Env {
  try {
    return new EnvResolver().resolve(rawEnv, true);
  } catch (error) {
    if (isSchemaError(error)) {
      const names = error.details.map(({ path }) => String(path[0]));
      // One server address is enough for all services.
      const wanted = names.includes("SERVER_URL")
        ? names.filter((name) => !serviceNames.some((service) => service === name))
        : names;
      error.message = `This build is missing settings, or has wrong ones: set ${wanted
        .map((name) => `EXPO_PUBLIC_${name}`)
        .join(", ")} in its environment.`;
    }
    throw error;
  }
}
