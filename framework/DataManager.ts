import type { SuccessCallback } from "./httpClient";
import type { StorageManager } from "./StorageManager";
import { keepsServerCopy } from "./serverCopies";

/** Starts the request of a data set; hands over nothing when it ends without data. */
type ServiceCall<T> = (onAnswer: (answer?: T | null) => void) => void;

/**
 * One cached data set: a copy in memory, one in the storage, and the call that brings a fresh one. A read
 * may answer twice, first with the stored copy, then with the fresh one.
 */
export class DataManager<T> {
  private _data?: T;
  private _lastGet?: number;
  private _resets = 0;

  constructor(
    private _serviceCall: ServiceCall<T>,
    private readonly _storageManager: StorageManager,
    private readonly _key: string,
    private readonly _secondsForRefresh?: number,
  ) {
    keepsServerCopy(() => this.resetData());
  }

  setServiceCall(serviceCall: ServiceCall<T>) {
    this._serviceCall = serviceCall;
  }

  async updateDataFromDisk(onData?: SuccessCallback<T>): Promise<true> {
    const resets = this._resets;
    const stored = await this._storageManager.fetch<T>(this._key);
    if (stored && resets === this._resets) {
      this._data = stored;
      onData?.(stored);
    }
    return true;
  }

  /** Always asks the network, or does nothing when `callNetwork` is off. */
  getFreshData(onData: SuccessCallback<T> | undefined, callNetwork: boolean, onError?: () => void) {
    if (callNetwork) this.callService(this._resets, onData, onError);
  }

  async getDataLogic(
    onData: SuccessCallback<T> | undefined,
    callNetwork: boolean,
    onError?: () => void,
    fromMemory = true,
  ): Promise<void> {
    if (this._data && fromMemory) {
      onData?.(this._data);
      return;
    }
    const resets = this._resets;
    await this.updateDataFromDisk(onData);
    if (callNetwork) this.callService(resets, onData, onError);
  }

  getData(onData: SuccessCallback<T> | undefined, callNetwork: boolean, onError?: () => void): Promise<void> {
    return this.getDataLogic(onData, callNetwork, onError, this.isFresh());
  }

  handleServiceCallback(answer: T | null | undefined, onData?: SuccessCallback<T>, onError?: () => void) {
    if (!answer) {
      onError?.();
      return;
    }
    this._data = answer;
    this._lastGet = Date.now();
    this.saveData(answer);
    onData?.(answer);
  }

  saveData(value: T) {
    this._storageManager.store(this._key, value);
  }

  resetData() {
    this._resets++;
    this._data = undefined;
    this._storageManager.remove(this._key).catch(() => {});
  }

  /** What was asked before a reset belongs to the previous member: its answer counts as none. */
  private callService(resets: number, onData?: SuccessCallback<T>, onError?: () => void) {
    this._serviceCall((answer) =>
      this.handleServiceCallback(resets === this._resets ? answer : undefined, onData, onError),
    );
  }

  /** Without a window, or before the first answer of this run, the copy in memory never grows old. */
  private isFresh() {
    if (this._lastGet === undefined || this._secondsForRefresh === undefined) return true;
    return Math.trunc((Date.now() - this._lastGet) / 1000) <= this._secondsForRefresh;
  }
}
