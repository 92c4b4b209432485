import { Manager } from "./Manager";

/** Names of the app's modules (the path segment after the language) by id, and back. */
export class ModuleManager extends Manager {
  dictionaryNumber = new Map<number, string>();
  dictionaryString = new Map<string, number>();

  registerModule(id: number, name: string) {
    this.dictionaryNumber.set(id, name);
    this.dictionaryString.set(name, id);
  }

  resolveModuleById(id: number) {
    return this.dictionaryNumber.get(id);
  }

  resolveModuleByString(name: string) {
    return this.dictionaryString.get(name);
  }
}
