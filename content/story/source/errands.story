= 43 | school-ground | 二塁があいている | An Empty Second
35u/8 …監督。白いくつしたの黒猫を、見なかったか。 | ...Skipper. Have you seen a black kitten with white socks?
35r いつも二塁の上で寝ている。だから、名前はセカンドだ。 | It always naps on second base. That's why it's called Second.
35s …今日は、二塁があいている。 | ...Today the base is empty.
? …なんだ、その顔は。 | ...What's that look for? // とわの猫? | Is it your kitten? // 心配だね | You're worried
1>
35u/8 ちがう! 名前をつけただけだ! | No! I only gave it a name!
2>
35u/8 していない! …二塁がさみしそうなだけだ。 | I am not! ...The base looks lonely, that's all.
end
35n …商店街で、えまがさわいでいた。猫の話に決まっている。 | ...Ema was making a fuss in the shopping street. It has to be about a kitten.
35r 私は行かない。うちの猫ではないからな。 | I'm not going. It isn't my kitten.
35s/6 …早く行ってやってくれ。 | ...Please hurry.

= 44 | shopping-street | 三秒でともだち | Friends With a Kitten
36l/11 監督! さっきね、しっぽのある友だちができた! | Skipper! I've just made a friend with a tail!
36n 白いくつしたと、赤いリボン。ハイタッチもしたよ。肉球で! | White socks and a red ribbon. It gave me a high five. With its paw!
36u/10 え、とわ先輩がさがしてるの? 行き先なら、あの子が言ってたよ! | Oh, Towa is looking for it? It told me where it was going!
? えっと、なんて言ってたっけ。 | Um, what did it say again? // にゃあ? | Meow? // どっちへ行った? | Which way did it go?
1>
36l そう、にゃあ! あれは「お参り」の「にゃあ」だった! | Yes, meow! And that was a praying meow!
2>
36n 坂の上。…お参りかな? | Up the hill. ...To pray, I think?
end
36l/9 神社だよ、神社! みことちゃんが、いるはず! | The shrine! Mikoto should be there!

= 45 | shrine | 二塁、戻る | Second Comes Home
55l/9 ようこそお参り。…しーっ。いま、お昼寝中です。 | Welcome to the shrine. ...Shh. It's having a nap.
55n さいせん箱の右、二つ目の石。ちょうど、塁と塁のあいだくらいです。 | On the second stone, right of the offering box. About as far as from base to base.
35r/7 …たまたま通りかかった。 | ...I happened to be passing.
55n とわさん。鳥居のかげに、ずっといらっしゃいましたよね。 | Towa. You've been behind the gate all this time.
35u/8 風を、読んでいた! | I was reading the wind!
55l ねこさんも、お願いごとがすんだようです。 | The kitten has made its wish, too.
35n …帰るぞ、セカンド。 | ...We're going home, Second.
35u …いや。二塁へ帰る、という意味だ。 | ...I mean: home to second base.

= 46 | clubroom | 一ページ足りない | One Page Short
11s/6 困ったわ。部誌が、一ページ足りないの。 | I'm in trouble. A page is missing from the diary.
11n 火曜日のつぎが、木曜日なのよ。 | After Tuesday comes Thursday.
13r 水曜日は、コロッケが半額の日です。 | On Wednesdays, croquettes are half price.
11l りこちゃん、それは覚えてるのね。 | You do remember that, Riko.
11n 朝、るりちゃんに見せたの。廊下で本を運んでいるはずよ。 | I showed it to Ruri this morning. She should be carrying books along the corridor.
11l/9 監督、きいてきてくれる? 水曜日が、待ってるわ。 | Skipper, would you ask her? Wednesday is waiting.

= 47 | corridor | しおりのゆくえ | The Bookmark
37u/1 部誌の一ページ? …はっ。 | A page of the diary? ...Oh.
37s/8 野球史の三巻に、いい紙のしおりが、はさまっていたんです。 | There was a bookmark of such nice paper in volume three of the history of baseball.
? さがしているのは、どんなページですか? | What is on the page you're looking for? // おいもの絵 | Potatoes // 水曜日の話 | All about Wednesday
1>
37n はい。九つ。…あれ、みなさんだったんですね。 | Yes. Nine of them. ...So those were all of us.
2>
37l 「風が止まった。みんな、上を見た。」いい一行でした。 | "The wind stopped. We all looked up." A lovely line.
end
37n 三巻は、しおり先輩が教室へ持っていきました。いそげば、間に合います! | Shiori took volume three to her classroom. If you hurry, you'll catch her!

= 48 | classroom | 水曜日 | Wednesday
46n 監督。ちょうど、最後のページです。 | Skipper. I'm just at the last page.
46u/1 …この物語、水曜日でおわっています。 | ...This story ends on a Wednesday.
11l/9 見つけた! それ、うちの水曜日よ。 | There it is! That's our Wednesday.
46l どうりで。九人のおいもが、空を見上げる場面が好きでした。 | That explains it. I liked the part where nine potatoes look up at the sky.
11n おいもじゃないの。みんな、よく似ているでしょう? | They aren't potatoes. It's a very good likeness.
46n …伏線、ということにしましょう。 | ...Let's call it foreshadowing.
11l ありがとう、監督。今日のページに書いておくわね。「水曜日、帰る」って。 | Thank you, Skipper. I'll put it on today's page: "Wednesday came home."

= 49 | shrine | お地蔵さまの日記 | The Jizo's Diary
55l ようこそお参り。その小さな箱、お地蔵さまの日記帳なんです。 | Welcome to the shrine. That little box is the Jizo's diary.
55n 「思い出、四枚まで」。欲ばらないんですよ。 | "Memories. Four at most." It isn't greedy.
55n ここから動けないでしょう? だから、みなさんの一日を読ませてあげるんです。 | It can't leave this spot, you see. So we let it read about our days.
55n お返しは、だれも見ていないときに、足もとへ。 | Its thanks turn up at its feet, when nobody is looking.
? 監督さんも、入れてみますか? | Would you like to put some in, Skipper? // そっと入れる | Put them in gently // 読んで聞かせる | Read them out
1>
55l/12 …いま、笑いましたよ。たぶん。 | ...It smiled just now. I think.
2>
55l/9 「コロッケ」のところで、笑いました。ぜったい。 | It smiled at "croquette". I'm sure of it.
end
55n 今日の風も、いい風です。 | There's a good wind today, too.
