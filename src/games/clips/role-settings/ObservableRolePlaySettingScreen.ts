/*
 * Holds the role play settings while their sheet is open. The constructor copies them from the
 * learner's settings, so a change here does not alter those by itself.
 */
import { observable } from "mobx";
import type { LearnerSettings } from "@/state/user/ObservableUser";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

/**
 * Per cent, and the value shown when the learner has no extension stored.
 */
export const SMALLEST_EXTENSION = 25;

export class ObservableRolePlaySettingScreen extends ObservableScreen {
  @observable accessor hidePrepositions: boolean;
  @observable accessor hideNouns: boolean;
  @observable accessor hideVerbs: boolean;
  /**
   * Called `hideAll` in the learner's settings.
   */
  @observable accessor hideAllWord: boolean;
  @observable accessor isExtendTime: boolean;
  /** Per cent. */
  @observable accessor timeExtend: number;
  /** The last change could not be stored, and was taken back. */
  @observable accessor hasFailed = false;

  constructor(settings: LearnerSettings) {
    super();
    this.hidePrepositions = settings.hidePrepositions;
    this.hideNouns = settings.hideNouns;
    this.hideVerbs = settings.hideVerbs;
    this.hideAllWord = settings.hideAll;
    this.isExtendTime = settings.isExtendTime;
    // An `extendTime` of 0 also becomes 25, while 75 stays as it is.
    this.timeExtend = settings.extendTime || SMALLEST_EXTENSION;
  }
}
