/** Named events without data. */
export class Notifier {
  private readonly listeners = new Map<string, (() => void)[]>();

  add(event: string, listener: () => void) {
    this.listeners.set(event, [...this.listenersOf(event), listener]);
  }

  /** Removes the listeners of everyone. */
  removeAll(event: string) {
    this.listeners.delete(event);
  }

  /**
   * Tells everyone who listens now. The first to be told usually removes them all, and the others wait for
   * their list all the same.
   */
  emit(event: string) {
    for (const listener of this.listenersOf(event)) listener();
  }

  private listenersOf(event: string) {
    return this.listeners.get(event) ?? [];
  }
}
