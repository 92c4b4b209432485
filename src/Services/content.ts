/*
 * Fetches the lists of the park's content. A factory makes one service class for each path, and
 * the exported classes add only the path and the type of the items.
 */
import { Application, Service } from "framework";
import { AppConstants } from "../Common/AppConstants";
import type { Animal, Inspiration, InterestPoint, OtherPage, ParkTheme, Place, Resort } from "./records";

/** One list of the park's content backend. A request that fails calls nothing and shows nothing. */
function contentService<Item>(path: string) {
  return class extends Service {
    /**
     * The default is looked up at each construction, not when the module loads. A caller that
     * passes its own backend needs nothing to be registered yet.
     */
    constructor(backend = Application.current.resolve(AppConstants.HTTP_MANAGER_WMR)) {
      super(backend);
    }

    async get(onList: (list: Item[]) => void) {
      // The type is only a claim about the answer, hence the array check: a missing list calls
      // nothing, but an empty one does reach `onList`.
      const response = await this._httpClient.get<{ ServiceResultData?: Item[] }>(path);
      const list = response?.data?.ServiceResultData;
      if (Array.isArray(list)) onList(list);
    }
  };
}

export class ThemeService extends contentService<ParkTheme>("themes") {}
export class InspirationsService extends contentService<Inspiration>("news") {}
export class RestaurantsService extends contentService<Place>("restaurants") {}
export class ResortsService extends contentService<Resort>("resorts") {}
export class AnimalsService extends contentService<Animal>("animals") {}
export class AnimationsService extends contentService<Place>("animations") {}
export class ShopsService extends contentService<Place>("shops") {}
export class InterestPointsService extends contentService<InterestPoint>("interestPoints") {}
export class OtherPagesService extends contentService<OtherPage>("otherPages") {}
