/**
 * Holds three texts about the device; nothing here checks or changes them.
 */
export class LocalDeviceInfo {
  constructor(
    public osVersion: string,
    public deviceName: string,
    public deviceHardware: string,
  ) {}
}
