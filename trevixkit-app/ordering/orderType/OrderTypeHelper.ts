/*
 * Maps an order type to its translation keys and pictures. Each getter first looks for the host's
 * override, held in one static field for the whole app, and otherwise reads the kit's table
 * through lookOf. Once set, the override answers for every order type: there is no falling back to
 * the table for single ones.
 */
import { OrderTypes } from "platform-client";
import type { ImageValue } from "../../Common/Pictures/ImageHelper";
import { ImageConstants } from "../../Common/Registries/ImageConstants";

/** What a host answers in the kit's place. Its pictures also serve on dark grounds. */
export interface OrderTypeOverride {
  getTranslations(orderType?: OrderTypes): string;
  getDescription(orderType?: OrderTypes): string;
  getImages(orderType?: OrderTypes): ImageValue;
}

/**
 * In each row: the key of the name, the picture, and the picture for dark grounds. The last two
 * are keys of ImageConstants, and as const keeps them literal so that the compiler can check them.
 */
const LOOKS = {
  [OrderTypes.ONSITE]: ["generic.dinein", "DINEIN_IMAGE", "DINEIN_REVERSE_IMAGE"],
  [OrderTypes.TAKEAWAY]: ["generic.takeout", "TAKEOUT_IMAGE", "TAKEOUT_REVERSE_IMAGE"],
  [OrderTypes.DRIVE]: ["generic.drive", "DRIVE_IMAGE", "DRIVE_REVERSE_IMAGE"],
  [OrderTypes.CURBSIDE]: ["generic.curbside", "CURBSIDE_IMAGE", "CURBSIDE_REVERSE_IMAGE"],
  [OrderTypes.DELIVERY]: ["generic.delivery", "DELIVERY_IMAGE", "DELIVERY_REVERSE_IMAGE"],
  [OrderTypes.TABLESERVICE]: ["generic.tableservice", "TABLESERVICE_IMAGE", "TBLESERVICE_REVERSE_IMAGE"],
} as const;

/**
 * Used when the order type is undefined or has no row.
 */
const UNNAMED = ["no.translations", "DINEIN_IMAGE", "DINEIN_REVERSE_IMAGE"] as const;

/**
 * DRIVE gives "generic.drive" and "generic.drive.description". An unknown type gives
 * "no.translations" for both, without the suffix.
 */
function lookOf(orderType?: OrderTypes) {
  // The cast adds undefined to the type, since the lookup can miss.
  const look = LOOKS[orderType as keyof typeof LOOKS] as (typeof LOOKS)[keyof typeof LOOKS] | undefined;
  const [name, picture, reverse] = look ?? UNNAMED;
  return { name, description: look ? `${name}.description` : name, picture, reverse };
}

/** The keys of the texts, and the pictures, of the ways to be served. */
export class OrderTypeHelper {
  private static _myHelper?: OrderTypeOverride;

  /**
   * Calling it without a helper brings the kit's own looks back.
   */
  static init(helper?: OrderTypeOverride) {
    OrderTypeHelper._myHelper = helper;
  }

  static getTranslations(orderType?: OrderTypes): string {
    const host = OrderTypeHelper._myHelper;
    return host ? host.getTranslations(orderType) : lookOf(orderType).name;
  }

  static getDescription(orderType?: OrderTypes): string {
    const host = OrderTypeHelper._myHelper;
    return host ? host.getDescription(orderType) : lookOf(orderType).description;
  }

  static getImages(orderType?: OrderTypes): ImageValue {
    const host = OrderTypeHelper._myHelper;
    return host ? host.getImages(orderType) : ImageConstants[lookOf(orderType).picture];
  }

  /** For dark grounds. */
  static getImagesReverse(orderType?: OrderTypes): ImageValue {
    const host = OrderTypeHelper._myHelper;
    return host ? host.getImages(orderType) : ImageConstants[lookOf(orderType).reverse];
  }
}
