import { Application, Managers } from "framework";

/** Opens a module by its id, for code that has no view model. `path` leads on to one of its pages. */
export function openModule(id: number, path: string, parameters?: unknown) {
  const { current } = Application;
  const name = current.resolve(Managers.MODULE_MANAGER).resolveModuleById(id);
  if (name) current.resolve(Managers.NAVIGATION_MANAGER).navigate(`/${name}${path}`, true, parameters);
  else console.warn("This module is not defined : ", id);
}
