import { webcamImageAt } from './Webcam'

test.each([
  ['https://pictures.example/ridge.jpg', 'https://pictures.example/ridge.jpg?10:05'],
  ['https://pictures.example/ridge?w=400', 'https://pictures.example/ridge?w=400&10:05'],
])('the time joins the address %s without changing what it asks for', (url, address) => {
  expect(webcamImageAt(url, '10:05')).toBe(address)
})
