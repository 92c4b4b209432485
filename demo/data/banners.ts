/**
 * Builds the demo's banners, which share this one array of slots: seven days, each from 0000 to
 * 2359, so no hour leaves a banner without a slot.
 */
const everyDay = [1, 2, 3, 4, 5, 6, 7].map((day) => ({ day, startTime: "0000", endTime: "2359" }));

/**
 * The screen is used twice, in the tag's label and as the page's key: banner("elephant", "home",
 * 101) gives the label key "bannertag.home" and a page with key "home" in module 101.
 */
const banner = (scene: string, screen: string, moduleId: number) => ({
  url: `/img/scene/${scene}.webp`,
  tags: [{ label: { key: `bannertag.${screen}` } }],
  timeSlots: everyDay,
  pages: [{ moduleId, key: screen }],
});

export const banners = [
  banner("elephant", "home", 101),
  banner("spring", "benefits", 102),
  banner("restaurant", "ordering", 107),
];
