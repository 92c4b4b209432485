/*
 * Opens web pages in a sheet over the app. A page's key picks its three paths, localizedAddress
 * turns them into one, and the website's host goes before it; a complete address can go straight
 * to showWebPage.
 */
import { ParkSettings } from "../Common/AppConfig";
import { WebViewPopUp } from "../Common/Components/WebViewPopUp";
import { showSheet } from "../Common/showSheet";
import { localizedAddress } from "../Services/contentLanguage";

/**
 * The keys are the pages that showWebsite accepts. Each path begins with a slash, as nothing is
 * put between it and the host.
 */
const paths = {
  prepare: {
    FR: "/fr/preparer-votre-visite/",
    NL: "/nl/uw-bezoek-voorbereiden/",
    EN: "/en/prepare-your-visit/",
  },
  foundation: {
    FR: "/fr/together-for-the-animals/fondation-engagez-vous/",
    NL: "/nl/together-for-the-animals/foundation-engageer-u/",
    EN: "/en/together-for-the-animals/foundation-get-involved/",
  },
  gardeners: {
    FR: "/fr/les-coups-de-coeur-des-jardiniers",
    NL: "/nl/de-favorieten-van-de-tuiniers",
    EN: "/en/gardeners-favourites",
  },
};

/** Opens a page of the park's website over the app, in the visitor's language. */
export function showWebsite(page: keyof typeof paths) {
  showWebPage(`${ParkSettings.websiteHost}${localizedAddress(paths[page])}`);
}

export function showWebPage(url: string) {
  showSheet(<WebViewPopUp url={url} />);
}
