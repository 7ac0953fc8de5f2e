/**
 * What sagas are built with. A room adds its services by declaration merging, and start-up fills them:
 * `declare module "@/core/saga/SagaServices" { interface SagaServices { database: DatabaseFacade } }`
 */
// biome-ignore lint/suspicious/noEmptyInterface: the rooms fill it
export interface SagaServices {}
