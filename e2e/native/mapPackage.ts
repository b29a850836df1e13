const views = ['MapView', 'Camera', 'Images', 'ShapeSource', 'UserLocation']
const layers = ['CircleLayer', 'FillLayer', 'LineLayer', 'SymbolLayer']

/** The map's package, where there is nothing to draw it. */
module.exports = {
  ...Object.fromEntries([...views, ...layers].map(name => [name, name])),
  UserLocationRenderMode: { Native: 'native', Normal: 'normal' },
  setAccessToken: async () => {},
}
