/*
 * Holds the switches and the extra time of a role play as observable values, copied from a user
 * whose fields may be missing. Later changes to the user do not reach the copy.
 */
import { observable } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import type { ObservableUser } from "@/state/user/ObservableUser";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

/**
 * Per cent, used when the user has no extension.
 */
export const SMALLEST_EXTENSION = 25;

export class ObservableRoleplaySettingScreen extends ObservableScreen {
  @observable accessor hidePrepositions: boolean;
  @observable accessor hideNouns: boolean;
  @observable accessor hideVerbs: boolean;
  @observable accessor hideAllWord: boolean;
  @observable accessor isExtendTime: boolean;
  /** Per cent. */
  @observable accessor timeExtend: number;
  /** The last change could not be stored, and was taken back. */
  @observable accessor hasFailed = false;

  constructor(componentId: string, user: Partial<ObservableUser>) {
    // The base class gets the component's id together with the fixed name of this light box.
    super(componentId, ScreenName.LIGHT_BOX_ROLE_SETTING_SCREEN);
    // A missing switch counts as off, and a stored false stays false.
    this.hidePrepositions = user.hidePrepositions ?? false;
    this.hideNouns = user.hideNouns ?? false;
    this.hideVerbs = user.hideVerbs ?? false;
    this.hideAllWord = user.hideAll ?? false;
    this.isExtendTime = user.isExtendTime ?? false;
    // Unlike the switches, this uses `||`, so 0 is replaced by 25 just like a missing value.
    this.timeExtend = user.extendTime || SMALLEST_EXTENSION;
  }
}
