/*
 * Fills what a caller knows of an account up to a whole user record. The given fields lie over
 * fresh defaults, the role gets defaults of its own, and each setting is passed through the item
 * builder for its times. Without a list of settings, the role and the provider data become the
 * first ones.
 */
import { UserStatus } from "@/core/enums/UserStatus";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import type { Resolved } from "@/core/validator/AbstractResolver";
import { random } from "@/platform/random";
import type { UserResolver } from "@/validation/entities";
import { type ItemFields, UserExtraDataItemBuilder } from "./extraDataItemBuilders";
import { createSyncTimes, withDefaults } from "./withDefaults";

type User = Resolved<UserResolver>;
type Item = ItemFields<NonNullable<User["extraData"]>[number]>;
type UserFields = Partial<Omit<User, "extraData"> & { extraData: readonly Item[] }>;

export class UserBuilder {
  private readonly extraDataItemBuilder = new UserExtraDataItemBuilder();

  /**
   * The role is taken out of the fields because a partial one laid over the defaults would replace
   * the completed one. A role of null stays null, a missing one becomes an empty record.
   */
  build({ extraData, role, ...fields }: UserFields = {}): User {
    // An empty list counts as given, so it stays empty; only null or undefined leads to the
    // account's items. With just a role, the missing provider data is filtered out and one item
    // remains.
    const items = extraData ?? getAccountItems(role, fields.providerData);
    return withDefaults<User>(
      {
        userId: random.uuid(),
        campaign: "",
        confirmed: false,
        displayName: "",
        email: "",
        lang: "",
        phoneNumber: "",
        photoURL: "",
        provider: "",
        providerData: null,
        settings: null,
        username: "",
        role:
          role === null
            ? null
            : withDefaults<NonNullable<User["role"]>>(
                { description: "", id: 0, name: "", type: "" },
                role ?? {},
              ),
        created_at: new Date(),
        updated_at: new Date(),
        ...createSyncTimes(),
        userStatus: UserStatus.ACTIVE,
        extraData: items.map((item) => this.extraDataItemBuilder.build(item)),
        timeLearning: new Date(0),
      },
      fields,
    );
  }
}

/** What the server sends of an account outside its settings is kept among them. */
function getAccountItems(role: User["role"], providerData: User["providerData"]): Item[] {
  const items = [
    { dataName: UserExtraDataName.USER_ROLE_EXTRA_DATA, dataValue: role },
    { dataName: UserExtraDataName.USER_PROVIDER_DATA, dataValue: providerData },
  ];
  // Nothing reads the two as settings, so the settings' type doesn't name them.
  return items.filter(({ dataValue }) => dataValue) as unknown as Item[];
}
