const views = ['MapView', 'Camera', 'Images', 'ShapeSource']
const layers = ['CircleLayer', 'FillLayer', 'LineLayer', 'SymbolLayer']

/** The map's package, where there is nothing to draw it. */
module.exports = {
  ...Object.fromEntries([...views, ...layers].map(name => [name, name])),
  setAccessToken: async () => {},
}
