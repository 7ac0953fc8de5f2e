/*
 * Builds a selection menu out of a map of sets and passes it to the navigator. The public methods
 * narrow down to `show`: one supplies a callback that publishes an action, the next supplies the
 * sets of the store, and `show` works with whatever it is given. Flags come from the remote
 * config, which is read anew for each menu. Up to two buttons below the items lead on to other
 * screens.
 */
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import type { ObservableRemoteConfigStore } from "@/core/store/ObservableRemoteConfigStore";
import { nameSet } from "@/core/strings/nameLanguage";
import { strings } from "@/core/strings/strings";
import type { NavigatorDelegate } from "../containers/NavigatorDelegate";
import type { PlainScreenName } from "../containers/ScreenParams";
import type { SelectionMenuItemRecord } from "../dialogs/records/SelectionMenuItemRecord";
import { delegateStrings } from "./delegateStrings";

interface SelectableSet {
  readonly setName: string;
  readonly learningLanguageCode: string;
}

/** The little that the menu needs of the set store. */
export interface SetSource {
  readonly existingCurrentSetId: string;
  readonly existingCurrentSet: {
    readonly learningLanguage: { readonly fullName: string };
    readonly learningCountryCode: string;
  };
  /**
   * Keyed by set id. Its iteration order becomes the order of the menu's items.
   */
  readonly existingActiveSetList: ReadonlyMap<string, SelectableSet>;
}

/** The open screen. */
interface Opener {
  eventBus: EventBus;
  navigatorDelegate: NavigatorDelegate;
  rootStore: { setStore: SetSource; remoteConfigStore: ObservableRemoteConfigStore };
}

/**
 * Both buttons appear unless they are hidden here. A `title` replaces the default one and also
 * removes the description below it.
 */
interface MenuOptions {
  hideLeftButton?: boolean;
  hideRightButton?: boolean;
  title?: string;
}

type OnSelect = (setId: string) => void;

/** Lets the learner change the language that they learn. */
export class SetSelectionMenuDelegate {
  private readonly eventBus: EventBus;
  private readonly navigatorDelegate: NavigatorDelegate;
  private readonly setStore: SetSource;
  private readonly remoteConfigStore: ObservableRemoteConfigStore;

  /**
   * Keeps the stores and not their values, so that a menu opened later shows the sets of that
   * moment.
   */
  constructor({ eventBus, navigatorDelegate, rootStore }: Opener) {
    this.eventBus = eventBus;
    this.navigatorDelegate = navigatorDelegate;
    this.setStore = rootStore.setStore;
    this.remoteConfigStore = rootStore.remoteConfigStore;
  }

  /**
   * Nothing here changes the store: the choice goes out as `SET__SELECT`, and whoever subscribes
   * to it acts on it.
   */
  showActiveSetsForSetSelection(options?: MenuOptions): void {
    this.showActiveSets(
      (setId) => this.eventBus.publish(createAction(ActionType.SET__SELECT, { setId })),
      options,
    );
  }

  /**
   * For callers that want the chosen id themselves. No action is published on this path.
   */
  showActiveSets(onSelect: OnSelect, options?: MenuOptions): void {
    const { existingCurrentSetId, existingActiveSetList } = this.setStore;
    this.show(existingCurrentSetId, existingActiveSetList, onSelect, options);
  }

  /**
   * `currentSetId` only marks an item as selected and is not looked up in `sets`, which may be
   * another list than the store's.
   */
  show(
    currentSetId: string,
    sets: ReadonlyMap<string, SelectableSet>,
    onSelect: OnSelect,
    { hideLeftButton = false, hideRightButton = false, title }: MenuOptions = {},
  ): void {
    const { languages } = this.remoteConfigStore.existingRemoteConfig;
    // Lets each set find its country by language code. If a code is listed twice, the later entry
    // wins; a language that is not listed gets an empty flag.
    const flags = new Map(languages.map(({ languageCode, countryCode }) => [languageCode, countryCode]));
    const items = [...sets].map(
      ([setId, { setName, learningLanguageCode }]): [string, SelectionMenuItemRecord] => [
        setId,
        {
          testID: `SELECT_SET_BTN_BY_SET_NAME${setName}`,
          text: nameSet({ setName, learningLanguageCode }),
          flag: flags.get(learningLanguageCode) ?? "",
          // The choice is reported before the menu is told to close, and also when the set that is
          // already current is pressed.
          onPress: () => {
            onSelect(setId);
            this.navigatorDelegate.dismissLightBox();
          },
        },
      ],
    );
    this.navigatorDelegate.showSelectionMenu({
      title: title ?? delegateStrings.select,
      desc: title ? undefined : delegateStrings.languageToLearn,
      items: new Map(items),
      selectedIds: [currentSetId],
      buttons: [
        ...(hideLeftButton
          ? []
          : [this.createButton("MANAGE_BTN", strings.Manage, ScreenName.SET_MANAGEMENT_SCREEN)]),
        ...(hideRightButton
          ? []
          : [this.createButton("ADD_SET_BTN", strings.addSet, ScreenName.ADD_SET_SCREEN)]),
      ],
    });
  }

  /**
   * The screen is pushed by its name alone, without params.
   */
  private createButton(testID: string, text: string, screen: PlainScreenName) {
    return {
      testID,
      text,
      onPress: () => {
        this.navigatorDelegate.dismissLightBox();
        this.navigatorDelegate.push(screen);
      },
    };
  }
}
