/**
 * A symbol, an example and how that is said; then what the recording of the symbol says, in the letters of `espeak-ng`.
 * Consonants that can't be heard alone are said with a short vowel.
 */
export type Phonetic = [symbol: string, example: string, transcription: string, said: string];

// biome-ignore format: a row for each sound
export const vowels: Phonetic[] = [
  ['iː', 'see', 'siː', 'i:'],
  ['ɪ', 'sit', 'sɪt', 'I'],
  ['e', 'ten', 'ten', 'E'],
  ['æ', 'cat', 'kæt', 'a'],
  ['ɑː', 'father', 'ˈfɑːðə', 'A:'],
  ['ɒ', 'got', 'ɡɒt', '0'],
  ['ɔː', 'saw', 'sɔː', 'O:'],
  ['ʊ', 'put', 'pʊt', 'U'],
  ['uː', 'too', 'tuː', 'u:'],
  ['ʌ', 'cup', 'kʌp', 'V'],
  ['ɜː', 'bird', 'bɜːd', '3:'],
  ['ə', 'about', 'əˈbaʊt', '@'],
  ['eɪ', 'say', 'seɪ', 'eI'],
  ['əʊ', 'go', 'ɡəʊ', 'oU'],
  ['aɪ', 'five', 'faɪv', 'aI'],
  ['ɔɪ', 'boy', 'bɔɪ', 'OI'],
  ['aʊ', 'now', 'naʊ', 'aU'],
  ['ɪə', 'near', 'nɪə', 'i@3'],
  ['eə', 'hair', 'heə', 'e@'],
  ['ʊə', 'pure', 'pjʊə', 'U@'],
];

// biome-ignore format: a row for each sound
export const consonants: Phonetic[] = [
  ['p', 'pen', 'pen', 'p@'],
  ['b', 'bad', 'bæd', 'b@'],
  ['t', 'tea', 'tiː', 't@'],
  ['d', 'did', 'dɪd', 'd@'],
  ['k', 'key', 'kiː', 'k@'],
  ['ɡ', 'get', 'ɡet', 'g@'],
  ['tʃ', 'chain', 'tʃeɪn', 'tS@'],
  ['dʒ', 'jam', 'dʒæm', 'dZ@'],
  ['f', 'fall', 'fɔːl', 'f@'],
  ['v', 'van', 'væn', 'v@'],
  ['θ', 'thin', 'θɪn', 'T@'],
  ['ð', 'this', 'ðɪs', 'D@'],
  ['s', 'so', 'səʊ', 's@'],
  ['z', 'zoo', 'zuː', 'z@'],
  ['ʃ', 'shoe', 'ʃuː', 'S@'],
  ['ʒ', 'vision', 'ˈvɪʒn', 'Z@'],
  ['h', 'hat', 'hæt', 'h@'],
  ['m', 'man', 'mæn', 'm@'],
  ['n', 'no', 'nəʊ', 'n@'],
  ['ŋ', 'sing', 'sɪŋ', '@N'],
  ['l', 'leg', 'leɡ', 'l@'],
  ['r', 'red', 'red', 'r@'],
  ['j', 'yes', 'jes', 'j@'],
  ['w', 'wet', 'wet', 'w@'],
];
