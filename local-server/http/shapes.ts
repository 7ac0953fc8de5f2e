import { z } from "zod";
import { integer } from "@/core/validator/rules";

/** Addresses are compared as people mean them. */
export const normalizeEmail = (email: string): string => email.trim().toLowerCase();

export const emailAddress = z.string().transform(normalizeEmail).pipe(z.email());

export const positiveInteger = integer.refine((value) => value > 0, "must be above 0");
