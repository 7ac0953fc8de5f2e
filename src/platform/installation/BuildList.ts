export interface BuildFile {
  path: string;
  /** The hash of its content, as `fetch` checks it. */
  integrity: string;
}

/** All that the web app consists of, as the server that hands it out lists it. */
export interface BuildList {
  /** Changes with the content of any file. */
  id: string;
  page: BuildFile;
  files: BuildFile[];
  /** How the paths of the files begin, and no path of a service does. */
  prefixes: string[];
}

export const BUILD_LIST_PATH = "/build.json";

/** The page's `<meta>` that holds the id of its build. A page without one is not to be kept. */
export const BUILD_META_NAME = "build";
