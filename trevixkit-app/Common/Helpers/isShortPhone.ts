import { ResponsiveHelper } from "platform-client";

/** There pictures and spaces make room, so that what a page is for shows without scrolling. */
export const isShortPhone = () => ResponsiveHelper.heightScreen < 650;
