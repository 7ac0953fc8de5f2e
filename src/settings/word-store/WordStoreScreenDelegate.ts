/*
 * Keeps the edited word card settings apart from the stored ones until the learner leaves. The
 * view reads the model, change replaces the model's settings, and save compares them with the user
 * store to decide whether there is anything to send.
 */
import { compareStructural, observableRef, runInAction } from "mobx";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { SettingSaveDelegate } from "@/state/settings/SettingSaveDelegate";
import type { LearnerSettings } from "@/state/user/ObservableUser";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableWordStoreScreen extends ObservableScreen {
  /** Stored when the screen is left. */
  @observableRef accessor settings: LearnerSettings["wordStoreSettings"];

  constructor(settings: LearnerSettings["wordStoreSettings"]) {
    super();
    this.settings = settings;
  }
}

export class WordStoreScreenDelegate {
  private readonly settingSaveDelegate: SettingSaveDelegate;

  constructor(private readonly screen: OpenScreen<object, ObservableWordStoreScreen>) {
    this.settingSaveDelegate = new SettingSaveDelegate(screen);
  }

  change = (changes: Partial<LearnerSettings["wordStoreSettings"]>): void =>
    runInAction(() => {
      // Read at the time of the change, so quick changes in a row each build on the one before.
      const { observableScreen } = this.screen;
      // A new object is needed: the field is observed by reference, and the old object may be the
      // one in the user store.
      observableScreen.settings = { ...observableScreen.settings, ...changes };
    });

  /** Leaving is saving. */
  save = (): void => {
    const { navigatorDelegate, observableScreen, rootStore } = this.screen;
    const { showDefinitionEn, showDefinitionYourLang, showPhonetic, showImage } = observableScreen.settings;
    // Names the four fields one by one, so nothing else the settings object may carry is sent.
    const settings = { showDefinitionEn, showDefinitionYourLang, showPhonetic, showImage };
    // The comparison is by value. If the store holds just these four fields, switching showImage
    // off and on again gives equal settings, and the screen closes without a save.
    if (compareStructural(settings, { ...rootStore.userStore.settings.wordStoreSettings }))
      navigatorDelegate.dismissScreen();
    else void this.settingSaveDelegate.saveAndLeave({ [UserExtraDataName.GLOBAL_WORD_STORE]: settings });
  };
}
