/*
 * Writes a set of short lessons on writing and wraps each into a complete HTML page. Small helpers
 * turn plain strings into the recurring blocks of a lesson: headings, tips, sample texts, tables
 * of phrases and closing questions. The lessons are template strings that call these helpers while
 * the module is loaded, so the helpers, being constants, have to be defined above them. The style
 * is read only when a page is requested, and may therefore stand below. Helpers and style belong
 * together: a tag or class changed in one needs the same change in the other.
 */
import { scene, scenery } from '../../../media/scenes.ts';

/**
 * One lesson, without the frame of its page. Titles and body go into the markup as they are, so
 * they are written as HTML: a tag in them works as a tag, and a "<" or "&" that is meant as text
 * has to be an entity.
 */
interface WritingGuide {
  /**
   * Used three times: as the English description in the list, as the title of the document and as
   * its main heading.
   */
  en: string;
  /**
   * The Vietnamese description in the list, and the line directly below the main heading. The
   * style gives a paragraph in that place no margin above, so nothing should come between the two.
   */
  vi: string;
  /** What stands in the page's body. */
  body: string;
}

/**
 * Items are joined with an empty string, since an array put straight into a template string would
 * show commas between them. Items may contain markup. Numbered steps don't go through here; the
 * lessons write their ol themselves.
 */
const list = (...items: string[]) => `<ul>${items.map((item) => `<li>${item}</li>`).join('')}</ul>`;

/** Phrases to borrow, with what they mean. */
const phrases = (...rows: [en: string, vi: string][]) =>
  `<table>${rows.map(([en, vi]) => `<tr><td>${en}</td><td lang="vi">${vi}</td></tr>`).join('')}</table>`;

/**
 * A section heading in both languages. The Vietnamese stands inside the same h2, and the style
 * makes small a block, which puts it on a line of its own. The lang attribute tells browsers and
 * screen readers which language it is, and the style also colours by it.
 */
const part = (en: string, vi: string) => `<h2>${en} <small lang="vi">${vi}</small></h2>`;
/**
 * A hint in Vietnamese only. The element matches both the rule for Vietnamese text and the one for
 * tips. They are equally specific, so the later one wins: the tip rule has to stay behind the
 * other for the hint to keep its brown text.
 */
const tip = (vi: string) => `<p class="tip" lang="vi">${vi}</p>`;
/**
 * Each argument becomes a paragraph of the model text, so a letter passes its greeting, its
 * paragraphs and its signature one by one. A heading within the sample is a paragraph with a b
 * element, as in "The Lighthouse Cat".
 */
const sample = (...paragraphs: string[]) => `<blockquote>${paragraphs.map((text) => `<p>${text}</p>`).join('')}</blockquote>`;
/**
 * Ends every lesson with the same heading, so only the questions are passed. It is built from part
 * and list, and changes with them.
 */
const check = (...questions: string[]) => part('Before you finish', 'Trước khi nộp bài') + list(...questions);

/**
 * Takes its parameters from scene, so the arguments in the lessons are checked against that
 * function and follow it if it changes. The number of figures is counted from the cast and not
 * written by hand: both drawings below have four, so 4 is passed on. The result is placed directly
 * in the page, which needs no image file for it.
 */
const drawing = (...[ground, ...cast]: Parameters<typeof scene>) => scenery(scene(ground, ...cast), 640, 300, cast.length);

/**
 * The order here is the order in the list, as sequence numbers are taken from it. Line breaks
 * between blocks are mere white space in HTML. Texts use the curly ’ because a straight one would
 * end a single-quoted string. Some details depend on each other: the model description names what
 * the drawing above it shows, and the chart's 16 + 9 + 6 + 1 pupils make the thirty-two of its
 * text. The bars are scaled so that 16 is 95%, which makes 9 about 53%; a changed number needs its
 * width changed by hand.
 */
export const writingGuides: WritingGuide[] = [
  {
    en: 'A letter to a friend',
    vi: 'Thư gửi bạn',
    body: `${drawing('river', ['house', 11, 38, 50], ['lan', 42, 76, 56], ['dog', 63, 76, 44], ['grandma', 84, 73, 60])}
<p>You write to a friend as you would talk: with short forms, questions and news. Still, a letter has a beginning, a middle and an end.</p>
${tip('Viết cho bạn bè thì cứ tự nhiên như đang trò chuyện, nhưng đừng quên lời chào đầu thư và cuối thư.')}
${part('Four steps', 'Bốn bước')}
<ol><li>Say hello, and ask how your friend is.</li><li>Tell your news. One thing told well is better than ten in a list.</li><li>Ask two or three questions, so that there is something to answer.</li><li>Say goodbye and sign with your first name.</li></ol>
${part('A letter', 'Một bức thư mẫu')}
${sample(
  'Hi Minh,',
  'Thanks for your letter! How’s your new school? I hope your ankle is better and you can play football again.',
  'You won’t believe what happened on Saturday. We went to my grandmother’s house by the river, and her dog had six puppies! They can’t open their eyes yet. The smallest one is black with one white paw, and I’m allowed to choose its name.',
  'What would you call it? And when are you coming to visit us? The puppies will be big enough to play with in July.',
  'Write soon!',
  'Lan',
)}
${part('Phrases to borrow', 'Những cách nói hữu ích')}
${phrases(
  ['How are things?', 'Dạo này bạn thế nào?'],
  ['Sorry I haven’t written for so long.', 'Xin lỗi vì lâu rồi mình không viết thư.'],
  ['Guess what!', 'Đoán xem có chuyện gì nào!'],
  ['Say hello to your parents from me.', 'Cho mình gửi lời chào bố mẹ bạn nhé.'],
  ['I can’t wait to see you.', 'Mình mong gặp bạn lắm.'],
  ['Write soon! / Lots of love,', 'Hồi âm sớm nhé! / Thân mến,'],
)}
${check('Did you ask your friend something?', 'Is there a comma after the name at the top?', 'Would you like to get this letter yourself?')}`,
  },
  {
    en: 'Describing a place',
    vi: 'Miêu tả một địa điểm',
    body: `${drawing('river', ['house', 11, 38, 50], ['tree', 45, 35, 56], ['boat', 62, 62, 36], ['buffalo', 85, 63, 34])}
<p>A good description lets your reader see a place, hear it and smell it. Choose one that you know well, and lead your reader through it.</p>
${tip('Đừng liệt kê tất cả những gì bạn thấy. Hãy chọn ba, bốn chi tiết mà chỉ nơi ấy mới có.')}
${part('Four steps', 'Bốn bước')}
<ol><li>Say where the place is, and why you go there.</li><li>Begin with what is far away, and then come closer.</li><li>What can you hear, smell or touch?</li><li>End with how you feel there.</li></ol>
${part('A description', 'Một bài mẫu')}
${sample(
  '<b>My grandparents’ village</b>',
  'My grandparents live in a small village by a river, two hours from the city. I spend every summer there.',
  'In the background there are green hills. On the left stands my grandparents’ house with its red roof, and in the middle an old tree. My grandfather’s boat is waiting on the river. On the right their buffalo is having a bath.',
  'In the morning the chickens wake everybody up, and the kitchen smells of rice and wood smoke. At night it is so quiet that you can hear the fish jump.',
  'Not much happens there, and that is just what I like. When the bus takes us home, I am already looking forward to the next summer.',
)}
${part('Where things are', 'Vị trí của sự vật')}
${phrases(
  ['in the background / in the foreground', 'ở phía xa / ở phía trước'],
  ['on the left / on the right', 'ở bên trái / ở bên phải'],
  ['in the middle', 'ở chính giữa'],
  ['in front of / behind the house', 'trước nhà / sau nhà'],
  ['next to, between, opposite', 'bên cạnh, ở giữa hai vật, đối diện'],
)}
${part('Words for places', 'Từ vựng tả nơi chốn')}
${phrases(
  ['quiet, peaceful', 'yên tĩnh, thanh bình'],
  ['lively, crowded', 'nhộn nhịp, đông đúc'],
  ['narrow, wide, winding', 'hẹp, rộng, quanh co'],
  ['shady, sunny', 'rợp bóng mát, đầy nắng'],
  ['It smells of … / You can hear …', 'Ở đó có mùi … / Bạn có thể nghe thấy …'],
)}
${check('Could your reader draw the place?', 'Did you use your ears and your nose too?', 'Do many sentences begin with “There is”? Change some of them.')}`,
  },
  {
    en: 'A formal letter or email',
    vi: 'Thư hoặc email trang trọng',
    body: `<p>You write formally to people you don’t know, or who have a position: a head teacher, a museum, a company. Be polite, be short, and say early what you want.</p>
${tip('Trong thư trang trọng, không dùng dạng viết tắt như “I’m”, “can’t”. Hãy viết đầy đủ: “I am”, “cannot”.')}
${part('How to begin and end', 'Mở đầu và kết thúc')}
<table><tr><th>You know …</th><th>Begin with</th><th>End with</th></tr><tr><td>the name</td><td>Dear Ms Hill,</td><td>Yours sincerely,</td></tr><tr><td>not the name</td><td>Dear Sir or Madam,</td><td>Yours faithfully,</td></tr></table>
${part('An email', 'Một email mẫu')}
${sample(
  '<b>Subject: Visit of class 7A on 14 May</b>',
  'Dear Sir or Madam,',
  'I am writing on behalf of class 7A of Hoa Sen School. We are learning about the sea and would like to visit your museum on Thursday 14 May.',
  'There are thirty-two pupils and two teachers. Could you please tell us how much the tickets cost, and whether we may bring our own lunch?',
  'I look forward to hearing from you.',
  'Yours faithfully,',
  'Nguyen Thu Ha',
)}
${part('Phrases to borrow', 'Những cách nói hữu ích')}
${phrases(
  ['I am writing to ask about …', 'Tôi viết thư này để hỏi về …'],
  ['I would be grateful if you could …', 'Tôi sẽ rất biết ơn nếu quý vị có thể …'],
  ['Please find attached …', 'Tôi xin gửi kèm …'],
  ['Thank you for your time.', 'Cảm ơn quý vị đã dành thời gian.'],
  ['I look forward to hearing from you.', 'Tôi mong nhận được hồi âm của quý vị.'],
)}
${check('Does the subject line say what the email is about?', 'Do the greeting and the ending match?', 'Did you give the day, the time and the number of people?')}`,
  },
  {
    en: 'A good paragraph',
    vi: 'Viết một đoạn văn hay',
    body: `<p>A paragraph is about one idea. The first sentence names it, the next ones explain it, the last one rounds it off.</p>
${part('Like a sandwich', 'Giống như một chiếc bánh mì kẹp')}
<table><tr><th>Bread</th><td>the topic sentence <span lang="vi">câu chủ đề</span></td></tr><tr><th>Filling</th><td>reasons, examples, details <span lang="vi">lý do, ví dụ, chi tiết</span></td></tr><tr><th>Bread</th><td>the closing sentence <span lang="vi">câu kết</span></td></tr></table>
${part('A paragraph', 'Một đoạn văn mẫu')}
${sample('<b>Our school garden is my favourite place in the whole school.</b> In spring we plant tomatoes and herbs there, and everybody waters them in turn. It is quiet, so I can read under the mango tree when the playground is too loud. Last week I even saw a kingfisher at the little pond. <b>When I have had a bad morning, ten minutes in the garden put it right.</b>')}
${part('Words that join sentences', 'Từ nối câu')}
${phrases(
  ['first, then, after that, finally', 'đầu tiên, sau đó, tiếp theo, cuối cùng'],
  ['also, besides', 'cũng, ngoài ra'],
  ['because, so, that is why', 'bởi vì, vì thế, đó là lý do'],
  ['but, however, although', 'nhưng, tuy nhiên, mặc dù'],
  ['for example, such as', 'ví dụ, chẳng hạn như'],
)}
${tip('Nếu một câu không liên quan đến câu chủ đề, hãy mạnh dạn bỏ nó đi.')}
${check('Can you say in five words what the paragraph is about?', 'Does every sentence belong to this idea?', 'Do two sentences begin with the same word? Change one.')}`,
  },
  {
    en: 'An opinion essay',
    vi: 'Bài luận nêu ý kiến',
    body: `<p>In an opinion essay you say what you think, and why. Your reader need not agree with you in the end, but should understand you.</p>
${part('Plan first', 'Lập dàn ý trước')}
<ol><li><b>Introduction:</b> What is the question? What do you think?</li><li><b>First reason</b>, with an example.</li><li><b>Second reason</b>, with an example.</li><li><b>The other side:</b> What do others say, and what do you answer?</li><li><b>Conclusion:</b> Say your opinion again in other words.</li></ol>
${part('An essay', 'Một bài luận mẫu')}
<p><i>Should pupils help to clean their school?</i></p>
${sample(
  'In many schools pupils sweep their classrooms themselves. Some people think that this is a waste of lesson time. In my opinion, it is time well spent.',
  'First of all, we are more careful with a place that we clean ourselves. Since our class has had a cleaning rota, hardly anybody leaves paper on the floor.',
  'Secondly, cleaning brings people together. I had never talked to the quiet boy from the back row before we washed the windows together. Now we are friends.',
  'It is true that pupils come to school to learn. However, ten minutes a day is enough, and looking after things is also something that we have to learn.',
  'For these reasons I believe that every class should take care of its own room. A clean school begins with the people who use it.',
)}
${part('Phrases to borrow', 'Những cách nói hữu ích')}
${phrases(
  ['In my opinion, … / I believe that …', 'Theo ý kiến của tôi, … / Tôi tin rằng …'],
  ['First of all, … Secondly, …', 'Trước hết, … Thứ hai, …'],
  ['It is true that … However, …', 'Đúng là … Tuy nhiên, …'],
  ['This shows that …', 'Điều này cho thấy …'],
  ['For these reasons, …', 'Vì những lý do trên, …'],
)}
${tip('Đừng chỉ viết “Tôi thích” hay “Tôi không thích”. Mỗi ý kiến cần ít nhất một lý do và một ví dụ.')}
${check('Is your opinion clear after the first paragraph?', 'Does each reason have an example?', 'Were you fair to those who think differently?')}`,
  },
  {
    en: 'A book review',
    vi: 'Bài giới thiệu sách',
    body: `<p>A review helps others to decide whether they want to read a book. Tell enough to make them curious, and never tell the end!</p>
${part('What to write', 'Cần viết những gì')}
${list('The title and who wrote it', 'What kind of story it is, where and when it happens', 'Who it is about, and what problem they have', 'What you liked, and what you didn’t', 'Who should read it')}
${part('A review', 'Một bài mẫu')}
${sample(
  '<b>The Lighthouse Cat</b>',
  'This adventure story takes place on a small island with one lighthouse, eleven people and far too many seagulls. One stormy night the lamp goes out, and only Pim, the lighthouse keeper’s cat, notices the ship that is coming closer.',
  'I loved Pim, who is brave and terribly vain at the same time. The chapter in which he has to cross the wet rocks is so exciting that I missed my bus stop. The middle of the book is a little slow, because the people of the island quarrel for thirty pages.',
  'I would recommend it to everyone from nine to ninety who likes animals, the sea, or both.',
)}
${part('Words for books', 'Từ vựng về sách')}
${phrases(
  ['exciting, gripping', 'hấp dẫn, lôi cuốn'],
  ['moving', 'cảm động'],
  ['funny, full of jokes', 'hài hước, đầy tiếng cười'],
  ['hard to put down', 'đọc không dứt ra được'],
  ['a surprising ending', 'một cái kết bất ngờ'],
  ['the main character', 'nhân vật chính'],
)}
${tip('Khi kể lại nội dung truyện, người ta thường dùng thì hiện tại đơn: “Pim crosses the rocks.”')}
${check('Did you keep the ending secret?', 'Do you say why you liked the book?', 'Would you read the book after this review?')}`,
  },
  {
    en: 'Describing a chart',
    vi: 'Miêu tả biểu đồ',
    body: `<p>A chart shows many numbers at once. Don’t read all of them out: tell what is special about them.</p>
${part('Three sentences to begin with', 'Ba câu để bắt đầu')}
<ol><li>What does the chart show?</li><li>What is the largest number, and the smallest?</li><li>What changes, or what is a surprise?</li></ol>
${part('How class 6B comes to school', 'Lớp 6B đến trường bằng gì')}
<table class="chart"><tr><th>by bicycle</th><td><i style="width:95%"></i></td><td>16</td></tr><tr><th>on foot</th><td><i style="width:53%"></i></td><td>9</td></tr><tr><th>by motorbike</th><td><i style="width:35%"></i></td><td>6</td></tr><tr><th>by bus</th><td><i style="width:6%"></i></td><td>1</td></tr></table>
${sample('The chart shows how the thirty-two pupils of class 6B come to school. Half of them ride a bicycle, which makes it by far the most popular way. Nine pupils walk, and six come on the back of a motorbike. Only one pupil takes the bus. All in all, most of the class gets some exercise before the first lesson.')}
${part('Phrases to borrow', 'Những cách nói hữu ích')}
${phrases(
  ['The chart shows …', 'Biểu đồ cho thấy …'],
  ['half of, a quarter of, most of', 'một nửa, một phần tư, phần lớn'],
  ['twice as many as', 'nhiều gấp đôi'],
  ['to rise, to fall, to stay the same', 'tăng, giảm, giữ nguyên'],
  ['slowly, sharply', 'từ từ, đột ngột'],
  ['all in all', 'nhìn chung'],
)}
${check('Did you say what the chart is about?', 'Are your numbers right?', 'Is there a last sentence that sums up?')}`,
  },
];

/**
 * The style of every page, put into its head so that the document needs no other file. The i
 * elements of the chart are inline by nature and would ignore their width; display:block makes the
 * percentages work, measured against the cell in the middle. The fixed width of the last cell
 * keeps the numbers in a narrow column. Drawings fill the width of the page and keep their
 * proportions through height:auto. The text is a template string without placeholders, so a "${"
 * in it would be taken as code.
 */
const look = `body{margin:0;padding:8px 20px 40px;color:#373b45;font-size:16px;line-height:1.5}
h1{margin:14px 0 4px;color:#2a73e0;font-size:24px;line-height:1.25}h1+p{margin-top:0;color:#5d6980}
h2{margin:26px 0 8px;color:#01873f;font-size:18px;line-height:1.3}h2 small{display:block;color:#5d6980;font-size:14px;font-weight:normal}
ul,ol{padding-left:22px}li{margin:6px 0}[lang=vi]{color:#2564c4}.tip{padding:10px 14px;border-left:4px solid #ffa43a;background:#fff6e8;color:#5a3d10}
svg{display:block;width:100%;height:auto;margin:16px 0;border-radius:12px}
blockquote{margin:0;padding:4px 16px;border-radius:12px;background:#eef5ff}table{width:100%;border-collapse:collapse}
td,th{padding:9px 8px 9px 0;border-bottom:1px solid #dce6f5;text-align:left;vertical-align:top}.chart th{width:34%}.chart td:last-child{width:24px}
.chart i{display:block;height:20px;border-radius:4px;background:#2a73e0}`;

/** As the app gets it: only a whole document is shown. */
export const pageOf = ({ en, vi, body }: WritingGuide): string => `<!DOCTYPE html>
<html lang="en"><head><meta charset="utf-8"><title>${en}</title><style>${look}</style></head>
<body><h1>${en}</h1><p lang="vi">${vi}</p>${body}</body></html>`;
