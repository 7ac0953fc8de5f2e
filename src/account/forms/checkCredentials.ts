import { config } from "@/core/config/config";
import { createCredentialRules } from "../sagas/credentialRules";

const rules = createCredentialRules(config);

/** Whether an account can be opened under this address. */
export const isEmail = (text: string): boolean => rules.email.safeParse(text).success;
