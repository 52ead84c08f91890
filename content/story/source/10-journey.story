# The journey. An ending has the number of its row, the prologue is 100, then come the events: four a map, with the rows of their answers.
= OA_100 | station | 出発 | Setting Out
o13n 日記と、えんぴつと、みなさん。……はい、忘れものは、ないようですね。 | The diary, a pencil, and all of you. ...Good. Nothing left behind.
o01n …乗れ。 | ...All aboard.
o13l どの道を行くかは、みなさんで決めてください。よい旅を！ | Which road you take is up to you. Have a good trip!

= OA_101 | harbour | 朝市の大声 | The Loudest Fish in the Market
06l いらっしゃいッ！　……あ、つい。となりの魚屋が楽しそうでッ！ | Step right up! ...Sorry. The fishmonger next door looked like fun!
30n 声、出てる。……手伝う？ | Good volume. ...Shall we help?
X 魚屋のおじさん/Fishmonger: 嬢ちゃんたち、いい声だ！　売るか、食うか、どっちだ！ | Fine voices, girls! Are you selling or eating?
06r 監督ッ、どっちですかッ！ | Skipper! Which is it?
? どうする？ | What will you do? // 1011: 手伝って売る | Help him sell // 1012: 市場の丼を食べる | Eat a market bowl
1>
06l 完売ッ！　のど、からっから！　お駄賃、もらったッ！ | Sold out! My throat's a desert! And look, he paid us!
2>
06l うまいッ！！　……大声が出なくなるくらい、うまい。 | So good! ...So good that I can't even shout.
30l ……元気、出た。 | ...That helped.
end

= OA_102 | harbour | ネコの番人 | The Guard on the Pier
07s ……あの。波止場のまんなかに、ねこが。 | ...Um. There's a cat. In the middle of the pier.
22r どかないっ！　全力でにらんだのに、負けたっ！ | It won't move! I stared at full power, and I lost!
04l ちさが小さいからじゃないもん。ねこが大きいんだもん。 | It isn't that I'm small. The cat's big.
? どうやって通る？ | How do we get past? // 1021: じっと待つ | Wait it out // 1022: いりこで交渉する | Bargain with sardines
1>
07l ……あの。となりに座ったら、どいてくれました。ポケットに、これ。 | ...Um. I sat down beside it, and it moved. This was under it.
2>
22l 取引、成立っ！　ここのもの、持っていっていいって！ | It's a deal! We may keep what lies here, it says!
end

= OA_103 | harbour | 網のほころび | A Hole in the Net
10n 結論から言いますと、この網、バッティングケージと同じ編み方で—— | To begin with the conclusion, this net is woven exactly like our batting ca-
02l 穴があいてますっ！　みお、通れました！ | There's a hole! I went right through!
02l 漁師さんが、直したらお礼をくれるって！　糸は、売りものだそうです！ | The fisherman says he'll thank us if we mend it! His thread's for sale, though.
10r 糸を買えば、もっと丈夫に—— | If we bought the thread, we could make it even str-
? 網を、どうする？ | What about the net? // 1031: いい糸を買って直す | Buy good thread // 1032: あるもので結ぶ | Tie what we have
1>
10l 完璧です。ちなみに、編み目は全部で四千—— | Perfect. Incidentally, the number of meshes is four thou-
02l おじさん、おおよろこびです！　どさーっとくれました！ | The man's so happy! Look at all this!
2>
10n 結論から言いますと、靴ひもです。 | To begin with the conclusion: shoelaces.
end

= OA_104 | beach | 砂浜のダイヤモンド | Diamond in the Sand
01l 見て見て！　砂浜に、ちゃんとダイヤモンドがかいてある！　だれかいる！　……いない！ | Look! Somebody's drawn a whole diamond in the sand! Somebody's here! ...Nobody's here!
08n 潮が満ちるまで、あと二十分ってとこだね。 | Twenty minutes till the tide takes it, I'd say.
01r じゃあ、二十分、できるね！ | Then we've got twenty minutes!
? 潮が来るまで、なにをする？ | And until the tide comes? // 1041: 三角ベース | A quick game // 1042: 貸しグローブを借りる | Rent some gloves
1>
01l 引き分け！　海のせいで、引き分け！　あ、ベースの下に、なにかある！ | A draw! Because of the sea! Oh, there's something under second base!
2>
08l 店のおばさん、返さなくていいってさ。次の旅で使え、って。 | The lady says keep it. For the rest of the road.
end

= OA_105 | mountain-road | 峠のバス停 | The Stop on the Pass
14n 次のバスは……四十分後ですね。ええ、先ほど出たばかりで。 | The next bus is in... forty minutes. Yes, it has just left.
12l 勝負！　歩いたほうが早いっす！ | Race you! Walking's faster!
60l あらあら。ひざの話をしてもいいかしら。 | My, my. May I say a word about knees?
? バス停で、どうする？ | What now, at the bus stop? // 1051: 歩く | Walk // 1052: 茶屋でひと休み | Rest at the tea house
1>
12l 着いたっす！　バスと同時っす！　……引き分けっすか！？ | We made it! Same time as the bus! ...A draw?!
2>
60l お団子って、ひざにもいいのよね。たぶん。 | Dumplings are good for the knees, you know. Probably.
end

= OA_106 | mountain-road | 落ちていた道具箱 | The Box by the Road
52l ついに現れたか……奇跡の道具箱。私がそう名づけた。今。 | So it has appeared... the Toolbox of Miracles. I have named it so. Just now.
55n 神社のお札が貼ってあります。祓えば開きますが、お賽銭が。 | It has a shrine's seal on it. I can open it. There is the matter of an offering.
? 道具箱を、どうする？ | What about the box? // 1061: お賽銭をあげて開ける | Pay and open it // 1062: 持ち主をさがす | Look for the owner
1>
52l 中身は……なるほど。奇跡とは、たいてい役に立つものだ。 | And inside... I see. Miracles tend to be useful.
2>
55l 宮司さまの工具でした。お礼に、お下がりを少し。 | They were the priest's own tools. He gave us something for them.
end

= OA_107 | mountain-road | やまびこの返事 | What the Mountain Said
18l がっはっは！　山よ！　あたしが四番だーっ！ | Ha ha ha! Mountain! I bat fourth!
09l まあ。「こっちも四番だ」と返ってまいりましたわ。 | My. It says "So do I".
18r ……小えび。もう一人いるぞ、向こうに。 | ...Shrimp. There's another one over there.
? 山に、なんと言う？ | What do you tell the mountain? // 1071: 「またね」 | "See you" // 1072: 望遠鏡をのぞく | Look through the telescope
1>
18l 「またな」だとよ！　いいやつだ！　がっはっは！ | "See you", it says! I like it! Ha ha ha!
2>
09l 向こうの峠の子たちでしたわ。手を振って、籠をすべらせてくれました。 | Girls from the next pass. They waved, and sent us a basket down the line.
end

= OA_108 | camp-inn | 足湯の忘れもの | Forgotten at the Foot Bath
05n ……ん。あったかい。 | ...Mm. Warm.
39n あんさん、寝ると落ちますよ。……みなさんも、静かに。 | You'll fall in if you sleep, Ann. ...And hush, everybody.
05u ……ん。底に、なにか、ある。 | ...Mm. Something. Down there.
? どうする？ | What will you do? // 1081: 足でさがす | Feel for it // 1082: 湯につかっていく | Stay for a real bath // 1083: 番台に聞く | Ask at the desk
1>
05l ……ん。とれた。足で。 | ...Mm. Got it. With my toes.
2>
39l 肩まで、静かに。……はい、全員、いい顔です。 | Up to the shoulders, quietly. ...There. Good faces, all of you.
3>
39n 忘れものの箱を、まるごと預かりました。一つ、どうぞ、と。 | They handed us the whole lost property box. We may keep one thing.
end

= OA_109 | city-street | 信号が長い | A Long Red Light
53n この信号、一分四十二秒。さっきの信号より、九秒長いです。 | This light takes a minute and forty-two seconds. Nine more than the last one.
56n ……。 | ...
53l まきさんの沈黙、十一秒。記録更新です。 | Maki has been silent for eleven seconds. A new record.
? 青になるまで、どうする？ | And until it turns green? // 1091: 素振り | Swing a few // 1092: くじを買う | Buy a raffle ticket
1>
56l ……今の、ええスイングやったで。通りの人が、これくれたわ。 | ...Nice swing, that. A fellow on the street gave us this.
2>
53l 引いて、二秒。当たりです。 | Two seconds. And we've won.
end

= OA_110 | sports-shop | ガラスの向こう | Behind the Glass
40l まあ……！　わたくしを待っていたのね、このバット！ | Oh...! It has been waiting for me, this bat!
14n らんさん、値札を。……いえ、見なかったことに。 | The price, Ran. ...No. Let us pretend we never saw it.
40r 振るだけなら、ただですわ。そうでしょう、監督！ | Swinging it costs nothing. Does it, Skipper?
? 店で、どうする？ | What about the shop? // 1101: 打撃マシンで遊ぶ | Play the machine // 1102: ながめて帰る | Only look
1>
40l 満点ですわ！　拍手は、けっこう……いえ、どうぞ！ | Full marks! No applause, please... very well, a little!
2>
14l 店の方が、「いつか打ちに来て」と。おみやげまで。 | "Come back and hit with it one day," they said. And gave us this.
end

= OA_111 | shopping-street | 迷子の園児 | A Lost Outfielder
58s え、え、……この子、どこの子ですか？ | Um, um... whose little one is this?
26l はいっ！　迷子です！　グローブ、反対の手です！ | Yes! Lost! And the glove's on the wrong hand!
15n ……肩車。 | ...Shoulders.
? だれが、さがしに行く？ | How do we look for the parents? // 1111: 肩車でさがす | From Rei's shoulders // 1112: 風船を買ってあげる | Buy a balloon
1>
15l ……いた。 | ...Found.
58l え、え、わたし、お礼を言われました！ | Um, um, they thanked me! Me!
2>
26l はいっ！　風船、目立ちます！　おうちの人、走ってきました！ | Yes! Balloons stand out! Here they come, running!
end

= OA_112 | clinic | 湿布のにおい | The Smell of Liniment
60n あら、ここの先生、昔、捕手だったのよね。手を見ればわかるの。 | Oh, the doctor here used to catch. One look at the hands.
03r 指が三本、曲がっている。私より一本多い。 | Three bent fingers. One more than I have.
X 先生/Doctor: まあ、すわりなさい。球場まで、まだあるだろう。 | Sit down a moment. It's a way yet to the ball park.
? すわっていく？ | Will you sit down? // 1121: 話を聞く | Listen to her stories // 1122: 湿布をもらう | Get some pain patches
1>
03l ……有益だった。とくに、二つ目の、嘘の話。 | ...Useful. Above all the second one, which was a lie.
2>
60l 効くのよね、これ。ほら、みんな、背中を出して。 | These do work, you know. Backs, everybody.
end

= OA_1 | harbour | 潮のにおいの弁当 | Lunch with a Smell of the Sea
02l おいしーっ！　みお、もう一個いけます！　……電車、いま出ました！ | So gooood! I can manage another one! ...That was our train!
11l 次は一時間後ね。……だれか、走る？ | The next one's in an hour. ...Anybody want to run for it?
05n ……ん。おなか、いっぱい。 | ...Mm. Full.
11l じゃあ、日記には、こうかくわ。「一時間、海を見た。負けた試合は、一つもなし」 | Then I'll write this: "Watched the sea for an hour. No defeats."

= OA_2 | beach/evening | 灯台まで、かけっこ | Race to the Lighthouse
12r 終点っす！　灯台まで、三百歩！　勝負っす！ | Last stop! Three hundred steps to the lighthouse! Race you!
01l 待って待って、まだ靴ひも——あ、ずるい！　みんなずるい！ | Wait, wait, my laces - hey! No fair! None of you!
08u ……いちばん後ろにいたろ。なんで、前にいるんだい。 | ...You were behind everybody. Why are you ahead?
01l わかんない！　海が見えたら、足が勝手に！ | No idea! I saw the sea, and my feet just went!

= OA_3 | camp-inn/evening | 湯けむりの山びこ | An Echo in the Steam
39l 少ないと、静かでいいですね。……足湯、全員すわれました。 | It's nice and quiet with so few. ...There was room for everybody.
18l ヤッホーッ！！ | Helloooo!
X 山びこ/Echo: もう一本！ | One more!
39u ……みやびさん。今のは、山の声ではありませんね。 | ...Miyabi. That was not the mountain.
18l がっはっは！　どこの山にも、監督はいるもんだ！ | Ha ha ha! Every mountain has a skipper!

= OA_4 | city-street/evening | 白いままの一ページ | One Page Left White
14n 大きな球場ですね。……どなたか、今日のことを、日記に。 | What a stadium. ...Would somebody put this in the diary?
10s 結論から言いますと、かく人が—— | To begin with the conclusion, the one who writes it-
14s 部室に、いらっしゃいますね。……一ページ、あけておきましょう。 | Is back in the clubroom. ...Let's leave her a page.
P 次は、いっしょに来よう。 | Next time we'll bring her.

= OA_5 | stadium | 終点の観客席 | Seats at the End of the Line
06l うおおッ、打てーッ！　……どっちの学校か知らないけど、打てーッ！ | Hit it! ...I don't know which school you are, but hit it!
03n 土の上に立てるのは、負けずに着いた学校だけだそうだ。 | Only schools that arrive unbeaten get to stand on the dirt, it seems.
06r ……じゃあ、次はッ！ | ...Next time, then!
03l 次は、そうしよう。今日は、声だけ置いていく。 | Next time. Today we leave our voices here.

= OA_6 | shopping-street/evening | まだ、つづく | To Be Continued
54l この日記、うちのとそっくりです〜。八つの旅が書いてあって、九つ目が、まっ白です〜。 | This diary looks just like ours! Eight journeys, and the ninth page is white!
X 古本屋さん/Bookseller: 八つとも見てきたら、その本は、おまえさんたちのものだ。 | See all eight for yourselves, and the book is yours.
54r 監督さん、いくつ見ました〜？ | How many have we seen, Skipper?
P ……帰って、数えよう。 | ...Let's go home and count.

= OA_7 | city-street/evening | はるかの三冊目 | Haruka's Third Diary
11n 最後のページ、おしまい。……文房具屋さん、まだ開いているかしら。 | That was the last page. ...Do you think the stationer's is still open?
03r 三冊目だな。一冊目は、一人でかいていた。 | The third one, then. You wrote the first all by yourself.
11l そうね。だから、三冊目の一ページ目は、決めてあるの。全員の顔。 | I did. So I know what goes on page one this time. Everybody's face.
02l かわいくかいてくださいっ！ | Make us pretty!
11l もちろん。全員、いもで。 | Of course. All of us, as potatoes.

= OA_8 | stadium/evening | 負けなしの土 | Unbeaten Dirt
01u ……入って、いいの？　ほんとに？　土、踏んで、いいの！？ | ...We can go in? Really? On the dirt?!
03l 一度も負けなかった。数字は、嘘をつかない。 | We never lost. Numbers don't lie.
60l あらあら。においは、うちのグラウンドと、おんなじよね。 | My, my. It smells just like ours at home.
01l 少しだけ、靴につけて帰ろう！　ここまで来たよって、うちの土に、言うの！ | Let's take a bit home on our shoes! And tell our own dirt how far we got!

= OA_9 | clubroom/evening | いもたちの地図 | The Potato Atlas
11n 八つの地図を、つないでみたの。海と、山と、町と。……ねえ、離れて見て。 | I joined the eight maps. The sea, the hills, the city. ...Step back and look.
10u 結論から言いますと、これは、いもです！ | To begin with the conclusion: it's a potato!
02l 言い切りましたっ！　ともさんが、言い切りました！ | She finished! Tomo got to the end!
11l ……ほらね。どこを歩いても、わたしたち、おんなじ形なのよ。 | ...See? Wherever we walk, we come out the same shape.
05n ……ん。はるか、泣いてる。 | ...Mm. Haruka's crying.
11l 笑っているの。三分前から、ずっと。 | I'm laughing. I have been for three minutes.
