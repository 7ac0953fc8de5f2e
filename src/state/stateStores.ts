/*
 * Registers the stores that the features share, together with the reducers that work on them. It
 * has two halves that must agree: the module declaration gives RootStores its typed properties,
 * and the list holds, under the same names, the functions that make the instances. A create
 * function makes a store, and a createReducer function takes that store back out of the object of
 * stores, so it can only run once the store is in there. Four of the stores come without a
 * reducer, and a few entries also draw on a store other than their own.
 */
import { defineStore, type StoreDefinition } from "@/core/store/StoreDefinition";
import { CategoryStoreReducer } from "./category/CategoryStoreReducer";
import { ObservableCategoryStore } from "./category/ObservableCategoryStore";
import { CourseStoreReducer } from "./course/CourseStoreReducer";
import { ObservableCourseStore } from "./course/ObservableCourseStore";
import { ObservableDisplayLanguageStore } from "./display-language/ObservableDisplayLanguageStore";
import { DownloadStoreReducer } from "./download/DownloadStoreReducer";
import { ObservableDownloadStore } from "./download/ObservableDownloadStore";
import { HistoryLoginStoreReducer } from "./histories/HistoryLoginStoreReducer";
import { HistorySearchStoreReducer } from "./histories/HistorySearchStoreReducer";
import { ObservableHistoryLoginStore } from "./histories/ObservableHistoryLoginStore";
import { ObservableHistorySearchStore } from "./histories/ObservableHistorySearchStore";
import { LearningInfoStoreReducer } from "./learning-info/LearningInfoStoreReducer";
import { ObservableLearningInfoStore } from "./learning-info/ObservableLearningInfoStore";
import { ObservableOnboardingSettingStore } from "./onboarding/ObservableOnboardingSettingStore";
import { ObservableSetStore } from "./set/ObservableSetStore";
import { SetStoreReducer } from "./set/SetStoreReducer";
import { ObservableTranslateCacheStore } from "./translate-cache/ObservableTranslateCacheStore";
import { TranslateCacheStoreReducer } from "./translate-cache/TranslateCacheStoreReducer";
import { ObservableUserStore } from "./user/ObservableUserStore";
import { UserStoreReducer } from "./user/UserStoreReducer";
import { ObservableWhatsNewHistoryStore } from "./whats-new/ObservableWhatsNewHistoryStore";
import { ObservableWordHuntStore } from "./word-hunt/ObservableWordHuntStore";

/**
 * Declaration merging adds these properties to the interface for every importer of RootStores, but
 * it exists for the type checker alone and makes no store. The list below is typed as a plain
 * array of definitions, so the compiler does not notice when a property declared here has no entry
 * there. Add or remove both together.
 */
declare module "@/core/store/RootStores" {
  interface RootStores {
    userStore: ObservableUserStore;
    setStore: ObservableSetStore;
    downloadStore: ObservableDownloadStore;
    displayLanguageStore: ObservableDisplayLanguageStore;
    categoryStore: ObservableCategoryStore;
    learningInfoStore: ObservableLearningInfoStore;
    /**
     * No reducer is registered for this store, nor for displayLanguageStore, whatsNewHistoryStore
     * and onboardingSettingStore; their entries give a create function only.
     */
    wordHuntStore: ObservableWordHuntStore;
    historySearchStore: ObservableHistorySearchStore;
    historyLoginStore: ObservableHistoryLoginStore;
    translateCacheStore: ObservableTranslateCacheStore;
    whatsNewHistoryStore: ObservableWhatsNewHistoryStore;
    onboardingSettingStore: ObservableOnboardingSettingStore;
    courseStore: ObservableCourseStore;
  }
}

/** The stores of learners and their words that features share. */
export const stateStores: readonly StoreDefinition[] = [
  defineStore("userStore", {
    create: () => new ObservableUserStore(),
    // The reducer gets its store by name from the argument, not from the create function beside
    // it. Renaming a store therefore means changing the key of the entry, the declared property
    // and this destructuring together.
    createReducer: ({ userStore }) => new UserStoreReducer(userStore),
  }),
  defineStore("setStore", {
    create: () => new ObservableSetStore(),
    // remoteConfigStore is neither declared nor created here, so it has to be among the root
    // stores by the time this reducer is made.
    createReducer: ({ setStore, remoteConfigStore }) => new SetStoreReducer(setStore, remoteConfigStore),
  }),
  defineStore("downloadStore", {
    create: () => new ObservableDownloadStore(),
    createReducer: ({ downloadStore }) => new DownloadStoreReducer(downloadStore),
  }),
  defineStore("displayLanguageStore", {
    // The one create function here that needs another store: userStore must exist before it runs,
    // and its entry stands earlier in the list. The store itself is passed on, not the user it
    // holds at that moment.
    create: ({ userStore }) => new ObservableDisplayLanguageStore(userStore),
  }),
  defineStore("categoryStore", {
    create: () => new ObservableCategoryStore(),
    // globalVarStore, like remoteConfigStore above, comes from outside this list and must exist
    // before the reducer does.
    createReducer: ({ categoryStore, globalVarStore }) =>
      new CategoryStoreReducer(categoryStore, globalVarStore),
  }),
  defineStore("learningInfoStore", {
    create: () => new ObservableLearningInfoStore(),
    createReducer: ({ learningInfoStore }) => new LearningInfoStoreReducer(learningInfoStore),
  }),
  defineStore("wordHuntStore", { create: () => new ObservableWordHuntStore() }),
  defineStore("historySearchStore", {
    create: () => new ObservableHistorySearchStore(),
    createReducer: ({ historySearchStore }) => new HistorySearchStoreReducer(historySearchStore),
  }),
  defineStore("historyLoginStore", {
    create: () => new ObservableHistoryLoginStore(),
    createReducer: ({ historyLoginStore }) => new HistoryLoginStoreReducer(historyLoginStore),
  }),
  defineStore("translateCacheStore", {
    create: () => new ObservableTranslateCacheStore(),
    createReducer: ({ translateCacheStore }) => new TranslateCacheStoreReducer(translateCacheStore),
  }),
  defineStore("whatsNewHistoryStore", { create: () => new ObservableWhatsNewHistoryStore() }),
  defineStore("onboardingSettingStore", { create: () => new ObservableOnboardingSettingStore() }),
  defineStore("courseStore", {
    create: () => new ObservableCourseStore(),
    createReducer: ({ courseStore }) => new CourseStoreReducer(courseStore),
  }),
];
