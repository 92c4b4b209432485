/*
 * Looks up addresses, positions and suggestions through the Google Maps web service. The operation
 * forwards to the service, whose methods let ask fetch the JSON and then pick out the first result
 * or the descriptions. A missing key, a failed request and a reply without results all end in
 * undefined, so callers cannot tell them apart.
 */
import { encodeForm, type Position } from "framework";
import { PlatformOperation } from "../PlatformOperation";
import { SettingServiceConstants } from "../SettingServiceConstants";

const ADDRESS = "https://maps.googleapis.com/maps/api";

interface Geocoding {
  results?: { formatted_address: string; geometry: { location: { lat: number; lng: number } } }[];
}

interface Suggestions {
  predictions?: { description: string }[];
}

/** Without a key nothing is sent. Without an answer there is none to give. */
async function ask<Reply>(resource: string, question: Record<string, string>): Promise<Reply | undefined> {
  const key = SettingServiceConstants.GOOGLE_API_KEY;
  if (!key) return undefined;
  try {
    // The key is spread last, so the question cannot replace it. An HTTP error status does not
    // make fetch throw; its JSON is read like any other.
    const response = await fetch(`${ADDRESS}/${resource}/json?${encodeForm({ ...question, key })}`);
    // The await keeps a parsing failure inside this try; without it the caller's promise would
    // reject.
    return await response.json();
  } catch {
    return undefined;
  }
}

class GoogleMapService {
  async getAddressFromLatLng(latitude: number, longitude: number): Promise<string | undefined> {
    const reply = await ask<Geocoding>("geocode", { latlng: `${latitude},${longitude}` });
    return reply?.results?.[0]?.formatted_address;
  }

  async autoComplete(text: string): Promise<string[] | undefined> {
    const reply = await ask<Suggestions>("place/autocomplete", { input: text });
    // An empty list of predictions gives an empty array, not undefined.
    return reply?.predictions?.map(({ description }) => description);
  }

  async getLatLong(address: string): Promise<Position | undefined> {
    const location = (await ask<Geocoding>("geocode", { address }))?.results?.[0]?.geometry.location;
    return location && { latitude: location.lat, longitude: location.lng };
  }
}

export class GoogleMapOperation extends PlatformOperation<GoogleMapService> {
  constructor() {
    super(new GoogleMapService());
  }

  getAddressFromLatLng(latitude: number, longitude: number) {
    return this._service.getAddressFromLatLng(latitude, longitude);
  }

  autoComplete(text: string) {
    return this._service.autoComplete(text);
  }

  /**
   * The service spells this method getLatLong.
   */
  getLatLng(address: string) {
    return this._service.getLatLong(address);
  }
}
