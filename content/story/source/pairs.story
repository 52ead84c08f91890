@ pairs/p01 | 20001 | pair | 十八メートルの約束 | Promise across the Mound
bg school-ground evening alone
bgm 206
+ 01 L practice.glove n
+ 03 R practice.glove n
01n りつ先輩。四月に一回だけ、サインとちがう球、投げたの、おぼえてる? | Ritsu. Remember the one time I didn't throw what you called, in April?
03n 四月十四日、六回裏、二死二塁。私は外のカーブを出した。 | April fourteenth, sixth inning, two out, man on second. I wanted the curve outside.
01l わたし、まっすぐ投げた! で、抜けた! | I threw it straight! And it got away!
03n 看板に当たった。理髪店の。 | It hit a sign. The barber's.
01s …あやまりに行ったね、ふたりで。 | ...We went to apologize, the two of us.
03n 帰り道で決めただろう。迷ったら、首を振る前に、こっちへ歩いてこいと。 | We settled it on the way home. When in doubt, don't shake your head. Walk over to me.
N 十八メートルと四十四センチ。ふたりは、まだ一度も歩いていない。 | Eighteen meters and forty-four centimeters. Neither has walked them yet.
01n あのね。今日、一回だけ、歩きそうになった。 | You know, I nearly walked today. Just once.
03n 知っている。だから、私が先に立った。 | I know. That is why I stood up first.
01u え! あれ、トイレじゃなかったの!? | What?! You weren't going to the toilet?!
03r …タイムを取って、行くと思うか。 | ...Do you think I would call time for that?
01l じゃあさ! 約束、直そうよ。迷ったら、ふたりとも歩く! | Then let's change the promise. When in doubt, we BOTH walk!
03n 九メートル二十二センチずつ。…悪くない。 | Nine meters and twenty-two centimeters each. ...Not bad.
bg match-ground-1 alone
N 次の朝、マウンドと本塁のちょうど真ん中に、石灰で小さな丸がかいてあった。 | Next morning there was a small chalk circle, half-way from the mound to the plate.

@ pairs/p02 | 20002 | pair | 右のエース、左のエース | Right Ace, Left Ace
bg riverside evening alone
bgm 43
+ 01 L track.rest l
+ 15 R track.folded n
01l れい先輩! 今日の百球、どうだった? どこがよかった? | Rei! My hundred pitches today! How were they? What was good?
15n …いい。 | ...Good.
01n うん。で、どこが? | Right. And which part?
15n …。 | ...
N 川の向こうで、自転車のベルが二回鳴った。れいは、まだ考えている。 | Across the river a bicycle bell rings twice. Rei is still thinking.
01s …あの、もしかして、「いい」しかなかった? | ...Um, was "good" maybe all there was?
15r …ちがう。 | ...No.
15n 七十一球目。 | Pitch seventy-one.
01u えっ。そこ、わたしが笑っちゃったやつ! 犬が来て! | What? That's the one where I laughed! Because of the dog!
15n …笑うと、肩が、力まない。 | ...When you laugh, your shoulder rests.
01l れい先輩、いまの、三つも言葉あった! | Rei, that was a whole sentence!
15s …つかれた。 | ...I'm tired.
01l じゃあ今日はもう、だまってていいよ。わたしが二人ぶん、しゃべるから! | Then you can stop now. I'll talk enough for two!
15l …いい。 | ...Good.
N 右のエースは、家に着くまでしゃべった。左のエースは、一度も角を曲がりまちがえなかった。 | The right ace talked all the way home. The left ace never missed a turning.

@ pairs/p03 | 20003 | pair | 砂とひざまくら | Sand and a Lap
bg school-ground
bgm 43
+ 02 L practice.sit l
+ 31 R practice.sit n
31n みおー。ひざ。 | Mio. Lap.
02u えっ、いま砂だらけですよ!? ざらざらですよっ!? | But I'm covered in sand! It's all gritty!
31n いいの。ねね、目つぶるだけだから。 | Don't care. Just closing my eyes.
face 31 z
02n …寝ちゃいました。 | ...She's asleep.
N みおは動けない。一分、じっとしているのは、入部以来はじめてだ。 | Mio can't move. She hasn't sat still for a whole minute since she joined.
02s うずうず…。飛びつきたい…。でも、いま跳んだら、ねねちゃんが落ちます…。 | I'm itching to dive... but if I jump now, Nene falls off...
se 328
02u あっ、フライ! こっち来ます! | Ah! A fly ball! It's coming here!
face 31 n
31n …とれるよ。 | ...Got it.
N ねねは寝たまま、グラブだけを上げた。ぽす。 | Without getting up, Nene raises her glove. Plop.
02l すごーいっ! ねねちゃん、いまの、起きてました!? | Wow! Nene, were you awake for that?!
31n みおのひざが、ぴくってしたから。来るほう、わかった。 | Your knee twitched. So I knew where it was going.
02l じゃあ、あたしのひざは、レーダーですねっ! | So my lap is radar!
31l ん。あしたも、借りる。砂、はらわなくていいよ。 | Mm. I'll borrow it tomorrow, too. Leave the sand on.

@ pairs/p04 | 20004 | pair | 八冊目のノート | The Eighth Scorebook
bg clubroom evening
bgm 208
+ 03 L school.folded n
+ 26 R school.rest u
26u はいっ! …まだ呼ばれてませんでした! | Yes! ...You hadn't called me yet!
03n いや。呼ぶところだった。これを。 | I was about to. Here.
26n 新しいノート…。方眼の。表紙に「八」って。 | A new notebook... squared paper. And "eight" on the cover.
03n 一ページ目は、あなたが書く。 | You will write the first page.
26u はいっ! …えっ。えっ!? でも、これは、りつ先輩の! | Yes! ...Wait. WHAT?! But this is YOURS!
03n 卒業したあと、このノートを読むのは、あなただ。読む人間が書いたほうが、早い。 | After I graduate you'll be the one reading it. It's quicker if the reader writes.
26s …なにを書けば、いいんでしょうか。配球の、心得とかですか? | ...What should I write? The principles of calling a game?
03n 七冊とも、一行目は同じことを書いている。見ていい。 | All seven begin with the same line. You may look.
N 古いノートの、すみが丸くなった一ページ目。「今日、投手は何回笑ったか」 | The first page of the oldest one. "How often did the pitcher laugh today?"
26u …数字じゃ、ないんですか? | ...It's not a statistic?
03n 数字だ。三回より少ない日は、だいたい負ける。 | It is. Below three, we usually lose.
26l はいっ! 書きます! 今日のはなちゃんは…あの、0.5回です! | Yes! I'll write it! Today Hana laughed... um, half a time!
03l …0.5。細かくて、よろしい。 | ...Half. I approve of the precision.

@ pairs/p05 | 20005 | pair | 主将の末っ子 | The Captain's Little Sister
bg clubroom
bgm 208
+ 04 L practice.cheer l
+ 11 R school.folded l
04l はるか先輩! 部誌のちさ、また、おいもだったよ! | Haruka! You drew me as a potato again!
11l あら。いちばんかわいく描けた、おいもなのよ? | But it's the prettiest potato in the book.
04n お兄ちゃんが言ってたもん。ちさは、うちの末っ子だから、丸いんだって。 | My brothers say I'm round because I'm the youngest.
11n …ねえ、ちさちゃん。わたし、ひとりっ子なの。 | ...You know, Chisa, I'm an only child.
04u えっ! じゃあ、けんかは、だれとするの? | What? Then who do you fight with?
11n しないわね。プリンも、ぜんぶ、わたしの。 | Nobody. And all the pudding is mine.
04s …それは、さみしいね。取られないプリンは、味がうすいもん。 | ...That's sad. Pudding nobody steals hardly tastes of anything.
thing snack-pudding
N ちさは、かばんからプリンを出した。ふたつ。そして、ひとつを食べ、もうひとつも食べた。 | Chisa takes two puddings out of her bag. She eats one. Then she eats the other one.
11u …ちさちゃん? | ...Chisa?
04l 取った! これで、はるか先輩も、お姉ちゃん! | I stole yours! Now you're a big sister, too!
11l …まあ。ずいぶん、くやしいのね、これ。 | ...Goodness. It really does sting, doesn't it?
04l えへへ。くやしいでしょ? それが、おいしいんだよ! | Hehe. Stings, right? That's the tasty part!
N その日の部誌。大きなおいもの横に、口のまわりがカラメルの、小さなおいも。 | In that day's diary stands a big potato. Beside it a little one, sticky with caramel.

@ pairs/p06 | 20006 | pair | 日なた同盟 | The Sunny Spot Alliance
bg stadium-summer
bgm 43
+ 47 L match.sit n
+ 05 R match.sit z
47n あん先輩。二時十分。ここ、もうすぐ日かげ。 | Ann. It's ten past two. This spot is about to lose the sun.
05z …ん。 | ...Mm.
47n 次は、三塁側の、上から四段め。地図に、まる、つけた。 | Next is the third-base side, fourth row from the top. I've circled it on the map.
05n …座布団は。 | ...The cushion?
47l ここに。しっぽの、もようのやつ。 | Here. The one with the tails on it.
N ふたりは移動した。だれも、なにも言っていないのに、猫が三匹ついてきた。 | They move. Nobody has said a word, yet three cats come along.
05n …こまち。 | ...Komachi.
47n ん? | Yes?
05n …秋になったら。ここ、日が、来ない。 | ...In the fall. The sun won't get here.
47s …にゃ。気づいてた? | ...Mew. You noticed.
05n …春まで、ない。ふたりで、いちばんの場所。 | ...Our best place is gone until spring.
N こまちは、地図をしばらく見た。それから、球場のまんなかに、ひとつ、まるをつけた。 | Komachi studies the map. Then she draws a circle in the very middle of the park.
47n 秋でも冬でも、一日じゅう、日なた。…二塁ベースの、うしろ。 | Sunny all day, fall and winter. ...Right behind second base.
05l …そこ。立って、寝る? | ...There. Sleep standing up?
47l 立って、守る。寝るのは、打球が来ない日だけ。…同盟、延長。 | Standing up and fielding. We only nap between hits. ...The alliance is extended.

@ pairs/p07 | 20007 | pair | 声くらべ | Battle of Voices
bg school-gate
bgm 43
+ 06 L school.cheer l
+ 18 R school.cheer l
06l おはようッ! みやびィッ! | GOOD MORNING, MIYABI!
18l がっはっは! おはよう、なつめェッ! | HA HA HA! MORNING, NATSUME!
shake
o02r …君たち。校長室の窓が、また鳴ったんだがね。 | ...Young ladies. The principal's window has rattled again.
06s す、すみません! | S-sorry!
18n 先生、どっちの声で鳴った? | Which of us was it, sir?
o02r そういう問題ではない! …右の窓は、虎尾くんだ。 | That is hardly the point! ...The right-hand pane was Miss Torao.
18l よっしゃあ! 今日は、あたしの勝ち! | YES! Today's mine!
06r …みやび。ひとつ、聞いていいか。 | ...Miyabi. Can I ask you something?
06n あした、試合だろ。相手の応援、太鼓が三十だってよ。あたしの声、ナインに届くかな。 | We play tomorrow. They're bringing thirty drums. Will the girls hear me?
18n 届かねえだろうな。 | Probably not.
06u おいッ! | Hey!
18l だから、ふたりで言うんだよ。せーの、でな。窓が両方鳴るぞ! | So we say it together. On three. That'll rattle both panes!
bg stadium
fx nine
+ 06 L match.cheer l
+ 18 R match.cheer l
se 363
shake
N 次の日。太鼓三十と、声ふたつ。 | The next day: thirty drums and two voices.
shot 07 cap l
N 外野のいちばん奥で、しずくが、帽子のつばに手をやった。 | Deep in the outfield Shizuku touches her cap.

@ pairs/p08 | 20008 | pair | 雨と芝生 | Rain and Grass
bg school-ground-cloudy-summer alone
fx rain
bgm 208
loop 375
+ 07 L school.rest n
+ 19 R school.rest l
19l よかったですねえ。五日ぶりの雨ですよ。ほら、のどを鳴らして飲んでます。 | Isn't that nice? The first rain in five days. Look, they're gulping it down.
07n …あの。だれ、が? | ...Um. Who is?
19n ライトの芝生さんです。 | The grass in right field.
07n …いつも、お世話に、なってます。 | ...Thank you for having me. Always.
19l ふふ。「しずくさんは足音がやさしい」って、言ってますよ。 | Heh. It says you have gentle footsteps.
07u え。…ほんと、に? | Oh. ...Really?
19n ほんとです。いちばん踏まれてるところ、いちばん元気でしょう? | Really. See, it's greenest right where you stand.
thing umbrella
N 傘がひとつ。もえぎの右肩と、しずくの左肩が、すこしずつ、ぬれている。 | One umbrella. Moegi's right shoulder is getting wet, and Shizuku's left.
07s …わたし。前の試合で、飛びついて。ここ、めくっちゃって…。 | ...In the last game I dived... and tore up this bit here...
07s …あやまりたいのに。声、小さくて。届くかな、って。 | ...I want to say sorry. But my voice is so small. Will it hear me?
19l 芝生さんの耳は、地面にありますから。小さい声のほうが、聞こえますよ。 | Its ears are on the ground. Small voices reach them best.
N しずくはしゃがんで、なにか言った。雨の音で、だれにも聞こえなかった。 | Shizuku crouches down and says something. In the rain nobody else can hear it.
19n …お返事、来てます。「つぎも、飛んでおいで」ですって。 | ...There's an answer. "Come flying again soon."
07l …うん。…行く、ね。 | ...Okay. ...I will.

@ pairs/p09 | 20009 | pair | 追い風の二人 | Two with a Tailwind
bg school-ground
fx wind
bgm 43
+ 08 L track.folded n
+ 27 R track.rest r
27r じゅん先輩、あと何秒? | How many seconds, Jun?
08n 七。…六。旗が寝る。五。 | Seven. ...Six. The flag drops. Five.
27r 三、二、いち…いまっ! | Three, two, one... NOW!
se 334
N 風が背中を押すのと、はやてが地面を蹴るのは、同時だった。 | The wind gives a push at the very moment Hayate kicks off.
27l 二秒九八! 三秒、切った! | Two point nine eight! I broke three seconds!
08l うん。いい背中だったよ。 | Yes. That was a fine back to look at.
27n …あの。わたしは先輩に、風の読みかたを教わりました。でも先輩は、なんにも聞きませんよね。 | ...You've taught me to read the wind. But you never ask me anything.
08n 聞くことなんて、あるかい? | Is there anything I should ask?
27r あります。無風の日。先輩、いつも一歩、遅いです。 | There is. When there's no wind, you're always one step late.
08u …。 | ...
27l 風がない日は、投手のかかとを見るんです。あれ、浮くんですよ。 | On calm days, watch the pitcher's heel. It gives them away.
fx calm
N 四時。凪。旗も、雲も、じゅんの髪も止まった。 | Four o'clock. The calm. The flag, the clouds and Jun's hair stand still.
08n …いま。 | ...Now.
N 風のない校庭を、三年生が走った。一歩も、遅れずに。 | Across the windless ground runs the third-year, not one step late.
27l にっ。追い風、わたしでした! | Heh. Today's tailwind was me!

@ pairs/p10 | 20010 | pair | 紅茶と抹茶 | Black Tea, Green Tea
bg tea-house
bgm 208
+ 09 L school.sit l
+ 29 R school.sit n
29n 今日は、わたくしの番です。お抹茶を。 | It is my turn today. Green tea, then.
09l まあ、ありがとう。泡が、雲のようですこと。 | Oh, thank you. The foam is like a cloud.
29n …さきほどの打球も、雲まで届きそうでした。 | ...So was that ball you hit this afternoon.
09s あら、いやですわ。あれは、とうふ屋さんの軒先へ。 | Oh dear, that one. It went to the tofu shop. Through the awning.
29l 豆腐は、ご無事で? | Was the tofu unharmed?
09s 絹ごしだけは、助かりませんでしたの。 | The soft one did not survive.
N ふたりは、しばらく黙とうした。 | They observe a moment of silence.
29n ゆのさん。お茶は、熱すぎると苦くなります。 | Yuno. When the water is too hot, tea turns bitter.
09n ええ。 | Yes?
29n あなたの打球も、すこし、熱うございます。…七分目で、よいのでは。 | Your hits are a little hot, too. ...Seven tenths might do.
09n …七分目。紅茶なら、九十度ですわね。 | ...Seven tenths. For black tea that would be ninety degrees.
N 次の日。ゆのは、そっと打った。打球は、そっと、看板の「ふ」の字を撃ちぬいた。 | The next day Yuno swings softly. Softly, the ball takes one letter off a shop sign.
09l しのさん。お手紙の紙、まだございます? | Shino. Have you any writing paper left?
29l 二人ぶん、ご用意しております。…それから、お茶も。 | Enough for two. ...And tea.

@ pairs/p11 | 20011 | pair | 握りの研究会 | The Grip Society
bg classroom evening
bgm 208
+ 34 L school.rest l
+ 10 R school.folded n
34l とも! 見て! みかんの皮むいてたら、新しい握りができた! | Tomo! Look! I was peeling a mandarin and found a new grip!
10n 結論から言いますと、その握りでは… | To begin with the conclusion, with that grip...
34l 落ちるよね!? ぜったい落ちる! | It'll drop, right?! It's GOT to drop!
10s …いま、四秒でした。新記録です。 | ...Interrupted after four seconds. A new record.
34s あ、ごめん。どうぞ! 最後まで聞く! ほんとに! | Oh, sorry. Go on! I'll listen to the end! Honest!
10n では。回転軸が十二度かたむき、縫い目が空気を… | Very well. The axis tilts by twelve degrees, and the seams push the air...
N わかばは、口を両手でふさいで聞いた。三十秒。一分。目が、うるんできた。 | Wakaba listens, both hands over her mouth. A minute passes. Her eyes begin to water.
10n …よって、落ちません。右へ、逃げます。 | ...Therefore it does not drop. It runs to the right.
34u ぷはっ! 右!? 最高じゃん!! | Phew! To the RIGHT?! That's even better!!
10u …最後まで、言えました。 | ...I got to the end.
34l うん! おもしろかった! で、なんで右なの? | You did! It was great! So why to the right?
N ともは、黒板をぜんぶ消した。はじめて、質問が来たのだ。 | Tomo wipes the whole blackboard clean. For the first time ever, there is a question.
10l では、続きを。…みかんを、もうひとついただけますか。 | Then let me go on. ...May I have another mandarin?

@ pairs/p12 | 20012 | pair | 主将と副主将 | Captain and Vice-Captain
bg clubroom night
bgm 208
+ 11 L track.sit n
+ 39 R track.folded n
39n まだいたの。もう、七時よ。 | You're still here. It is seven o'clock.
11l すみれこそ。書類、あした出せばいいのに。 | So are you. Those papers aren't due until tomorrow.
39n 六十人ぶんの保険の名簿よ。あした忘れる人が、ここにいるでしょう。 | The insurance list for sixty girls. I know somebody who would forget it tomorrow.
11l …はい。います。 | ...Yes. That would be me.
N 窓の外を、風が通りすぎた。 | Outside the window the wind goes by.
11n ねえ、すみれ。休んでた一年、こわくなかった? もう、席はないかもって。 | Sumire, in that year away, weren't you afraid? That there'd be no place left for you?
39n 毎月、部誌の写しが届いたわ。消印は、いつも十日。 | Every month a copy of the diary came. Always postmarked the tenth.
39n 最後のページに、いつも空きが一行。「すみれ: 」って。 | On the last page there was always one empty line. "Sumire:" it said.
11s …だれもいない冬に、返事が来るのが、うれしくて。 | ...In that winter with nobody here, I was so glad of your answers.
39u 返事? 「寒い」と「了解」しか、書いていないわ。 | Answers? All I ever wrote was "Cold" and "Understood".
11l ええ。ぜんぶ、とってあるのよ。 | I know. I kept every one.
39n …前を向いていなさい、主将。 | ...Look ahead, captain.
39l うしろは、私が見ているから。…それから、上着。裏返しよ。 | I'm watching behind you. ...And your jacket is inside out.

@ pairs/p13 | 20013 | pair | 校庭一周勝負 | Once around the Schoolyard
bg school-ground evening
bgm 43
+ 02 L track.cheer l
+ 12 R track.rest r
12r みお! 百一勝、百一敗! 今日で決めるっす! | Mio! A hundred and one wins each! Today decides it!
02l 受けて立ちますっ! 負けたほうが、トンボかけですっ! | You're on! Loser rakes the field!
N ふたりは走った。一塁、二塁、バックネット。砂ぼこりが、夕日に光った。 | They run. First, second, past the backstop. The dust glows in the evening sun.
02r ぜっ…はっ…! | Hah... hah...!
12r はっ…まだまだっ! | Hah... not done yet!
N 最後の角。かえでの靴ひもが、ほどけた。 | The last corner. Kaede's shoelace comes undone.
12u うわっ! | Whoa!
se 334
N みおは、とまった。とまってから、自分でびっくりした。 | Mio stops. Then she is surprised at herself.
12r なんで止まるの! 勝ちじゃん! | Why'd you stop?! You had me!
02n だって…競走って、となりがいないと、ただの「ひとり」ですっ。 | But... without somebody next to me it isn't a race. It's just me running.
12l …みおってさ。たまに、すっごいこと言うよね。 | ...You know, now and then you say something amazing.
02l えへへ。じゃあ、ひも、むすんで…よーい! | Hehe. So tie your lace, and... ready!
N 百二回めの勝負は、写真判定でも決まらなかった。トンボは、ふたりでかけた。 | Not even a photo settled race one hundred and two. They raked the field together.

@ pairs/p14 | 20014 | pair | 畑と食卓 | From Field to Table
bg riverside-summer
bgm 43
+ 32 L work.rest l
+ 13 R track.rest u
13u みのり先輩! この、きゅうり! 曲がってます! | Minori! This cucumber! It's bent!
32l 曲がってるほど、うまいんだよ。食べてごらん。 | The more it bends, the better it tastes. Try it.
13l ぽりっ。…!! 二本め、いいですか! 三本めも! | Crunch. ...!! May I have another? And another?
32l はっはっは。りこは、畑のいい得意先だねえ。 | Ha ha ha. Riko, you're my best customer.
N かごは、六本から、ゼロ本になった。 | The basket goes from six to none.
13s …先輩。わたし、食べてばっかりで。お返し、なんにも…。 | ...I only ever eat. I never give you anything back...
32n ん? もらってるよ。毎朝。 | Hm? But you do. Every morning.
32n 去年の夏は、雹でね。ぜんぶだめになった。もうやめようかって、父ちゃんと話してた。 | Last summer hail got the lot. Dad and I talked about giving up.
32n 残った三本を、りこが食べた。「おかわりありますか」って。中学の、体験入部の日。 | You ate the last three and asked, "Is there more?" You were still in middle school.
13u …わたし、そんな失礼なことを! | ...I said something that RUDE?!
32l それで、もう一回まいたんだ。おかわり、つくらなきゃってさ。 | So we sowed again. Somebody wanted seconds.
N りこは、空のかごを、両手で持った。すこし考えて、言った。 | Riko holds the empty basket in both hands. She thinks a little, and says:
13l …では。おかわり、ありますか! | ...In that case... is there more?!

@ pairs/p15 | 20015 | pair | 夜の物音 | Sounds at Night
bg school-ground night
bgm 206
+ 14 L track.bat n
N 夜八時。だれもいないはずの校庭で、風を切る音がする。 | Eight at night. Nobody should be here, yet something cuts the air.
14u …どなたですか。 | ...Who's there?
+ 21 R school.rest n
21n 通りすがりの、忘れ物です。すず先輩こそ、こんな時間に。 | Just passing. I forgot something. And you, Suzu, at this hour?
14n 私は…花壇の水やりの、帰りです。 | I was... watering the flower beds.
21n バットで、ですか。 | With a bat?
14s …長い、じょうろでして。 | ...It is a long watering can.
N つむぎは、わらわなかった。すずの手袋を見て、針山を出した。 | Tsumugi doesn't laugh. She looks at Suzu's gloves and takes out her pincushion.
21n 人さし指のつけ根。今月、四回めです。じっとしていてくださいね。 | The base of the forefinger. The fourth time this month. Hold still, please.
14u …気づいて、いらしたの。 | ...You knew.
21n 糸は、うそをつきませんから。一晩三百本、でしょう? | Thread doesn't lie. Three hundred swings a night, isn't it?
14s どうか、みなさんには…。努力は、見せるものではないと思うのです。 | Please don't tell the others... I don't think hard work is for showing.
21l 言いません。でも、縫い目には書いておきます。 | I won't. But I'll write it in the seam.
N 手袋の内側に、小さな鈴の刺しゅう。明るいところでは、だれにも見えない。 | Inside the glove is a tiny embroidered bell. By daylight nobody will ever see it.
14l …では、つむぎさん。あと五十本だけ、水やりを。 | ...Then, Tsumugi, just fifty more. Of watering.

@ pairs/p16 | 20016 | pair | 無言の会話 | A Talk without Words
bg dugout
bgm 208
+ 15 L match.sit n
+ 30 R match.sit n
N 試合前のベンチ。れいと、かなめが座っている。 | The bench before the game. Rei and Kaname are sitting there.
15n …。 | ...
30n …。 | ...
N 五分たった。 | Five minutes pass.
56u うわ、なにこの空気! けんか!? けんかなん!? 間に入ろか!? | Whoa, what's with the mood?! Did you fight?! Want me to step in?!
15n …ちがう。 | ...No.
30n 打ち合わせだ。 | We're having a meeting.
56r どこがやねん! | Where?!
N かなめは、ミットを一度、たたいた。れいは、帽子のつばを、すこし下げた。 | Kaname pats her mitt once. Rei lowers the brim of her cap a little.
30n 初回は外。 | First inning, outside.
15n …うん。 | ...Yes.
30n …「マシュマロ」は、いつ使う。 | ...When do we use "Marshmallow"?
15u …しっ。 | ...Shh.
30s …すまん。 | ...Sorry.
N れいは、ポケットから、白くてやわらかいものを、ふたつ出した。 | Rei takes two soft white things out of her pocket.
15l …勝ったら。 | ...When we win.
30l よし。 | Good.

@ pairs/p17 | 20017 | pair | 応援歌二重唱 | Cheer Song Duet
bg clubroom
bgm 43
+ 16 L school.cheer u
+ 44 R school.rest l
16u うた先輩! たいへん! 試合開始まで、あと四十分なのに、サビがない! | Uta! Emergency! Forty minutes to the first pitch and we have no chorus!
44l ふんふん♪ だいじょうぶ。メロディは、できてるよ。 | Hm-hmm. Don't worry. The tune's finished.
16s ことばが出てこないの! 「がんばれ」は、もう六回使っちゃった! | I've got no words! I've used "go, go" six times already!
44n だれの歌だっけ? | Whose song is it again?
16n はなちゃん。初先発だから。…でも、「がんばれ」って言うと、あの子、よけい固まるんだ。 | Hana's. Her first start. ...But if you tell her "go", she freezes.
44n じゃあ、がんばらない歌にしよっか。 | Then let's write a song about not trying so hard.
16u …がんばらない、応援歌? | ...A cheer song about NOT trying?
44l ♪すって、はいて、おまんじゅう… | Breathe in, breathe out, sweet bean bun...
16l ♪あんこは、にげない、きみのもの! | The filling's not running away! It's yours!
N あと三分。廊下で、だれかが、ぷっとふきだした。 | Three minutes to go. Out in the corridor somebody bursts out laughing.
16u …はなちゃん!? いつから、いたの!? | ...Hana?! How long have you been there?!
58u え、え、ずっと…。あの、わたし、いま、笑えました…。 | Um, um, all along... I, I just laughed...
44l じゃあ、この歌、もう仕事おわってるね。…でも、歌うよ! | Then the song's done its job already. ...But we're singing it anyway!

@ pairs/p18 | 20018 | pair | 虫とり網と釣り竿 | Net and Rod
bg riverside-summer night
bgm 43
+ 17 L track.cheer l
+ 20 R track.rest n
N 朝四時半の川。空は、まだ青くない。 | The river at four thirty. The sky isn't blue yet.
17l あゆ! 見ろ! ミヤマだ! 七センチある! | Ayu! Look! A stag beetle! Seven centimeters!
20n しーっ。いま、引いてる。 | Shh. I've got a bite.
17n …お、おう。 | ...Oh. Right.
thing beetle
N ゆうきは、石になった。一分。二分。カブトムシが、鼻の上を歩いていった。 | Yuki turns to stone. One minute. Two. A beetle walks across her nose.
20r …来た。 | ...Now.
se 334
20l ヤマメ。ちょうど、七寸。 | A trout. Exactly the length of your beetle, times three.
17l っぷはあ! すげえ! で、もういいか!? 鼻、かゆい! | Phew! Amazing! Can I move now?! My nose itches!
20n ゆうき。いまの待ちかた、よかったよ。試合でも、あれでいいのに。 | Yuki, you waited well. If only you did that in a game.
17s …捕手ってさ。じっとしてると、不安なんだよ。走者が見えるから、体が先に行く。 | ...Behind the plate I can't sit still. I see the runner, and my body's off.
20n 魚も見えるよ。でも、追うと逃げる。 | I can see the fish, too. Chase it and it's gone.
17n …寄ってくるまで、石か。 | ...So be a stone until it comes to me.
20l そう。石で、いい。あとは、ひと息。 | That's it. A stone. Then one breath.
N その日の試合。盗塁しかけた走者が、二度、戻った。捕手が、石だったからだ。 | In that day's game a runner starts to steal, and goes back. Twice. A stone catches.

@ pairs/p19 | 20019 | pair | 場外と水平線 | Over the Fence, over the Horizon
bg beach
bgm 43
+ 18 L track.cheer l
+ 25 R track.rest n
18l がっはっは! 見たか、なみ! いまの、海まで行ったぞ! | HA HA HA! Did you see that, Nami?! All the way to the sea!
25l うん。行ったね。かもめが、よけてた。 | It was. A gull had to duck.
18n …球、取りに行かなくていいのか? | ...Shouldn't we go and get the ball?
25n 待ってれば、来るよ。夕方の潮で。 | Just wait. It comes back with the evening tide.
thing souvenir-01-lunch
N ふたりは、弁当をひろげた。ひとつの、大きな弁当箱。 | They open their lunch. One box. A very big one.
18n なあ。あんたとあたし、おなじ一塁手だろ。 | Listen. You and me, we both play first.
25n そうだね。 | We do.
18r あたしが出れば、あんたは休みだ。…腹、立たねえのか。 | When I'm in, you're out. ...Doesn't that make you mad?
25n 波って、交代で来るよ。前の波に怒ってる波、見たことない。 | Waves take turns. I've never seen one angry at the wave in front.
18u …。 | ...
18l がっはっは! かなわねえな! よし、玉子焼き、でかいほうやるよ! | HA HA HA! I can't beat that! Here, take the big piece of omelette!
25l わあ。じゃあ、たこさん、二匹あげるね。 | Oh, nice. Then you get two of the little octopuses.
se 375
thing ball-match
N 日が沈むころ。波が、白い球をひとつ、足もとに置いていった。 | At sunset a wave puts down a white ball at their feet.
25l ほらね。おかえり。 | See? Welcome back.

@ pairs/p20 | 20020 | pair | 縫い目と三拍子 | Seams in Three-Four Time
bg gym alone
bgm 208
+ 21 L practice.glove n
+ 24 R practice.rest l
24l つむぎちゃん。いまの併殺、すこし、ワルツだったね。 | Tsumugi, that double play was a bit of a waltz.
21u ワルツ、ですか? | A waltz?
24n 捕る、踏む、投げる。一、二、三。わたし、四拍子で入っちゃった。 | Catch, step, throw. One, two, three. And I came in on four.
21s …それで、いつも、指先ひとつぶん、ずれるんですね。 | ...So that's why we're always a fingertip apart.
N かのんは、かばんから紙を出した。五本の線の上に、小さなグラブの絵がならんでいる。 | Kanon takes out a sheet. Small gloves are drawn on five lines.
24n 楽譜にしてみたの。ここが、あなたの送球のくせ。前うち音が、ひとつ。 | I've written it down. This is your throw. It has a little grace note.
21n …これ。糸の、引きなおしです。縫うとき、いつも一度、ゆるめるから。 | ...That's me easing the thread. I always do that once when I sew.
24u あ。じゃあ、直さないほうがいいね。 | Oh. Then we mustn't correct it.
21l かのんさんが、休符をひとつ、入れてくだされば。 | If you could put in one rest...
24l いれるね。ここに。…じゃあ、もう一度。せーの。 | I will. Right here. ...Once more, then. And...
se 330
wait 0.2
se 330
N ぱん、ぱん。体育館に、音が、きれいに二つならんだ。 | Smack, smack. Two clean notes in the empty gym.
21l …いまのは、ほつれませんでした。 | ...That one didn't fray at all.
24l 題名、つけようか。「六、四、三」。 | Shall we give it a title? "Six, Four, Three".

@ pairs/p21 | 20021 | pair | 全力と深呼吸 | Full Power, Deep Breath
bg training-room
bgm 43
+ 22 L practice.cheer r
+ 58 R practice.glove s
22r はな! いくよ! 全力で! 初球から! | Hana! Here we go! Full power! From the first pitch!
58s え、え、待ってください、心の準備が、まだ二割です…! | Um, um, wait, I'm only two tenths ready...!
22n 二割!? あたし、いま、十二割だよ! | Two TENTHS?! I'm at TWELVE tenths!
58n じゅ、十二割は…二割、あふれて、ます…。 | T-twelve... then two tenths are spilling over...
22u …あふれてる? | ...Spilling?
N あかりの足もとに、汗が、ぽたぽた落ちている。まだ、投げる前だ。 | Sweat is dripping at Akari's feet. She hasn't thrown yet.
58n あの…わたし、こわいとき、数えるんです。すって、いち。はいて、に。 | Um... when I'm scared, I count. Breathe in, one. Breathe out, two.
22n いち。に。…さん! よん! ご! | One. Two. ...THREE! FOUR! FIVE!
58u は、速いです! それは、点呼です! | T-too fast! That's a roll call!
22s むずかしい! ゆっくりって、全力でやると、つかれる! | This is hard! Going slow at full power is exhausting!
58l ふふっ…。あかりちゃん、へん…。 | Hehe... Akari, you're funny...
22u あ。はな、いま笑った。手、ふるえてない! | Oh! You laughed. And your hands have stopped shaking!
58u え。…ほんとだ。 | Oh. ...They have.
22l じゃあ、こうしよう! はなが数えて、あたしが燃やす! 足して、ちょうど十割! | Then here's the plan! You count, I burn! Together we make exactly ten tenths!

@ pairs/p22 | 20022 | pair | 昼の空、夜の空 | Day Sky, Night Sky
bg sky evening
bgm 206
+ 43 L school.rest n
+ 23 R school.rest n
43n のぞみ先輩。あれ、「代走」って名前の雲。もう、行っちゃう。 | Nozomi. That cloud is called "Pinch Runner". It's leaving already.
23l ほんとう。足が速いですね。 | So it is. It's quick.
43n …雲は、すぐ、いなくなるから。名前、つけても、呼ぶひまがない。 | ...Clouds go so soon. You name them, and there's no time to call them.
N 屋上の手すりに、ふたり。そらの帳面には、もう消えた名前が、四百と十二。 | Two girls on the roof. Sora's notebook holds four hundred and twelve lost names.
23n そらちゃん。うしろ、見て。 | Sora. Look behind you.
43u …あ。星。まだ、明るいのに。 | ...Oh. A star. And it's still light.
23n あの星の光は、ずっと昔に出たんです。もう、ないかもしれない。でも、見えています。 | That light set out long ago. The star may be gone by now. But we see it.
43n …名前は? | ...What's it called?
23l 「そら」。そらちゃんが入部した日に、つけたんです。 | "Sora". I named it the day you joined.
43u …わたし、星? | ...I'm a star?
23n 呼べば、ずっと、そこにいますよ。三年生が、いなくなっても。 | Call it any time, and it's there. Even when the third-years aren't.
N そらは、しばらく上を見ていた。それから、帳面をひらいて、いちばん大きな雲をさした。 | Sora looks up for a while. Then she points her pencil at the largest cloud.
43l じゃあ、あれ、「のぞみ」。あしたも、来るやつ。 | Then that one is "Nozomi". The kind that comes back tomorrow.

@ pairs/p23 | 20023 | pair | 笑わせ隊 | The Laughter Squad
bg corridor
bgm 43
+ 28 L school.folded l
+ 56 R school.cheer l
28l まき先輩。しーっ。監督の下駄箱に、しかけてきた。 | Maki. Shh. I've rigged the Skipper's shoe locker.
56l さすがや! ほな、実況いくで! さあ、廊下の奥に、人影や! | That's my girl! Then I'll do the commentary! Here comes a figure down the corridor!
28n あけると、紙の花が、ぽんって出るの。「おつかれさま」って。 | When it opens, a paper flower pops out. It says "Well done today."
56u …え、ええ話やん。落とし穴とちゃうの? | ...Wait, that's NICE. Not a trapdoor?
28s だって監督、今日ずっと、ここにしわ、寄ってたもん。 | Well, the Skipper had a wrinkle right here all day long.
N 足音が近づく。まきは、声をひそめた。それでも、となりの校舎まで聞こえた。 | Footsteps. Maki lowers her voice. They can still hear it in the next building.
56r さあ、手をかけた! 開くか! 開くんか! | A hand on the door! Will it open?! WILL IT?!
P …そこの実況席。 | ...You in the commentary box.
56u ば、ばれとる! | We've been SPOTTED!
N 監督は、ふたをあけた。なにも、出なかった。 | The Skipper opens the locker. Nothing comes out.
28u あれ? …あっ。しかけた場所、忘れた。 | Huh? ...Oh. I forgot which one I rigged.
o02u うわあっ! は、花!? | AAH! A... a FLOWER?!
56l 大当たりやーっ! 教頭先生の、笑顔! 開校以来、二度めや! | JACKPOT! The vice-principal is SMILING! The second time since the school was founded!
N 監督のしわは、いつのまにか、なくなっていた。 | The Skipper's wrinkle is gone, too. Nobody saw it leave.

@ pairs/p24 | 20024 | pair | 名前とあみぐるみ | Names and Woolly Friends
bg clubroom evening
bgm 208
+ 33 L school.bat s
+ 48 R school.sit n
33s いつき先輩…。「もも太」が、ひびです。もう、試合に出られません。 | Itsuki... Momota has a crack. He can't play any more.
48n …そう。見せて。 | ...I see. Let me look.
N いつきの大きな手の中で、バットは、子どものように見えた。 | In Itsuki's big hands the bat looks like a child.
33s 一年間、いっしょだったのに。最後、ファウルで。あやまる、ひまもなくて…。 | We were together a whole year. And then, on a foul... I had no time to say sorry...
48n さほちゃん。この子、薪には、しないよ。 | Saho. We won't make firewood of him.
33u え…。しない、ですか? | We... won't?
48n 折れた木はね、小さくすると、また強くなる。…三日、待っててくれる? | Broken wood is strong again once it's small. ...Can you wait three days?
N 三日後。いつきの手のひらに、木の顔をした、小さなあみぐるみがいた。 | Three days later a little woolen doll with a wooden face sits on Itsuki's palm.
33u …もも太!! ちいさい! 帽子、おそろい! | ...MOMOTA!! He's tiny! And he's got his hat!
48l 今日からは、代打じゃなくて、監督代理だって。 | He says he's not a pinch hitter now. He's assistant Skipper.
33l じゃあ、新しい子に、打ちかた、教えてあげてね? 「もも次郎」だよ! | Then he can teach the new one! This is Momojiro!
48n はじめまして。…うん。いい重さの子だ。 | How do you do? ...Yes. He has a good weight.
N ベンチのすみに、あみぐるみがひとつ。だれがどけようとしても、いつきの背中が、そっと、じゃまをした。 | A woolen doll sits on the bench. Whoever moves it finds Itsuki's back in the way.

@ pairs/p25 | 20025 | pair | 猫のうわさ | Cat Gossip
bg school-gate evening
bgm 43
+ 35 L school.rest n
35n …セカンド。今日は、煮干しが三本だ。多いと言うな。 | ...Second. Three sardines today. Don't tell me that's too many.
+ 47 R school.sit l
47l こまちも、三本がいい。 | I'll have three, too.
35u なっ…いつから、そこに! | What... how long have you been there?!
47n 「おまえだけだ、わかるのは」の、あたりから。 | Since about "You're the only one who understands me."
35r …。忘れろ。 | ...Forget it.
47n 言わないよ。猫のうわさは、人間には、ないしょ。 | I won't tell. What cats hear stays with cats.
thing cat
N 子猫は、こまちのひざに乗って、とわの靴ひもで遊んでいる。 | The kitten climbs onto Komachi's lap and plays with Towa's laces.
35n …おまえ。なぜ、こいつらに、好かれる。 | ...You. Why do they like you?
47n 追いかけないから。となりで、べつのことを、してるだけ。 | I don't run after them. I just do something else nearby.
35s …それは。楽だな。 | ...That sounds easy.
47l とわ先輩も、おなじだよ。みんなのとなりで、いつも、べつの方向いてる。 | You're the same. You're always near everybody, looking the other way.
35u …。 | ...
47n だから、こまち、となりに座れる。 | That's why I can sit next to you.
N とわは、煮干しの袋を、こまちのほうへ、一センチだけ押した。 | Towa pushes the bag of sardines toward Komachi. By one centimeter.
35l …二本だ。三本めは、そいつの分だ。 | ...Two. The third one's for the cat.

@ pairs/p26 | 20026 | pair | はじめての三秒 | The First Three Seconds
bg corridor
bgm 43
+ 36 L school.wave l
36l しずくちゃーん! やっほー! | Shizukuuu! Hello!
+ 07 R school.rest n
07n …えま先輩。あの、こんにちは。 | ...Ema. Um, hello.
36l いま、二秒半! 前は三秒だったのに、早くなった! | Two and a half seconds! It used to take you three!
07u …はかって、たんですか。 | ...You were timing me?
36n ううん。楽しみにしてただけ。 | No. Just looking forward to it.
N しずくは、すこし迷って、かばんから紙をだした。四つに、たたんである。 | Shizuku hesitates, then takes a sheet out of her bag, folded in four.
07s …あの。わたしも、友だち、つくろうと思って。話すこと、書いてきたんです。 | ...I want to make a friend, too. So I wrote down what to say.
36l わっ、えらい! 見せて見せて! | Oh, clever! Let me see!
N 「一、天気。二、好きな雨。三、……」。三行めから先は、何度も消したあとだけ。 | "One: weather. Two: favorite rain. Three: ..." After that, only smudges.
36n だれに話すの? | Who's it for?
07s …となりの席の、子。四月から、ずっと、となりで。 | ...The girl at the next desk. She's been there since April.
36l じゃあね、三つめは、書かなくていいよ。その子が、言ってくれるから! | Then you don't need a third one. She'll say that!
07u …あ。 | ...Oh.
N 次の日の昼。一年A組から、聞いたことのない、小さな笑い声がした。えまは、廊下で、ガッツポーズをした。 | At noon the next day there's a small new laugh in the classroom. Ema pumps her fist.

@ pairs/p27 | 20027 | pair | 史実と物語 | History and Story
bg classroom evening
bgm 208
+ 37 L school.folded n
+ 46 R school.rest l
37n 昭和のある秋、この学校は、決勝で負けました。九回裏、二死満塁。記録は、ここまでです。 | Long ago this school lost a final. Ninth inning, bases loaded. There the record ends.
46n 打者は、どんな人でしたか。 | What was the batter like?
37n わかりません。名字だけ。「原田」と。 | Nobody knows. There's only a surname. Harada.
46l では、つづきを。原田さんは、左ききで、朝が苦手。お守りは、妹のリボン。 | Then here's the rest. Harada was left-handed, hated mornings and wore a lucky ribbon.
37s しおり先輩。それは、史実では、ありません。 | Shiori, that isn't history.
46n ええ。でも、だれも書かなければ、原田さんは、名字のままです。 | No. But if nobody writes it, she'll never be more than a surname.
37n …。 | ...
thing books
N るりは、いちばん古いスコアブックを、もう一度ひらいた。すみに、うすい鉛筆の字がある。 | Ruri opens the oldest scorebook again. In the corner there's something in pencil.
37u …「リボン、ありがとう。負けたけど、振れた」 | ..."Thank you for the ribbon. I lost, but I swung."
46u …! | ...!
37u しおり先輩。これを、見て…? | Shiori... had you seen this?
46n いいえ。…見ていません。いま、はじめて。 | No. ...I hadn't. Not until now.
N 夕日が、ふたりの間の、ページに落ちた。 | The evening sun falls on the page between them.
37l …では、この一行は、七百八十三番の棚へ。物語の、となりに。 | ...Then this line goes to shelf 783. Right beside the stories.

@ pairs/p28 | 20028 | pair | 冬から春へ | From Winter to Spring
bg riverside-spring
bgm 208
+ 38 L track.rest n
+ 60 R track.rest l
60l せつちゃん、おはよう。はい、肉まん。 | Good morning, Setsu. Here, a steamed bun.
38s やよい先輩。…もう、四月です。暑いです。 | Yayoi. ...It's April now. I'm hot.
60l あらあら。十二度よ? | Dear me. It's twelve degrees.
38n 十度をこえたら、夏です。 | Above ten it's summer.
thing souvenir-05-buns
N それでも、せつは、肉まんを半分にわった。湯気が、朝の川に流れていく。 | All the same, Setsu breaks the bun in two. The steam drifts over the morning river.
38n …先輩。ひじは。 | ...How's your elbow?
60n 五回までなら、ごきげんなのよね。六回になると、すねるの。 | Up to five innings it's in a lovely mood. In the sixth it sulks.
38n 冬のあいだ、毎朝、となりを走ってくれました。ひじの、痛い日も。 | All winter you ran beside me, every morning. Even when it hurt.
60l だって、せつちゃん、いい背中だったもの。春が来るの、待ちどおしくなかったわ。 | You had such a nice stride. I didn't even mind waiting for spring.
38r …決めました。六回からは、わたしが投げます。先輩の日は、かならず。 | ...I've decided. From the sixth on, I'll pitch. Every time it's your day.
60u …まあ。 | ...Oh my.
38n 夏でも、です。溶けても、です。 | Even in summer. Even if I melt.
60l …じゃあ、わたしは、氷を持ってベンチで待ってる。肉まんは、冬まで、おあずけね。 | ...Then I'll wait on the bench with ice. And the buns can wait till winter.
38l …半分は、いまも、ください。 | ...I'll still have my half now, please.

@ pairs/p29 | 20029 | pair | 舞台は半分こ | Half the Stage Each
bg gym evening alone
bgm 43
+ 40 L practice.cheer r
+ 57 R practice.rest l
40r あげは。話があるわ。昨日の拍手、あなたのほうが、長かった。 | Ageha. We need to talk. Yesterday your applause was longer.
57l まあ。数えてくださったの? | Oh! You counted?
40r 十一秒と、九秒! この金ヶ崎らんが、二秒、負けたのよ! | Eleven seconds to nine! I, Ran Kanegasaki, lost by two!
57n わたし、三回まわって、捕ったもの。 | Well, I did spin three times before I caught it.
40n …わたくしは、五回、決めポーズを変えたわ。 | ...And I changed my pose five times.
57n らんさん。ほんとうは、くやしいのは、そこでは、ないでしょう? | Ran, that isn't what really hurts, is it?
40u …。 | ...
40s …エラー、したの。ポーズの、途中で。みんな、笑ってくれたけど。 | ...I made an error. In the middle of a pose. They were kind enough to laugh.
N あげはは、体育館の床に、チョークで線をひいた。まんなかに、一本。 | Ageha draws a chalk line on the gym floor. Right down the middle.
57n こちらは、捕るまで。そちらは、捕ってから。舞台は、半分こよ。 | On this side, until the catch. On that side, after it. We share the stage.
40n …捕るまでは、あなたのように。捕ってからは、わたくしのように? | ...Like you until it's caught. And then like me?
57l ええ。わたしも、捕ったあと、どんな顔をしていいか、ずっと、わからなくて。 | Yes. I've never known what face to make afterward.
40l まかせなさい! 胸を張って、あごは、この角度! さあ、もう一度! | Leave that to me! Chest out, chin at THIS angle! Once more!
N 次の試合の拍手は、ふたりとも、十四秒だった。とけいは、ときが持っていた。 | In the next game both get fourteen seconds. Toki held the watch.

@ pairs/p30 | 20030 | pair | 境内のわらべ歌 | Songs in the Shrine Yard
bg shrine
bgm 208
+ 41 L school.rest n
+ 55 R school.folded l
41n いち、に、さん、し、ご、ろく…あっ。 | One, two, three, four, five, six... oh.
55l ふふ。六つまでは、みんな、できるのです。 | Heh. Everybody manages six.
41s みことせんぱい。七つめ、どこに、いるの? | Mikoto, where does the seventh one go?
55n さあ。祖母は、「歌のなかに、いる」と申しておりました。 | I wonder. My grandmother used to say it lives in the song.
N みことは、竹ぼうきを置いて、小さな声で歌った。古い、手まり歌だった。 | Mikoto puts down her broom and sings under her breath. An old ball-bouncing song.
41n …あ。歌の、ここ。すいてる。 | ...Oh. Here. There's a gap in the song.
55n ええ。昔は、そこで、亡くなった子の名前を呼んだそうです。いまは、空けてあります。 | Yes. Long ago they called somebody there who was away. Now it is left open.
41n …じゃあ、ひとつ、だれかのぶん。 | ...So one of them is for somebody else.
N たまきの手から、お手玉が、七つあがった。一つは、ほかより、すこし高く。 | Seven beanbags rise from Tamaki's hands. One of them a little higher than the rest.
41l できた! みことせんぱい、できたよ! | I did it! Mikoto, I did it!
55l ええ。見ておりました。とても、よい奉納でしたよ。 | I saw. It was a lovely offering.
41n ねえ。マウンドでも、これ、できるかな。投げるまえの、すいてるところ。 | Do you think it works on the mound? In the gap before I throw?
55n そこに、どなたを、呼びますか? | Whom would you call?
41l …うしろの、八人! | ...The eight behind me!

@ pairs/p31 | 20031 | pair | お弁当検査 | Lunch Box Inspection
bg classroom
bgm 43
+ 42 L school.folded n
+ 13 R school.rest u
42n はい、りこちゃん。お弁当検査です。一段めは? | Riko, lunch box inspection. What's on the first floor?
13n コロッケです! | Croquettes!
42n 二段めは? | And the second?
13n …コロッケです。 | ...Croquettes.
42s みどりのものは? | Anything green?
13l ソースの、ふたです! | The lid of the sauce!
thing souvenir-01-lunch
N まどかは、だまって、ブロッコリーを三つ入れた。木のように、きれいにならんだ。 | Without a word Madoka adds three pieces of broccoli. They stand there like trees.
13s うう…。まどか先輩。どうして、わたしの分まで、つくってくれるんですか。五時起きなのに。 | Uh... Madoka, why do you cook for me, too? You get up at five.
42n 妹がいるの。いま、遠くの病院。食べられるものが、すこしでね。 | I have a little sister. She's in a hospital far away. There isn't much she can eat.
42l りこちゃんが「おいしい」って言うとね、電話で、話せるのよ。今日は、こんな顔だったよって。 | When you say "delicious", I can tell her on the phone. "Today she made this face."
13u …。 | ...
face 13 z
N りこは、ブロッコリーを、ひとつ食べた。目をとじて、二十回、かんだ。 | Riko eats a piece of broccoli. She closes her eyes and chews twenty times.
13r …まどか先輩。写真、とってください。いまの顔、送ってください! | ...Madoka. Take a picture. Send her this face!
42l ええ。…ふふ、ほっぺに、ソース。このままで、いいわね。 | I will. ...Heh, you've sauce on your cheek. Let's leave it there.

@ pairs/p32 | 20032 | pair | はじまりと終わり | First Pitch, Last Pitch
bg dugout evening
bgm 206
+ 01 L match.sit n
+ 45 R match.sit l
45l でね、その映画、最後の字幕のあとに、もう一場面あるの! 帰っちゃう人、損してるよね! | And then, after the credits, there's one more scene! Everybody who leaves misses it!
01l あはは! つつじ先輩、いま三回なのに、元気だねえ! | Ahaha! You're lively for the third inning!
45n だって、ひまだもの。私の出番、九回だよ? あと六回、しゃべるよ? | I'm bored. I'm not on until the ninth. That's six more innings of talk.
01n …ねえ、先輩。わたし、終わるの、見たことないんだ。 | ...You know, I've never seen a game end.
45n ん? | Hm?
01n 投げおわったら、ベンチで目つぶっちゃう。こわくて。わたしが始めたやつ、どうなるのかって。 | Once I'm done, I shut my eyes. I'm scared. It's the one I started, after all.
45n …そっか。私は、はじまりを見てない。八回まで、裏で映画の話してるから。 | ...I see. I never watch the beginning. Until the eighth I'm out back, talking films.
N ふたりは、顔を見あわせた。 | They look at each other.
01l じゃあ、交換しよ! わたし、九回、目あける! | Let's swap! I'll keep my eyes open in the ninth!
45l 私は、一球めを見る。…約束。 | And I'll watch the first pitch. ...Promise.
bg stadium night
fx hoshifuri
+ 45 C match.glove r
N 九回裏、二死。つつじの口は、もう、動かない。 | Bottom of the ninth, two out. Tsutsuji has stopped talking.
45r …まひろ。見てる? | ...Mahiro. Are you watching?
shot 45 pitch-release
se 328
wait 0.7
se 330
wait 0.4
bg dugout night
+ 01 C match.sit u
N ベンチのいちばん前で、エースは、両目をあけていた。…字幕の、最後まで。 | At the front of the bench the ace has both eyes open. ...Until the last credit.

@ pairs/p33 | 20033 | pair | 柱の九センチ | Nine Centimeters on the Post
bg clubroom-autumn
bgm 43
+ 49 L practice.cheer l
+ 59 R practice.rest n
49l ここのちゃん! 見てて! せーの…ぴょんっ! | Kokono! Watch! Ready... HOP!
hop 49
59n …八センチ。昨日と、おなじ。 | ...Eight centimeters. Same as yesterday.
49s えーっ! もう一週間、八センチだよ! | What?! It's been eight for a whole week!
59n いいと思うけど。八センチ。 | I think eight's fine.
49n でも、ここのちゃん、「九」が好きなんでしょ? だから、九センチ高く跳びたいの! | But you love nines! So I want to jump nine centimeters higher!
59u …わたしの、ため? | ...For me?
49l うん! お誕生日、あしただもん! | Yes! It's your birthday tomorrow!
N ここのは、九番打者だ。九月九日生まれで、靴箱も九番。でも、だれかが「九」を集めてくれたのは、はじめてだった。 | Kokono bats ninth and was born on 9 September. But nobody ever got her a nine before.
59n …はねちゃん。跳ぶまえに、九、数えて。わたしが、言うから。 | ...Hane. Count to nine before you jump. I'll do it for you.
49r うんっ! | Okay!
59n いち、に、さん、し、ご、ろく、しち、はち… | One, two, three, four, five, six, seven, eight...
49l きゅうっ!! | NINE!!
hop 49
se 329
N 柱に、新しいしるしがついた。ここのは暦を出して、その日を、赤い丸でかこんだ。九回。 | There's a new mark on the post. Kokono circles the day in her calendar. Nine times.
59l …いちばん高い、九だよ。 | ...That's the highest nine there is.

@ pairs/p34 | 20034 | pair | 朝六時の弓道場 | Archery Hall at Six
bg gym alone
bgm 208
+ 53 L school.rest n
+ 50 R school.folded n
53n 五時五十九分、五十秒。…六時です、ちづるさん。 | Five fifty-nine and fifty seconds. ...Six o'clock, Chizuru.
50n ありがとう。では、一射。 | Thank you. One arrow, then.
N 弦の音が、ひとつ。それから、なにもない。 | The string sounds once. Then there is nothing.
53n …中心です。所要時間、二十一秒。昨日より、四秒、長いです。 | ...In the middle. It took twenty-one seconds. Four more than yesterday.
50n よく、見ていますね。四秒、待ちました。 | You are observant. I waited four seconds.
53n なにを、ですか。 | For what?
50l 鳥です。的のうしろを、すずめが。 | A sparrow. It was hopping about behind the target.
53u …予定に、ない四秒です。 | ...Those four seconds weren't on the schedule.
50n ときさん。あなたの時刻表に、鳥は、いますか? | Toki, are there any birds in your schedule?
53s …いません。三分の「予備」が、一か所、あるだけです。 | ...No. Only one spare period. Three minutes.
50n では、そこに。 | Then put them there.
N ときは、手帳をひらいた。六時一分から四分。「予備」を消して、すこし考えて、「すずめ」と書いた。 | From 6:01 to 6:04 Toki's diary says "spare". She corrects it: "sparrow".
50l さあ。もう三分、ありますよ。 | Well then. We have three minutes.
53l …はい。座って、見ます。なにも、はからずに。 | ...Yes. I'll sit and watch. Without timing anything.

@ pairs/p35 | 20035 | pair | いいところ便り | Letters of Good Points
bg classroom evening
bgm 208
+ 51 L school.rest l
+ 54 R school.rest l
51l 今日は、十四個、見つけました。はい、ふみちゃん。 | I found fourteen today. Here you are, Fumi.
54l わあ、たくさんです〜。ええと、「とわ先輩、傘を置いて帰った。猫の上に」 | Oh, so many! Let's see. "Towa left her umbrella behind. Over a cat."
54l お手紙にしますね。「拝啓、とわ先輩。猫さんが、ぬれませんでした。敬具」 | I'll write to her. "Dear Towa, the cat stayed dry. Yours sincerely."
N ふたりは、毎日、だれかのいいところを、だれかの靴箱へ届ける。差出人の名前は、ない。 | Every day they slip somebody's good points into a shoe locker. They never sign.
51n ふみちゃん。一通だけ、まだ、出してないのが、あります。 | Fumi, there's one we've never sent.
54n どなたのですか? | Whose is it?
51n …「ふみちゃん。だれにも気づかれない手紙を、九十八通、書いた」 | ..."Fumi. Has written ninety-eight letters that nobody knows about."
54u …え。わ、わたし、ですか〜? | ...Oh. M-me?
54s でも、自分に書くのは、へんです。切手も、もったいないです…。 | But writing to myself is odd. And it's a waste of a stamp...
51l だから、わたしが書きました。字、へたですけど。 | That's why I wrote it. My handwriting's awful, though.
thing letter-paper
N 封筒は、すこし、まがっていた。切手のかわりに、鳩の絵が描いてある。 | The envelope is a little crooked. Instead of a stamp it has a drawing of a dove.
54s …っ。だめです〜。にじんで、読めないです〜。 | ...Oh no. It's all blurry. I can't read it.
51l だいじょうぶ。あした、もう一回、書きますね。十五個めも、できたから。 | That's all right. I'll write it again tomorrow. I've just found number fifteen.

@ pairs/p36 | 20036 | pair | 理論と魔球 | Theory and Miracle
bg riverside evening alone
bgm 206
+ 52 L practice.cheer r
+ 10 R practice.folded n
52r 見よ、とも! これが、五番目の魔球! 「昇竜・改・真」だ! | Behold, Tomo! The fifth miracle pitch! The RISING DRAGON, revised and TRUE!
10n 先週は、「暁の螺旋」でした。 | Last week it was the Spiral of Dawn.
52n 名は、うつろうもの! | Names are fleeting!
10n 結論から言いますと、球は、昇りません。重力が、ありますので。 | To begin with the conclusion, a ball does not rise. There is gravity.
52l ならば、なぜ、そなたは毎日、いちばん前で見ている? | Then why do you sit in the front row every day?
10u …。それは。 | ...That is...
N ともの手帳。魔球の記録、二百十六球。ぜんぶ、落ちている。 | In Tomo's notebook stand two hundred and sixteen miracle pitches. All dropped.
10n …計算より、落ちかたが、毎日すこしずつ、小さいんです。一日、0.3ミリ。 | ...They drop less than they should. A little less every day. By 0.3 millimeters.
52u なんと。 | What?
10n りんね先輩が、信じて投げるから、です。腕の振りが、ゆるまない。理論上、ありえない、ねばりです。 | Because you believe in it. Your arm never slackens. In theory nobody's that stubborn.
52n …では、いつ、昇る? | ...Then when will it rise?
10n このままなら、四百二年後です。 | At this rate, in four hundred and two years.
52l はっはっは! よい! 見えたぞ、終わりが! | HA HA HA! Splendid! The end is in sight!
10l …あした、0.4ミリだったら、教えます。いちばん、前で。 | ...If it's 0.4 tomorrow, I'll tell you. From the front row.

@ pairs/p37 | 20037 | pair | 真夏と真冬 | Midsummer, Midwinter
bg school-ground-summer
bgm 43
+ 06 L practice.cheer l
+ 38 R practice.sit s
06l どうした、せつ! まだ三十五度だぞッ! | What's wrong, Setsu?! It's only thirty-five degrees!
38s …わたしは、もう、水です…。 | ...I'm water now...
06n ほら、日かげ! 氷! うちわ! | Here, shade! Ice! A fan!
N なつめは、両手であおいだ。台風のようだった。 | Natsume fans her with both hands. It's like a typhoon.
38n …なつめ先輩。どうして、平気なんですか。 | ...How do you stand it?
06l 夏生まれだからな! でもな、冬は、だめなんだ。布団から、出られん! | I was born in summer! But winter? Can't get out of bed!
38u …先輩が、ですか。 | ...You can't?
06s 一月なんか、朝練、三回休んだ。声が、凍るんだよ。だれにも、言うなよ? | I missed practice three times in January. My voice freezes. Don't tell anyone, okay?
38n …一月。あの雪の日、家の前の道、だれか、かいてありませんでしたか。 | ...In January, on that day with the snow, hadn't somebody cleared your street?
06u …あった! 駅まで、ずーっと! あれ、まさか! | ...They had! All the way to the station! Don't tell me...!
38n 散歩です。長めの。 | I went for a walk. A longish one.
N なつめは、しばらく黙って、それから、うちわを、もっと速く動かした。 | Natsume is silent for a while. Then she fans even faster.
06r よしッ! 八月は、あたしが、おまえの分まで走る! 二倍だ! | RIGHT! In August I'll run your laps, too! Double!
38l …では、一月は、わたしが。…先輩、風、強いです。飛びます。 | ...Then I'll take January. ...The wind is too strong. I'm blowing away.

@ pairs/p38 | 20038 | pair | 新人バッテリー | Rookie Battery
bg training-room evening
bgm 208
+ 26 L practice.glove n
+ 58 R practice.glove s
58s こはるちゃん、ごめんなさい! いまのサイン、ま、まちがえました! | I'm sorry, Koharu! I got the sign wrong!
26s はいっ! わたしも、まちがえて出しました! ごめんなさい! | Yes! I gave you the wrong one! I'm sorry!
58s いえ、わたしが! | No, it was me!
26s はいっ! いえ! わたしです! | Yes! No! It was me!
N ふたりのおじぎが、ぶつかった。ごん。 | They bow at the same time. Clonk.
58u …っ、いたい…。 | ...Ouch...
26u はいっ…いたいです…。 | Yes... ouch...
face 26 t
face 58 t
N 一球も投げないうちに、ふたりとも、涙目だった。 | Not one pitch thrown, and both have tears in their eyes.
26n …あの。サイン、一個だけに、しませんか。 | ...Um. Shall we have just one sign?
58u い、一個? | J-just one?
26r はいっ。グー。「だいじょうぶ」の、意味です。 | Yes. A fist. It means "It's all right."
58n …ストレートも、カーブも、「だいじょうぶ」? | ...The fastball and the curve are both "It's all right"?
26l どっちが来ても、とります。りつ先輩に、百回、とめてもらいましたから! | Whatever comes, I'll catch it. Ritsu made me do it a hundred times!
N はなは、すって、はいた。こはるは、グーを出した。 | Hana breathes in and out. Koharu shows a fist.
shot 58 pitch-release r practice
wait 0.7
shot 26 catch-home l practice
se 330
wait 0.5
back
58l …とれた。 | ...You caught it.
26l はいっ!! …いま、返事、ちょうどよかったです! | YES!! ...That was the right moment for once!

@ pairs/p39 | 20039 | pair | 道具小屋の番人 | Keepers of the Shed
bg school-ground evening alone
bgm 208
+ 30 L practice.rest n
+ 48 R practice.rest n
30n 球。 | Balls.
48n 二百四十。ぜんぶ、いるよ。 | Two hundred and forty. All here.
30n ベース。 | Bases.
48n 四つ。二塁は、猫がのってる。 | Four. There's a cat on second.
30n …そのままで、いい。 | ...Leave it.
N 道具小屋の戸が、しまる。いつもの、最後の仕事だ。 | The door of the shed closes. The last job of the day, as always.
48n かなめ。釘、出てるよ。あぶない。 | Kaname, there's a nail sticking out.
30n ああ。…それは、抜くな。 | I know. ...Don't pull it.
48n どうして? | Why not?
30n 一年の春。防具が重くて、泣いて帰ろうとした。そこに、服がひっかかった。 | In my first spring the gear was so heavy that I cried. My sleeve caught on it.
30n 取っているうちに、だれかが、防具を半分、持っていた。 | By the time I was free, somebody was carrying half of the gear.
48l …ああ。わたしだね。 | ...Oh. That was me.
30n だから、抜くな。 | So don't pull it.
N いつきは、毛糸を出した。釘の頭に、小さな、赤い帽子をかぶせた。 | Itsuki takes out some wool. She puts a tiny red hat on the nail.
48n これで、だれも、けがしない。でも、ひっかかる。 | Now nobody gets hurt. But it still holds you back.
30l …よし。数、ひとつ、ふえたな。 | ...Good. One more thing to count.

@ pairs/p40 | 20040 | pair | 最後の夏の二人 | Two in Their Last Summer
bg school-ground-summer evening alone
bgm 206
+ 60 L practice.rest l
+ 11 R practice.rest n
60l はるか。トンボ、一本、わたしにちょうだい。 | Haruka, give me one of those rakes.
11n やよい。ひじは、いいの? | Yayoi. What about your elbow?
60l 投げるほうじゃないもの。ひっぱるだけ。 | I'm not throwing it. Only pulling.
N 六十人のグラウンドを、ふたりで、ならす。今日は、そう決めた。 | Sixty girls play here. Tonight the two of them rake it alone. That was the plan.
60n おぼえてる? 入部の日。先輩が、ひとりしかいなくて。 | Do you remember our first day? There was only one senior.
11l ええ。「とりあえず、ならそうか」って、あなたが言ったの。 | "Let's rake it, then," you said.
60l だって、ほかに、野球っぽいこと、知らなかったのよね。 | It was the only baseball thing I knew.
N トンボのあとが、二本、ならんで、外野へのびていく。 | Two lines run side by side toward the outfield.
11n …冬、ひとりだった日、あるでしょう。わたし、ここ、ならしてたの。ずっと、片側だけ。 | ...That winter when I was alone, I raked here, too. Always only one side.
60u 片側? | One side?
11n もう片側は、あなたのだから。戻ってくるまで、って。 | The other one was yours. I kept it for when you'd be back.
60s …もう。そういうの、先に言ってよ。風が、目にしみるじゃない。 | ...Oh, you. You might have told me. Now there's wind in my eyes.
N 四時ではないのに、風は、なかった。 | It isn't four o'clock. But there is no wind.
11l さあ、本塁まで。まっすぐね。 | Come on, as far as home plate. Nice and straight.
60l ええ。…終わったら、肉まん、半分こ。 | Yes. ...And then we'll share a bun.
