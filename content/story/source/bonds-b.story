@ bonds/b11_11 | 11111 | bond | ひざの順番待ち | Waiting for a Lap
bg clubroom
bgm 208
+ 11 L school.sit l
+ 31 R school.rest n
31n はるかせんぱい。ひざ。 | Haruka. Lap.
11l あらあら。主将会議が、あと三分あるのよ。 | Dear me. The captains' meeting lasts three more minutes.
31n …いち、に、さん。まった。 | ...One, two, three. I waited.
11u それは、三秒ね。 | That was three seconds.
31l せんぱいのひざ、いつも、だれか待ってるもん。ねねは、はやい番。 | Somebody's always waiting for your lap. I've got the early turn.
11l …じゃあ、このまま続けます。次の議題は、「ねねちゃんが寝ました」。 | ...Then we'll go on like this. Next item: "Nene has fallen asleep".

@ bonds/b11_13 | 11113 | bond | せんぱいの番 | Haruka's Turn
bg clubroom evening
bgm 206
+ 11 L school.sit s
+ 31 R school.sit n
N 部誌を開いたまま、はるかがほおづえをついている。もう十分、一行めが書けない。 | Haruka sits over the open diary. For ten minutes the first line hasn't come.
31n …せんぱい。ここ。 | ...Haruka. Here.
11u え? ねねちゃんの、ひざ? | Oh? Your lap?
31n いつも、借りてる。今日は、貸す。…ちっちゃいけど。 | I always borrow. Today I lend. ...It's only small.
11s …主将が、こんなところ、見られたらたいへんね。 | ...What if somebody sees the captain like this?
31r ねねが、まもる。守備範囲、いちばんだもん。 | I'll guard you. Nobody covers more ground than me.

@ bonds/b11_15 | 11115 | bond | 半歩 | Half a Step
bg school-ground evening
bgm 206
+ 11 L practice.glove n
+ 31 R practice.glove n
11n ねねちゃん。わたしね、三遊間が、いつも半歩、足りなかったの。 | You know, Nene, I was always half a step short in the hole.
31n …しってる。ずっと、うしろで見てたもん。 | ...I know. I watched from behind you.
11s 言わないでいてくれたのね。 | And you never said so.
31n いったら、せんぱい、夜に練習するもん。ひざ、つかれちゃう。 | You'd have practiced at night. And your lap would be tired.
31l だから、半歩、ねねがあげる。 | So I'll give you half a step of mine.
11l …今日の一行め、決まったわ。「半歩、もらった」。 | ...There's today's first line. "Was given half a step."

@ bonds/b11_21 | 11121 | bond | おそろいの茶色 | A Matching Brown
bg school-ground
bgm 43
+ 11 L practice.glove n
+ 02 R practice.glove l
02l はるか先輩に、飛びつきかた、教えますっ! まず、こわがりません! | I'll teach you to dive, Haruka! First of all, don't be scared!
11l 最初から、むずかしいのね。 | That's a hard one to begin with.
02n つぎに、「ずざーっ」って言います! 言うと、すべります! | Next you say "whoosh"! If you say it, you slide!
11r …ず、ずざーっ。 | ...Wh-whoosh.
02u すごいっ! はるか先輩のユニフォーム、はじめて、まっ茶色ですっ! | Wow! That's the first time your uniform's been brown all over!
11l ふふ。これで、わたしも、りっぱなおいもね。 | Hee hee. Now I'm a proper potato, too.

@ bonds/b11_31 | 11131 | bond | うしろの線 | The Line Behind Us
bg school-ground evening
bgm 206
+ 11 L practice.glove n
+ 39 R practice.glove n
39n 三塁は、静かなものよ。打球が来るまではね。 | Third base is quiet. Until the ball comes.
11l すみれに似てるのね。 | Just like you, Sumire.
39n …どういう意味かしら。 | ...And what does that mean?
11n 強い球ほど、顔色ひとつ変えずに、止めてくれるもの。 | The harder it comes, the calmer you stop it.
39l あなたが前を向いているから、私は、うしろの線だけ見ていればいいの。 | You look ahead. So all I need to watch is the line behind us.
11l じゃあ今日は、交代。すみれ、前を見て。いい景色よ? | Then let's swap today. You look ahead, Sumire. It's a lovely view.

@ bonds/b15_11 | 11511 | bond | おなじ手 | The Same Hand
bg dugout
bgm 206
+ 15 L match.rest n
+ 58 R match.rest s
15n …はな。 | ...Hana.
58u は、はいっ、すみません! …え、まだ、なにも? | Y-yes, sorry! ...Oh, you haven't said anything yet?
15n …手。 | ...Hand.
58s 手…あ。ふるえてます。登板のまえは、いつも、こうで…。 | My hand... oh. It's shaking. It always does before I pitch...
15n …おなじ。 | ...Same.
N れいが左手をさしだした。よく見ると、指先が、ほんのすこしだけ、ふるえている。 | Rei holds out her left hand. If you look closely, it trembles, too.

@ bonds/b15_13 | 11513 | bond | 氷の下 | Under the Ice
bg riverside
bgm 206
+ 15 L school.rest n
+ 58 R school.rest n
58n あの、れい先輩。ふるえてるのに、どうして、あんな静かな顔で投げられるんですか? | Um, Rei? If you're trembling, how can you look so calm out there?
15n …氷。 | ...Ice.
58n こおり…? | Ice...?
15n …下は、水。 | ...Water, below.
58u あ…! 動いてて、いいんですね。じゃあ、上だけ、凍らせて…こ、こうですか? | Oh...! So it's allowed to move! I'll just freeze the top, then... l-like this?
15l …ぷっ。 | ...Pfft.

@ bonds/b15_15 | 11515 | bond | ふわふわ同盟 | The Soft and Fluffy Society
bg school-ground evening
bgm 206
+ 15 L practice.glove n
+ 58 R practice.glove u
58u い、いまの、三振…わたしが、取ったんですか? | W-was that a strikeout? Did I do that?
15l …取った。 | ...Did.
58n れい先輩に教わった球です。あの…名前、つけても、いいですか? | It's the pitch you taught me. Um... may I give it a name?
15r …。 | ...
15n …「おまんじゅう」。 | ..."Steamed Bun".
58l はいっ! ふわふわで、よく落ちて…あれ? れい先輩の「冬花火」も、なんだか、ふわふわしてませんか? | Yes! It's so fluffy... Oh? Isn't your "Winter Firework" rather fluffy, too?

@ bonds/b15_21 | 11521 | bond | 目は、おやすみ | Let Your Eyes Rest
bg clubroom
bgm 208
+ 15 L school.rest n
+ 41 R school.rest l
41l れいせんぱい。はい、お手玉。見ないで、投げるの。 | Here, Rei. A beanbag. You throw it without looking.
15n …見ない? | ...Without?
41n うん。指が見てるから、目は、おやすみ。 | Yep. Your fingers are watching, so your eyes can rest.
face 15 z
N れいは目をとじた。三つ、四つ。赤いお手玉が、雪のように、しずかに回る。 | Rei shuts her eyes. Three, four. The red beanbags go around as softly as snow.
41u うわ。音が、しない。それで投げたら、打つひと、気づかないよ。 | Wow. There's no sound. Pitch like that and the batter won't even notice.
15l …ないしょ。 | ...Secret.

@ bonds/b15_31 | 11531 | bond | 一塁のあいさつ | Small Talk at First
bg school-ground
bgm 43
+ 15 L practice.glove n
+ 48 R practice.glove n
48n 一塁、立ってみる? 大きいミット、貸すよ。 | Want to try first? You can borrow my big mitt.
15n …近い。 | ...Close.
48l そうだね。ここだと、みんな、話しかけてくるから。相手の子もね。 | It is. Everybody talks to you here. Even the other team.
15u …なんて、言う。 | ...Say what?
48n 「いい当たりだったね」。それだけで、いいよ。 | "Nice hit." That's all you need.
15s …長い。 | ...Long.

@ bonds/b18_11 | 11811 | bond | 三段重ねの行方 | The Fate of Three Tiers
bg school-ground
bgm 43
+ 18 L practice.cheer l
+ 25 R practice.sit l
18l がっはっは! なみ! 今日の弁当は、どっちの番だ! | Ha ha ha! Nami! Whose turn is lunch today?
25n みやびの番だよ。…食べちゃった? | Yours. ...You ate it, didn't you?
18s …三段重ね、朝のうちに、ぜんぶ。 | ...All three tiers. Before school.
25l そうだと思って。おむすび、二十個。 | I thought so. Twenty rice balls.
18u 二十! なみ、おまえは海か! | Twenty! What are you, the sea?!
25n 半分は、打ったあとね。おなかが重いと、大きい波に乗れないから。 | Half of them are for afterward. You can't ride a big wave on a full stomach.

@ bonds/b18_13 | 11813 | bond | 引き潮の日 | Low Tide
bg beach
bgm 206
+ 18 L school.sit l
+ 25 R school.sit n
N 三試合、ヒットなし。みやびはいつもどおり笑い、おむすびを半分、残した。 | Three games without a hit. Miyabi laughs as always, and leaves half her rice balls.
18l がっはっは! たまには、小食も、いいもんだ! | Ha ha ha! Nothing wrong with a light lunch!
25n みやび。引き潮の日は、海だって、静かにしてるよ。 | Miyabi. Even the sea is quiet at low tide.
18s …そうか。じゃあ、ちょっとだけ、だまる。 | ...Is it? Then I'll shut up. Just for a bit.
25l うん。となりに、いるね。 | Mm. I'll be right here.
N 波の音だけの、一時間。先に鳴ったのは、みやびの腹だった。 | An hour of nothing but waves. The first to speak was Miyabi's stomach.

@ bonds/b18_15 | 11815 | bond | あのブイの、むこう | Past the Buoy
bg beach evening
bgm 206
+ 18 L match.bat l
+ 25 R school.rest l
18l なみ! あのブイより、飛んだぞ! おまえの言った「いい波」だ! | Nami! It went past that buoy! It was the good wave, just like you said!
25l 見てたよ。わたしは待ってただけ。打ったのは、みやび。 | I saw. I only waited. You did the hitting.
18n …あのな、なみ。あたしが一球、待てるようになったのは、だれのせいだと思ってる。 | ...Listen, Nami. Whose fault do you think it is that I can wait for a pitch?
25u …わたし? | ...Mine?
18l おまえだ、でっかいえび! がっはっは! | Yours, you great big shrimp! Ha ha ha!
25l ふふ。じゃあ明日のおむすびは、三十個だね。 | Hee hee. Thirty rice balls tomorrow, then.

@ bonds/b18_21 | 11821 | bond | 拝啓、四番さま | Dear Cleanup Hitter
bg clubroom
bgm 208
+ 18 L school.rest n
+ 54 R school.rest l
54l みやび先輩~。打席のこつ、お手紙にしてみました~。 | Miyabi, I've put some batting advice into a letter.
18n どれどれ。「一球め。時候のあいさつです。振りません」? | Let's see. "Pitch one: a remark about the weather. Do not swing."?
54n はい~。いきなり用件は、しつれいですから~。 | That's right. It's rude to come straight to the point.
18u じゃあ、あたしは毎回、あいさつぬきで、どなりこんでたのか! | You mean I've been barging in without saying hello?!
54l 二球めで、お元気ですか。三球めで、本文です~。 | Pitch two: how are you? And then, pitch three, the letter itself.
18l がっはっは! よし! 本文、「場外」! | Ha ha ha! Right! The letter says: "OUT OF THE PARK"!

@ bonds/b18_31 | 11831 | bond | 二塁が、せまい | Second Is a Tight Fit
bg school-ground
bgm 43
+ 18 L practice.glove l
+ 04 R practice.glove l
04l みやび先輩! 二塁はね、ちっちゃくなるの! ぎゅーって! | Miyabi! At second you have to get small! Squeeeeze!
18r ぎゅーっ! …どうだ、えび! | Squeeeeze! ...How's that, shrimp?
04n はみ出してる。ぜんぶ。 | You're sticking out. All of you.
18l がっはっは! じゃあ、どうすりゃいい! | Ha ha ha! Then what do I do?
04l そのまま立ってて! 走ってくるひと、みんな、遠まわりするもん! | Just stay there! Everybody'll have to run the long way around!
18u …それは、守備なのか? | ...Is that fielding?

@ bonds/b21_11 | 12111 | bond | 百個めの長所 | Good Point Number One Hundred
bg clubroom
bgm 208
+ 21 L school.sit l
+ 51 R school.rest l
51l つむぎ先輩のいいところ、九十九個、書けました。 | I've written down ninety-nine good things about you, Tsumugi.
21u まあ。そんなに、ありましたか。 | My. There were that many?
51n 「糸切りがじょうず」「ほつれを見つけると、うれしそう」…。 | "Bites thread neatly." "Looks happy when she finds a loose seam."...
21s …それは、いいところ、でしょうか。 | ...Is that a good thing?
51l はい。うれしそうな人の横は、みんな、あったかいので。 | Yes. It's warm for everybody next to somebody happy.
21l めいさん、袖、ほつれてます。…百個めに、まに合いますか? | Your cuff is coming loose, Mei. ...Am I in time for number one hundred?

@ bonds/b21_13 | 12113 | bond | 帽子の裏の鳩 | The Dove inside the Cap
bg school-ground evening
bgm 206
+ 21 L practice.rest l
+ 51 R practice.rest n
51u つむぎ先輩。わたしの帽子の裏に、鳩さんがいます。 | Tsumugi, there's a dove inside my cap.
21n けんかを止めに行くとき、めいさん、いつも、帽子をさわりますから。 | You always touch your cap before you go and stop a quarrel.
51s …気づいてたんですか。止めるの、ほんとは、すこし、こわいんです。 | ...You noticed. To tell the truth, it scares me a little.
21l 縫い目は、裏から見ると、よくわかるんです。人も、たぶん。 | You can tell most about a seam from the back. People, too, perhaps.
21n だからその子だけ、二重に縫ってあります。 | So that one is sewn on double.
51l …もう、こわくないです。二重なので。 | ...I'm not scared any more. It's double.

@ bonds/b21_15 | 12115 | bond | 裏の記録 | The Back of the Score Sheet
bg clubroom evening
bgm 206
+ 21 L practice.sit n
+ 51 R practice.sit l
51l つむぎ先輩。これ、今日の記録用紙の、裏です。 | Tsumugi. This is the back of today's score sheet.
21n 「織笠つむぎ。だれも見ていないカバー、七回」…。 | "Tsumugi Orikasa. Backed up seven plays that nobody saw"...
51n 表には、のらない数字です。でも、わたし、ずっとつけてました。 | It's a number that doesn't go on the front. But I've always kept it.
21u …ぜんぶの、試合を? | ...For every game?
51l はい。縫い目は裏を見ればわかるって、先輩が言ったので。 | Yes. You said the back tells you most.
21l …ほどけないように、玉どめ、しておきますね。 | ...I'll put a knot in it, so that it never comes undone.

@ bonds/b21_21 | 12121 | bond | 最後のいっこ | The Last Croquette
bg shopping-street evening
bgm 43
+ 21 L school.rest n
+ 13 R school.rest l
13l つむぎ先輩! チャンスの打席は、コロッケの、最後のいっこです! | Tsumugi! Batting with runners on is like the last croquette!
21n 最後の、いっこ。 | The last croquette.
13r えんりょしたら、なくなります! だれかが「どうぞ」って言うまえに、ぱくっ! | Hold back and it's gone! Before anybody says "after you": chomp!
21s わたし、いつも、その「どうぞ」を言うほうで…。 | But I'm always the one who says "after you"...
13l そうだと思って、練習用に、いっこだけ買ってきました! | I thought so! So I bought just one, for practice!
21r …い、いただきますっ。 | ...C-chomp!

@ bonds/b21_31 | 12131 | bond | 芝生の仮どめ | Pinning Down the Lawn
bg school-ground-summer
bgm 43
+ 21 L practice.glove n
+ 33 R practice.glove l
33l 外野はね、ひろーい、お部屋なんです! まず、かざりつけ! | The outfield is a great big room! First we decorate!
21n かざりつけ、ですか。 | Decorate?
33n お花のところは、ふまない。クローバーのところまで走ったら、うしろは壁! | Don't step on the daisies. And behind the clover, there's the wall!
21l ああ。縫うまえに、しるしをつけるのと、おなじですね。しつけ糸です。 | Ah. Like marking the cloth before you sew. We call that disciplining it.
33u しつけ!? この芝生さん、しかられるんですか!? | Discipline?! What did the poor lawn do?!
21l ふふ。いいえ。やさしく、仮どめするだけですよ。 | Hee hee. Nothing. We only pin it down, very gently.

@ bonds/b45_11 | 14511 | bond | 九回のぶんの、おしゃべり | Talk for the Ninth
bg dugout
bgm 43
+ 45 L match.sit l
+ 41 R match.rest n
45l でね、たまき、最後の字幕に、犬の名前があってさ。しかも、二匹。 | And then, Tamaki, the credits had the dog's name in them. Two dogs, in fact.
41n つつじせんぱい、ベンチで、ずーっと、しゃべってるね。 | You never stop talking on the bench, do you?
45n まだ三回だもん。九回のぶんを、先にしゃべっておくの。 | It's only the third. I'm using up the words for the ninth.
41l じゃあ、ことばのお手玉だ。いっぱい投げて、九回に、ぜんぶキャッチ。 | So it's juggling with words! You throw them all up, and catch them in the ninth.
45u …それ、いいね。字幕に入れとく。「お手玉指導・玉造たまき」。 | ...I like that. It goes into the credits. "Juggling coach: Tamaki Tamatsukuri".
41l わーい。いちばん、さいごまで、見てね。 | Yay. Stay till the very end, okay?

@ bonds/b45_13 | 14513 | bond | 八回のお手玉 | A Beanbag in the Eighth
bg dugout evening
bgm 206
+ 45 L match.rest n
+ 41 R match.rest n
N 八回裏。つつじの口数が、急にへった。たまきが、だまって、お手玉をひとつ渡す。 | Bottom of the eighth. Tsutsuji has gone quiet. Tamaki hands her a beanbag.
45n …なに、これ。 | ...What's this?
41n ことばの、かわり。なくなったら、これ、にぎってて。 | It's instead of words. When they're gone, hold on to this.
45u …あったかい。 | ...It's warm.
41l ずっと、にぎってたから。一回から。 | I've been holding it. Since the first.
45r …行ってくる。アウト三つぶん、待ってて。 | ...I'm going in. Wait for me. Three outs.

@ bonds/b45_15 | 14515 | bond | 九つめの球 | The Ninth Ball
bg stadium night
bgm 206
+ 45 L match.glove r
45r …。 | ...
N 九回、二死。つつじはポケットの中を一度だけにぎり、そして投げた。空振り。 | Two out in the ninth. A squeeze at something in her pocket. A swing and a miss.
+ 41 R school.cheer l
41l つつじせんぱい、おかえり! もう、しゃべっていいよ! | Welcome back, Tsutsuji! You can talk now!
45l はーっ! 聞いて! 最後の球ね、お手玉の九つめだと思って投げたの! | PHEW! Listen! I threw that last one as if it were the ninth beanbag!
41u 九つめ!? わたしも、まだ、七つなのに! | The ninth?! I can only do seven!
45l じゃあ、残りの二つは、いっしょにやろう。字幕、まだ終わってないよ? | Then we'll do the other two together. The credits are still rolling.

@ bonds/b45_21 | 14521 | bond | 三回で、九回の目 | Ninth-Inning Eyes in the Third
bg school-ground
bgm 43
+ 45 L practice.glove l
+ 22 R practice.cheer r
22r つつじ先輩! 抑えって、一球めから、全力ですかっ! | Tsutsuji! Do closers go all out from pitch one?
45n そうだよ。二球めがある保証、ないからね。 | Yep. Nobody promises you a pitch two.
22u あたしと、いっしょです! | Just like me!
45l あかりは、いつでも火がつくよね。私は、九回まで待たないと、つかないの。どうやるの? | But you can catch fire any time. I have to wait for the ninth. How do you do it?
22l 返事です! 呼ばれたら、全力で! それで、もう、ついてます! | By answering! When they call you, answer at full power, and it's lit!
45r …はいっ! …あ。ついた。まだ三回なのに。 | ...YES! ...Oh. It's lit. And it's only the third.

@ bonds/b45_31 | 14531 | bond | 三塁の予告編 | Trailers at Third
bg school-ground evening
bgm 206
+ 45 L practice.glove l
+ 39 R practice.glove n
45l すみれって、三塁で、なに考えてるの? ひまじゃない? | What do you think about at third, Sumire? Isn't it boring?
39n 次の一球の、その次のことを。 | About the pitch after the next one.
45u それ、予告編だけで、結末を当てるやつだ! | You're one of those who guess the ending from the trailer!
39l 当たらないわ。当たらないから、備えておくの。 | I never guess right. That is why I prepare.
45n …なるほどね。私、結末しか、見てなかったかも。 | ...I see. Maybe I've only ever watched endings.
39n ではまず、おしゃべりを休んでみて。打球の音が、よく聞こえるわよ。 | Then begin by resting your tongue. You can hear the bat much better.

@ bonds/b55_11 | 15511 | bond | 一礼の欄 | A Column for Bows
bg shrine
bgm 206
+ 55 L school.rest n
+ 37 R school.rest u
37u みこと先輩。蔵にあったこれ…村祭りの、奉納試合の記録です。昭和の。 | Mikoto, this was in your storehouse... The score of an old festival game.
55n ええ。祖母が虫干しのたびに、一頁ずつ、読んでくれました。 | Yes. My grandmother read me one page each time we aired it.
37n 四番、神楽岡。四打席、四三振。 | Batting fourth, Kaguraoka. Four at-bats, four strikeouts.
55l 曾祖母です。それでも毎打席、一礼したそうですよ。 | My great-grandmother. They say she bowed every time all the same.
37s …記録には、一礼の欄が、ありません。 | ...There's no column for bows.
55l では、るりさん。つくっていただけますか。 | Then would you make one, Ruri?

@ bonds/b55_13 | 15513 | bond | 返ってきた礼 | A Bow Returned
bg clubroom evening
bgm 208
+ 55 L practice.sit n
+ 37 R school.sit n
37n 今日の欄です。神楽岡、一礼、四。相手投手が返した礼、一。 | Today's column. Kaguraoka: four bows. Returned by the pitcher: one.
55u まあ。返してくださったのですか。いつ? | Oh! Somebody bowed back? When?
37n 七回です。帽子が、三センチほど、下がりました。 | In the seventh. Her cap went down by about three centimeters.
55s …打つことで頭がいっぱいで、気づきませんでした。もったいないことを。 | ...I was thinking of nothing but the hit. What a thing to miss.
37l 書いたので、だいじょうぶです。もう、消えません。 | I wrote it down, so it's safe. It can't be lost now.
55l …ええ。次は、もうすこし、ゆっくり頭を上げますね。 | ...Yes. Next time I shall raise my head more slowly.

@ bonds/b55_15 | 15515 | bond | 続きの頁 | The Next Page
bg stadium-summer evening
bgm 206
+ 55 L match.bat n
+ 37 R school.rest l
thing books
N 祭りの日の球場。るりのひざの上に、蔵にあった、あの古いスコアブック。 | Festival day at the ball park. On Ruri's lap lies the old scorebook.
55u るりさん、そちらに書くのですか。 | You are writing in that one, Ruri?
37n 続きの頁が、白いまま、ずっと待っていました。 | The next page has been waiting, blank, all this time.
55r …では、四打席、いただきます。曾祖母のぶんも。 | ...Then I shall take my four at-bats. Hers, too.
37l 四番、神楽岡。四打席、二安打。一礼、四。…歴史です。 | Batting fourth, Kaguraoka. Four at-bats, two hits. Four bows. ...That's history.
55l ふふ。残りの二本は、来年の頁に。 | Hee hee. The other two are for next year's page.

@ bonds/b55_21 | 15521 | bond | 鈴まで、三センチ | Three Centimeters to the Bell
bg shrine
bgm 43
+ 55 L school.rest l
+ 49 R school.cheer l
49l みこと先輩! 鳥居って、跳んだら、さわってもいいですか! | Mikoto! If I can jump that high, may I touch the gate?
55l いけません。…ですが、鈴のひもなら、どうぞ。 | You may not. ...The bell rope, however, you may.
49r せーの…ぴょんっ! …あと、三センチ! | Ready... hop! ...Three centimeters short!
55n 跳ぶまえから、息が上がっていますよ。まず一礼。それから、すっと。 | You are out of breath before you jump. First bow. Then simply rise.
49u …ぴょんっ。…鳴った!! | ...Hop. ...It rang!
55l きれいな音。…わたしにも、その「せーの」を、教えてくださいな。 | What a lovely sound. ...Now, would you teach me that "ready..." of yours?

@ bonds/b55_31 | 15531 | bond | 九十九歩の道 | Ninety-Nine Steps
bg shrine
bgm 206
+ 55 L school.rest n
+ 59 R school.rest n
59n みこと先輩。ここの石段、九十九段。 | Mikoto. These stairs have ninety-nine steps.
55l ええ。毎朝、下から掃いております。 | Yes. I sweep them every morning, from the bottom.
59n 本塁から、レフトのわたしの場所まで、九十九歩。おなじ。 | From home plate to my place in left it's ninety-nine steps. The same.
55u まあ。かぞえたことが、ありませんでした。 | My. I never counted.
59l だから先輩は、もう、レフトへの道を知ってる。 | So you already know the way to left field.
55l …では、掃くように、まいりましょう。一段ずつ。 | ...Then let us go as we sweep. One step at a time.
