/** The library without the rules of any time zone. */
declare module 'moment-timezone/moment-timezone' {
  import moment from 'moment-timezone'
  export default moment
}
