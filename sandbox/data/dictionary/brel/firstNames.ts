/**
 * Turns two blocks of text, one name to a row, into lists of first names with their phonetics,
 * other forms and notes. read takes a row apart from the outside in: first the note, then the
 * forms, and last each form into name and phonetic by way of halves. Both lists are built once,
 * when the module loads, so a badly written row gives a wrong entry and not an error.
 */
interface FirstName {
  name: string;
  /** Several forms are separated by ";". */
  phonetic?: string;
  /**
   * Pairs in the order that halves returns. From read this is an empty list, not undefined, when a
   * row has one form.
   */
  variants?: [name: string, phonetic: string][];
  note?: string;
}

/** Name, how it is said, then its other forms: "Kate keɪt, Cathy ˈkæθi". A note begins with "–". */
const read = (rows: string): FirstName[] =>
  rows
    .trim()
    .split('\n')
    .map((row) => {
      // The note has to come off before the commas are split, since notes may hold commas
      // themselves, as that of Francis does. The dash needs a blank on both sides.
      const [forms = '', note] = row.split(' – ');
      const [first = '', ...others] = forms.trim().split(', ');
      const [name, phonetic] = halves(first);
      return { name, phonetic, variants: others.map(halves), note };
    });

/** No name here is of two words. */
function halves(text: string): [string, string] {
  // "Kate keɪt" is cut at 4 into "Kate" and "keɪt". Every form needs its phonetic: without a
  // blank, indexOf gives -1 and the name would lose its last letter.
  const blank = text.indexOf(' ');
  return [text.slice(0, blank), text.slice(blank + 1)];
}

/**
 * The line breaks at both ends are trimmed, but an empty row in the middle would become an entry
 * with an empty name.
 */
export const femaleNames: FirstName[] = read(`
Alexandra ˌælɪɡˈzɑːndrə, Alex ˈælɪks, Sandra ˈsɑːndrə, Sandy ˈsændi
Alice ˈælɪs – the girl who follows a white rabbit in a famous story
Amelia əˈmiːliə, Amy ˈeɪmi
Anna ˈænə
Anne æn, Annie ˈæni
Barbara ˈbɑːbrə, Barb bɑːb
Bella ˈbelə
Beth beθ – short for Elizabeth or Bethany
Catherine ˈkæθrɪn, Kate keɪt, Cathy ˈkæθi, Katie ˈkeɪti
Charlotte ˈʃɑːlət, Lottie ˈlɒti
Chloe ˈkləʊi
Christina krɪˈstiːnə, Chris krɪs, Tina ˈtiːnə
Daisy ˈdeɪzi – also a small white flower
Diana daɪˈænə, Di daɪ
Elizabeth ɪˈlɪzəbəθ, Beth beθ, Liz lɪz, Lizzie ˈlɪzi, Betty ˈbeti
Emily ˈeməli, Em em
Emma ˈemə
Fiona fiˈəʊnə
Grace ɡreɪs
Hannah ˈhænə
Helen ˈhelən, Nell nel
Isabel ˈɪzəbel, Izzy ˈɪzi
Jane dʒeɪn, Janey ˈdʒeɪni
Jennifer ˈdʒenɪfə, Jen dʒen, Jenny ˈdʒeni
Jessica ˈdʒesɪkə, Jess dʒes
Julia ˈdʒuːliə
Laura ˈlɔːrə
Lily ˈlɪli – also a flower that grows on ponds and in gardens
Lucy ˈluːsi
Margaret ˈmɑːɡrət, Maggie ˈmæɡi, Meg meɡ, Peggy ˈpeɡi
Maria məˈriːə;məˈraɪə
Mary ˈmeəri
Nicola ˈnɪkələ, Nicky ˈnɪki
Olivia əˈlɪviə, Liv lɪv
Pamela ˈpæmələ, Pam pæm
Rachel ˈreɪtʃl
Rebecca rɪˈbekə, Becky ˈbeki
Rose rəʊz, Rosie ˈrəʊzi
Sarah ˈseərə, Sally ˈsæli
Sophie ˈsəʊfi
Susan ˈsuːzn, Sue suː, Susie ˈsuːzi
Victoria vɪkˈtɔːriə, Vicky ˈvɪki
Zoe ˈzəʊi
`);

/**
 * Alex, Sandy and Chris are forms in both lists, so a form alone doesn't tell which name or list
 * it belongs to.
 */
export const maleNames: FirstName[] = read(`
Adam ˈædəm
Alan ˈælən, Al æl
Alexander ˌælɪɡˈzɑːndə, Alex ˈælɪks, Sandy ˈsændi
Andrew ˈændruː, Andy ˈændi, Drew druː
Anthony ˈæntəni, Tony ˈtəʊni
Benjamin ˈbendʒəmɪn, Ben ben
Charles tʃɑːlz, Charlie ˈtʃɑːli, Chuck tʃʌk
Christopher ˈkrɪstəfə, Chris krɪs, Kit kɪt
Daniel ˈdænjəl, Dan dæn, Danny ˈdæni
David ˈdeɪvɪd, Dave deɪv
Dylan ˈdɪlən
Edward ˈedwəd, Ed ed, Eddie ˈedi, Ted ted
Eric ˈerɪk
Francis ˈfrɑːnsɪs, Frank fræŋk – Frances, with an “e”, is a girl’s name
Frederick ˈfredrɪk, Fred fred, Freddie ˈfredi
George dʒɔːdʒ
Harry ˈhæri
Henry ˈhenri, Hal hæl
Ian ˈiːən
Jack dʒæk – once a short form of John, now a name of its own
Jacob ˈdʒeɪkəb, Jake dʒeɪk
James dʒeɪmz, Jim dʒɪm, Jamie ˈdʒeɪmi
John dʒɒn, Johnny ˈdʒɒni
Jonathan ˈdʒɒnəθən, Jon dʒɒn
Joseph ˈdʒəʊzɪf, Joe dʒəʊ
Kevin ˈkevɪn, Kev kev
Leo ˈliːəʊ
Luke luːk
Mark mɑːk
Matthew ˈmæθjuː, Matt mæt
Michael ˈmaɪkl, Mike maɪk, Mick mɪk
Nicholas ˈnɪkələs, Nick nɪk
Oliver ˈɒlɪvə, Ollie ˈɒli
Patrick ˈpætrɪk, Pat pæt, Paddy ˈpædi
Paul pɔːl
Peter ˈpiːtə, Pete piːt
Richard ˈrɪtʃəd, Rick rɪk, Richie ˈrɪtʃi
Robert ˈrɒbət, Rob rɒb, Bob bɒb, Bobby ˈbɒbi
Samuel ˈsæmjuəl, Sam sæm
Simon ˈsaɪmən
Stephen ˈstiːvn, Steve stiːv
Thomas ˈtɒməs, Tom tɒm, Tommy ˈtɒmi
Timothy ˈtɪməθi, Tim tɪm
William ˈwɪljəm, Will wɪl, Bill bɪl, Billy ˈbɪli
`);
