/**
 * The desk's stylesheet as one string, which `openDesk` puts into a style element. Its selectors
 * go by tag, without classes, so they hang on the tags that `benchControls` builds. The frame is
 * 844px high at most, and in a lower window it leaves 40px free.
 */
export const look = `
#root { justify-content: center; align-items: center; gap: 40px; padding: 0 24px; font: 14px/1.45 system-ui, sans-serif; }
iframe {
  flex: none; width: 390px; height: min(844px, 100vh - 40px); border: 10px solid #111; border-radius: 32px;
  background: #313131;
}
aside { width: 480px; max-height: calc(100vh - 40px); overflow: auto; color: #e7e3d9; }
h1 { margin: 0; color: #f7e3ae; font-size: 22px; }
h2 { margin: 18px 0 6px; color: #f7e3ae; font-size: 14px; }
section div { display: flex; flex-wrap: wrap; align-items: center; gap: 6px 8px; }
aside :is(button, select, input) {
  padding: 5px 10px; border: 1px solid #6b6558; border-radius: 8px; color: inherit; background: #3e3d3a; font: inherit;
}
aside button { cursor: pointer; }
aside button:hover { border-color: #8fc79a; }
aside input { flex: 1; }
aside a { margin-right: 8px; color: #8fc79a; }
aside code { user-select: all; margin-right: 8px; }
aside output { display: block; min-height: 1.45em; margin-top: 12px; color: #ffb4a8; }
`;
