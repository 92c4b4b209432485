/*
 * Checks which banners are picked for a screen, a page and a moment, and that a video is fetched
 * again only after a failed download. The banners are bare objects told apart by their url.
 */
import type { Banner } from "../records/content";
import { BannerHelper } from "./BannerHelper";

const banner = (url: string, parts: Partial<Banner>) => ({
  url,
  tags: [],
  timeSlots: [],
  pages: [],
  ...parts,
});
const tags = (...keys: string[]) => keys.map((key) => ({ label: { key } }));
const urls = (banners: Banner[]) => banners.map(({ url }) => url);

test("the banner of a screen", () => {
  const banners = [
    banner("prefix", { tags: tags("home.first") }),
    banner("second tag", { tags: tags("banner.benefits", "banner.home") }),
    banner("home", { tags: tags("banner.home") }),
    banner("untagged", {}),
    banner("after", { tags: tags("banner.news") }),
  ];
  const screens = ["home", "benefits", "news"];
  // Only a banner's first tag counts, so "second tag" is found for benefits and not for home. For
  // news the search ends at the untagged banner, before the one that would match.
  expect(screens.map((screen) => BannerHelper.getBannerByScreen(banners, screen))).toEqual([
    "home",
    "second tag",
    undefined,
  ]);
});

test("the banners of a page, at a time", () => {
  const pages = [{ moduleId: 1, key: "start" }];
  const slot = (day: number) => ({ timeSlots: [{ day, startTime: "1000", endTime: "1200" }], pages });
  const banners = [banner("saturday", slot(6)), banner("sunday", slot(7)), banner("elsewhere", {})];
  expect(urls(BannerHelper.getBannersByPage(banners, 1, "start"))).toEqual(["saturday", "sunday"]);
  expect(BannerHelper.getBannersByPage(banners, 2, "start")).toEqual([]);

  // This date is a Sunday, which the slots number 7 where getDay gives 0. Without a zone it is
  // read as local time, so the result is the same everywhere. Both ends of the slot belong to it,
  // to the second.
  const at = (time: string) => urls(BannerHelper.getBannerByTime(banners, new Date(`2026-06-07T${time}`)));
  expect(["09:59:59", "10:00:00", "12:00:00", "12:00:01"].map(at)).toEqual([[], ["sunday"], ["sunday"], []]);

  // One banner without its lists empties the whole result instead of throwing, at whatever time
  // the test runs.
  const broken = [...banners, { url: "" } as Banner];
  expect(BannerHelper.getBannersByPage(broken, 1, "start")).toEqual([]);
  expect(BannerHelper.getBannerByTime(broken)).toEqual([]);
});

test("a video is downloaded once, and again after a failure", async () => {
  const download = jest.fn().mockResolvedValueOnce({ ok: false, status: 503 });
  download.mockResolvedValue({ ok: true, blob: async () => "video" });
  Object.assign(globalThis, { fetch: download });
  URL.createObjectURL = (body) => `blob:${body}`;
  const video = banner("https://platform.test/zoo.mp4", {});
  await expect(BannerHelper.getScreenSaverURL(video)).rejects.toThrow("503");
  expect(await BannerHelper.getScreenSaverURL(video)).toBe("blob:video");
  expect(await BannerHelper.getScreenSaverURL(video)).toBe("blob:video");
  // One call failed and one succeeded; the third request was answered from what the second had
  // kept.
  expect(download).toHaveBeenCalledTimes(2);
});
