@ training/t1_start | 300101 | training | はじめての物語練習 | The First Story Training
bg clubroom-spring
bgm 205
+ 11 L practice.rest l
11l 監督、これ。部誌の古いページで作ったの。 | Skipper, look. I made these from old pages of the diary.
thing journey-2-card
N 机の上に、手描きのカードがならんでいる。じゃがいもが、いろいろな練習をしている。 | Hand-drawn cards lie on the table. On each of them a potato is practicing something.
11n 練習は、一日に一回。同じ属性のカードなら、まとめて出せるの。 | We practice once a day. Cards of one element can be played together.
+ 10 R practice.rest n
10n 結論から申しますと、三枚を同時に出した場合の効果は、一枚ずつの… | To begin with the conclusion: of three cards played at once...
11l 三枚とも、効くのね。 | All three count.
10u …はい。三枚ともです。あの、理由が、まだ… | ...Yes. All three. Um, the reasons are still...
11n それから、手伝いに来る子がいるわ。仲よくなると、特別な練習になるの。 | And girls drop by to help. Once you're close, it turns into a special practice.
10n その条件ですが、親しさの値が… | As to the conditions: once the friendship reaches...
? つまり楽しいほど強くなる | So it pays to have fun // つまり仲よしほど強くなる | So it pays to be friends
1>
10l …はい。四十秒の説明が、四秒に。 | ...Yes. That was forty seconds, in four.
2>
10u はい。…わたしには、そこがいちばんの難問です。 | Yes. ...For me that is the hardest part.
end
11l じゃあ、十日だけ。最後に、紅白戦をしましょう。 | Ten days, then. And at the end we play each other.

@ training/t1_1 | 300111 | training | はじめの十日間 | The First Ten Days
bg school-ground-spring
bgm 202
+ 10 L practice.folded n
+ 11 R practice.bat l
10n はるか先輩、今日の素振りは二百八本です。昨日との差は、プラス… | Haruka, that makes two hundred and eight swings. Compared with yesterday, plus...
body 11 practice.rest
11l 手のひらを見れば、わかるわ。 | I can tell by my hands.
N はるかが手のひらを見せる。ともは、その豆の数も、ノートに書いた。 | Haruka shows her palms. Tomo counts the blisters and writes that down, too.
body 10 practice.bow
10n …数字は、いいですね。あとから見ても、痛くありません。 | ...Numbers are nice. They don't hurt when you look at them later.
11n あら。わたしは、痛かったことも書いておくわよ。 | Oh, I write down what hurt, too.
11l あとで読むと、だいたい笑い話だから。 | When you read it later, it's mostly funny.
reward

@ training/t1_won | 300122 | training | 紅白戦のあとで | After Red and White
bg school-ground-spring
fx wind
bgm 206
shot 11 bat-hit r
se 326
wait 1.2
+ 11 L match.glove l
+ 10 R match.glove n
11l 白組の勝ち。監督の組です。 | White wins. That's the Skipper's side.
10n 勝因を申し上げます。第一に… | The reasons for this victory are as follows. Firstly...
fx calm
N 四時の凪。風がやんだ。旗が、みんなで、ともを待っている。 | The four o'clock calm. The wind drops. Even the flags are waiting for Tomo.
hop 10
10u …第一に、練習したからです。 | ...Firstly, we practiced.
11l 最後まで言えたわね。 | You got to the end.
10l …二つめが、あったのですが。 | ...There was a second point.

@ training/t2_start | 300201 | training | 梅雨の試験 | Exams in the Rain
bg corridor-cloudy 2
fx rainy
bgm 203
N 雨。掲示板を見てきた子たちが、そろって静まりかえっている。 | Rain. Everybody who has read the bulletin board has gone very quiet.
o02r 赤点は出場停止。野球の規則にも、たしか「アウト」がありましたな。 | Whoever fails may not play. I believe baseball has a rule called "out", too.
+ 06 L school.rest s
06s …あたしの夏、終わった。 | ...There goes my summer.
+ 53 R school.folded n
53n 終わっていません。試験まで二十八日。一日に単語が九つ、素振りが百。間に合います。 | It has not. Nine words and a hundred swings a day. We shall be in time.
hop 06
06u 九つ! 打順とおんなじだ! | Nine! That's a BATTING ORDER!
53n …では、打順で覚えてください。 | ...Then learn them as a batting order.
body 06 school.cheer
06r 一番、センター、「アンビシャス」ッ! | Leading off! In center field! "AMBITIOUS"!
N 廊下じゅうの窓がふるえた。柏葉先生が、そっと耳から指を抜く。 | Every window in the corridor shakes. Mr Kashiwaba takes his fingers out of his ears.
o02n …発音は、よろしい。 | ...The pronunciation is good.

@ training/t2_1 | 300211 | training | 雨音と単語帳 | Rain and Word Lists
bg gym
fx rainy
bgm 203
loop 374
+ 06 L track.cheer r
+ 14 R track.rest n
06r 単語、一本ッ! 素振り、一本ッ! | One word! One SWING! One word! One SWING!
14n …なつめ先輩。その単語、職員室まで届いております。 | ...Natsume. I believe they can hear your words in the teachers' lounge.
body 06 track.rest
06n すず、おまえ、テスト勉強いつしてんだ? いっつも満点だろ。 | Suzu, when do YOU study? You get full marks every time.
body 14 track.folded
14n 勉強など。…授業を、聞いているだけです。 | Study? ...I merely listen in class.
thing cards-ring
N すずのバットケースから、付せんだらけの単語帳が、ばさりと落ちた。 | Out of Suzu's bat case falls a word list, thick with colored notes.
06u … | ...
hop 14
14u …それは、雨が漏りますので。詰めものです。 | ...The roof leaks. That is padding.
hop 06
06l よし! あたしも詰めるぞッ! | RIGHT! I need some padding, too!
reward

@ training/t2_won1 | 300231 | training | 雨の握手 | A Wet Handshake
bg school-ground-cloudy-summer
fx rain
bgm 206
shot 06 bat-hit y
se 326
wait 1.2
+ o05 R match.wave l
+ 06 L match.rest l
o05l 負けたあ! いい試合だった。はい、握手。 | We lost! What a good game. Here, shake.
06l おうッ! 今日の声、海まで届いたか!? | Yeah! Could they hear me down at the SEA?
o05n 届いたよ。船が一そう、汽笛で返事してた。 | They could. One ship answered with its horn.
N 握手は、雨でよくすべった。だから、三回やりなおした。 | The handshake slips in the rain. So they do it three times.

@ training/t2_lost1 | 300241 | training | 次の予習 | Reading Ahead
bg school-ground-cloudy-summer
fx rain
bgm 204
+ o05 R match.glove l
+ 06 L match.rest s
06s くーっ! 最後のカーブ、見えてたのにッ! | ARGH! I SAW that last curve!
o05n 見えてたね。…あれ、引き潮の前は、少し低く入るよ。 | You did. ...Before the tide turns it comes in a little lower, you know.
06u …それ、言っていいのか? | ...Should you be TELLING me that?
o05l うん。次も、いい勝負がしたいから。はい、握手。 | Sure. I want the next one to be good, too. Here, shake.
N なつめは単語帳を出して、書いた。「引き潮。意味、低い」。 | Natsume takes out her word list and writes: "Ebb. Meaning: low."

@ training/t2_open2 | 300202 | training | 歩幅は自由 | Any Stride You Like
bg corridor-cloudy
fx rainy
bgm 203
N 貼り紙がふえた。「廊下を走らない」。その下に、だれかの小さな字。「歩幅は自由」。 | A new notice: "No running." Below it, very small: "Any stride you like."
+ 53 L school.folded n
53n 体育館は、金曜まで卓球部です。使えるのは、この廊下だけです。 | The table tennis club has the gym until Friday. This corridor is all we have.
+ 06 R school.cheer l
06l 十分だ! 長いし、声がひびくッ! | That's PLENTY! It's long, and it ECHOES!
N 「ひびくッ」が、三階まで行って、帰ってきた。 | The "ECHOES" goes up to the third floor and comes back.
53n …往復、二秒八。では、早歩きから始めましょう。 | ...Two point eight seconds, there and back. Let us begin with brisk walking.

@ training/t2_2 | 300212 | training | 廊下を走らない | No Running in the Corridor
bg corridor-cloudy
fx rainy
bgm 203
+ 27 L school.rest r run
27r 歩いてます! これ、歩いてます! | I'm walking! This is walking!
+ 53 R school.folded n
53n 廊下の端から端まで、五秒二。歩いた人の、学校記録です。 | End to end in five point two seconds. A school record, for walking.
body 27 school.cheer
hop 27
27l やった! | Yes!
o02r 風祭野くん。 | Miss Kazamatsurino.
hop 27
27u はいっ、牽制! | Yikes, a pick-off!
N はやては、くるりと回って教室の敷居に手をついた。 | Hayate spins around and slaps the classroom door.
o02u …今のは? | ...And what was that?
53n セーフです、先生。戻るのが早ければ、アウトになりません。 | Safe, sir. Nobody is out who gets back in time.
o02n ほう。(手帳に書く)今月の規則は、それにしましょう。 | Indeed. (takes out his notebook) That shall be my rule for this month.
reward

@ training/t2_won2 | 300232 | training | 雲の上 | Above the Clouds
bg school-ground-cloudy-summer
fx rain
bgm 206
shot 27 slide r
wait 1.2
+ o07 R match.rest n
+ 27 L match.rest l
o07n 今日は、星が見えないね。 | No stars today.
27l わたし、見えました! 三つめの盗塁で、目の前がチカチカって! | I saw some! On my third steal, right in front of my eyes!
o07l それはね、頭から行きすぎ。 | That's from going in head first.
N ほのかは空を見上げた。雨が、口に入った。 | Honoka looks up. It rains into her mouth.
o07l …うん。負けた日でも、雲の上は晴れてる。 | ...Yes. Above the clouds it's clear, even on days when you lose.

@ training/t2_lost2 | 300242 | training | 予定にない星 | Not on the Schedule
bg school-ground-cloudy-summer
fx rain
bgm 204
+ o07 R match.bat l
+ 53 L match.folded s
53s 本日の予定に、場外ホームランは、ありませんでした。 | There was no ball over the fence on today's schedule.
o07l ごめんね。わたしも、知らなかったんだ。 | Sorry. I didn't know about it, either.
53n …次からは、事前にお知らせください。 | ...Next time, kindly let us know beforehand.
o07l それは、言わない。 | I never do.
N ときは予定表に、小さな空欄をつくった。見出しは「星」。 | Toki draws a small empty box into her schedule. She labels it "stars".

@ training/t2_open3 | 300203 | training | 一夜漬け、一日目 | Cramming, Night One
bg clubroom-summer evening
fx rainy
bgm 205
+ 06 L school.cheer r
06r 決めた。今夜は、一夜漬けだッ! | It's settled. TONIGHT I CRAM!
+ 53 R school.folded n
53n 試験まで、あと六日あります。 | The exams are six days away.
06l じゃあ、六夜漬けだ! | Then I'll cram for SIX nights!
53n …それは、勉強と言います。 | ...That is called studying.
body 06 school.rest
06u …あたし、勉強してんのか? | ...I'm STUDYING?
N なつめは、自分の手を見た。鉛筆をにぎっていた。 | Natsume looks at her hand. There's a pencil in it.

@ training/t2_3 | 300213 | training | 一夜漬け、二日目 | Cramming, Night Two
bg clubroom-summer night
bgm 205
N 部室の灯りが、まだついている。 | The lights in the clubroom are still on.
+ 14 R school.sit n
14n ここの公式は、外野の中継と同じです。いちばん近い人に、渡すだけ。 | It's like a relay from the outfield. You hand it to whoever is nearest.
+ 06 L school.sit s
06s …数学が…はじめて…あたしに、ボールをくれた… | ...For the first time... math has... thrown ME the ball...
+ 27 C school.rest z
N はやては、立ったまま寝ている。片足は、いつでも出られる形だ。 | Hayate is asleep on her feet. One foot is ready to go.
? そろそろ帰ろう | Time to go home // あと一問だけ | Just one more
1>
14l 賛成です。眠るのも、練習でございます。 | I agree. Sleep is practice, too.
2>
06r おうッ! …しーっ。…おう。 | YEAH! ...Shh. ...Yeah.
end
N 帰り道、三人は傘を一本のバットのように、順番に持った。 | On the way home the three take turns with one umbrella, as if it were a bat.
reward

@ training/t2_won3 | 300233 | training | 点数の話 | A Question of Marks
bg school-ground-cloudy-summer
fx rain
bgm 206
+ o08 R match.rest s
+ 14 L match.rest n
o08s 負けてない! 試験の点なら、わたしが勝つ! | I did NOT lose! I'll beat you at the exams!
14n つばささんは、いつも何点くらいでいらっしゃいますか。 | May I ask what marks you usually get?
o08r 八十八! | Eighty-eight!
14l まあ、ご立派です。…雨ですので、私はこれで。 | How splendid. ...It is raining, so if you will excuse me.
N いつも満点の人は、やさしい。話題も、そっと変える。 | People with full marks can be very kind. They even change the subject.
o08u え、待って! そっちは何点!? ねえ!? | Wait! What do YOU get?! Hey!

@ training/t2_lost3 | 300243 | training | 三塁で止まらない | No Stopping at Third
bg school-ground-cloudy-summer
fx rain
bgm 204
+ o08 R match.cheer l
+ 27 L match.rest s
o08l 勝ったーっ! 三塁で、止まらなかったもんね! | I WON! And I didn't stop at third!
27s 止まってたら、アウトでした…。いい足です…。 | You'd have been out if you had... What great legs...
o08b …え。ほめるの? 負けたのに? | ...Huh? You're praising me? You LOST.
27l だって、速かったです! 次は、わたしも送球といっしょに走ります! | But you were fast! Next time I'll run in together with my throw!
o08r それ、反則! …たぶん! | That's against the rules! ...I think!

@ training/t2_open4 | 300204 | training | 大きすぎるリード | Too Big a Lead
bg classroom-summer
fx rainy
bgm 203
N 試験は、あと一日。鉛筆が一本転がると、全員がふり向く。 | One more day of exams. When a pencil rolls off a desk, the whole class turns around.
+ 27 L school.sit s
27s 動かないのって、こんなに疲れるんですね…。 | I never knew that sitting still was such hard work...
+ 14 R school.rest n
14n はやてさん。リードが大きすぎます。お席から。 | Hayate, your lead is too big. From your chair.
27u あっ。…戻ります! | Oh! ...Going back!
14l …消しゴムを、お貸ししましょうか。たまたま、二つありますので。 | ...Shall I lend you an eraser? I happen to have two.
N 片方には、小さな字で「はやてさん」と書いてある。たまたま。 | One of them has "Hayate" written on it, very small. It happens.

@ training/t2_4 | 300214 | training | 最後の一問 | The Last Question
bg classroom-summer
bgm 203
N 試験の最終日。鉛筆の音だけがする。 | The last day of the exams. There is no sound but pencils.
+ 53 C school.sit n
53n (残り二分。見直し、一分四十秒。余り、二十秒) | (Two minutes left. Checking takes one minute forty. Twenty seconds to spare.)
53u (…余ってしまった) | (...To spare.)
N ときは、窓を見た。雨がやんでいる。グラウンドの水たまりに、空が落ちている。 | The rain has stopped. The sky lies in the puddles on the field.
53l (…二十秒で、きれいなものが、見られるんですね) | (...So this is what one can see in twenty seconds.)
N チャイム。となりの教室から、窓がふるえる声がした。 | The bell. From the next classroom comes a voice that makes the windows shake.
X なつめ/Natsume: 全部、書いたぞーッ! | I WROTE SOMETHING EVERYWHERE!
reward

@ training/t2_won4 | 300234 | training | はからない握手 | A Handshake Nobody Timed
bg school-ground-summer
bgm 206
+ o05 R match.wave l
+ 53 L match.folded n
o05l 負けちゃった! はい、握手。この前より、長めに。 | You got us! Here, shake. Longer than last time.
53n 何秒でしょうか。 | How many seconds?
o05l 次に会う日まで、もつくらい。 | Enough to last until we meet again.
N ときは懐中時計を出しかけて、しまった。 | Toki reaches for her watch. Then she leaves it where it is.
53l …では、はからずにおきます。 | ...In that case I shall not time it.

@ training/t2_lost4 | 300244 | training | 園芸の手 | A Gardener's Hands
bg school-ground-summer
bgm 204
+ o05 R match.wave l
+ 14 L match.rest n
14n 完敗でございます。…手のひら、どうなさいました? | We were quite beaten. ...What happened to your palm?
body o05 match.rest
o05n これ? 夜中にこっそり、投げこみ。…あ、言っちゃった。 | This? I pitch at night, in secret. ...Oh. Now I've said it.
14n 「園芸です」と、おっしゃればよろしいのに。 | You should say that it's from gardening.
o05u 園芸? …あっ。 | Gardening? ...Oh!
N 二人は握手をした。まめがいくつあったかは、どちらも言わなかった。 | They shake hands. Neither says how many blisters she has counted.

@ training/t2_open5 | 300205 | training | 声の出し方 | How to Shout
bg corridor-summer
bgm 203
N 雨が上がった。なのに、廊下が静かすぎる。答案は、明日返る。 | The rain is over, and it's much too quiet. The papers come back tomorrow.
+ 06 L school.rest s
o02n 穂積野くん。声が、聞こえませんな。 | Miss Hozumino. I can't hear you.
06s …出し方、忘れました。 | ...I forgot how it goes.
o02n ふむ。野球では、打ったあと、どうするのですか。 | Hm. In baseball, what does one do after hitting the ball?
06n …走ります。 | ...You run.
N 柏葉先生は「廊下を走らない」の貼り紙を見た。それから、くるりと背を向けた。 | He looks at the notice "No running in the corridor". Then he turns his back.
o02n …私は、いま、窓の外を見ております。 | ...I am now looking out of the window.
06l …うおおおおッ! | ...RAAAAAAH!

@ training/t2_5 | 300215 | training | 答案が返る日 | The Papers Come Back
bg school-gate-summer
bgm 206
+ 06 L school.rest r
+ 14 R school.rest n
body 06 school.bow
06r …見てくれ。あたしは、見られない。 | ...You look. I can't.
14n 英語、六十一点。…赤点は、三十点です。 | English: sixty-one. ...You needed thirty.
body 06 school.rest
hop 06
06u ろくじゅう… | Sixty...
N なつめは、しばらく何も言わなかった。門の外で、犬が心配そうに鳴いた。 | For a while Natsume says nothing at all. Outside the gate a dog whines, worried.
body 06 school.cheer
zoom 1.25 L 0.3
shake
06l …やったぞおおおッ!! | ...I DID IIIIIT!!
zoom 1 C 0.6
14l おめでとうございます。…あの、私、九十九点で。 | Congratulations. ...I have, um, ninety-nine.
hop 06
body 06 school.rest
06u どうした!? どこで落とした!? | What HAPPENED?! Where did you lose it?!
14l 一問だけ、窓の外を見ておりました。…雨が、やみましたので。 | For one question I was looking out of the window. ...It had stopped raining.
reward

@ training/t2_last | 300221 | training | 霧峰のバス | The Bus from Kirimine
bg dugout
bgm 203
N 試合は一時から。霧峰のバスは、十二時に着くはずだ。 | The match begins at one. The bus from Kirimine is due at twelve.
+ 53 L match.folded n
53n 十一時四十分です。お迎えの準備を始めましょう。 | It is eleven forty. Let us get ready to welcome them.
+ o06 R match.rest n
o06n …お茶、いれておいた。 | ...I've made the tea.
53u …いつから、そこに。 | ...How long have you been there?
o06n 来る前から。 | Since before I came.
+ 06 C match.cheer l run
06l よーし! 今日は、追いつくぞッ! | All RIGHT! Today we catch UP with you!
o06l …待ってる。少し、先で。 | ...I'll be waiting. A little way ahead.

@ training/t2_won | 300222 | training | 霧より先に、雨より先に | Before the Mist
bg school-ground-summer
bgm 206
shot 27 run-third r
wait 1.2
+ o06 R match.glove n
o06n …負けた。雨の日の練習が、見えた。 | ...We lost. I could see that you practiced in the rain.
+ 27 L match.rest l
27l 廊下です! 歩いてました! | In the corridor! Walking!
N ゆきのは、うなずいた。そして、もう、いなかった。 | Yukino nods. And then she is gone.
- o06
27u …速っ。いつ歩いたんだろ。 | ...Wow. When did she walk?

@ training/t2_lost | 300223 | training | 追試 | A Second Try
bg school-ground-summer evening
bgm 204
+ o06 R match.glove n
o06n …打つ前に、そこにいた。それだけ。 | ...I was there before you hit it. That's all.
+ 53 L match.folded n
53n 0.4秒、遅れました。 | We were four tenths of a second late.
53n 追試の日程を組みます。人生にも、あるはずです。 | I shall schedule a second try. Life must have those, too.
o06l …来る。知ってる。 | ...You will come. I know.

@ training/t3_start | 300301 | training | なぎ荘の合宿 | Camp at Nagi Inn
bg station-summer
bgm 202
N 海まで三分。消灯は九時。合宿のしおりには、そう書いてある。 | Three minutes to the sea. Lights out at nine. So says the camp booklet.
+ 04 L summer.rest l
hop 04
04l 監督、ちさの荷物、軽いでしょ? ほら、片手! | Skipper, isn't my bag light? See, one hand!
+ 25 R summer.rest l
N なみが、両手に荷物を六つ持って立っている。いちばん上のに「ちさ」と書いてある。 | Nami is holding six bags. The one on top says "Chisa".
25l 持ちやすいところにあったからねえ。 | It was so easy to reach.
04l ね? 軽いの。 | You see? Light.
+ 44 C summer.cheer l run
44l がっしゅくー、がっしゅくー、うーみーのーあーさー! | CAMP-ing, CAMP-ing, MOR-ning by the SEA!
bg camp-inn
fx camp_arrival
N 宿のおばさんが、窓から言った。「消灯は九時だよ」。まだ、昼の一時である。 | "Lights out at nine," says the landlady. It's one in the afternoon.

@ training/t3_1 | 300311 | training | 荷物は一人一つ | One Bag Each
bg camp-inn
bgm 205
N 「荷物は一人一つ」。はるかの字で、そう決まっている。 | "One bag each." Haruka has put it in writing.
+ 25 L summer.sit l
25l 一つだよ。おにぎりの袋。 | Just one. It's rice balls.
+ 05 R summer.sit z
N あんの荷物は、まくらが一つ。中に、バットが入っている。 | Ann has brought one pillow. There's a bat in it.
25n …固くないかい? | ...Isn't that hard?
05n …ん。…夢で、打てる。 | ...Mm. ...I can hit in my dreams.
+ 44 C summer.cheer l
hop 44
44l うたはね、アンコールまで入れてきた! | I've packed everything up to the ENCORE!
N 袋から、笛と、太鼓と、なぜか宿のおばさんの写真が出てきた。うちわだ。 | Out come a whistle, a drum and a picture of the landlady. It's a fan.
reward

@ training/t3_won1 | 300331 | training | 寝たまま、先に | Asleep, and Still First
bg match-ground-harbour-summer
bgm 206
shot 05 catch-stretch n
se 329
wait 1.2
+ o06 R match.glove n
+ 05 L match.glove z
o06n …負けた。そっちの一塁手、寝てた。 | ...We lost. Your first baseman was asleep.
05n …ん。…捕ったよ。 | ...Mm. ...I caught it.
o06u …寝たまま、先にいた。 | ...Asleep, and still there first.
face o06 z
N ゆきのは、あんのとなりに座って、目を閉じてみた。 | Yukino sits down beside Ann and tries closing her eyes.
o06l …波の音。…これは、いい。 | ...Waves. ...I like this.

@ training/t3_lost1 | 300341 | training | もう拍手した | We Clapped Already
bg match-ground-harbour-summer
bgm 204
+ 44 L match.cheer s
44s 負けたー! でも、いい試合だったから、拍手! せーの… | We lost! But it was a good game, so let's clap! One, two...
N ふり向くと、霧峰の九人は、もう道具を片づけ終わっている。 | When they turn around, Kirimine's nine have packed their gear already.
+ o06 R match.rest n
o06n …拍手は、した。 | ...We clapped.
body 44 match.rest
44u えっ、いつ!? | What? WHEN?
o06l …応援歌の、二番と三番のあいだ。 | ...Between the second verse of your song and the third.

@ training/t3_open2 | 300302 | training | 消灯は九時 | Lights Out at Nine
bg inn-room night
bgm 206
N 八時五十九分。宿のおばさんが、戸口に立っている。 | Eight fifty-nine. The landlady stands at the door.
+ 04 L summer.sit l
04l ねえねえ、だれが好き? …打順の話だよ? | Tell me, who do you like best? ...In the batting order, I mean?
+ 44 R summer.sit l
44l うたはね、一番から九番まで歌うと、ちょうど一曲! | If I sing it from one to nine, it makes a whole song!
X 宿のおばさん/Landlady: 消灯。 | Lights out.
N まっくらになった。あんだけは、七時から寝ている。 | It goes dark. Only Ann has been asleep since seven.
X あん/Ann: …ん。…四時に、起こすね。 | ...Mm. ...I'll wake you at four.
hop 04
04u …いま、こわいこと言った? | ...Did she just say something scary?

@ training/t3_2 | 300312 | training | 朝四時のノック | Grounders at Four
bg match-ground-harbour-summer night
bgm 202
N 朝の四時。グラウンドに、ひとりだけ、とても元気な人がいる。 | Four in the morning. One person on the ground is very lively indeed.
+ 05 L practice.glove l
05l おはよう、監督! いい朝だね! 鳥が三種類いたよ! さあノックだ! | Good morning, Skipper! I've heard three kinds of birds! Come on, grounders!
+ 04 R practice.rest s
04s …あん先輩が、文章をしゃべってる… | ...Ann is talking in whole sentences...
shot 05 catch-dive l practice
se 329
wait 1.2
05l ちさちゃん、低く低く! カニみたいに! ほら、本物のカニ! こんにちは! | Lower, Chisa, lower! Like a crab! Look, a real crab! Hello there!
04u カニにもあいさつしてる… | She said hello to the crab...
bg match-ground-harbour-summer alone
+ 05 L practice.glove n
+ 04 R practice.rest n
N 五時。日がのぼった。 | Five o'clock. The sun is up.
05z …ん。 | ...Mm.
body 04 practice.folded
04l あ、終わった。…おつかれさま、でしょ? | Oh, that was it. ...Good night, then?
reward

@ training/t3_won2 | 300332 | training | 浜のおみやげ | A Souvenir from the Beach
bg match-ground-harbour-summer
bgm 206
+ o08 R match.rest s
+ 25 L match.rest l
o08s いまのは、砂! 靴に、砂が入ってたから! | That was the SAND! There was sand in my shoes!
25l そうかい。どれ、貸してごらん。 | Was there? Let me see.
N なみが靴をさかさにした。砂が、ちょうどひとにぎり出た。 | Nami turns one over. Out comes exactly one handful.
25l ほんとだ。持ってお帰り。うちの浜の、おみやげだよ。 | So there was. Take it home. A souvenir from our beach.
o08u …っ。もらっとく! 勝負は、まだだけど! | ...! I WILL! But this isn't over!

@ training/t3_lost2 | 300342 | training | 十かぞえて | Count to Ten
bg beach-summer
bgm 204
+ o08 R match.cheer l
+ 04 L match.rest n
o08l 勝ったー! このまま海まで、もう一勝負! | I WON! And now I'll race you to the water!
04n ちさ、足みじかいもん。…先に、十かぞえて? | But my legs are short. ...Count to ten first?
o08l いいよ! いーち、にーい… | Fine! One... two...
- 04
N ちさは、走らなかった。もう、波うちぎわの近くに立っていたからだ。 | Chisa doesn't run. She has been standing at the edge of the water all along.
body o08 match.rest
o08u …はーち…あっ! ずるい! 負けたー! | ...Eight... HEY! No FAIR! I LOST!

@ training/t3_open3 | 300303 | training | 砂の上の線 | A Line in the Sand
bg beach-summer
bgm 202
+ 25 L track.sit l
25l 砂浜はいいよ。転んでも、痛くない。 | Sand is kind. It doesn't hurt when you fall.
+ 04 R track.rest l
04l じゃあ、走っても、つかれない? | And you don't get tired when you run?
25n それは、すごくつかれる。 | Oh, you get very tired.
04s …なみ先輩、いい話のあとに、ほんとのこと言う… | ...You always say the nice thing first, and then the truth...
N なみは立ち上がって、かかとで線を引いた。明日の、スタートの線だ。 | Nami gets up and draws a line with her heel. It's tomorrow's starting line.
25l 五十本だって。でもね、走るのは、いつも一本だよ。 | Fifty sprints, they say. But you only ever run one at a time.

@ training/t3_3 | 300313 | training | 砂浜の五十本 | Fifty Sprints in the Sand
bg beach-summer
bgm 202
N 砂浜の道を、五十本。三十本めで、みんなの口数が減った。 | Fifty sprints along the sand. By the thirtieth nobody says much.
+ 44 L track.cheer l
44l さんじゅう、いち! はい、手拍子! | Thir-ty-ONE! Come on, clap!
+ 25 R track.rest n
25n うたちゃん、息、いつ吸ってるの? | Uta, when do you breathe?
hop 44
44l サビの前! | Before the chorus!
N 四十本め。波の音が、ちょうど四拍子になった。 | Forty. The waves have fallen into four-four time.
hop 25
25l …あ。足が、勝手に出るねえ。 | ...Oh. My feet go by themselves.
44l ね? 五十で足りる? | See? Is fifty enough?
? 足りる | It is enough // アンコール | Encore
1>
25l よかったあ。…あと十本、歌が残ってたけどね。 | Oh good. ...There were ten more in the song, though.
2>
25u …言っちゃったねえ、監督。 | ...Now you've said it, Skipper.
end
reward

@ training/t3_won3 | 300333 | training | 塩だけのおむすび | Just Salt
bg match-ground-harbour-summer evening
bgm 206
+ o05 R match.wave l
+ 25 L match.rest l
o05l 負けました! はい、握手。…大きい手だねえ。 | You win! Here, shake. ...What a big hand.
25l 海育ちだからね。おなか、すいてないかい? | I grew up by the sea. Aren't you hungry?
o05l おむすび、あるよ。塩だけのが、二つ。 | I've got rice balls. Two, with just salt.
25l 塩だけのが、いちばんだ。 | Just salt is best.
thing snack-onigiri
N 二つのおむすびを、三つに分けた。あんが、起きたからだ。 | They divide the two by three, since Ann has woken up.

@ training/t3_lost3 | 300343 | training | 歌のつづき | The Rest of the Song
bg match-ground-harbour-summer evening
bgm 204
+ o05 R match.glove l
+ 44 L match.rest s
44s 最後の回、くやしくて、歌、止まっちゃった…。 | In the last inning I was so upset, my song just stopped...
o05n 聞いてたよ。だから、投げながら、つづきを歌ってた。 | I noticed. So I went on with it while I pitched.
44u えっ!? それ、どっちの応援!? | What?! Who were you cheering FOR?
o05l …どっちだろ。でも、カーブは、よく曲がった。 | ...I wonder. My curve broke nicely, though.
N 二番は、握手をしたまま、二人で歌った。 | They sing the second verse together, still shaking hands.

@ training/t3_open4 | 300304 | training | 三十分の使い道 | Half an Hour More
bg camp-inn
bgm 205
N 宿の玄関に、貼り紙。「明日、花火。消灯は九時半」。 | A notice at the door of the inn: "Fireworks tomorrow. Lights out at 9:30."
+ 44 L summer.cheer l
44l 三十分ふえた! アンコールできる! | Half an hour MORE! We can do an encore!
+ 05 R summer.sit n
05n …ん。…寝るのが、三十分、へる。 | ...Mm. ...Half an hour less sleep.
hop 44
body 44 summer.rest
44u あっ。…じゃあ、あんちゃんのとなりでは、小さい声で歌う! | Oh. ...Then next to you I'll sing very softly!
05l …ん。…二番まで、いいよ。 | ...Mm. ...Two verses are fine.
N 貼り紙のすみで、浴衣のじゃがいもが、空を見上げている。 | In the corner of the notice a potato in a yukata looks up at the sky.

@ training/t3_4 | 300314 | training | 花火のあと | After the Fireworks
bg sky night
fx fireworks
bgm 206
N 宿の屋根の上に、最後の一発がひらいて、消えた。 | Above the inn's roof the last one opens and goes out.
+ 04 L festival.sit n
04n …お兄ちゃんたちとね、いつもここで取りあいになるの。いちばん大きいの、だれの、って。 | ...My brothers and I always fight about this. Whose was the biggest one?
+ 05 R festival.sit n
05n …ん。…だれの。 | ...Mm. ...Whose?
04l ちさの。いちばん小さい子のって、決まってるの。 | Mine. The smallest one gets the biggest one. That's the rule.
N あんが、少し考えてから、線香花火を一本さし出した。 | Ann thinks about that. Then she holds out a sparkler.
05l …じゃあ、これは、わたし。 | ...Then this one's me.
see sparkler
N 小さな火は、いちばん長く残った。 | The little fire lasts the longest of all.
reward

@ training/t3_won4 | 300334 | training | ころがさない | It Didn't Roll
bg match-ground-harbour-summer
bgm 206
shot 04 bunt-hit r
se 326
wait 1.2
+ o06 R match.glove n
+ 04 L match.rest l
o06n …負けた。ころがる先に、いたのに。 | ...We lost. I was right where your bunt would roll.
04l うん。だから、ころがさなかったの。 | I know. So I didn't let it roll.
N ボールは、まだホームベースの前に、ちょこんと止まっている。 | The ball is still sitting in front of home plate.
o06u …止まる球は、先まわりできない。 | ...Nobody can get ahead of a ball that stays.
04l ね? ゆきのちゃんにも、待つ練習がいるでしょ? | See? You need practice at waiting, don't you?

@ training/t3_lost4 | 300344 | training | よく話した | A Good Talk
bg match-ground-harbour-summer
bgm 204
+ o06 R match.rest n
+ 05 L match.glove n
05n …ん。…負けた。 | ...Mm. ...We lost.
o06n …うん。勝った。 | ...Yes. We won.
N 四時の凪。そのあと十分間、二人とも、何も言わなかった。 | The four o'clock calm. For ten minutes neither of them says a word.
05l …楽しかった。 | ...That was nice.
o06l …うん。よく話した。 | ...Yes. A good talk.

@ training/t3_open5 | 300305 | training | 六杯め | The Sixth Bowl
bg inn-room evening
bgm 205
N 最後の晩ごはん。宿のおばさんが、いちばん大きな釜を出した。 | The last supper at the inn. The landlady has brought out her biggest pot of rice.
+ 25 L summer.sit l
25l おかわり、いいかい? | May I have some more?
X 宿のおばさん/Landlady: 五杯めだね。 | That makes five.
25l 六杯めだよ。一回、よそ見してたろう? | Six. You looked away once.
+ 04 R summer.sit n
04n おばさん、夜、ちさのふとん、いつも直してくれたでしょ? | You tucked me in every night, didn't you?
X 宿のおばさん/Landlady: 知らないね。風だよ。 | Don't know about that. It was the wind.
N 夜の窓は、ずっと閉まっていた。だれも、それは言わなかった。 | The windows were shut every night. Nobody mentions it.

@ training/t3_5 | 300315 | training | 布団をたたんで | Folding the Futons
bg camp-inn
bgm 205
N 最後の朝。庭に干した布団を三十枚、たたむ。 | The last morning. Thirty futons have been airing in the garden, and need folding.
+ 25 L summer.rest l
25l よいしょ。はい、十枚。 | Up we go. That's ten.
+ 44 R summer.rest u
44u なみ先輩、それ、上に、あんちゃんが乗ってる! | Nami, Ann is on TOP of that!
25u おや。軽いから、気づかなかった。 | Oh my. She's so light, I didn't notice.
X あん/Ann: …ん。…もう一泊。 | ...Mm. ...One more night.
thing trophy-fan
N 宿のおばさんが、うちわを振って見送ってくれた。うちわの中のおばさんも、笑っていた。 | The landlady sees us off, waving her fan. The landlady on the fan is smiling, too.
reward

@ training/t3_last | 300321 | training | 三番の歌詞 | The Third Verse
bg match-ground-harbour-summer
bgm 202
N 海のそばの球場。みんなの靴に、まだ砂が入っている。 | A ball park by the sea. There's still sand in everybody's shoes.
+ 44 L match.cheer l
44l 合宿の歌、できたよ! 一番は「朝の四時」! | The camp song is ready! Verse one: "Four in the Morning"!
+ 04 C match.rest s
04s それ、聞くと眠くなるやつ… | That one makes me sleepy...
+ o07 R match.bat l
o07l いい歌だね。二番は? | Nice song. What's verse two?
44l 「カニにもあいさつ」! | "Say Hello to the Crab"!
o07n じゃあ、三番は、うちが書こうかな。題は…言わない。 | Then I might write verse three. It's called... No. I never say.
N ほのかは、まだ青い空を見上げた。一番星の場所を、知っている目だった。 | Honoka looks up into the blue, as if she knew already where the first star will be.

@ training/t3_won | 300322 | training | 星を、もうひとつ | One More Star
bg match-ground-harbour-summer evening
bgm 206
shot 25 bat-hit r
se 326
wait 1.2
+ o07 R match.bat l
o07l やられた。見えなかったよ、いまの一発。どこへ行った? | You got us. I never saw that last one. Where did it go?
+ 25 L match.rest l
25l 海のほう。まだ、飛んでるかもねえ。 | Out to sea. It may still be flying.
o07l いいね。じゃあ、今夜、数えておく。ひとつ、多いはずだから。 | I like that. I'll count them tonight. There should be one more.

@ training/t3_lost | 300323 | training | 流れ星 | A Shooting Star
bg match-ground-harbour-summer evening
bgm 204
+ o07 R match.bat n
o07n 言わなかったでしょ、どこへ打つか。 | I never told you where I would hit it.
+ 04 L match.rest s
04s …ちさの頭の、ずうっと上。 | ...Way, way over my head.
o07l きみが背伸びしてたから、少し高くしたんだよ。 | You were on tiptoe. I had to lift it a little.
04n …来年は、台にのる。 | ...Next year I'm bringing a box.

@ training/camp_1 | 300351 | training | 氷の箱の住人 | Somebody in the Ice Chest
bg beach-summer
bgm 205
N 浜に、大きな氷の箱。まひろが、ふたを開けた。 | There's a big ice chest on the beach. Mahiro lifts the lid.
+ 01 L summer.rest u
hop 01
01u わっ! …せつ!? | Whoa! ...SETSU?!
X せつ/Setsu: …閉めてください。夏が、入ってきます。 | ...Please close it. You're letting the summer in.
01l お茶! お茶だけ、とっていい? | Tea! Can I just take a tea?
X せつ/Setsu: …右が、お茶です。左は、わたしです。 | ...The tea's on the right. On the left, that's me.
N ふたが閉まった。中から「ごゆっくり」と聞こえた。よく冷えた声だった。 | The lid closes. "Enjoy it," says a voice inside. It's a well-chilled one.
reward

@ training/camp_2 | 300352 | training | すいかの行方 | Where the Watermelon Went
bg beach-summer
bgm 202
+ 09 L summer.bat l
09l まあ。目かくしをして、これを打てばよろしいのですね。 | Oh my. So I wear a blindfold, and I hit this?
+ 11 R summer.rest n
11n ゆの。割るだけよ。軽くね。 | Yuno, you only crack it. Gently.
N いい音がした。すいかは、なかった。 | There's a fine sound. There's no watermelon.
09s …あら。沖のほうへ、いらっしゃいました。 | ...Oh dear. It has gone out to sea.
bg beach-summer evening
+ 09 L summer.rest l
thing watermelon
N 夕方、漁船が一そう、すいかを半分、届けてくれた。 | In the evening a fishing boat brings back half a watermelon.
09l お礼とおわびを、一通で書いてもよろしいかしら。 | May I put the thanks and the apology into one letter?
reward

@ training/camp_3 | 300353 | training | 一人多い部屋 | One Too Many
bg inn-room night
bgm 206
+ 54 L summer.sit n
54n それでですね~。夜中に数えると、一人、多いんです~。 | And so... when they counted, at midnight... there was one too many...
+ 02 R summer.sit u
hop 02
02u …しち、はち…きゅう!? ここ、八人部屋だよ!? | ...Seven, eight... NINE?! This room's for EIGHT!
X ここの/Kokono: …わたし。九人が、いいかなって。 | ...It's me. I thought nine would be nicer.
hop 54
54u あらら~。お話より、びっくりしました~。 | Oh my... That was better than the story...
N ふとんが一組、足りない。みおが、ずざーっと半分あけた。 | They're one futon short. With a great big slide Mio makes room on hers.
reward

@ training/camp_4 | 300354 | training | ほんもの | A Real One
bg beach-summer
bgm 202
+ 18 L summer.cheer l
18l がっはっは! おい、えび! 泳ぐぞ! | Gahaha! Hey, shrimp! Let's swim!
N 十二人が、ふり返った。 | Twelve people turn around.
hop 18
18u ちがう、ちがう! こいつだ! | No, no! THIS one!
N みやびの大きな手の上で、小さなえびが、ぴんとはねた。 | On Miyabi's big palm sits a very small shrimp.
+ 25 R summer.rest l
25l ほんものだねえ。そっちは、何て呼ぶんだい? | That's a real one. What do you call that, then?
18r …えび先輩、だな! | ...That's SIR Shrimp!
reward

@ training/camp_5 | 300355 | training | 家へのはがき | Postcards Home
bg inn-room
bgm 205
+ 10 L summer.sit n
10n 結論から書きます。「元気です」。…理由を書く場所が、ありません。 | I begin with the conclusion: "I am well." ...There is no room for the reasons.
+ 08 R summer.sit n
08n ボクの、あげるよ。父さんなら、そこにいるし。 | Have mine. My father's just over there.
N 浜のほうで、漁船の汽笛が二回鳴った。 | From the beach comes the horn of a fishing boat. It sounds twice.
10l ありがとうございます。一枚あれば、足ります。 | Thank you. One more will do.
thing letter-paper
N 七枚になった。じゅんが、順番に番号をふってやった。 | She needs seven. Jun numbers them for her.
reward

@ training/t4_start | 300401 | training | 文化祭と招待試合 | The School Festival
bg classroom-autumn
bgm 203
N 議題は「野球部の出しもの」。十分たっても、ノートは、まだ白い。 | What will the baseball club do? Ten minutes in, the notebook is still blank.
+ 39 L school.rest n
39n 皆さん。一人ずつ、静かに言いましょう。 | Everyone. One at a time, and quietly.
+ 52 R school.cheer l
52l 大魔球展! 入場者には、消える魔球をさしあげる! | A Grand Exhibition of Miracle Pitches! Each visitor receives one that vanishes!
39n …それは、手ぶらで帰るということね。 | ...So they go home with nothing.
body 52 school.rest
52u む。 | Hm.
+ 36 C school.wave l run
36l はいっ! ハイタッチ屋さん! 一回十円、なかよしはタダ! | Me! A high-five stall! Ten yen each, friends go free!
39l えま。あなたの場合、お客さんが一人も残らないわ。 | Ema. In your case there wouldn't be a single customer left.
N 決まった。招待試合と、模擬店と、手形の看板。…ただし、花壇は踏まないこと。 | A guest match, a stall, a sign made of handprints. ...Only mind the flower bed.

@ training/t4_1 | 300411 | training | 出しもの会議 | What Shall We Put On?
bg clubroom-autumn
bgm 205
+ 35 R school.folded r
35r …私は、受付でいい。座っているだけの。 | ...I'll do the reception. You just sit there.
+ 36 L school.wave l
36l 受付って、いちばんたくさん人と会うとこだよ! | The reception is where you meet the MOST people!
35u …。 | ...
35r …裏口の受付で。 | ...At the back door.
thing cat
N 裏口から「にゃあ」と聞こえた。 | From the back door comes a "mew".
36l あ、もうお客さん来てる! | Ooh, you've got a customer already!
35n …一名。…いや、一匹。入場券は、いらない。 | ...One person. ...Well, one. No ticket required.
reward

@ training/t4_won1 | 300431 | training | 一つぶ、十円 | Ten Yen a Piece
bg school-ground-autumn evening
bgm 206
+ o07 R match.rest l
+ 36 L match.wave l
o07l 負けちゃった。ねえ、文化祭で、金平糖を売ってもいい? | You got us. Say, may I sell star candy at your festival?
36l もちろん! いくら? | Of COURSE! How much?
o07n 一つぶ十円。願いごとが、一つ、ついてくる。 | Ten yen a piece. Each comes with a wish.
36l じゃあ、お客さん全員と友だちになりたい! はい、手! | Then I wish to be friends with every customer! Your hand, please!
N ぱん、と鳴って、えまの手に、金平糖が一つぶ残った。 | *Slap.* When Ema looks at her palm, there's a little star in it.

@ training/t4_lost1 | 300441 | training | 消えた魔球 | The Pitch That Vanished
bg school-ground-autumn evening
bgm 204
+ 52 L match.glove u
+ o07 R match.bat n
52u …私の球は、どこへ行った。 | ...Where has my pitch gone?
o07n あっち。まだ、落ちてきてないよ。 | That way. It hasn't come down yet.
52l …消えた。…消えたのだな!? 見たか、監督! 消える魔球だ! | ...It vanished. ...It VANISHED! Did you see that, Skipper? A vanishing pitch!
o07u …そういう見方も、あるんだ。 | ...I suppose you could call it that.
N 打たれた投手が、いちばん喜んでいる。 | Nobody is happier about the home run than the pitcher.

@ training/t4_open2 | 300402 | training | 筆がない | No Brush
bg school-gate-autumn
bgm 203
N 大きな板が一枚。ペンキが四色。筆は、ない。 | One big board, four pots of paint, and no brush.
+ 52 L track.cheer l
hop 52
52l 案ずるな! 球にペンキを塗って、投げる! 名づけて、魔球「虹」! | Fear not! We paint the balls and throw them at it! Behold: Miracle Pitch RAINBOW!
+ 39 R track.folded n
39n りんね。板に当たらなかった球は、どこへ落ちるのかしら。 | Rinne. And where do those land that miss the board?
N 全員が、花壇を見た。 | Everybody looks at the flower bed.
body 52 track.folded
52u …手で、塗ろう。 | ...Let us use our hands.
39l ええ。とてもいい考えだわ。 | Yes. What a very good idea.

@ training/t4_2 | 300412 | training | 看板のペンキ | Paint for the Sign
bg school-gate-autumn
bgm 202
N 手形が、六十。まだ、あいているところが一つある。 | Sixty handprints. There's one space left.
+ 36 L track.wave l
36l 監督! はい、手! | Skipper! Your hand, please!
+ 39 R track.rest n
39n その前に、花壇から出てください。…えま。あなたもよ。 | But first step out of the flower bed. ...Ema, you, too.
hop 36
body 36 track.rest
36u あっ! | Oh!
N 足もとで、小さな苗がひとつ、そっと起きなおった。すみれが、名前の札を立ててやる。 | Below them a little seedling straightens up again. Sumire puts a name tag beside it.
39l 「まいごさん」。…だれが植えたのか、わからないの。 | "Foundling". ...Nobody knows who planted it.
? 水をやろう | Let us water it // 部員にしよう | Let us take it into the club
1>
39l 当番表に入れておくわね。静かな係よ。 | I'll put it on the duty list. It's a quiet job.
2>
36l やった! 六十一人め! | Hooray! Number sixty-one!
end
reward

@ training/t4_won2 | 300432 | training | ふさがった手 | Her Hands Are Full
bg school-ground-autumn evening
bgm 206
+ o05 R match.wave l
+ 35 L match.folded n
o05l いい試合だった。はい、握手。 | Good game. Here, shake.
35n …手が、ふさがっている。 | ...My hands are full.
thing cat
N 子猫が、とわの腕の中で、みなとを見上げた。 | From Towa's arms a kitten looks up at Minato.
o05l じゃあ、そっちと。…はじめまして。いい肉球だね。 | Then I'll shake with you. ...Nice to meet you. What good paws.
35l …この猫は、人を見る。合格だ。 | ...This cat is hard to please. You pass.
35u …知らない猫だが。 | ...Not that I've ever seen it.

@ training/t4_lost2 | 300442 | training | 負けた日のお茶 | Tea After a Defeat
bg clubroom-table-autumn evening
bgm 204
+ 39 L match.sit n
39n 負けましたから、お茶にします。勝っても、お茶でしたけれど。 | We lost, so we shall have tea. Had we won, it would have been tea as well.
+ o05 R match.sit l
o05l いい決まりだね。うちも、そうしよう。 | That's a good rule. We'll do the same.
+ 36 C match.sit s
36s …えま、まだ、くやしい… | ...I'm still sad about it...
39l 知っているわ。だから、あなたのは、甘くしてあるの。 | I know. That is why yours is sweet.

@ training/t4_open3 | 300403 | training | 裏口の受付 | Reception at the Back
bg clubroom-autumn
bgm 205
N 受付の練習。裏口に、机が一つ。 | A rehearsal for the reception: one desk, by the back door.
+ 35 L school.sit n
35n …いらっしゃい。…帰ってもいい。 | ...Welcome. ...You may leave again.
+ 36 R school.wave l
36l とわちゃん、うしろ半分、なしにしよう! | Towa, let's leave out the second half!
35n …いらっしゃい。 | ...Welcome.
36l 完ぺき! はい、手! | PERFECT! Your hand, please!
N とわは、その手に入場のスタンプを押した。肉球の形をしている。 | Towa puts the entry stamp on the hand. It has the shape of a paw.
35u …店に、これしかなかった。 | ...It was the only one they had.

@ training/t4_3 | 300413 | training | 前夜祭の素振り | Swings on the Eve
bg school-ground-autumn night
bgm 206
N 前夜祭の灯りの外で、だれかが、暗いグラウンドに立っている。 | Beyond the festival lights somebody stands on the dark field.
+ 52 L practice.glove r
52r …明日だ。明日、第五の魔球は完成する。 | ...Tomorrow. Tomorrow the fifth miracle pitch will be complete.
+ 35 R practice.folded n
35n …昨日も、そう言っていた。 | ...You said that yesterday.
52l そうだ! だから昨日より、一日近い! | I did! So it is one day nearer than it was!
35n …。 | ...
35l …受けてやる。一球だけ。 | ...I'll catch one for you. Just one.
N ボールは、まっすぐ来た。まっすぐすぎて、とわは少し笑った。 | The ball comes straight. So very straight that Towa almost smiles.
shot 52 pitch-release r practice
se 328
wait 1.2
52r …見たか。消えなかったぞ。 | ...Did you see? It did NOT vanish.
body 35 practice.rest
35l …ああ。よく、見えた。 | ...Yes. I saw it very well.
reward

@ training/t4_won3 | 300433 | training | もう一つの手形 | One More Handprint
bg school-gate-autumn
bgm 206
+ 36 L match.wave l
+ o06 R match.rest n
36l ゆきのちゃん! 看板に、手形、押していって! | Yukino! Put your hand on our sign, too!
o06n …もう、押した。 | ...I have.
hop 36
body 36 match.rest
36u えっ!? | WHAT?!
N ほんとうに、ある。監督の手形のとなりで、もう乾いている。 | There it is, right beside yours. It's even dry.
o06l …負けると、思ったから。手くらいは、残しておく。 | ...I could see that we would lose. So I left a hand here, at least.

@ training/t4_lost3 | 300443 | training | 叫ぶ魔球 | The Name of the Pitch
bg school-ground-autumn evening
bgm 204
+ 52 L match.glove r
+ o06 R match.bat n
52r なぜだ! なぜ、魔球の来る場所がわかった! | But HOW? How did you know where my miracle pitch would go?
o06n …名前を、叫んでた。「外角低め」って。 | ...You shouted its name. "LOW AND AWAY."
52u … | ...
52l …見事だ! ならば次は、うその名を叫ぼう! | ...Well done! Then next time I shall shout a false name!
o06n …それも、いま、聞いた。 | ...I heard that, too.

@ training/t4_open4 | 300404 | training | 速達が三通 | Three Express Letters
bg classroom-autumn
bgm 203
thing letter-paper
N 速達が三通、届いた。三通とも、隼坂のつばさからだ。 | Three express letters have come. All of them are from Tsubasa.
+ 39 L school.folded n
39n 一通め。「勝つ!」。二通め。「書き忘れた。ぜったい勝つ!」 | The first one: "I'll win!" The second: "I forgot. I'll DEFINITELY win!"
+ 36 R school.rest l
36l 三つめは? | And the third?
39l 「招待ありがとう。楽しみで、眠れません」。 | "Thank you for inviting us. I'm so excited that I can't sleep."
36l お返事、書く! いちばん大きい紙で! | I'm writing BACK! On the biggest paper we've got!
N 返事も速達で出した。負けないように、四通。 | The answer goes by express, too: four letters, so as not to lose.

@ training/t4_4 | 300414 | training | 招待試合 | The Guest Match
bg school-ground-autumn 2
bgm 202
N 模擬店のにおいと、応援の声と、紙の花。招待試合の朝だ。 | Food stalls, shouting, paper flowers: it's the morning of the match.
+ o08 R match.cheer r run
o08r 来たよ! 今日は時間切れなし! 屋台も全部、わたしが先に食べる! | I'm here! No running out of time today! And I'll finish all your stalls first, too!
+ 36 L match.wave l
36l つばさちゃん! はい、手! | Tsubasa! Your hand, please!
hop o08
body o08 match.rest
o08u え、あ、はい。…(ぱん)。…っ、いまの、わたしのほうが大きい音だったから! | Huh? Oh. Okay. ...(slap) ...Mine was LOUDER!
+ 39 C match.rest n
39n お二人とも。お客さまは、もう座っていらっしゃるわ。 | You two. The guests are seated already.
N 二人は、同時に静かになった。どちらが先だったかは、試合で決めることになった。 | Both fall silent at once. Who was first will have to be settled on the field.
reward

@ training/t4_last | 300421 | training | ベンチの植木鉢 | A Flower Pot on the Bench
bg dugout
bgm 202
N 試合まで、あと五分。ベンチのはしに、植木鉢が一つ、座っている。 | Five minutes to the match. At the end of the bench sits a flower pot.
+ 39 L match.folded n
39n 「まいごさん」も、今日は部員席よ。だれか、となりで風よけになって。 | Foundling sits with the club today. Would somebody keep the wind off?
+ 35 R match.folded n
35n …私が座る。…ついでだ。 | ...I will. ...I was going to sit anyway.
+ 52 C match.glove l run
52l 諸君! 第五の魔球は完成した! 昨夜、鏡の前で! | Comrades! Last night, before the mirror, I completed the fifth miracle pitch!
39l それは楽しみね。鏡は、無事? | How exciting. And how is the mirror?
52u …たいへん、おどろいていた。 | ...Most surprised.

@ training/t4_won | 300422 | training | あとかたづけ | Clearing Away
bg school-ground-autumn evening
bgm 206
shot 52 pitch-release y
se 328
wait 1.2
+ o08 L match.rest s
o08s 負けてない…! まだ、かたづけが残ってる! | I haven't lost...! There's still the clearing away!
+ 39 R match.rest l
39l では、どちらが静かに運べるか、勝負しましょう。 | Then let's see who can carry things more quietly.
N つばさは、つま先立ちで、机を十二運んだ。一つも、音がしなかった。 | Tsubasa carries twelve desks on tiptoe. Not one of them makes a sound.
39l …負けました。 | ...You win.
body o08 match.cheer
hop o08
o08l …! 勝った! | ...! I WON!

@ training/t4_lost | 300423 | training | 屋台の灯り | The Last Stall
bg school-ground-autumn evening
bgm 204
+ o08 R match.cheer l
o08l 勝った! 勝ったよ! …あれ、なんで笑ってるの? | I won! I WON! ...Hey, why are you smiling?
+ 36 L match.wave l
36l だって、つばさちゃん、すっごくうれしそうだから! はい、手! | Because you look SO happy! Your hand, please!
N ぱん、と鳴った。つばさは、自分の手を見た。 | *Slap.* Tsubasa looks at her hand.
body o08 match.rest
o08s …来年も、呼んで。…勝ったままだと、落ち着かない。 | ...Invite me next year, too. ...It bothers me to be ahead.

@ training/pool_1 | 300001 | training | じゃがいもの似顔絵 | A Portrait in Potato
bg clubroom-summer
bgm 205
+ 11 L school.sit l
11l はい、できた。今日の監督。 | There, finished. Today's Skipper.
N じゃがいもである。ただし、帽子をかぶっている。 | It's a potato. But it wears a cap.
+ 01 R school.rest u
01u えっ、そっくり! …あ、ちがう、いい意味で! いいじゃがいもの意味で! | Just like you! ...No, in a GOOD way! Like a GOOD potato!
11l 昨日のは、どっち向いてたかしら。 | Which way did yesterday's look?
01l 前! 今日も前! | Ahead! And so does this one!
reward

@ training/pool_2 | 300002 | training | 弁当が残った日 | The Day of the Leftover Lunch
bg classroom-summer
bgm 205
thing souvenir-01-lunch
N 昼休み。教室が、急に静かになった。 | Lunch break. All at once the classroom is silent.
+ 32 L school.rest u
32u りこが…残した…! | Riko... has left some...!
+ 13 R school.sit n
13n … | ...
N 窓が開けられた。だれかが、担架をさがしに行った。 | Somebody opens a window. Somebody goes to look for a stretcher.
13l …ちがうよ。梅干しは、最後にとってあるの。 | ...No, no. I'm saving the pickled plum for last.
32l よかったあ…! | Oh, thank GOODNESS...!
N その日の練習は、みんな、よく走った。 | Everybody ran very well at practice that day.
reward

@ training/pool_3 | 300003 | training | 九十秒の沈黙 | Ninety Seconds of Silence
bg dugout
bgm 203
+ 53 L practice.folded n
+ 56 R practice.rest r
53n 始めます。…はい。 | We begin. ...Now.
N まきが、黙っている。ときが、時計を見ている。 | Maki is silent. Toki looks at her watch.
56r … | ...
N 五十秒。ベンチの全員が、息をのんだ。 | Fifty seconds. The whole bench holds its breath.
56u …なあ、いまので何秒? | ...Hey, how long was that?
53n 五十二秒。新記録です。 | Fifty-two seconds. A new record.
56l やった! うちの勝ちや! | YES! I win!
53l …何に、でしょう。 | ...Against what, I wonder.
reward

@ training/pool_4 | 300004 | training | 同着 | Another Tie
bg school-gate-summer
bgm 202
+ 12 L track.rest r run
+ 27 R track.rest r run
12r 勝負! 校門まで! | Race you! To the gate!
27r もう着いてます! | We're THERE already!
N 二人は、校門にさわった手を見くらべた。 | They look at their hands on the gate.
12n …どっちが先っすか、監督。 | ...Who was first, Skipper?
? 同着 | It was a tie // 見てなかった | I was not looking
1>
12r くーっ! もう一本! | Argh! Again!
2>
27l じゃあ、もう一本ですね! 見えるように、ゆっくり全力で! | Again, then! So that you can see it: slowly, at full speed!
end
reward

@ training/pool_5 | 300005 | training | セカンドの居場所 | Second's Place
bg school-ground-summer
bgm 203
thing cat
N 二塁ベースの上に、子猫がすわっている。 | A kitten is sitting on second base.
+ 35 L practice.glove r
35r …知らない猫だ。 | ...I've never seen that cat.
+ 04 R practice.rest l
04l でも、とわ先輩のマフラー、しいてるよ? | But it's sitting on your scarf?
35u …落とした。さっき。たまたま、そこに。 | ...I dropped it. Just now. It happened to land there.
04l じゃあ、今日はセカンド、ちさと二人だね。よろしくね? | Then there are two of us at second today. Nice to meet you?
N その日、二塁への送球は、どれも、とてもやさしかった。 | That day every throw to second was a very gentle one.
reward

@ training/pool_6 | 300006 | training | 凪の十分間 | Ten Minutes of Calm
bg school-ground-summer
fx calm
bgm 206
N 四時。風がやんだ。 | Four o'clock. The wind drops.
+ 08 L practice.glove n
08n いまなら、打球は嘘をつかない。行くよ。 | Right now no ball can lie. Here we go.
+ 07 R practice.glove n
07n …あの。高い、のを。お願いします。 | ...Um. A high one. Please.
N 高く上がったボールは、空のいちばん上で、少しだけ止まった。 | The ball goes up, and at the very top of the sky it stops for a moment.
07l …つかまえました。 | ...I've got it.
08l うん。いい音だ。 | Yes. Nice sound.
fx wind
N 旗が、また動きはじめた。 | The flags begin to stir again.
reward

@ training/p11_1 | 310111 | training | はるかの素振り | Haruka's Swings
bg school-ground-summer
bgm 205
+ 11 L practice.bat l
11l 二十回。あなたの分は、数えながら振ったわ。 | Twenty. I counted yours while I swung mine.
11n …何回か、わたしのほうが少ないの。あとで足しておくわね。 | ...I'm a few short myself. I'll make them up later.
N あとで足す分は、毎日少しずつ増えている。 | What she makes up later grows a little every day.

@ training/p11_2 | 310112 | training | 主将の一日 | A Captain's Day
bg clubroom-summer evening
bgm 206
+ 11 L practice.sit l
11n 鍵、ボール、お茶。それから、だれが元気で、だれが元気なふりか。 | Keys, balls, tea. And who is well, and who only says so.
11l 今日は半分、あなたが見てくれたから。…お茶が、温かいうちに飲めたの。 | You looked after half of it today. ...So I drank my tea while it was warm.

@ training/p11_3 | 310113 | training | 部誌の最後の一行 | The Diary's Last Line
bg clubroom-summer night
bgm 206
+ 11 L school.sit l
11n 最後の一行だけ、いつも迷うの。今日は、あなたが書いて。 | I never know how to end a page. You write the last line today.
N 「明日も練習」と書いた。はるかが、となりにじゃがいもを二つ描く。 | You write: "Practice again tomorrow." Haruka draws two potatoes beside it.
11l 左がわたしよ。 | The left one's me.

@ training/p10_1 | 310101 | training | 角度の話 | About Angles
bg school-ground-summer
bgm 205
+ 10 R practice.glove n
10n 結論から申しますと、監督の肘はあと四度… | To begin with the conclusion: your elbow should be four degrees...
N ボールが飛んできた。二人とも、四度ほど首をすくめた。 | A ball comes flying. Both of you duck, by about four degrees.
10l …いまの角度です。 | ...That was the angle.

@ training/p10_2 | 310102 | training | 回転数の話 | About Spin
bg classroom-summer evening
bgm 205
+ 10 R school.rest n
10n 昨日より毎分六十回転、増えました。理由は三つあって、一つめが… | Sixty more turns a minute than yesterday. There are three reasons. The first...
N 下校の鐘が鳴った。 | The last bell rings.
10l …一つめは、受けてくれる人がいたことです。残りは明日。 | ...The first is that somebody was there to catch it. The others tomorrow.

@ training/p10_3 | 310103 | training | 長い話の結論 | The Point at Last
bg school-ground-summer evening alone
bgm 206
+ 10 R practice.glove r
10r 結論から申しますと。 | To begin with the conclusion.
N だれも来ない。鐘も鳴らない。ボールも飛んでこない。 | Nobody comes. No bell rings. No ball flies in.
10u …あの。楽しかったです。以上です。 | ...Um. I enjoyed it. That's all.
10l 用意した図が、四枚あまりました。 | I have four diagrams left over.

@ training/p06_1 | 310061 | training | 声出し百回 | A Hundred Shouts
bg school-ground-summer
bgm 202
+ 06 L practice.cheer r
06r 九十九ッ! 百ッ! …よし、監督も声が出てきたなッ! | Ninety-NINE! A HUNDRED! ...There! Now you've got a voice, too!
N 返事をしようとした。声が、出なかった。 | You try to answer. Nothing comes out.
body 06 practice.rest
06u …はちみつ、いるか? | ...Honey?

@ training/p06_2 | 310062 | training | 根性ノック | Grounders and Guts
bg school-ground-summer
bgm 202
+ 06 L practice.glove r
06r もう一本ッ! …って、倒れてんのか、監督ッ! | One MORE! ...Hey, are you lying DOWN, Skipper?
06s …あたしもだッ。となり、空いてるかッ。 | ...Me, too. Is that spot taken?
N 空は、よく晴れていた。 | It is a very fine sky.

@ training/p06_3 | 310063 | training | 一番熱い三塁線 | The Hottest Corner
bg school-ground-summer evening
bgm 206
+ 06 L practice.glove r
06r 抜かせなかったぞッ! 一本もだッ! | Not ONE got past! Not ONE!
06l …なあ。最後のは、監督が声かけてくれたから、足が出た。 | ...You know, on the last one my legs only moved because you shouted.
06r 礼は言ったぞッ! 一回で聞けッ! | That was a THANK YOU! I'm not saying it twice!

@ training/p14_1 | 310141 | training | 見せない素振り | Swings Nobody Sees
bg school-gate-summer alone
bgm 205
+ 14 R school.folded l
14l 朝の水やりをしておりました。バットですか? …支柱です。 | I was watering the flowers. The bat? ...It is for the sweet peas.
N スイートピーは、去年の秋に終わっている。 | The sweet peas were over last fall.

@ training/p14_2 | 310142 | training | 静かな五百本 | Five Hundred, Quietly
bg shrine-summer alone
bgm 206
+ 14 R track.bat u
14u …いつから、そこに? | ...How long have you been there?
N 四百九十八、と答えた。すずは、少し考えた。 | "Since four hundred and ninety-eight," you say. Suzu thinks it over.
14l では、二本だけ見られたことにいたします。 | Then we shall say that you saw two.

@ training/p14_3 | 310143 | training | 結果だけ、どうぞ | Only the Result
bg school-ground-summer evening
bgm 206
+ 14 R practice.bat n
N 鈴の音のような打球が、右中間へ落ちた。 | With a sound like a bell the ball drops between center and right.
14l たまたまです。 | Pure chance.
14n …あなたがご存じなら、それで十分ですから。 | ...You know. That is quite enough for me.

@ training/p27_1 | 310271 | training | 一塁まで競走 | A Race to First
bg school-ground-summer
bgm 202
+ 27 R practice.rest r run
27r よーい、ど…あっ、いま監督、「ど」の前に出たでしょ! | Ready, stea... Hey! You went before "steady"!
27l いいなあ。その一歩目、わたしにください! | I like that. Can I have that first step?

@ training/p27_2 | 310272 | training | 二塁もいただき | Second Base, Too
bg school-ground-summer
bgm 202
+ 27 R practice.rest l run
27l 二塁、もらってきました! | I got second base!
thing base
N はやては、本当にベースを抱えている。 | Hayate really is holding the base.
27u …あれ? 戻すんですか、これ? | ...Oh? Does it have to go back?

@ training/p27_3 | 310273 | training | 九盗塁の日 | The Day of Nine Steals
bg school-ground-summer evening
bgm 206
+ 27 R practice.rest l
27r 七! 八! 九ッ! …靴ひもが、切れました! | Seven! Eight! NINE! ...And there goes my lace!
N 監督の靴ひもを、片方ほどいて渡した。 | You unlace one of your shoes and hand it over.
27l じゃあ、帰りは二人とも、ゆっくり走りですね! | Then we'll both have to run home slowly!

@ training/p53_1 | 310531 | training | 朝七時の練習 | Practice at Seven
bg school-gate-summer
bgm 203
+ 53 R practice.folded n
53n おはようございます。六時五十八分です。二分、余りました。 | Good morning. It is six fifty-eight. We have two minutes over.
N 二人で、二分間、空を見た。 | You look at the sky together for two minutes.
53l …予定に、入れておきます。 | ...I shall put that on the schedule.

@ training/p53_2 | 310532 | training | 分刻みの計画 | Planned by the Minute
bg classroom-summer
bgm 203
+ 53 R school.folded n
53n 十六時三分、給水。四分、再開。十一分、監督が空を見る。 | Four-oh-three, water. Four-oh-four, go on. Four eleven, the Skipper looks at the sky.
53l 昨日も一昨日も、十一分でした。ですから、休憩にしました。 | It was four eleven on both other days. So I made it our break.

@ training/p53_3 | 310533 | training | 一秒も余らない | Not a Second Left
bg school-ground-summer evening
bgm 206
+ 53 R practice.bat r
53r 終了。予定と、まったく同じ時刻です。 | Finished. Exactly as scheduled.
thing stopwatch
N ときは懐中時計を閉じた。それから、なぜか、また開けた。 | Toki closes her watch. Then, for some reason, she opens it again.
53l …もう少し、余ればよかったですね。 | ...It would have been nice to have some over.

@ training/p04_1 | 310041 | training | バントのないしょ話 | Secrets of Bunting
bg match-ground-harbour-summer
bgm 205
+ 04 L practice.bat l
04l 耳、貸して? …あのね。ボールさんに、「止まって」ってお願いするの。 | Lend me an ear? ...You see, you ask the ball to stop.
N ボールは、線の上で止まった。 | The ball stops on the line.
04l ね? | See?

@ training/p04_2 | 310042 | training | いたずらバント | The Sly Bunt
bg match-ground-harbour-summer
bgm 205
+ 04 L practice.bat l
04l 打つよ? おっきいの、打つよ? | I'm going to hit it, okay? A BIG one, okay?
N 全員が下がった。ボールは、足もとに、ころりと落ちた。 | Everybody moves back. The ball plops down at her feet.
04l おっきい声では、言ったもん。 | Well, I SAID it big.

@ training/p04_3 | 310043 | training | みんなをホームへ | Everybody Home
bg beach-summer evening
bgm 206
+ 04 L practice.rest l
04n ちさがころがすとね、だれかが帰ってこられるの。 | When I let one roll, somebody gets to come home.
04l だから、監督も。おなかすいたでしょ? 帰ろ? | So you, too. You're hungry, aren't you? Let's go home?

@ training/p44_1 | 310441 | training | 応援歌の練習 | A Song for Practice
bg camp-inn
bgm 202
+ 44 L practice.cheer l
44l ワン、ツー、監督が入って、スリー! …遅い! もう一回! | One, two, in comes the Skipper, three! ...Late! Again!
N 四回目で入れた。五回目を、なぜか自分からお願いした。 | You come in right the fourth time. For some reason you ask for a fifth.

@ training/p44_2 | 310442 | training | 踊る外野手 | The Dancing Outfielder
bg beach-summer
bgm 202
+ 44 L practice.wave l
44l 右、右、くるっと回って、捕る! ほら、曲の終わりで捕れた! | Right, right, turn around, and catch! See, right on the last note!
body 44 practice.rest
44u …曲が先に終わったら? えーっと。 | ...What if the song ends first? Um.
44l 歌えばいいの! | Then I keep singing!

@ training/p44_3 | 310443 | training | 満員の海水浴場 | A Full House on the Beach
bg beach-summer evening 2
bgm 206
+ 44 L summer.cheer l
N 浜辺の全員が、同じ振り付けで踊っている。かき氷屋も踊っている。 | The whole beach is dancing the same steps. So is the man who sells shaved ice.
44u …監督。満員だよ。 | ...Skipper. It's a full house.
44l 次は、球場ね! | The ball park's next!

@ training/p25_1 | 310251 | training | 波打ちぎわの打撃 | Batting in the Surf
bg beach-summer
bgm 205
+ 25 R practice.bat l
25l 足もとの砂が持っていかれるだろう? だから、腰で立つんだ。 | The water takes the sand from under your feet, you see? So you stand with your hips.
N 波が来た。監督だけ、半分埋まった。 | A wave comes. Only you are buried to the knees.

@ training/p25_2 | 310252 | training | 大波を待つ | Waiting for the Big One
bg beach-summer
bgm 206
+ 25 R practice.sit l
25n まだだよ。 | Not yet.
N 一時間たった。 | An hour goes by.
25l …ほら、来た。いい昼寝だったろう? | ...There it is. Wasn't that a good nap?

@ training/p25_3 | 310253 | training | 鯨の一発 | The Whale's Swing
bg beach-summer evening
bgm 206
+ 25 R practice.bat r
N 打球は、沖のブイを越えた。かもめが、道をゆずった。 | The ball clears the buoy. A gull makes way for it.
25l 二人分の力で打ったからね。あれは、半分あなたのだよ。 | I hit it with the strength of two. Half of that one is yours.
25n …泳いで取りに行くのは、半分ずつじゃないよ。わたしが行く。 | ...We don't share the swim, though. I'll get it.

@ training/p05_1 | 310051 | training | 眠い捕球 | Catching, Half Asleep
bg match-ground-harbour-summer
bgm 205
+ 05 L practice.glove z
N ボールが飛んだ。あんの目は、閉じている。ミットは、開いた。 | The ball flies. Ann's eyes are shut. Her mitt opens.
05n …ん。とれた。 | ...Mm. Got it.
05z …おやすみ。 | ...Good night.

@ training/p05_2 | 310052 | training | 朝四時のあん | Ann at Four
bg camp-inn night
bgm 202
+ 05 L apron.wave l
05l おはよう! 監督、おはよう! もうお豆腐、三十丁できたよ! | Good MORNING, Skipper! I've made thirty blocks of tofu already!
N 朝の四時である。だれだろう、と思った。 | It's four in the morning. You wonder who this is.
05l ノック、何本いく? | How many grounders do you want?

@ training/p05_3 | 310053 | training | こぼさない夏 | A Summer Without a Drop
bg match-ground-harbour-summer evening
bgm 206
+ 05 L practice.glove l
05n …ん。全部、とった。 | ...Mm. Caught them all.
N 一つも、落とさなかった。ボールも、だれかのため息も。 | She hasn't dropped one. Not a ball, and nobody's sigh.
05l 監督の分も。 | Yours, too.

@ training/p39_1 | 310391 | training | 静かな注意 | A Quiet Word
bg school-ground-summer
bgm 203
+ 39 R practice.folded n
39n 帽子。 | Your cap.
N 監督と、うしろの六人が、いっせいに帽子を直した。 | You and the six behind you all straighten your caps.
39l はい、けっこう。 | Very good.

@ training/p39_2 | 310392 | training | 副主将の手本 | How She Does It
bg school-ground-summer
bgm 203
+ 39 R practice.glove n
N 三塁線のゴロを、すみれは音もなくさばいた。 | Sumire takes the grounder without a sound.
39l 急ぐ人ほど、足音が大きいの。…監督も、こっそりどうぞ。 | People in a hurry are loud. ...Now you. On tiptoe, if you please.

@ training/p39_3 | 310393 | training | 任せてよかった | In Good Hands
bg clubroom-table-summer evening
bgm 206
+ 39 R school.sit l
39n はるかが、さっき言いましたの。「任せてよかった」と。 | Haruka said it just now. "I'm glad I left it to you."
39u …あなたに、ですって。 | ...To you, she meant.
39l 半分は私のことだと、思っておきます。お茶にしましょう。 | I shall take half of it. Let us have some tea.

@ training/p36_1 | 310361 | training | 三秒で友だち | Friends in Three Seconds
bg school-gate-autumn
bgm 202
+ 36 L practice.wave l
36l いち、に、さん、はい友だち! 次、あの犬! | One, two, three, friends! Next, that dog!
thing dog
N 犬は、二秒だった。 | The dog takes two.

@ training/p36_2 | 310362 | training | ハイタッチ百回 | A Hundred High Fives
bg school-ground-summer
bgm 202
+ 36 L practice.cheer l
36l 九十九! 百! …監督、手、まっか! おそろい! | Ninety-nine! A hundred! ...Your hand's all red! We match!
body 36 practice.rest
36n …痛い? 痛いときは、ひじでもいいんだよ。 | ...Does it hurt? You can use your elbow, too.

@ training/p36_3 | 310363 | training | 相手チームとも | The Other Team, Too
bg school-ground-summer evening
bgm 206
+ 36 L match.wave l
36l 相手チーム、全員いけた! 審判さんも! | I got the whole other team! And the umpire!
36n でもね、最後は決めてたの。 | But I'd saved one for the end.
N 小さな手が、まっすぐ上がっている。 | A small hand is held up high.
36l はい、監督! | Here, Skipper!

@ training/p52_1 | 310521 | training | 第五の魔球・試作 | Miracle Pitch Five, a Draft
bg riverside-summer
bgm 203
+ 52 L practice.glove r
52r 見よ! 第五の魔球、「朝霧」! | Behold! Miracle pitch five: MORNING MIST!
N ボールは、川に落ちた。 | The ball falls into the river.
52l …うむ。消えた。 | ...Yes. It vanished.

@ training/p52_2 | 310522 | training | 第五の魔球・改 | Miracle Pitch Five, Revised
bg riverside-summer
bgm 203
+ 52 L practice.glove r
52r 名を改めた! 「夕霧」! | It has a new name! EVENING MIST!
N 今度は、ちゃんと届いた。少し、曲がりもした。 | This time it arrives. It even bends a little.
52u …届いたな。…届くと、思っていたが! | ...It arrived. ...As I knew it would!

@ training/p52_3 | 310523 | training | 第五の魔球・前夜 | Miracle Pitch Five, the Eve
bg school-ground-summer night
bgm 206
+ 52 L practice.glove r
52r 今夜は投げぬ。魔球にも、眠る夜がいる。 | I shall not throw tonight. Even a miracle needs its sleep.
52l …名前は、もう決めてある。受けてくれた者の名から、一字もらう。 | ...I have the name already. It takes a letter from whoever caught it.

@ training/p35_1 | 310351 | training | 一人で投げる | Throwing Alone
bg riverside-summer evening alone
bgm 203
+ 35 R practice.glove n
35n …一人でいい。 | ...I can do this alone.
N とわの投げたボールが、土手からこちらへ転がってくる。投げ返した。 | Her ball comes rolling back down the bank to you. You throw it back.
35n …もう一球だけ、なら。 | ...One more, then.

@ training/p35_2 | 310352 | training | 二人と一匹 | Two and a Kitten
bg school-ground-summer
bgm 205
+ 35 R practice.folded n
35n …三人いれば、中継の練習ができる。 | ...With three we can practice relays.
thing cat
N 二人しかいない。足もとで、セカンドが鳴いた。 | There are two of you. At your feet, Second mews.
35u …二人だ。二人と言った。 | ...Two. I said two.

@ training/p35_3 | 310353 | training | 帰り道のセカンド | Second Walks Home
bg shopping-street-summer evening
bgm 206
+ 35 R school.rest n
thing cat
N 子猫が先を歩く。その後ろを、とわと監督が歩く。 | The kitten walks ahead. Towa and you walk behind it.
35n …猫に、ついて行っているだけだ。 | ...I'm only following the cat.
35l …遠回りだな。今日は。 | ...It's taking the long way around today.
