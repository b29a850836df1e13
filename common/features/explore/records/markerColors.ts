/** By the icon on the marker. The pictures of the markers are drawn in these, too. */
export const markerColors = {
  accommodation: '#51606A',
  calendar: '#7A4E9E',
  location: '#0B6E87',
  restaurant: '#C2470F',
  viewpoint: '#0B6E87',
}
