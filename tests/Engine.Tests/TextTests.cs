namespace Quorvin.Engine;

public class TextTests
{
    readonly TestHost host = new();

    Text Show(string value, string more = "")
    {
        var text = host.Show($"""<Text at="0,0" {more} />""").Get<Text>()!;
        text.Value = value;
        return text;
    }

    static string Lines(Text text) => string.Join('|', text.Glyphs.GroupBy(g => g.Box.Top).Select(line => string.Concat(line.Select(g => g.Character))));

    [Theory]
    [InlineData(5, "野球部の練習", "野球部の|練習")]                      // prefers to break between phrases
    [InlineData(6, "走力がのびることも", "走力がのびる|ことも")]             // even if the next phrase is all hiragana
    [InlineData(5, "部員がいません", "部員が|いません")]
    [InlineData(5, "みんなふえ。走る", "みんなふ|え。走る")]                // punctuation never begins a line
    [InlineData(4, "部長が「走れ」と", "部長が|「走れ」|と")]              // a bracket never ends a line
    [InlineData(8, "作戦「力で押す」が効く", "作戦「力で|押す」が効く")]   // a particle stays with the bracket
    [InlineData(5, "ボールがキャッチ", "ボールが|キャッチ")]                // a small kana doesn't begin a line, either
    [InlineData(5, "あと合計12回です", "あと合計|12回です")]               // a number stays with its unit
    [InlineData(5, "坂道ダッシュ", "坂道|ダッシュ")]                         // keeps a short katakana word in one piece
    [InlineData(10, "もう走るな。みおは、走った", "もう走るな。|みおは、走った")]   // prefers to break between sentences
    [InlineData(9, "走れ。あとは風にまかせる", "走れ。|あとは風にまかせる")]   // a short sentence may have its own line
    [InlineData(5, "投げろ、走れよ打つぞ", "投げろ、|走れよ|打つぞ")]       // if there is room, uses an additional line
    [InlineData(10, "ど、どきどきした……。", "ど、|どきどきした……。")]          // even after a very short phrase
    [InlineData(21, "創部したてのお隣さん。緊張しているのは向こうも同じだ。深呼吸して、いつもの野球を。", "創部したてのお隣さん。|緊張しているのは向こうも同じだ。|深呼吸して、いつもの野球を。")]
    [InlineData(8, "全部を読み終わるころ", "全部を|読み終わるころ")]              // a compound verb is one word
    [InlineData(5, "向こうのとき", "向こうの|とき")]
    [InlineData(7, "もう朝。…おやすみ", "もう朝。|…おやすみ")]               // dots stay with the words after them
    [InlineData(7, "勝ちだ！　…またね", "勝ちだ！|…またね")]                 // also after a space
    [InlineData(12, "ふふ、油断させてるだけだよ。", "ふふ、|油断させてるだけだよ。")]   // the last characters aren't alone, either
    [InlineData(9, "きょうはもうかえろうね", "きょうはもうかえ|ろうね")]
    [InlineData(11, "待ってたわけじゃないから！", "待ってた|わけじゃないから！")]
    [InlineData(6, "コーナーをつく", "コーナーを|つく")]
    [InlineData(5, "to run home now", "torun|homenow")]
    [InlineData(9, "  Run, girl! Go home now", "Run,girl!|Gohomenow")]       // prefers to break at a pause
    [InlineData(12, "She goes home with the others", "Shegoeshomewith|theothers")]      // the last word isn't alone
    [InlineData(6, "Wakabadai Kita", "Wakabadai|Kita")]                     // unless that cuts another word
    [InlineData(6, "Nagigaoka高校", "Nagigaoka|高校")]                       // neither is the last character of a name
    [InlineData(3, "scoreboard", "scoreb|oard")]                          // a word longer than the line
    [InlineData(9, "one\ntwo", "one|two")]
    public void Lines_break_by_the_rules_of_the_language(int characters, string value, string lines) =>
        Assert.Equal(lines, Lines(Show(value, $"""size="{characters * 20 + 5}x400" """)));

    [Fact]
    public void A_text_may_take_one_more_line_to_keep_its_phrases()
    {
        Assert.Equal("投げろ、走|れよ打つぞ", Lines(Show("投げろ、走れよ打つぞ", """size="105x60" """)));
        Assert.Equal("投げろ、|走れよ|打つぞ", Lines(Show("投げろ、走れよ打つぞ", """size="105x400" keepPhrases="true" """)));
        Assert.Equal("物語は、|少しずつふえていきます。|今日は、最初の物語をどうぞ。",
            Lines(Show("物語は、少しずつふえていきます。今日は、最初の物語をどうぞ。", """size="285x400" keepPhrases="true" """)));
    }

    [Fact]
    public void Color_tags_take_no_room_and_blanks_have_no_glyph()
    {
        var plain = Show("Run home 走れ", """size="300x40" """);
        var marked = Show("Run <COLOR=#dda>home</COLOR> <color=Red>走</color>れ", """size="300x40" """);
        Assert.Equal("Runhome走れ", string.Concat(marked.Glyphs.Select(g => g.Character)));
        Assert.Equal(plain.Glyphs.Select(g => g.Box), marked.Glyphs.Select(g => g.Box));
        Assert.Equal(plain.Measure(Axis.X), marked.Measure(Axis.X));
    }

    [Fact]
    public void A_text_asks_for_the_room_it_needs_and_shrinks_when_it_gets_less()
    {
        var text = Show("十文字ちょうどの長さ", """size="100x64" """);
        Assert.Equal(200, text.Measure(Axis.X).Preferred);
        Assert.Equal(2 * text.Style.Line, text.Measure(Axis.Y).Preferred);
        text.Wrap = false;
        Assert.Equal(200, text.Glyphs[^1].Box.Right, 1f);
        text.Shrink = 0.4f;
        Assert.InRange(text.Glyphs[^1].Box.Right, 90, 101);
        (text.Wrap, text.Rect.Width) = (true, 180);
        Assert.Single(text.Glyphs.GroupBy(g => g.Box.Top));      // rather than a line for the last character
        text.Rect.Width = 100;
        text.Shrink = 1;
        (text.Wrap, text.Truncate) = (true, true);
        text.Rect.Height = 40;
        Assert.Equal(5, text.Glyphs.Count);
    }

    [Fact]
    public void A_name_that_is_a_little_too_long_gets_narrower_and_not_smaller()
    {
        var (usual, longer) = (Show("六文字の名前").Glyphs[0].Box, Show("七文字もの名前", """size="125x40" wrap="false" shrink="0.5" """));
        Assert.Equal(usual.Height, longer.Glyphs[0].Box.Height);
        Assert.Equal(125, longer.Glyphs[^1].Box.Right, 1f);
    }

    [Theory]
    [InlineData("Second Base from the Album", "SecondBase|fromtheAlbum")]
    [InlineData("Second Base", "SecondBase")]                               // shrinks very little
    [InlineData("本塁打の世界記録保持者たち", "本塁打の世界記録保持者たち")]       // has no words to separate
    public void Words_that_would_get_too_small_on_one_line_stand_on_two(string value, string lines) =>
        Assert.Equal(lines, Lines(Show(value, """size="130x44" wrap="false" shrink="0.4" """)));

    [Theory]
    [InlineData("0x0")]
    [InlineData("-30x-5")]       // margins may be larger than the parent
    public void A_box_without_room_holds_up_nothing(string size)
    {
        var text = Show("走れ <color=\ud83d>home</color>", $"""size="{size}" shrink="0" """);
        Assert.NotEmpty(text.Glyphs);
        text.Truncate = true;
        Assert.Empty(text.Glyphs);
    }

    [Theory]
    [InlineData("שלום High School", "םולש High School")]
    [InlineData("אב  גד 高校", "דג  בא 高校")]
    public void Names_of_other_scripts_run_their_own_way(string value, string seen) =>
        Assert.Equal(seen.Replace(" ", ""), string.Concat(Show(value, """size="400x40" """).Glyphs.OrderBy(g => g.Box.Left).Select(g => g.Character)));
}
