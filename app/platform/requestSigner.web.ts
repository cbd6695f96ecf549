export { developmentSign as hmacSHA1Sign } from './developmentSigner';
