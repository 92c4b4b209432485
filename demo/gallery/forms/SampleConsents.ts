import type { Optin } from "platform-client";
import { GDPRManagerV2 } from "../../../trevixkit-app/Common/Gdpr/GDPRManagerV2";
import { optins } from "../../data/consents";

/** The demo back end's consents, without the back end. */
export class SampleConsents extends GDPRManagerV2 {
  private readonly samples: Optin[] = optins.map((optin) => ({
    ...optin,
    isChecked: false,
    hasChanged: false,
  }));

  getOptins() {
    return this.samples;
  }
}
