/** What the map's library needs of the page. As a file of styles it would come with the first screen. */
export const MAP_STYLES = `
.map { --paper: #fff; --ink: #333; --rule: #e3e3e3; }
.map-dark { --paper: #1c1c1e; --ink: #eee; --rule: #3a3a3c; }
.map, .map > section { position: absolute; inset: 0; overflow: hidden; z-index: 0; }
.map > section { outline-offset: -3px; -webkit-tap-highlight-color: transparent; }
.map .leaflet-touch-drag { touch-action: none; }
.map .leaflet-grab { cursor: grab; }
.leaflet-dragging .map .leaflet-grab { cursor: grabbing; }

.leaflet-pane, .leaflet-pane > svg, .leaflet-layer, .leaflet-tile-container, .leaflet-tile,
.leaflet-marker-icon { position: absolute; left: 0; top: 0; }
.leaflet-pane > svg, .leaflet-tile-container { pointer-events: none; }
.leaflet-tile-pane { z-index: 1; }
.leaflet-overlay-pane { z-index: 2; }
.leaflet-marker-pane { z-index: 3; }
.leaflet-popup-pane { z-index: 4; }
.leaflet-tile { visibility: hidden; user-select: none; -webkit-user-select: none; }
.leaflet-tile-loaded { visibility: inherit; }
.leaflet-zoom-animated { transform-origin: 0 0; }
.leaflet-zoom-anim .leaflet-zoom-animated { transition: transform .25s cubic-bezier(0, 0, .25, 1); }
.leaflet-zoom-anim .leaflet-zoom-hide { visibility: hidden; }

.map-marker { translate: -50% -100%; }
.map-marker[role='button'] { cursor: pointer; }
.map-vehicle { translate: -50% -50%; pointer-events: none; }
.map-dot { box-sizing: border-box; border: 3px solid #fff; border-radius: 50%; background: #1a73e8;
  box-shadow: 0 0 0 6px rgba(26, 115, 232, .2); pointer-events: none; }

.leaflet-popup { position: absolute; margin-bottom: 10px; cursor: auto;
  filter: drop-shadow(0 3px 8px rgba(0, 0, 0, .3)); }
.leaflet-popup-content-wrapper { padding: 14px; border-radius: 12px; background: var(--paper); }
.leaflet-popup-tip { position: absolute; left: 50%; margin-left: -9px;
  border: 9px solid transparent; border-bottom: 0; border-top-color: var(--paper); }

.leaflet-bottom.leaflet-right { position: absolute; right: 0; bottom: 0; z-index: 5;
  display: flex; flex-direction: column; align-items: flex-end; }
.leaflet-control-zoom { margin: 12px; border-radius: 10px; background: var(--paper);
  box-shadow: 0 1px 5px rgba(0, 0, 0, .3); }
.leaflet-control-zoom a { display: block; width: 40px; font: 22px/40px system-ui, sans-serif;
  color: var(--ink); text-align: center; text-decoration: none; }
.leaflet-control-zoom a + a { border-top: 1px solid var(--rule); }
.leaflet-control-zoom .leaflet-disabled { opacity: .4; cursor: default; }
.leaflet-control-attribution:not(:empty) { padding: 1px 6px; font: 11px system-ui, sans-serif;
  color: var(--ink); background: var(--paper); }
.leaflet-control-attribution a { color: inherit; }
`;
