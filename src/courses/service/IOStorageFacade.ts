import { getFileNameCourseCache } from "@/core/text/getFileNameCourseCache";
import { files } from "@/platform/files";

const PREFIX = "kest_course_data";

/** Keeps the content of courses in the device's cache, so that they open without the network. */
export class IOStorageFacade {
  async existsUri(uri: string): Promise<boolean> {
    return uri !== "" && files.exists(uri);
  }

  getCacheUri(name: string, prefix: string): string {
    return name && `cache/${prefix}_${name}`;
  }

  /** Nothing when the file is missing. One that is damaged fails, and is gone the next time. */
  async readFile(path: string): Promise<unknown> {
    const uri = this.getUri(path);
    if (!(await this.existsUri(uri))) return undefined;
    try {
      return JSON.parse(await files.readText(uri));
    } catch (failure) {
      await files.delete(uri);
      throw failure;
    }
  }

  /** `data` is missing when the file could not be had from `url` either. */
  async fetchCacheData(path: string, url: string): Promise<{ data?: unknown }> {
    const uri = this.getUri(path);
    if (await this.existsUri(uri)) return { data: await this.readFile(path) };
    try {
      await files.download(url, uri);
      return { data: await this.readFile(path) };
    } catch {
      return {};
    }
  }

  /** Keeps an answer for when the network is gone. */
  async keep(path: string, data: unknown): Promise<void> {
    await files.write(this.getUri(path), JSON.stringify(data));
  }

  private getUri(path: string): string {
    return this.getCacheUri(getFileNameCourseCache(path), PREFIX);
  }
}
