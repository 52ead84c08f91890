/*
 * Checks small things kept for the player between visits, such as the order of the menu buttons
 * and the announcements read, together with music dates, glossary search and orders for steals.
 * The constructor builds a TestHost only for its effect, since the tests reach Player, Manager and
 * Announcement statically. Menu and Names turn a line of names into a menu and back, so that
 * orders can be compared as text. A second host on the same data folder plays the part of a
 * restart.
 */
using System.Globalization;

namespace Quorvin.Model;

public class HomeRecordTests
{
    public HomeRecordTests() => _ = new TestHost();

    static GlobalMenuCustomSettingCollection Menu(string buttons) =>
        new() { globalMenuCustomSettings =
            [.. buttons.Split(' ').Select((name, i) => new GlobalMenuCustomSetting { gridIndex = i, gridName = name, gridState = true })] };

    /// <summary>
    /// Sorted by gridIndex, because the index and not the place in the list says where a button
    /// stands.
    /// </summary>
    static string Names(GlobalMenuCustomSettingCollection menu) =>
        string.Join(' ', menu.globalMenuCustomSettings.OrderBy(setting => setting.gridIndex).Select(setting => setting.gridName));

    [Fact]
    public void New_buttons_stand_behind_the_player_s_own_order()
    {
        var menu = Menu("c a");
        // c and a keep places 0 and 1; only the missing b and d are added, in the order of the
        // other menu.
        menu.AddNotApplicableDataFromOther(Menu("a b c d"));
        Assert.Equal("c a b d", Names(menu));
        menu.WriteLastIndex("a");
        Assert.Equal("c b d a", Names(menu));
        // The same four buttons with just the last two exchanged must count as different.
        Assert.False(menu.CompareGridPanelPosition(Menu("c b a d")));
    }

    [Fact]
    public void A_menu_with_unknown_buttons_is_replaced()
    {
        var all = Player.GlobalMenuCustom.DefaultSetting;
        Assert.NotEmpty(all.globalMenuCustomSettings);
        Player.GlobalMenuCustom.Set(Menu("myPageButton nonsense"));
        // One unknown name is enough for Init to give up the whole stored menu.
        Player.GlobalMenuCustom.Init();
        Assert.Equal(Names(all), Names(Player.GlobalMenuCustom.Data!));
        // The player's menu must be an object of its own, or moving a button would change the
        // default too.
        Assert.NotSame(all, Player.GlobalMenuCustom.Data);
    }

    [Fact]
    public void Read_announcements_are_remembered()
    {
        Announcement.UpdateReadIdJson(7);
        Announcement.UpdateReadIdJson(7);
        // 7 is already noted and 8 comes twice, yet each id is stored once.
        Announcement.MarksAsReadAllAnnouncement([7, 8, 8]);
        _ = new TestHost(dataFolder: DataFolder.Root);
        Assert.Equal([7, 8], Announcement.GetAnnouncementReadIds());
        // Broken JSON must lead to an empty list at the next start, not to an exception.
        PrefUtil.SetString("AnnouncementReadIdJson", "{");
        _ = new TestHost(dataFolder: DataFolder.Root);
        Assert.Empty(Announcement.GetAnnouncementReadIds());
    }

    /// The Thai calendar is about 540 years ahead.
    [Fact]
    public void Music_is_delivered_in_every_calendar()
    {
        var before = CultureInfo.CurrentCulture;
        // Read with this culture's calendar, the year 2024 would become 1481 and fall out of the
        // range checked below.
        CultureInfo.CurrentCulture = new("th-TH");
        try
        {
            Assert.All(Manager.Master.ClubroomBgmSound,
                music => Assert.True(music.DeliveryStartAt.Year is > 2023 and < 2036 && music.DeliveryStartAt < music.DeliveryEndAt));
            // A row without dates gives the smallest date instead of failing to parse.
            Assert.Equal(DateTime.MinValue, new Master.ClubroomBgmSound().DeliveryEndAt);
        }
        finally { CultureInfo.CurrentCulture = before; }
    }

    /// <summary>
    /// The longest word wins at a place, the earlier one wins where two overlap, and repeated words
    /// are each found. In English case doesn't matter, but only whole words count: "Stealth" is
    /// passed over for "steal" at 17. The first "Trust" belongs to a longer quoted phrase, so only
    /// the one at 23 is found.
    /// </summary>
    [Theory]
    [InlineData("ab b", "ab", "ab0")]
    [InlineData("ab abc", "abc", "abc0")]
    [InlineData("bc ab", "abc", "ab0")]
    [InlineData("a", "a-a-a", "a0 a2 a4")]
    [InlineData("x", "abc", "")]
    [InlineData("Steal", "Stealth helps to steal.", "Steal17", "English")]
    [InlineData("Trust", "\"Trust the Curve\" and \"Trust\"", "Trust23", "English")]
    public void Glossary_words_in_a_text(string words, string text, string found, string language = "Japanese")
    {
        Localize.I.SetLanguage(language);
        // The first row has no word, and the search must cope with it.
        using var rows =
            School.With(Manager.Master.TextGuide, [new(), .. words.Split(' ').Select((word, i) => new Master.TextGuide { id = i + 1, word = word })]);
        Assert.Equal(found, string.Join(' ', Manager.Master.TextGuide.SearchTextGuide(text).Select(match => $"{match.data.word}{match.startIndex}")));
    }

    [Theory]
    [InlineData(PolicyNote.StealMode.Positive)]
    [InlineData(PolicyNote.StealMode.Careful)]
    [InlineData(PolicyNote.StealMode.OrderPending)]
    public void Standing_orders_for_steals(PolicyNote.StealMode mode)
    {
        School.Open();
        var note = PolicyNote.DefaultPolicy;
        // Each mode must leave settings in the note from which exactly this mode can be read
        // again.
        note.SetStealMode(mode);
        Assert.Equal(mode, note.ToStealMode());
        Assert.True(note.IsSame(note.Copy()));
    }
}
