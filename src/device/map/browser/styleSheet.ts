const id = 'map-style';

/** The map's own elements need only these of the library's 70 kB of rules. */
export function addStyleSheet(): void {
  if (document.getElementById(id)) return;

  const sheet = document.createElement('style');
  sheet.id = id;
  sheet.textContent = `
    .maplibregl-map { overflow: hidden; isolation: isolate; }
    .maplibregl-canvas { position: absolute; top: 0; left: 0; outline: none; }
    .maplibregl-canvas-container { user-select: none; }
    .maplibregl-canvas-container.maplibregl-interactive .maplibregl-canvas { touch-action: none; }
    .maplibregl-marker { position: absolute; top: 0; left: 0; will-change: transform; }
  `;
  document.head.append(sheet);
}
