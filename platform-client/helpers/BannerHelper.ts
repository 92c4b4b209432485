import type { Banner, BannerPage, BannerTimeSlot } from "../records/content";
import { timeOn, weekday } from "./weekTime";

/** A banner may lack the list that is searched. That ends the search, without a word to the user. */
function search<Result>(find: () => Result, nothing: Result): Result {
  try {
    return find();
  } catch {
    return nothing;
  }
}

export class BannerHelper {
  /** Local addresses of the videos downloaded in this run. */
  static readonly bannerDataByUrl = new Map<string, string>();

  static getBannerByScreen(banners: Banner[] | undefined, screen: string): string | undefined {
    const isShown = ({ tags }: Banner) => tags[0].label.key.split(".")[1] === screen;
    return search(() => banners?.find(isShown)?.url, undefined);
  }

  static getBannersByPage(banners: Banner[], moduleId: number, pageKey: string): Banner[] {
    const isShown = ({ pages }: Banner) => BannerHelper.filterPages(pages, moduleId, pageKey).length > 0;
    return search(() => banners.filter(isShown), []);
  }

  static getBannerByTime(banners: Banner[], now = new Date()): Banner[] {
    const isShown = ({ timeSlots }: Banner) => BannerHelper.getTimeslots(timeSlots, now).length > 0;
    return search(() => banners.filter(isShown), []);
  }

  /** Those running now, their last minute's beginning included. */
  static getTimeslots(timeSlots: BannerTimeSlot[], now = new Date()) {
    const { toDate } = BannerHelper;
    return timeSlots.filter(
      ({ day, startTime, endTime }) =>
        day === weekday(now) && now >= toDate(now, startTime) && now <= toDate(now, endTime),
    );
  }

  static filterPages(pages: BannerPage[], moduleId: number, pageKey: string) {
    return pages.filter((page) => page.moduleId === moduleId && page.key === pageKey);
  }

  static toDate = timeOn;

  /** A local address of the banner's video, which plays without a network from then on. */
  static async getScreenSaverURL({ url }: Banner): Promise<string> {
    const known = BannerHelper.bannerDataByUrl.get(url);
    if (known) return known;
    const response = await fetch(url, { headers: { "Content-Type": "video/mp4" } });
    if (!response.ok) throw new Error(`The video ${url} could not be read: status ${response.status}`);
    const address = URL.createObjectURL(await response.blob());
    BannerHelper.bannerDataByUrl.set(url, address);
    return address;
  }
}
