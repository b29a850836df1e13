import { stations } from '../destination/stations'
import { uuidOf } from '../records/hash'
import type { HighlightStationFacts } from '../records/highlightStation'
import { table } from '../table'

// Station, its place on the summer board, its places on the winter board; "full" asks for a whole cell.
const board = table(`
Talvero        | 1       | 1
Punt Marola    | 2       | 2
Selvarun       | 3       | 3
Mundasch       | 3       | 1
Crestavel      | 4       | 4
Arvetta        | 4       | 6
Giavrina       | 5 full  | 5 full
Fuornera       | 7       | 7
Plan Sulèr     | 8       | 9
Ardüna         | 9       | 9
Vezzalia       | 10      | 10
Ospizi Lischna | 11 full | 13 full
Tschanova      | 12      | 14
Val Tamberla   |         | 6 6
`)

/** The stations that the timetable offers as pictures, once for the summer and once for the winter. */
export function highlightStations(): HighlightStationFacts[] {
  return board.flatMap(([name = '', summer = '', winter = '']) => {
    const station = stations.find(candidate => candidate.name === name)
    if (!station) throw new Error(`No station ${name}`)
    return [
      ...places(summer).map(place => ({ ...place, winter: false })),
      ...places(winter).map(place => ({ ...place, winter: true })),
    ].map((place, index) => ({
      ...place,
      id: uuidOf(`station ${name} ${index}`),
      stationId: station.stationId,
      name: [name, name],
    }))
  })
}

function places(cell: string) {
  const fullSize = cell.includes('full')
  return (cell.match(/\d+/g) ?? []).map(priority => ({ priority: Number(priority), fullSize }))
}
