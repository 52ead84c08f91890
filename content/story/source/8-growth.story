@ c01_ur | 10102 | character c01 | いちばん星 | The First Star
bg riverside-summer night
bgm 206
+ 01 C match.glove n
01n 監督。わたし、ずっと一番星のサインを待ってたんだ。 | Skipper. All this time I've been waiting for a sign from the first star.
N 川の上で、星がひとつ、点いて、消えて、また点いた。 | Over the river a star comes on, goes out, and comes on again.
01u …いま! いま、うなずいた! | ...There! It nodded! It nodded just now!
01l ど真ん中、まっすぐ、だって! | Straight down the middle, it says!
se 328
N 球は星空へまっすぐのびて、なかなか帰ってこなかった。 | The ball goes straight up among the stars and takes its time coming back.
01l 見ててね、監督。夏じゅう、あれを投げるから! | Keep watching, Skipper. I'm going to throw that one all summer!

@ c03_ur | 10302 | character c03 | 八冊目 | Notebook Eight
bg clubroom night
bgm 208
+ 03 C match.folded n
03n 七冊目のノートが、終わった。 | Notebook seven is full.
N 最後のページに、打者の名前はない。九人の名前だけがある。 | There are no batters on the last page. Only nine names.
03n 相手を読むのに、三年かかった。味方を読むのに、今日までかかった。 | It took me three years to read the others. It took until today to read our own.
? なんて書いてある? | What does it say? // 八冊目は? | And notebook eight?
1>
03n 「サイン不要」。…九回とも。 | "No sign needed." ...Nine times.
2>
03n 白いままでいい。投げる子が、書くから。 | It can stay blank. Whoever throws will write it.
end
03l …いまのは、冗談ではない。笑っただけだ。 | ...That was no joke. I merely smiled.

@ c06_ur | 10602 | character c06 | 返ってきた声 | The Answer
bg riverside-summer
bgm 43
+ 06 C match.cheer r
06r おはようッ! 川ァ! | GOOD MORNING, RIVER!
N 川は返事をしない。三年間、一度も。 | The river doesn't answer. It hasn't in three years.
06n …今日もだめか。いいッ。あたしの声が足りねえんだ。 | ...Not today, either. Fine! I just wasn't loud enough.
X むこう岸/The far bank: おはようッ! | GOOD MORNING!
06u ッ!? | ...!?
N むこう岸に、子どもが九人。全員、三塁手のかまえをしている。 | Nine children on the far bank, all crouching like third basemen.
06l 聞いたか監督ッ! 夏が、返事したぞォッ! | DID YOU HEAR THAT, SKIPPER?! SUMMER ANSWERED ME!

@ c08_ur | 10802 | character c08 | 四時の風 | The Wind at Four
bg school-ground
fx wind
bgm 43
+ 08 L match.folded n
fx calm
N 四時。いつもの凪。旗も、洗濯物も、じゅんの髪も止まった。 | Four o'clock. The calm. The flag, the washing and Jun's hair all hang still.
08n 風のない十分間は、苦手だった。走る向きが、決められなくてね。 | I never liked these ten minutes. Without wind I can't tell which way to run.
08n でも、今日わかった。…ちょっと見てて。 | But I've worked it out. ...Watch this.
fx wind
N 彼女が一塁へ駆けぬけると、旗が、ふわりと持ち上がった。 | She runs through first base, and the flag lifts.
08l ほらね。風がないなら、ボクが吹けばいい。 | See? If there's no wind, I'll be it.

@ c09_ur | 10902 | character c09 | 拍手 | Applause
bg corridor
bgm 208
+ 09 C match.bat n
09n まあ、監督さん。今日は、おわびの手紙を書いておりませんの。 | Why, Skipper. I have no letters of apology to write today.
? 打たなかったの? | You didn't hit? // めずらしいね | That's rare
1>
09l いいえ。五本ほど。 | Oh, I did. Five or so.
2>
09l ええ。わたくしも、おどろいております。 | It is. I'm quite surprised myself.
end
09n 打球が高すぎて、どちらのお宅にも届きませんでしたの。 | They went so high that they never came down on anybody.
N 窓の外で、豆腐屋と時計屋と床屋が、空を見上げて拍手をしている。 | Outside, the tofu shop, the watchmaker and the barber look up at the sky and clap.
09l あら。…あの音が、ずっと聞きたかったんですの。 | Oh. ...That is the sound I've been waiting for.

@ c11_ur | 11102 | character c11 | 六十一個め | The Sixty-First
bg clubroom evening
bgm 208
+ 11 C match.rest n
11n 見て、監督。今日の部誌。 | Look, Skipper. Today's page of the diary.
N じゃがいもが、六十個。みんな、帽子をかぶっている。 | Sixty potatoes. All of them wear caps.
11n わたしね、一人だった冬も、毎日じゃがいもを描いてたの。九個ずつ。 | I drew them every day in the winter when I was alone, too. Nine a day.
11l さみしくなかったわよ。…まだ、だれにも会ってなかったけど。 | I wasn't lonely. ...Though I hadn't met any of you yet.
N ページのすみに、もう一個。帽子のかわりに、笛をさげている。 | There's one more in the corner. It has a whistle instead of a cap.
11l それ? 監督よ。似てるでしょう。 | That one? That's you. A good likeness, isn't it?

@ c15_ur | 11502 | character c15 | ふわふわ | Marshmallow
bg school-ground evening
bgm 208
+ 15 C match.glove n
15n …名前。 | ...The name.
N れいは、ボールを両手でつつんでいる。 | Rei is holding the ball in both hands.
15n …みんなに。言う。 | ...I'll tell them. Everybody.
? 決め球の名前を? | The name of your pitch? // …いいの? | ...Are you sure?
1>
15n …うん。 | ...Yes.
2>
15n …こわい。でも。 | ...Scared. But.
end
N 彼女は大きく息をすって、グラウンドの全員に聞こえる声で言った。 | She takes a deep breath, and the whole ground can hear her.
15r …マシュマロ! | ...MARSHMALLOW!
N 一秒の静けさ。それから、六十人ぶんの「かわいい!」。 | One second of silence. Then sixty voices: "So CUTE!"
15l …言えた。 | ...I said it.

@ c18_ur | 11802 | character c18 | 電球 | Light Bulbs
bg school-ground night
bgm 206
+ 18 C match.bat l
18l 監督! スコアボードの電球は、いくつある! | Skipper! How many bulbs are there on the scoreboard?
? 二百八十八 | 288 // まさごろうさんに聞いて | Ask old Masagoro
1>
18l よし! 毎日当てれば、卒業までに間に合う! | Good! One a day, and I'll be done before I graduate!
2>
18l 聞いた! 「当てるな」だと! がっはっは! | I did! He said "Don't you dare"! GAH-HA-HA!
end
se 330
wait 0.6
N 打球は電球をひとつも割らず、いちばん上の一個を、ちん、と鳴らした。 | The ball breaks nothing. It touches the topmost bulb, and the bulb goes "ting".
N 十年切れていたその電球が、ぽっと点いた。 | It has been dead for ten years. It lights up.
18u …がお? | ...Roar?

@ c21_ur | 12102 | character c21 | 最後の一針 | The Last Stitch
bg clubroom evening
bgm 208
+ 21 C match.rest n
21n 六十個、できました。帽子の、小さな刺しゅう。 | All sixty are done. The little stitches in the caps.
N 内側に、クローバーがひとつずつ。持ち主も、まだ気づいていない。 | There's a clover inside each one. Nobody has noticed yet.
21n わたしの帽子だけ、まだなんです。自分のは、いつも後回しで。 | Only mine is missing. I always leave my own things until last.
N 彼女が帽子を裏返すと、へたな針目のクローバーがあった。 | She turns her cap over. Inside there's a clover, very badly sewn.
21u …え。これ、だれが。 | ...Oh. Who did this?
N 廊下で、ばんそうこうだらけの指が五十九人ぶん、さっと隠れた。 | Out in the corridor fifty-nine girls hide their bandaged fingers.
21l …ほどけませんように。ずっと。 | ...May it never come undone.

@ c45_ur | 14502 | character c45 | 当たり | A Winner
bg dugout evening
bgm 206
+ 45 C match.rest l
45l 監督ー! ガム! ガム当たった! めったに当たらないのに! | Skipper! My gum! I WON! That hardly ever happens!
thing gum
N 包み紙に「もう一回」と書いてある。 | "Play again", it says on the wrapper.
? よかったね | Lucky you // 交換しに行く? | Shall we go and swap it?
1>
45l でしょー! いいことある日だ! | Right?! It's that kind of day!
2>
45n んー。…いいや。とっとく。 | Mm. ...No. I'll keep it.
end
N 場内放送が、九回の始まりを告げた。 | The loudspeaker calls the ninth inning.
45r …もう一回、は、いらない。 | ...I won't need to play again.
45r 一回で、終わらせる。 | Once will do.

@ c55_ur | 15502 | character c55 | 鈴 | The Bell
bg shrine evening alone
bgm 208
+ 55 C match.bow n
N 打席の前の一礼。いつもより、少し長い。 | She bows before she bats. A little longer than usual.
55n 神さまに、お願いごとをするのは、やめました。 | I have stopped asking the gods for favors.
? どうして? | Why? // じゃあ、いまのは? | Then what was that?
1>
55n もう、たくさん、かなっておりますので。 | So many have been granted already.
2>
55l お礼です。たまっておりまして。 | Thanks. I was rather behind with them.
end
N 風もないのに、拝殿の鈴が、しゃん、と鳴った。 | There is no wind, and yet the great bell rings.
55u …いまのは、ストライク、という意味でしょうか。 | ...Would that mean "strike"?
55l では、次は、振らせていただきます。 | Then I shall swing at the next one.

@ c02_worry | 10203 | character c02 | 待てのれんしゅう | Practicing "Wait"
bg school-ground-summer evening
bgm 208
+ 02 C practice.rest s
02s みお、また、ボールより先に着いちゃいました…。 | I got there before the ball again...
? 早いのは、いいことだよ | It's good to be quick // ボールと競走してるの? | Are you racing the ball?
1>
02n でも、だれもいないところに、ずざーって。 | But there was nobody there! Just me, going "zzzaaash"!
2>
02u はいっ! …あ! 競走じゃ、ない!? | Yes! ...Oh! Is it not a race?!
end
thing beetle
N となりで、セカンドと呼ばれる子猫が、虫をじっと見ている。まだ見ている。 | Beside her the kitten called Second is watching a beetle. It goes on watching.
02n …まだ跳ばない。…まだ。…いま! | ...Not yet. ...Not yet. ...NOW!
se 322
02l とれましたーっ! ねこさん、先生です! | I GOT IT! The cat's my teacher!

@ c04_worry | 10403 | character c04 | いちばん大きいの | The Biggest Thing
bg school-ground
bgm 43
+ 04 C practice.bat s
04s ちさだって、どーんって打ちたいもん。…くるって、回っちゃうけど。 | I want to hit a big one, too. ...But I just go around and around.
? 大きいのって、どんなの? | What's a big one? // 一回、見せて | Show me
1>
04n みんなが、わーって立つやつ。 | When everybody jumps up and shouts.
2>
04u いくよ? せーの…あれ、監督がいっぱい。 | Ready? One, two... Oh. There are lots of you.
end
N こつん、と小さな音。ボールは三塁線の上で、ぴたりと止まった。 | Tok. A small sound. The ball rolls up the third base line and stops on it.
N 守っていた八人が、全員、立ち上がって叫んだ。 | All eight fielders jump up and shout.
04l …いま、みんな、わーって立った! ちさの、どーんだ! | ...They all jumped up! That was my big one!

@ c07_worry | 10703 | character c07 | 三つの字 | Three Letters
bg corridor alone
bgm 208
+ 07 C practice.rest s
07s …あの。「任せて」が、言えなくて。また、お見合いに…。 | ...Um. I can't say "I've got it". So we both stopped again...
? 短くしてみる? | Make it shorter? // じゅんに相談した? | Have you talked to Jun?
1>
07n …短く。…「ま」? | ...Shorter. ..."Mine"?
2>
07n …「合図は風でいいよ」って。…風、吹かせられません。 | ...She said "Let the wind tell me". ...I can't do wind.
end
N 戸のかげで、しずくは息をすった。 | Behind a door Shizuku takes a breath.
07r まっ! | MINE!
N 廊下のはしで、じゅんが、さっと道をあけた。 | At the far end of the corridor Jun steps aside at once.
07l …通じました。…一文字で。 | ...She heard me. ...One word was enough.

@ c16_worry | 11603 | character c16 | 打席のうた | A Song for One
bg clubroom
bgm 43
+ 16 C practice.cheer s
16s 打席に立つと、応援歌が聞こえなくて…。 | When I'm at bat I can't hear the cheering...
16s 気がつくと、自分で歌ってるんです! | ...and then I notice that I'm singing it myself!
? だれの歌? | Whose song? // 自分の歌は? | Don't you have one?
1>
16n 次の打者の、です。 | The next batter's.
2>
16u …作ってない! 六十曲も作ったのに! | ...I never wrote one! And I've written sixty!
end
N 部室の戸があいて、五十九人が、ばらばらの音程で歌いだした。 | The door opens, and fifty-nine girls begin to sing in fifty-nine keys.
16u それ、わたしの名前! 作詞、だれ!? | That's my NAME! Who wrote the words?!
16l へたっぴ! 最高! …これなら、だまって打てます! | That's AWFUL! I love it! ...Now I can hush and hit!

@ c22_worry | 12203 | character c22 | 火かげん | A Low Flame
bg clubroom evening
bgm 206
+ 22 C practice.glove s
22s 三人でガス欠です! 四人目は、燃えかすが投げてます! | I'm out of fuel after three batters! The fourth one gets the ashes!
? 半分の力は? | Try half power? // ごはんは、どう炊く? | How do you cook rice?
1>
22u 半分!? 辞書にないです! | HALF?! That's not in my dictionary!
2>
22n はじめちょろちょろ、中ぱっぱ…。…あっ! | A low flame first, then a high one... ...AH!
end
N 台所係のりこが、しゃもじを差しだした。 | Riko, in charge of lunch, holds out a rice paddle.
+ 13 R practice.rest l
13l 火は、消さないのが、全力です。 | Full power is a fire that never goes out.
22r 全力で、ちょろちょろします! うおおお! …ちょろ、ちょろ! | A low flame, at FULL POWER! RAAAH! ...Flicker! Flicker!
22l …四人目が、あったかい! | ...I'm still warm for the fourth!

@ c26_worry | 12603 | character c26 | 返事のまえに | Before "Yes"
bg school-ground
bgm 43
+ 26 C practice.rest s
26s はいっ! また、サインをまちがえましたっ! …「はい」が、先に出るんですっ。 | Yes! I got the sign wrong again! ...The "yes" always gets out first.
? 三つ、数えてみよう | Count to three // 今日の天気は? | How's the weather today?
1>
26l はいっ! …あ。 | Yes! ...Oh.
2>
26l はいっ! …あ。晴れです。 | Yes! ...Oh. Sunny.
end
N りつが、だまって指を出した。一本。二本。三本。 | Ritsu silently holds up one finger. Two. Three.
26n …。 | ...
26n …外角、低め。…はい。 | ...Low and away. ...Yes.
N 沖の船が汽笛を鳴らすほど、長い間だった。 | It was long enough for a ship to blow its horn.
26l あってましたっ! はいっ! あ、いまのは、うれしい「はい」ですっ! | I was RIGHT! Yes! Oh, that was a happy yes!
