/*
 * Finds the route for a method and a path. `add` puts names without a ":" into a map and turns the
 * others into regular expressions; `find` asks the map first, so a fixed path wins over a pattern,
 * and among patterns the one added first wins.
 */
import type { Route, Routes } from "./Route";

interface Pattern {
  method: string;
  expression: RegExp;
  route: Route;
}

export class Router {
  readonly #exact = new Map<string, Route>();
  readonly #patterns: Pattern[] = [];
  readonly #roots = new Set<string>();

  add(routes: Routes): void {
    for (const [name, route] of Object.entries(routes)) {
      const [method = "", path = ""] = name.split(" ");
      if (this.#exact.has(name)) throw new Error(`Two services answer ${name}`);
      this.#roots.add(rootOf(path));
      if (!path.includes(":")) {
        this.#exact.set(name, route);
        continue;
      }
      // ":name*" takes the slashes too.
      const source = path
        .replaceAll(".", "\\.")
        .replace(/:(\w+)(\*?)/g, (_, name, star) => `(?<${name}>${star ? ".+" : "[^/]+"})`);
      // "/media/:key*" matches "/media/audio/7/1.mp3" with the key "audio/7/1.mp3"; without the
      // star, a value ends at the next slash.
      this.#patterns.push({ method, expression: new RegExp(`^${source}$`), route });
    }
  }

  find(method: string, path: string): { route: Route; params: Record<string, string> } | undefined {
    const exact = this.#exact.get(`${method} ${path}`);
    if (exact) return { route: exact, params: {} };
    for (const pattern of this.#patterns) {
      const match = pattern.method === method ? pattern.expression.exec(path) : null;
      if (match) return { route: pattern.route, params: { ...match.groups } };
    }
    return undefined;
  }

  /** Whether the path lies where a service answers, so that the web app has no page there. */
  owns(path: string): boolean {
    return this.#roots.has(rootOf(path));
  }
}

function rootOf(path: string): string {
  // The path begins with a slash, so the first piece is empty and "/media/a.png" gives "media".
  return path.split("/")[1] ?? "";
}
