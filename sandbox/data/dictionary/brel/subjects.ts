/*
 * Holds a table of specialised vocabulary, grouped by subject, with a few words written out in
 * full for each. A subject plays two parts: its titles, code and picture make a card in a list,
 * and its rows describe words to look up. The link between a card and the words counted for it is
 * the code, not the nesting in this table, so entries written elsewhere can belong to a subject
 * too. The array is in alphabetical order of the English names, and a card's place in the list is
 * its position here.
 */
import type { WordRow } from '../write.ts';

/**
 * One card with its words. The name does three jobs: in small letters it is the record's name, as
 * written it is the English title, and without a picture of its own it is also the file name of
 * the image. Renaming a subject therefore touches all three, and its code, which begins with the
 * same word, has to be looked at as well. A subject that is put in between moves the later ones
 * back by one: Mathematics is number 16 now and would become 17.
 */
interface Subject {
  /** As it is listed. */
  name: string;
  vi: string;
  /** Of its words, which begins with its name in small letters. */
  code: string;
  /** The picture of its card, where it has another name. */
  picture?: string;
  /**
   * A row holds, in this order, the head word, its class, the pronunciation, the Vietnamese
   * meaning, an English definition and an example sentence. The position alone says what a value
   * is, so two strings that change places would still pass the type check if both are plain
   * strings. Where the pronunciation has a "|", the British form stands before it and the American
   * one after it, as in "bəʊn|boʊn"; without it one form serves for both. The length of this list
   * is not the number on the card: Law has one row here, but its card counts every entry that has
   * its code.
   */
  words: WordRow[];
}

/** Specialised words: a subject for each picture that the app has. Other entries may belong to them too. */
// biome-ignore format: a row for each word
export const subjects: Subject[] = [
  {
    name: 'Anatomy', vi: 'Giải phẫu học', code: 'anatomy \u009fphẫu',
    words: [
      ['bone', 'noun', 'bəʊn|boʊn', 'xương', 'one of the hard white parts inside your body', 'The smallest bone is in your ear.'],
      ['muscle', 'noun', 'ˈmʌsl', 'cơ bắp', 'a part of the body that pulls a bone to move it', 'You use many muscles when you smile.'],
      ['skeleton', 'noun', 'ˈskelɪtn', 'bộ xương', 'all the bones of a body together', 'A baby has more bones in its skeleton than its mother.'],
    ],
  },
  {
    name: 'Architecture', vi: 'Kiến trúc', code: 'architecture \u009fkiến',
    words: [
      ['column', 'noun', 'ˈkɒləm|ˈkɑːləm', 'cột', 'a tall post that carries a roof', 'Eight columns hold up the roof of the hall.'],
      ['dome', 'noun', 'dəʊm|doʊm', 'mái vòm', 'a round roof like half a ball', 'Your voice comes back from the dome.'],
    ],
  },
  {
    name: 'Art', vi: 'Nghệ thuật', code: 'art \u009fnghệ',
    words: [
      ['lacquer', 'noun', 'ˈlækə|ˈlækər', 'sơn mài', 'a shiny paint that is made from the juice of a tree', 'The picture has twelve layers of lacquer.'],
      ['portrait', 'noun', 'ˈpɔːtreɪt|ˈpɔːrtrət', 'chân dung', 'a picture of a person', 'Lan drew a portrait of her grandfather.'],
      ['sculpture', 'noun', 'ˈskʌlptʃə|ˈskʌlptʃər', 'tác phẩm điêu khắc', 'a work of stone, wood or metal', 'The sculpture of the fish is made of old spoons.'],
    ],
  },
  {
    name: 'Astronomy', vi: 'Thiên văn học', code: 'astronomy \u009fthiên',
    words: [
      ['comet', 'noun', 'ˈkɒmɪt|ˈkɑːmɪt', 'sao chổi', 'a ball of ice that flies round the sun with a bright tail', 'The comet comes back in seventy years.'],
      ['orbit', 'noun', 'ˈɔːbɪt|ˈɔːrbɪt', 'quỹ đạo', 'the path of a planet or a moon round something larger', 'The moon stays in its orbit.'],
      ['planet', 'noun', 'ˈplænɪt', 'hành tinh', 'a large round thing that moves round a star', 'We live on a blue planet.'],
      ['telescope', 'noun', 'ˈtelɪskəʊp|ˈtelɪskoʊp', 'kính thiên văn', 'a long tube through which you see things that are far away', 'Through the telescope we saw the rings of Saturn.'],
    ],
  },
  {
    name: 'Biology', vi: 'Sinh học', code: 'biology \u009fsinh',
    words: [
      ['cell', 'noun', 'sel', 'tế bào', 'the smallest part of a living thing', 'Your body is made of cells.'],
      ['root', 'noun', 'ruːt', 'rễ', 'the part of a plant that grows under the ground', 'Roots drink the rain.'],
      ['seed', 'noun', 'siːd', 'hạt giống', 'a small hard thing from which a plant grows', 'We put a seed into wet cotton.'],
    ],
  },
  {
    name: 'Business', vi: 'Kinh doanh', code: 'business \u009fkinh',
    words: [
      ['customer', 'noun', 'ˈkʌstəmə|ˈkʌstəmər', 'khách hàng', 'a person who buys something', 'The first customer of the day gets a free cake.'],
      ['profit', 'noun', 'ˈprɒfɪt|ˈprɑːfɪt', 'lợi nhuận', 'the money that is left after you have paid for everything', 'The class made a profit on its lemonade.'],
    ],
  },
  {
    name: 'Chemistry', vi: 'Hoá học', code: 'chemistry \u009fhoá',
    words: [
      ['oxygen', 'noun', 'ˈɒksɪdʒən|ˈɑːksɪdʒən', 'khí oxy', 'the gas in the air that we need to live', 'Plants give us oxygen.'],
      ['salt', 'noun', 'sɔːlt', 'muối', 'a white powder that comes from the sea', 'Salt disappears in warm water.'],
      ['solution', 'noun', 'səˈluːʃn', 'dung dịch', 'a liquid in which something has disappeared', 'Leave the solution in the sun until you see crystals.'],
    ],
  },
  {
    name: 'Computing', vi: 'Tin học', code: 'computing \u009ftin',
    words: [
      ['file', 'noun', 'faɪl', 'tệp tin', 'something that a computer keeps under a name', 'Save the file before you go home.'],
      ['keyboard', 'noun', 'ˈkiːbɔːd|ˈkiːbɔːrd', 'bàn phím', 'the keys with which you write on a computer', 'There are crumbs in the keyboard again.'],
      ['password', 'noun', 'ˈpɑːswɜːd|ˈpæswɜːrd', 'mật khẩu', 'a secret word that opens something', 'Tell nobody your password, not even your best friend.'],
    ],
  },
  {
    name: 'Economics', vi: 'Kinh tế học', code: 'economics \u009fkinh',
    words: [
      ['demand', 'noun', 'dɪˈmɑːnd|dɪˈmænd', 'nhu cầu', 'how much people want to buy', 'In summer the demand for fans is high.'],
      ['export', 'noun', 'ˈekspɔːt|ˈekspɔːrt', 'hàng xuất khẩu', 'something that a country sells to others', 'Coffee is an important export.'],
    ],
  },
  {
    name: 'Finance', vi: 'Tài chính', code: 'finance \u009ftài',
    words: [
      ['loan', 'noun', 'ləʊn|loʊn', 'khoản vay', 'money that you get and must give back', 'They bought the boat with a loan.'],
      ['savings', 'noun', 'ˈseɪvɪŋz', 'tiền tiết kiệm', 'money that you keep for later', 'My savings are in a pig on the shelf.'],
    ],
  },
  {
    name: 'Geology', vi: 'Địa chất học', code: 'geology \u009fđịa',
    words: [
      ['crystal', 'noun', 'ˈkrɪstl', 'tinh thể', 'a stone with flat, shiny sides', 'The cave was full of crystals.'],
      ['volcano', 'noun', 'vɒlˈkeɪnəʊ|vɑːlˈkeɪnoʊ', 'núi lửa', 'a mountain out of which hot stone can come', 'The volcano has slept for a thousand years.'],
    ],
  },
  {
    name: 'Geometry', vi: 'Hình học', code: 'geometry \u009fhình',
    words: [
      ['cube', 'noun', 'kjuːb', 'hình lập phương', 'a thing with six equal square sides', 'Dice are cubes.'],
      ['radius', 'noun', 'ˈreɪdiəs', 'bán kính', 'the distance from the middle of a circle to its edge', 'Open the compasses to a radius of five centimetres.'],
      ['triangle', 'noun', 'ˈtraɪæŋɡl', 'hình tam giác', 'a shape with three sides', 'Fold the paper into a triangle.'],
    ],
  },
  {
    name: 'Grammar', vi: 'Ngữ pháp', code: 'grammar \u009fngữ',
    words: [
      ['noun', 'noun', 'naʊn', 'danh từ', 'a word for a person, a thing or an idea', '“Kite” is a noun.'],
      ['plural', 'noun', 'ˈplʊərəl|ˈplʊrəl', 'số nhiều', 'the form of a word for more than one', 'The plural of “child” is “children”.'],
      ['verb', 'noun', 'vɜːb|vɜːrb', 'động từ', 'a word that says what somebody does', 'Every sentence needs a verb.'],
    ],
  },
  {
    name: 'Law', vi: 'Luật', code: 'law \u009fluật',
    words: [['judge', 'noun', 'dʒʌdʒ', 'thẩm phán', 'the person who decides in a court', 'The judge listened to both sides.']],
  },
  {
    name: 'Linguistics', vi: 'Ngôn ngữ học', code: 'linguistics \u009fngôn',
    words: [
      ['dialect', 'noun', 'ˈdaɪəlekt', 'phương ngữ', 'how a language is spoken in one part of a country', 'My aunt in Huế speaks another dialect.'],
      ['prefix', 'noun', 'ˈpriːfɪks', 'tiền tố', 'letters before a word that change its meaning', 'With the prefix “un-”, “happy” becomes “unhappy”.'],
    ],
  },
  {
    name: 'Mathematics', vi: 'Toán học', code: 'mathematics \u009ftoán', picture: 'Math',
    words: [
      ['equation', 'noun', 'ɪˈkweɪʒn', 'phương trình', 'two things with “=” between them', 'Find the x in this equation.'],
      ['fraction', 'noun', 'ˈfrækʃn', 'phân số', 'a part of a whole, such as a half', 'A quarter is a fraction.'],
      ['sum', 'noun', 'sʌm', 'tổng', 'what you get when you add numbers', 'The sum of two and three is five.'],
    ],
  },
  {
    name: 'Medical', vi: 'Y học', code: 'medical \u009fy',
    words: [
      ['fever', 'noun', 'ˈfiːvə|ˈfiːvər', 'cơn sốt', 'when your body is too hot because of an illness', 'Nam stayed in bed with a fever.'],
      ['vaccine', 'noun', 'ˈvæksiːn|vækˈsiːn', 'vắc-xin', 'something that keeps you from getting an illness', 'The vaccine hurts less than you think.'],
      ['X-ray', 'noun', 'ˈeks reɪ', 'ảnh X-quang', 'a photograph of the inside of your body', 'On the X-ray you can see where the bone is broken.'],
    ],
  },
  {
    name: 'Music', vi: 'Âm nhạc', code: 'music \u009fnhạc',
    words: [
      ['chord', 'noun', 'kɔːd|kɔːrd', 'hợp âm', 'three or more notes that are played together', 'Press three keys and you hear a chord.'],
      ['flute', 'noun', 'fluːt', 'sáo', 'a thin instrument that you hold to the side and blow', 'A flute can sound like a bird.'],
      ['guitar', 'noun', 'ɡɪˈtɑː|ɡɪˈtɑːr', 'đàn ghi ta', 'an instrument with six strings', 'He plays the guitar by the fire.'],
      ['melody', 'noun', 'ˈmelədi', 'giai điệu', 'the notes of a song, one after the other', 'I know the melody but not the words.'],
      ['orchestra', 'noun', 'ˈɔːkɪstrə|ˈɔːrkɪstrə', 'dàn nhạc', 'a large group of people who play together', 'Sixty people play in the orchestra.'],
      ['rhythm', 'noun', 'ˈrɪðəm', 'nhịp điệu', 'a regular pattern of strong and weak sounds', 'Clap your hands to the rhythm.'],
    ],
  },
  {
    name: 'Philosophy', vi: 'Triết học', code: 'philosophy \u009ftriết',
    words: [
      ['logic', 'noun', 'ˈlɒdʒɪk|ˈlɑːdʒɪk', 'lô-gic', 'a way of thinking in which one step follows from the other', 'There is no logic in this excuse.'],
      ['truth', 'noun', 'truːθ', 'chân lý', 'what is true', 'Is there one truth, or does everybody have their own?'],
    ],
  },
  {
    name: 'Phonetics', vi: 'Ngữ âm học', code: 'phonetics \u009fngữ',
    words: [
      ['consonant', 'noun', 'ˈkɒnsənənt|ˈkɑːnsənənt', 'phụ âm', 'a sound such as “b” or “s”', 'The word “spring” begins with three consonants.'],
      ['stress', 'noun', 'stres', 'trọng âm', 'the part of a word that is said more strongly', 'In “banana” the stress is on the second part.'],
      ['vowel', 'noun', 'ˈvaʊəl', 'nguyên âm', 'a sound such as “a” or “o”', 'Open your mouth wide for this vowel.'],
    ],
  },
  {
    name: 'Physics', vi: 'Vật lí', code: 'physics \u009flý',
    words: [
      ['energy', 'noun', 'ˈenədʒi|ˈenərdʒi', 'năng lượng', 'what makes things move, shine or get warm', 'The sun gives us more energy than we need.'],
      ['gravity', 'noun', 'ˈɡrævəti', 'trọng lực', 'the force that pulls everything to the ground', 'On the moon there is less gravity, so you jump higher.'],
      ['magnet', 'noun', 'ˈmæɡnət', 'nam châm', 'a piece of iron that pulls other iron to it', 'A magnet holds the shopping list on the fridge.'],
    ],
  },
  {
    name: 'Politics', vi: 'Chính trị', code: 'politics \u009fchính',
    words: [
      ['election', 'noun', 'ɪˈlekʃn', 'cuộc bầu cử', 'a day on which people choose who speaks for them', 'The election of the class president is on Monday.'],
      ['vote', 'noun', 'vəʊt|voʊt', 'phiếu bầu', 'what you choose in an election', 'Mai won by two votes.'],
    ],
  },
  {
    name: 'Psychology', vi: 'Tâm lý học', code: 'psychology \u009ftâm',
    words: [
      ['emotion', 'noun', 'ɪˈməʊʃn|ɪˈmoʊʃn', 'cảm xúc', 'a strong feeling, such as joy or fear', 'You can read every emotion in her face.'],
      ['memory', 'noun', 'ˈmeməri', 'trí nhớ', 'the power of your mind to keep what you have learnt', 'Sleep is good for your memory.'],
    ],
  },
  {
    name: 'Religion', vi: 'Tôn giáo', code: 'religion \u009ftôn',
    words: [
      ['pagoda', 'noun', 'pəˈɡəʊdə|pəˈɡoʊdə', 'chùa', 'a temple, often with several roofs', 'The bell of the pagoda wakes the village.'],
      ['prayer', 'noun', 'preə|prer', 'lời cầu nguyện', 'words that somebody says to a god', 'Grandma says a prayer and lights an incense stick.'],
    ],
  },
  {
    name: 'Sport', vi: 'Thể thao', code: 'sport \u009fthể',
    words: [
      ['goalkeeper', 'noun', 'ˈɡəʊlkiːpə|ˈɡoʊlkiːpər', 'thủ môn', 'the player who stops the ball in front of the goal', 'Our goalkeeper wears yellow gloves.'],
      ['referee', 'noun', 'ˌrefəˈriː', 'trọng tài', 'the person who sees that players keep the rules', 'The referee blew her whistle.'],
      ['team', 'noun', 'tiːm', 'đội', 'a group of people who play on the same side', 'There are eleven of us in the team.'],
    ],
  },
  {
    name: 'Statistics', vi: 'Thống kê', code: 'statistics \u009ftkê',
    words: [
      ['chart', 'noun', 'tʃɑːt|tʃɑːrt', 'biểu đồ', 'a picture that shows numbers', 'The chart shows how we come to school.'],
      ['survey', 'noun', 'ˈsɜːveɪ|ˈsɜːrveɪ', 'cuộc khảo sát', 'a set of questions that you ask many people', 'In our survey most pupils liked mango best.'],
    ],
  },
  {
    name: 'Technical', vi: 'Kỹ thuật', code: 'technical',
    words: [
      ['engine', 'noun', 'ˈendʒɪn', 'động cơ', 'the part of a car or boat that makes it move', 'The engine coughs, and then it is quiet.'],
      ['gear', 'noun', 'ɡɪə|ɡɪr', 'bánh răng', 'a wheel with teeth that turns another one', 'One gear turns left, the other one right.'],
    ],
  },
];
