/**
 * Gives each module of the gallery a distinct number.
 */
export const Modules = { WALK: 1, WIDGETS: 2, PLATFORM: 3, KIT: 4 };
