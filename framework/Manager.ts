/** Common base of everything that lives in the container for the life of the app. */
export class Manager {}
