/** One picture in three sizes. */
export function pictures(id: string, category: string) {
  // The three sizes share one file name; only the width in the query tells them apart.
  const address = (width: number) => `/images/${id}-1500x1000.jpg?w=${width}&category=${category}`
  return [
    {
      thumbnail: address(400),
      medium: address(750),
      image: address(1152),
      title: null,
      author: null,
      __typename: 'ExploreContentImage' as const,
    },
  ]
}
