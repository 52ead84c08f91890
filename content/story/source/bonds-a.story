@ bonds/b01_11 | 10111 | bond | 三十球めで、からっぽ | Empty after Thirty
bg school-ground evening
bgm 206
+ 01 L practice.glove n
+ 22 R practice.rest s
22s はあ、はあ…。まひろ先輩。あたし、三十球で、からっぽです…。 | Huff, puff... Mahiro, I'm empty. After thirty pitches...
01n えっ、わたしもだよ? 三十球で、いっぺん、からっぽになる。 | Huh? Me too. Thirty pitches, and there's nothing left in there.
22u うそだ! だって先輩、そこから百球、投げるじゃないですか! | No way! You throw a HUNDRED after that!
01l からっぽになるとね、いっぱい入るの! りつ先輩の声とか、みおの「はいっ」とか! | Once you're empty, there's room! For Ritsu's voice, for Mio's "Yes!", for everything!
22r …あたし、いつも、入るまえに帰ってました! | ...I always went home before anything could get in!
01l じゃあ、明日は三十一球め。いっしょに投げよう! | Then tomorrow we'll throw number thirty-one. Together!

@ bonds/b01_13 | 10113 | bond | 三十一球め | Number Thirty-One
bg riverside evening
bgm 206
+ 01 L track.glove l
+ 22 R track.cheer r
22r さんじゅう、いちっ! …先輩! あたし、まだ立ってます! | Thirty... ONE! Mahiro! I'm still standing!
01l 立ってる! ひざ、がくがくだけど! | You are! Your knees are wobbling, but you are!
22l ひざも、全力で、よろこんでます! | They're happy! At full power!
01n あかりの球ってさ、見てると、こっちまで腕が熱くなるんだよね。 | You know, when I watch you pitch, my own arm gets warm.
22u えっ。火、うつりました? | What? Did you catch fire?
01l うつった! だから、試合で使わせて。消えないように、ちゃんと返すから! | I did! So lend it to me for the game. I'll bring it back still burning!

@ bonds/b01_15 | 10115 | bond | ふたりぶんの火 | Fire for Two
bg stadium evening
bgm 206
+ 01 L match.glove s
N 九回。まひろの球が、すこしだけ浮いた。スタンドの最前列で、だれかが全力で腕をふっている。 | The ninth. Mahiro's pitches begin to float. Somebody in the stands is waving.
01u …あかりだ。指が、三、と、一。 | ...It's Akari. Her fingers say three, and one.
01l あはは! そっか。からっぽからが、本番だった! | Ha ha! That's right. Empty is where it starts!
N 最後の一球は、その日、いちばん速かった。 | The last pitch was the fastest of the day.
+ 22 R match.rest s
22s 先輩っ! 応援、全力でやったら…今度は、あたしが、立てません! | Mahiro! I cheered at full power, and now... I can't stand up!
01l おいで、おんぶする! 今日の球、半分、あかりのだもん! | Come on, piggyback! Half of that pitch was yours!

@ bonds/b01_21 | 10121 | bond | 吐いてから投げる | Breathe Out, Then Throw
bg school-ground
bgm 43
+ 01 L practice.glove l
+ 58 R practice.glove u
58u え、え、わたしが教えるんですか…? まひろ先輩に…? | M-me? Teach you, Mahiro...?
01l うん! はなの、低いとこへ、すーっと行くやつ。あれ、どうやるの? | Yep! That low one of yours that just glides in. How do you do it?
58n あの…息を、吐いてから、投げてます。吸ったままだと、自分の球に、びっくりするので…。 | Um... I breathe out first. If I'm holding my breath, my own pitch startles me...
01u 吐いてから…ふーっ。…あ! ほんとだ! 球が、しずか! | Out first... phew. ...Oh! It works! The ball is quiet!
58u ひゃっ! い、いまの、すごいの、行きました! | Eek! Th-that was an amazing one!
01l びっくりしたの、はなのほう!? | And YOU'RE the one who's startled?!

@ bonds/b01_31 | 10131 | bond | 打球の顔 | The Look on a Grounder
bg school-ground
bgm 43
+ 01 L practice.glove n
+ 02 R practice.glove l
01n みお。投げたあとの守りかた、教えて! ピッチャー返し、いつも、よけちゃうんだ。 | Mio, teach me to field after I've pitched! I always duck when it comes back at me.
02l はいっ! まず、打球の顔を見ます! | Yes! First you look at the ball's face!
01u 顔、あるの!? | It has a FACE?!
02r ありますっ! いまのは、右にぴょんって跳ねたい顔です! …ずざーっ! | It does! That one looks like it wants to hop to the right! ...Whoosh!
01l わたしもっ! ずざーっ! …とれた! 砂の味がする! | Me too! Whoosh! ...Got it! It tastes of sand!
02l それが、勲章の味ですっ! | That's what medals taste like!

@ bonds/b03_11 | 10311 | bond | 呼ばれるまえ | Before She Is Called
bg clubroom evening
bgm 208
+ 03 L school.folded n
+ 26 R school.rest l
26l はいっ! お呼びですか! | Yes! You called!
03n 呼んではいない。…だが、呼ぼうとした。これで三日連続だ。 | I did not. ...But I was about to. That makes three days in a row.
26n りつ先輩、呼ぶまえに、ペンを、かちって置くんです! | You always put your pen down before you call me. With a click!
03u …自分では、気づかなかった。 | ...I had not noticed.
26l ノートにつけてます! 「りつ先輩のクセ」、いま、四十一個です! | I keep a list! "Ritsu's Habits". There are forty-one!
03n …よく見ている。相手校には、渡さないでくれ。 | ...You watch well. Please do not let our opponents have it.

@ bonds/b03_13 | 10313 | bond | 五十三個め | Habit Fifty-Three
bg clubroom night
bgm 206
+ 03 L practice.sit n
+ 26 R practice.sit n
26n 五十三個め、見つけました。「負けた日は、人の防具までみがく」。 | I found number fifty-three. "When we lose, she polishes everybody's gear."
03n それはクセではない。考えごとだ。 | That is not a habit. That is thinking.
26r はいっ。…となりで、みがいてもいいですか。考えごと、じゃましません。 | Yes! ...May I polish beside you? I won't disturb the thinking.
N 布が二枚、おなじ速さで動く。十分たって、先に口を開いたのは、りつだった。 | Two cloths move at the same pace. After ten minutes it is Ritsu who speaks first.
03n …七回のサインだ。あなたなら、何を出した。 | ...The sign in the seventh. What would you have called?
26u は…はいっ! | Y... yes!

@ bonds/b03_15 | 10315 | bond | 白い欄 | The Blank Line
bg dugout
bgm 43
+ 03 L match.folded n
+ 26 R match.rest n
03n こはる。今日の読みだ。試合まえに、目を通してほしい。 | Koharu. My reading of today's game. Please go through it before we start.
26n はいっ! …先輩。いちばん下、「柚木沢の読み」が、白いです。 | Yes! ...Ritsu? At the bottom it says "Yukizawa's reading". It's blank.
03n そこは、あなたが書く。私ひとりの読みは、もう相手に読まれている。 | You fill that in. They have learned to read mine.
26u …わたしの読みで、いいんですか? | ...And you want to use MINE?
03l 二人ぶんの読みを、読める者はいない。 | Nobody can read two people at once.
26l はいっ!! …いまのは、ちゃんと、呼ばれてからです! | YES! ...And this time I waited until you called!

@ bonds/b03_21 | 10321 | bond | 「おかえり」の音 | The Sound of Welcome
bg school-ground evening
bgm 206
+ 03 L practice.glove n
+ 48 R practice.glove n
03n いつき。あなたが受けると、投手が気持ちよさそうに帰っていく。理由を知りたい。 | Itsuki. Pitchers go home happy when you have caught them. I would like to know why.
48n うーん…音、かな。いい音で、迎えてあげるの。 | Hmm... the sound, maybe. I try to welcome the ball with a good one.
03n 捕球の角度か。何度だ。 | The angle of the mitt. How many degrees?
48l 角度は…「おかえり」って思うくらい。 | About as many as it takes to think "welcome home".
03r …おかえり。 | ...Welcome home.
N その日のブルペンは、いつもより、すこしだけ、いい音がした。 | The bullpen sounded just a little better that day.

@ bonds/b03_31 | 10331 | bond | 二塁からの眺め | The View from Second
bg school-ground
bgm 43
+ 03 L practice.glove n
+ 04 R practice.glove l
04l りつ先輩! 今日は、ちさの場所、貸してあげるっ! | Ritsu! You can borrow my place today!
03n 二塁か。…本塁が、遠いな。 | Second base. ...Home plate is far away.
04n でしょ? ここから見るとね、りつ先輩、ちっちゃいんだよ。 | Isn't it? From here you look tiny, you know.
03u …私が、か。 | ...I do?
04l だから、ちさ、いつも大きく手をふるの。見えないと、さみしいもん! | So I always wave really big. You'd be lonely if you couldn't see me!
03l …見えていた。毎試合。 | ...I could. In every game.

@ bonds/b06_11 | 10611 | bond | 息つぎの合図 | A Deep Breath
bg school-gate
bgm 43
+ 06 L school.cheer l
+ 39 R school.folded n
39n なつめ。声。 | Natsume. Your voice.
06u まだ、出してないぞッ! | I haven't used it yet!
39n 息を吸ったでしょう。商店街まで聞こえる吸いかただったわ。 | You breathed in. That was a breath for the whole shopping street.
06l さすが、すみれ! 保育園からずっと、あたしを止めてるだけあるッ! | That's my Sumire! You've been stopping me since nursery school!
39l 一度も、止まったことはないけれどね。…今日は止めないわ。いってらっしゃい。 | It has never once worked. ...I won't stop you today. Go on.
06r …おうッ! 行ってくるッ! | ...RIGHT! I'M OFF!

@ bonds/b06_13 | 10613 | bond | 百一回めのドンマイ | The Hundred and First
bg riverside evening
bgm 206
+ 06 L track.sit s
+ 39 R school.rest n
39n 昨日のエラーのことだけれど。 | About yesterday's error.
06s なんだよ。ドンマイなら、もう自分で、百回言った。 | What about it? I've told myself "never mind" a hundred times already.
39n ええ。うちの二階まで、聞こえていたわ。だから、百一回めを言いに来たの。 | I know. I could hear it upstairs. I came to say it once more.
39l …ドンマイ。 | ...Never mind.
06u …。おまえ、そんな小さい声で。 | ...You said it so quietly.
06l なのに、いちばん、よく聞こえたじゃねえかッ。 | So why's that the one I heard best?

@ bonds/b06_15 | 10615 | bond | はじめての大声 | Her First Shout
bg stadium
bgm 206
+ 06 L match.glove s
N 九回。なつめの声がかれた。静かになった内野に、スタンドから声がひとつ、まっすぐ落ちてきた。 | The ninth. Natsume's voice is gone. Then one drops straight from the stands.
X すみれ/Sumire: …なつめーーっ!! | ...NATSUMEEE!
06u いまの…すみれ、か? あいつが、叫んだ? | Was that... Sumire? SUMIRE shouted?
06l …ははッ! 聞こえたッ! うちの町内、ぜんぶに聞こえたぞッ! | ...HA! I heard you! The whole neighborhood heard you!
+ 39 R school.rest s
39s …のどが痛いわ。あなた、毎日こんなことを? | ...My throat hurts. You do this every day?
06l はちみつ飴、いるか? 保育園から、ずっと持ってるッ! | Want a honey drop? I've carried them since nursery school!

@ bonds/b06_21 | 10621 | bond | 球は、どこだ | Where's the Ball?
bg school-ground
bgm 43
+ 06 L practice.glove n
+ 28 R practice.rest l
28l なつめ先輩、問題! 球は、いま、どこでしょう? | Quiz time, Natsume! Where's the ball?
06r グラブの中ッ! | In your glove!
28n ぶー。先輩、いま、グラブを見たでしょ。見たら、ばれちゃうの。 | Bzzt. You looked at the glove. Looking gives it away.
28l だから先輩は、ずーっと大声! みんな、顔しか見ないから! | So you just keep shouting! Nobody'll look at anything but your face!
06l それなら得意だッ! …で、球は、どこなんだ? | THAT I can do! ...So where's the ball?
28u えっとね。…あれ? | It's, um. ...Huh?

@ bonds/b06_31 | 10631 | bond | ライトまで届く声 | A Voice That Reaches Right Field
bg school-ground evening
bgm 206
+ 06 L practice.glove n
+ 07 R practice.glove n
06u うわ、遠いなッ! ここから見ると、みんな豆つぶだ。 | Wow, it's FAR! They're all little beans from here.
07n …はい。あの、ライトは、声が、あんまり、来ません。 | ...Yes. Um, in right field, voices, mostly, don't arrive.
07n でも、なつめ先輩の声は、来ます。毎回。 | But yours does, Natsume. Every time.
06u …毎回、聞いてたのか。 | ...You've been listening?
07l だから、わたし、うしろを向いて、走れます。 | That's why I can turn my back and run.
06l よしッ! 今日は、あたしがここで聞く番だッ。呼んでみろ、しずくッ! | Right! Today it's my turn to listen out here. Go on, Shizuku, CALL ME!

@ bonds/b08_11 | 10811 | bond | 風と雲 | Wind and Cloud
bg sky
bgm 43
+ 08 L practice.rest n
+ 43 R practice.rest n
43n じゅん先輩。あの雲、いそいでる。 | Jun. That cloud's in a hurry.
08n 上は西風、六メートル。下は、まだ静かなのにね。 | West wind up there, six meters. Down here it's still calm.
43n …先輩は、風。わたしは、雲。見てるの、おなじとこ。 | ...You watch the wind. I watch the clouds. It's the same spot.
08u …へえ。ボクら、半分ずつ見てたわけか。 | ...Huh. So each of us had half of it.
43l あの雲、名前、つけた。「じゅん先輩」。 | I've named that one. "Jun".
08n …ずいぶん、細くないか? | ...Isn't it rather thin?

@ bonds/b08_13 | 10813 | bond | ひつじのいる天気図 | A Weather Map with Sheep
bg clubroom
bgm 208
+ 08 L school.rest n
+ 43 R school.sit n
08n そら。天気図の右半分、空けておいた。 | Sora. I left the right half of the map blank.
43u …先輩の、だいじな図なのに。 | ...But that's your precious map.
08n 昨日のフライ、キミの一歩めが、ボクより早かった。風だけじゃ、足りないらしい。 | Your first step on yesterday's fly ball beat mine. Wind alone won't do, it seems.
43l じゃあ、描く。雲は、こう。ひつじは…こう。 | Then I'll draw. Clouds go here. And the sheep... here.
08n ひつじは、いらないだろ。 | We don't need the sheep.
N 次の日の打球は、ひつじの真下に落ちた。じゅんはだまって、もう一匹、描きたした。 | The next fly came down right under the sheep. Jun drew another one.

@ bonds/b08_15 | 10815 | bond | 四時に動くもの | What Moves at Four
bg school-ground
fx calm
bgm 206
+ 08 L practice.glove n
+ 43 R practice.glove n
N 四時の凪。風がやむと、じゅんはいつも、すこしだけ手持ちぶさたになる。 | The four o'clock calm. Without wind, Jun is at a bit of a loss.
08n 読むものがない十分間は、苦手でね。 | Ten minutes with nothing to read. Not my favorite.
43n …とまってるの、風だけ。雲は、まだ、ゆっくり。ほら。 | ...Only the wind has stopped. The clouds still go. Slowly. Look.
08u …ほんとだ。三年ここに立ってて、知らなかった。 | ...So they do. Three years out here, and I never knew.
43l ひとりだと、上か、下か、どっちかだけ。ふたりなら、両方。 | Alone it's up or down. With two it's both.
08l …言うね。じゃあ、次の一歩めは、キミに合わせるよ。 | ...Well said. My next first step goes by yours, then.

@ bonds/b08_21 | 10821 | bond | よーいの「よ」 | On Your M-
bg school-ground
bgm 43
+ 08 L track.rest n
+ 12 R track.cheer l
12l じゅん先輩! 勝負っす! 一塁まで! | Jun! Race me! To first!
08n いいよ。じゃ、よ—— | All right. On your m-
12u もう走った!? ずるいっす! …あ、うちが先か! | You're off already?! No fair! ...Oh wait, that was me!
08n 速いな。いつ、出た? | That was quick. When did you start?
12l 「よーい」の「よ」っす! 聞いてから走ったら、負けるんで! | At the "m" of "marks"! If you wait to hear it all, you lose!
08l …理屈がないね。それ、もらうよ。 | ...No logic whatsoever. I'll take it.

@ bonds/b08_31 | 10831 | bond | 一塁という港 | A Harbor Called First
bg harbour
bgm 206
+ 08 L school.rest n
+ 25 R school.rest n
25n 一塁はね、待つところだよ。港みたいなもの。 | First base is for waiting. Like a harbor.
08n 待つのは、性に合わないな。ボクは、出ていくほうだ。 | Waiting isn't me. I'm the one who leaves.
25l うん。でも、出ていく船は、みんな、港を知ってるでしょう? | Mm. But every boat that leaves knows a harbor, doesn't it?
08n …で、この大きすぎるミットで、どう捕るんだい? | ...So how does one catch with this enormous mitt?
25n 手は出さないの。来るまで、開けておくだけ。 | Don't reach. Just keep it open till it comes.
08l なるほど。追い風を待つのと、おなじか。 | I see. Like waiting for a tailwind.

@ bonds/b09_11 | 10911 | bond | バットのお名前 | What Is the Bat Called?
bg clubroom
bgm 208
+ 09 L school.rest l
+ 33 R school.cheer l
33l ゆの先輩! 先輩のバットさん、お名前は? | Yuno! What's your bat's name?
09n まあ。考えたことも、ありませんでしたわ。 | Oh my. I never thought of giving it one.
33u ええっ!? 呼んでもらえないのに、あんなに打つの!? けなげすぎますっ! | WHAT?! No name, and she still hits like that?! The poor brave thing!
09s …あら。急に、申しわけなくなってまいりました。 | ...Goodness. Now I feel quite dreadful.
33l お紅茶の色だから…「アッサム」ちゃん! どうですか? | She's the color of tea, so... "Assam"! How's that?
09l すてきですこと。おわびのお手紙も、今日から連名にいたしますわ。 | How lovely. From today we shall both sign my letters of apology.

@ bonds/b09_13 | 10913 | bond | カエルとおそろい | To Match the Frog
bg shopping-street
bgm 43
+ 09 L school.bow n
+ 33 R school.rest n
33n ゆの先輩。アッサムちゃん、薬局のカエルさんに当てたって、ほんとですか? | Yuno, is it true? Did Assam hit the chemist's frog?
09s ええ。片目のところに、ころんと。お手紙は、もう三通めです。 | She did. Right on the eye, I'm afraid. I am on my third letter.
33r しかっちゃ、だめです! 遠くまで行ける子は、えらい子なんです! | You mustn't scold her! A girl who can go that far is a GOOD girl!
09l …そうですわね。この子も、いま、ほっとした顔を。 | ...You are right. Look, she is quite relieved.
33l だから、リボン、持ってきました! カエルさんの眼帯と、おそろい! | So I brought a ribbon! It matches the frog's eye patch!
09l では三人で、ごあいさつにまいりましょう。 | Then let the three of us pay him a visit.

@ bonds/b09_15 | 10915 | bond | 三人のお茶会 | Tea for Three
bg tea-house
bgm 206
+ 09 L school.sit l
+ 33 R school.sit l
N お茶の席は、三つ。三つめには、リボンをつけたバットが、立てかけてある。 | Tea is served for three. In the third place leans a bat with a ribbon.
33l アッサムちゃん、お砂糖は、いくつ? | How many sugars, Assam?
09n 甘いものは、試合のあとに、だそうです。 | She says sweets can wait until after the game.
33u ゆの先輩! バットさんの声、聞こえるようになったんですか!? | Yuno! You can HEAR her now?!
09l 打つまえに、すこうし。いつも、「さほさんのぶんも」と。 | Just a little, before I swing. She always says, "And one for Saho."
33s …ふえ。お紅茶、しょっぱくなっちゃいます…。 | ...Sniff. Now my tea's going all salty...

@ bonds/b09_21 | 10921 | bond | おしとやか音頭 | The Ladylike Stomp
bg school-ground
bgm 43
+ 09 L practice.bat l
+ 16 R practice.cheer l
16l できました! ゆの先輩の応援歌! ♪おしとや〜か〜に〜、場外へ〜! | It's done! Your cheer, Yuno! Oh so la-a-adylike, and out of the pa-a-ark!
09l まあ、すてき。…三番の「ガラス代」のところは、どうしても? | How charming. ...Must verse three be about the window panes?
16n 事実なので! | It's historical!
09n この「よいよい」で足を上げますと…えいっ。 | And if I lift my foot on the "hey-ho"... there.
16u わ! ぴったり! …打球、もう見えないです! | Wow! Right on the beat! ...I can't even see the ball!
09s …四番も、できてしまいましたわね。 | ...I fear that makes verse four.

@ bonds/b09_31 | 10931 | bond | 拝啓、一塁より | Dear First Base
bg school-ground
bgm 206
+ 09 L practice.glove n
+ 54 R practice.glove l
54l ゆの先輩~。一塁は、ポストみたいなところです~。 | Yuno, first base is a bit like a letter box.
09n まあ。みなさんの送球を、お受けするのね。 | Oh, I see. It takes in everybody's throws.
54n はい~。あて名がずれてても、ちゃんと届いたことに、してあげるんです~。 | That's right. And if the address is a bit off, we make sure it arrives anyway.
09u いまのは、二メートルほど、ずれておりましたけれど…。 | That last one was off by two meters...
54l 速達ですね~。ちょっと、あわてんぼうさんです~。 | Express mail. It always comes in a fluster.
09l ふふ。わたくし、差出人ばかりでしたもの。受け取るのも、よいものですわ。 | Hee hee. I have always been the sender. It is nice to be at the other end.
