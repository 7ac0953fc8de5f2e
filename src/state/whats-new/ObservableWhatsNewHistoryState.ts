import { action, observableRef } from "mobx";

/** A note on what a version brought. */
export interface VersionNote {
  version: string;
  title?: string;
  type?: string;
  desc?: string;
  created_at?: string;
  url?: string;
  version_url?: string;
  /** HTML, unless `content_type` is "text". */
  content?: string;
  content_type?: string;
}

export class ObservableWhatsNewHistoryState {
  /** The versions that the learner has opened. */
  @observableRef accessor markVersion: readonly string[] = [];
  @observableRef accessor fullVersions: readonly VersionNote[] = [];

  @action reset(): void {
    this.markVersion = [];
    this.fullVersions = [];
  }
}
