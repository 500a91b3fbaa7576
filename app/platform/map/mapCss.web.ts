/**
 * Leaflet's styles, adapted to the look of phones. They are a string because the bundler would link
 * a style sheet into the first page, which would then wait for it.
 */
export const MAP_CSS = `
.leaflet-container { overflow: hidden; background: #e9ebef; font: 13px/18px Ubuntu-Regular, sans-serif; -webkit-tap-highlight-color: transparent }
.leaflet-container strong { font-family: Ubuntu-Bold, sans-serif; font-weight: normal }
.leaflet-pane, .leaflet-layer, .leaflet-tile-container, .leaflet-tile, .leaflet-marker-icon { position: absolute; left: 0; top: 0; user-select: none; -webkit-user-drag: none }
.leaflet-touch-drag.leaflet-touch-zoom { touch-action: none }
.leaflet-grab { cursor: grab }
.leaflet-interactive { cursor: pointer }

.leaflet-map-pane, .leaflet-tile-pane { z-index: 1 }
.leaflet-marker-pane { z-index: 2 }
.leaflet-popup-pane { z-index: 3 }
.leaflet-tile { visibility: hidden; pointer-events: none; mix-blend-mode: plus-lighter }
.leaflet-tile-loaded { visibility: inherit }
.leaflet-zoom-animated { transform-origin: 0 0 }
.leaflet-zoom-anim .leaflet-zoom-animated { transition: transform 0.25s cubic-bezier(0, 0, 0.25, 1) }
.leaflet-zoom-anim .leaflet-tile { transition: none }

.leaflet-bottom.leaflet-right { position: absolute; right: 10px; bottom: 10px; z-index: 2 }
.leaflet-bar { border-radius: 8px; overflow: hidden; box-shadow: 0 1px 4px #0000004d }
.leaflet-bar a { display: block; width: 44px; background: #fff; color: #575757; font-size: 22px; line-height: 44px; text-align: center; text-decoration: none }
.leaflet-bar a + a { border-top: 1px solid #e0e0e0 }
.leaflet-bar a.leaflet-disabled { color: #bbb; cursor: default }

.leaflet-popup { position: absolute; margin-bottom: 16px; color: #333; filter: drop-shadow(0 1px 3px #00000059) }
.leaflet-popup-content-wrapper { padding: 8px 12px; border-radius: 8px; background: #fff; text-align: center }
.leaflet-popup-tip { position: absolute; left: 50%; bottom: -5px; width: 12px; height: 12px; margin-left: -6px; background: #fff; rotate: 45deg }
`;
