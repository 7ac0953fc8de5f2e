import { z } from "zod";

/** Addresses are compared as people mean them. */
export const emailAddress = z.string().trim().toLowerCase().pipe(z.email());
