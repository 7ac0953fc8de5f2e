import type { z } from "zod";
import { reportFailure } from "@/core/utils/reportFailure";
import { files } from "@/platform/files";
import { random } from "@/platform/random";

/** Every address has a name of its own, and always the same. */
export const getFileNameCourseCache = (address: string): string =>
  address.replace(/[^a-z\d.-]/gi, (character) => `_${character.charCodeAt(0).toString(16)}_`);

const PREFIX = "kest_course_data";

async function readOrDelete<Data>(uri: string, rule: z.ZodType<Data>): Promise<Data | undefined> {
  try {
    return rule.parse(JSON.parse(await files.readText(uri)));
  } catch (failure) {
    reportFailure(failure, "Course file");
    await files.delete(uri);
    return undefined;
  }
}

/** Keeps the content of courses in the device's cache, so that they open without the network. */
export class IOStorageFacade {
  async existsUri(uri: string): Promise<boolean> {
    return uri !== "" && files.exists(uri);
  }

  getCacheUri(name: string, prefix: string): string {
    return name && `cache/${prefix}_${name}`;
  }

  /** Nothing when the file is missing. One that is damaged or breaks the rule is reported, and deleted. */
  async readFile<Data>(path: string, rule: z.ZodType<Data>): Promise<Data | undefined> {
    const uri = this.getUri(path);
    return (await this.existsUri(uri)) ? readOrDelete(uri, rule) : undefined;
  }

  /** `data` is missing when no file that follows the rule could be had from `url` either. */
  async fetchCacheData<Data>(path: string, url: string, rule: z.ZodType<Data>): Promise<{ data?: Data }> {
    const kept = await this.readFile(path, rule);
    if (kept !== undefined) return { data: kept };
    const uri = this.getUri(path);
    const unchecked = `${uri}.${random.uuid()}`;
    try {
      await files.download(url, unchecked);
      const data = await readOrDelete(unchecked, rule);
      if (data !== undefined) await files.move(unchecked, uri);
      return { data };
    } catch {
      return {};
    }
  }

  /** Keeps an answer for when the network is gone. */
  async keep(path: string, data: unknown): Promise<void> {
    await files.write(this.getUri(path), JSON.stringify(data));
  }

  async delete(path: string): Promise<void> {
    await files.delete(this.getUri(path));
  }

  private getUri(path: string): string {
    return this.getCacheUri(getFileNameCourseCache(path), PREFIX);
  }
}
