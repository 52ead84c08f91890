/*
 * Checks how texts reach the player: lookup by key and language, remaining time, typed names,
 * glossary links, card names in notices and loading tips. Much of this goes through shared objects
 * such as Localize.I and Master, so tests that replace content or rows take them back with a using
 * or a finally. Expected words are Japanese unless a test chooses another language.
 */
using Quorvin.LocalServer;
using Quorvin.Model.Master;

namespace Quorvin;

public class TextTests
{
    readonly TestHost host = new();

    [Fact]
    public void Texts_come_in_the_players_language_and_missing_ones_show_their_keys()
    {
        using var log = new LogLines();
        // A missing key is logged only once, so keys reported earlier must be forgotten for the
        // count below to hold.
        Log.Forget();
        Assert.Equal(("", "", "OK", "キャンセル"), (Localize.I.Get(""), Localize.I.Get(null), Localize.I.Get("Ok"), Localize.I.Get("Cancel")));
        Assert.Equal("あと3日", Localize.I.Format("RemainTimeDays", 3));
        Assert.Empty(log.Lines);
        Assert.Equal(("NoSuchKey", "NoSuchKey"), (Localize.I.Get("NoSuchKey"), Localize.I.Get("NoSuchKey")));
        Assert.Single(log.Lines);
        // One value for two placeholders gives the unfilled text instead of an exception.
        Assert.Equal("あと{0}日{1}時間", Localize.I.Format("RemainTimeDaysHours", 1));
        // An unknown language is refused, and the one before stays in use.
        Assert.False(Localize.I.SetLanguage("Klingon"));
        Assert.Equal("キャンセル", Localize.I.Get("Cancel"));
        Assert.True(Localize.I.SetLanguage("English"));
        Assert.Equal("Cancel", Localize.I.Get("Cancel"));
        // The same key gives singular or plural, depending on the number.
        Assert.Equal(["1 gem", "2 gems"], new[] { 1, 2 }.Select(gems => Localize.I.Format("ShopStarCount", gems)));
    }

    [Fact]
    public void A_damaged_table_keeps_the_first_of_two_texts_and_skips_short_rows()
    {
        // The file holds a backslash and an n inside the first text, which must become a line
        // break. "Twice" has two rows, and "Short" lacks its texts.
        using var content = new MemoryContent { ["texts/keys/zz.csv"] = "Key,Japanese,English\nTwice,one\\ntwo,one\nTwice,three,three\nShort\n" };
        using var log = new LogLines();
        Assert.Equal(("one\ntwo", false), (Localize.I.Get("Twice"), Localize.I.HasKey("Short")));
        // Only the doubled key is reported. The short row is skipped without a line in the log.
        Assert.Contains("Twice", Assert.Single(log.Lines));
    }

    /// <summary>
    /// Times are days, hours, minutes and seconds. Days go with hours and hours with minutes, while
    /// seconds show only under ten minutes: 59:59 gives 59 minutes, but 9:59 gives both parts. A
    /// time that has passed counts as 0 seconds, and 100 days give no text and hide the object.
    /// </summary>
    [Theory]
    [InlineData("0:1:40:10", "あと1時間40分")]
    [InlineData("1:5:0:0", "あと1日5時間")]
    [InlineData("0:0:59:59", "あと59分")]
    [InlineData("0:0:9:59", "あと9分59秒")]
    [InlineData("0:0:0:0", "あと0秒")]
    [InlineData("-3:0:0:0", "あと0秒")]
    [InlineData("100:0:0:0", null)]
    public void The_time_left_is_told_in_the_unit_that_matters(string left, string? words)
    {
        var text = host.Show("<Text />").Get<Text>()!;
        long finish = TimeUtil.ToUnixTime(TimeManager.Now + TimeSpan.Parse(left)), before = 0;
        // The caller keeps before and first between updates. The call clears first.
        bool first = true;
        CountdownTimer.UpdateRemainTime(text, finish, ref before, ref first, text.Object);
        Assert.Equal((words ?? "", words != null, false), (text.Value, text.Object.Active, first));
    }

    [Fact]
    public void A_jump_of_the_clock_is_noticed()
    {
        var text = host.Show("<Text />").Get<Text>()!;
        long finish = TimeUtil.ToUnixTime(TimeManager.Now) + 3 * 3600 + 5, before = 0;
        bool first = true;
        CountdownTimer.UpdateRemainTime(text, finish, ref before, ref first, text.Object);
        // The clock moves one hour on, so 2 hours and 5 seconds are left. The second update gets
        // the same before and first and must still write the new time, without the zero minutes.
        host.World.Clock.Start += TimeSpan.FromHours(1);
        CountdownTimer.UpdateRemainTime(text, finish, ref before, ref first, text.Object);
        Assert.Equal("あと2時間", text.Value);
    }

    /// <summary>
    /// Angle brackets, the emoji outside the 16-bit range, the variation selector, the zero-width
    /// space, the line separator and the private-use character go. The baseball and the heart stay.
    /// </summary>
    [Theory]
    [InlineData("a<b>", "ab")]
    [InlineData("野球⚾😀", "野球⚾")]
    [InlineData("ハート❤\uFE0F\u200B", "ハート❤")]
    [InlineData("凪ヶ丘\u2028高校\uE000", "凪ヶ丘高校")]
    public void Typed_names_lose_what_texts_cannot_show(string typed, string kept)
    {
        // The cleaned name must pass the check that the typed one fails, so both methods have to
        // agree on what is forbidden.
        Assert.Equal((kept, true, false), (NgWords.RemoveNgWord(typed), NgWords.I.ContainsNgWord(typed), NgWords.I.ContainsNgWord(kept)));
    }

    /// These texts contain links.
    [Theory]
    [InlineData("ja", "Japanese")]
    [InlineData("en", "English")]
    public void Every_glossary_word_can_be_met(string code, string language)
    {
        // Localize and GameContent take the language separately, by name and by code, and the test
        // needs both to be the same.
        Localize.I.SetLanguage(language);
        var content = new GameContent(GameServer.FindAssets(), code);
        string texts = string.Join('\n',
        [
            .. content.Table<Skill>().Select(skill => skill.description), .. content.Table<Tactic>()
            .Select(tactic => tactic.description + tactic.effectDescription),
            .. content.Table<Drill>().Select(drill => drill.description), .. content.Table<CharacterProfile>().Select(girl => girl.interest),
            .. content.Table<ItemMedal>().Select(medal => medal.description),
            .. new[] { "AwakeningLevelMissing", "AwakeningBudgetMissing", "LevelUpCurrentExceedCount",
                "TrustDetailDescriptionBothBefore" }.Select(key => Localize.I.Get(key)),
        ]);
        // On failure this names a guide row whose word occurs in none of the collected texts. Case
        // is ignored.
        Assert.DoesNotContain(content.Table<TextGuide>(), row => !texts.Contains(row.word, StringComparison.OrdinalIgnoreCase));
    }

    [Fact]
    public void Glossary_words_are_marked_once_and_explained()
    {
        // "AB" is the beginning of "ABC", so the longer word has to win. The text below then gets
        // three buttons: ABC, D and ABC.
        Master.TextGuide.ObjectList =
        [
            new() { id = 1, word = "AB", description = "short" }, new() { id = 2, word = "ABC", description = "long" },
            new() { id = 3, word = "D", description = "d" },
        ];
        // The table is shared, so these rows are cleared even when a check fails.
        try
        {
            var text = host.Show("""<Text component="TextGuideElement" at="0,0" size="400x60">x ABC D ABC</Text>""").Get<Text>()!;
            host.Step(5);
            string marked = text.Value;
            Assert.Equal("x ABC D ABC", text.Get<TextGuideElement>()!.OriginText);
            Assert.Equal(3, text.Object.AllInChildren<TextGuideButton>().Count);
            // Setting the already marked text again must not put marks inside marks.
            text.Value = marked;
            host.Step(5);
            Assert.Equal(marked, text.Value);

            // Other colors in the text don't count.
            var places = text.Object.AllInChildren<TextGuideButton>().ConvertAll(button => button.Rect.Position);
            text.Value = "<color=#ff0000>x</color> ABC D ABC";
            host.Step(5);
            Assert.Equal(places, text.Object.AllInChildren<TextGuideButton>().ConvertAll(button => button.Rect.Position));

            // A word that covers two lines can be tapped on both.
            text.Wrap = true;
            text.Value = "ABC";
            // Width and font size are both 20, too narrow for three letters side by side, so the
            // word breaks and needs more than one button.
            text.Rect.Width = text.FontSize = 20;
            host.Step(5);
            Assert.True(text.Object.AllInChildren<TextGuideButton>().Count > 1);
        }
        finally { Master.TextGuide.Clear(); }
    }

    [Fact]
    public void Notices_name_cards_each_by_itself()
    {
        int id = Master.Character.ObjectList[0].id;
        string name = UiTextHelper.ReplaceMasterText($"<master={id}@fullname>");
        Assert.NotEqual("", name);
        // Each tag must be replaced separately, even with two of them in one text. A missing id
        // and one too large for an int both leave nothing behind.
        Assert.Equal($"{name} and {name}: ",
            UiTextHelper.ReplaceMasterText($"<master={id}@fullname> and <master={id}@fullname>: <master=@cv><master=99999999999999@cv>"));
    }

    [Fact]
    public void A_loading_screen_has_tips_for_what_comes()
    {
        using var content =
            new MemoryContent { ["story/tips.csv"] =
                "id,kind,tags,text,text_en\n1,game,match,bunt,bunt\n2,game,match common,run,run\n3,game,match,<comic>7</comic>,<comic>7</comic>\n" };
        // Row 2 alone has the tag "common", as one of two in its field, so the result is certain.
        // No row has "success".
        Assert.Equal("run", TipsManager.PickTip("common", true));
        Assert.Null(TipsManager.PickTip("success", true));
        // Without a tag the pick varies, so it is repeated. If the comic were one of three equally
        // likely tips, 30 picks would miss it only about five times in a million.
        Assert.DoesNotContain("<comic>7</comic>", Enumerable.Range(0, 30).Select(_ => TipsManager.PickTip(null, true)));
    }
}
