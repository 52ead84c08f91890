/*
 * Checks the widgets that show team members: card grids, gauges, status rows, favorite marks and
 * the dialog with a card's details. A test shows a small layout through the host that School.Open
 * returns, calls the widget, then reads texts, sprites or visibility out of the object tree. xUnit
 * makes a new instance for each test, so the school is opened anew before Player and Master are
 * used. Where a widget works over time, the test moves the host on by frames, seconds or taps
 * before it looks.
 */
using Quorvin.Model;

namespace Quorvin;

public sealed class MemberWidgetTests
{
    readonly TestHost host = School.Open();

    [Fact]
    public void Cards_of_a_grid_come_one_in_each_frame()
    {
        var loader = host.Show("""
            <ScrollView name="grid" size="500x300" component="GridViewController CharacterIconsSequentialLoader" gridViewController="#grid" characterListItemPrefab="CharacterList/CharacterListItemRectangular">
              <Grid name="content" />
            </ScrollView>
            """).Get<CharacterIconsSequentialLoader>()!;
        var members = Player.Character.Characters.Take(3).ToList();
        loader.Load(members);
        // Two frames let the first load get under way, so the second call meets a load in
        // progress.
        host.Step(2);
        loader.Load(members);       // replaces the first ones, instead of adding to them
        var counts = new List<int>();
        // The count is read before each step, so the first 0 is the state right after Load. The
        // next frames add one card each, and the last reading shows that nothing comes after the
        // third.
        for (int i = 0; i < 5; i++, host.Step()) counts.Add(loader.Get<GridViewController>()!.NodesCount);
        Assert.Equal([0, 1, 2, 3, 3], counts);
    }

    [Theory]
    [InlineData(1010024, "pitcherStatusListLarge")]
    [InlineData(1090024, "fielderStatusListLarge")]
    public void The_picture_of_statuses_tells_what_she_plays(int card, string shown) =>
        Assert.Equal(shown, CharacterSpriteGenerator.I.GetStatusSprite(School.Own(card)).Name);

    [Fact]
    public void A_gauge_fills_by_its_value_and_writes_the_real_speed()
    {
        var bar = host.Show("""<Object use="CharacterList/StatusBar" />""").Get<CharacterProgressBar>()!;
        // Joins the fill of the gauge and the written text, so one comparison covers both.
        string Look() => $"{bar.Object.Find("progressBar")!.Get<Gauge>()!.Value} {bar.Object.Find("statusText")!.Get<Text>()!.Value}";
        // 6250 fills half, which fits a full gauge of 12,500.
        bar.SetValue(6250);
        Assert.Equal("0.5 6,250", Look());
        // The gauge shows the share, 50 of 100, while the text adds ballSpeedBias to the 50.
        bar.SetBallSpeedValue(100, 50);
        Assert.Equal($"0.5 {50 + CharacterProgressBarSetting.I.ballSpeedBias}", Look());
    }

    [Theory]
    [InlineData(Position.Index.Center, 3)]
    [InlineData(Position.Index.Catcher, 0)]
    [InlineData(Position.Index.Bench, 4)]       // she isn't rated there
    public void Only_her_fielding_depends_on_where_she_plays(Position.Index position, int suitability)
    {
        // She stands at center in the player's own order, so Center is her place and gives 3,
        // while Catcher gives 0.
        var fielder = Player.Team.Data!.order!.Characters.Find(cell => cell.Position == Position.Index.Center)!;
        var row = host.Show("""<Object use="UI/OrderMemberStatus" />""");
        row.Get<OrderMemberStatusComponent>()!.Set(new() { id = fielder.id, battingOrder = 1, position = (int)position });
        var bar = row.Find("defenceProgressBar")!.Find("bar")!.Get<Shape>()!;
        Assert.Equal(CharacterProgressBarSetting.I.GetSprite(suitability)!.First, bar.Fill!.First);
        // The meet value is compared with that of her card in all three cases, so a change of
        // position must not touch it.
        Assert.Equal($"{fielder.Character!.FielderStatus!.meet:N0}", row.Find("meetProgressBar")!.Find("statusText")!.Get<Text>()!.Value);
    }

    [Fact]
    public void The_highest_rarity_shows_how_well_she_pitches_and_fields()
    {
        var detail = host.Show("""<Object use="UI/DefenseSuitabilityDetail" />""");
        // The second card is the first UR pitcher in the master table. First throws if the table
        // has none.
        var (pitcher, both) = (School.Own(1010020), School.Own(Master.Character.ObjectList.First(card => card.IsPitcher() && card.Rarity == RarityEnum.UR).id));
        Assert.Equal((false, true), Shown(pitcher));
        Assert.Equal((true, true), Shown(both));

        (bool, bool) Shown(Character who)
        {
            // The same detail object is set again for the second card, so the catcher part that
            // was hidden for the first one has to come back.
            detail.Get<Scene.DefenseSuitabilityDetail>()!.Set(who);
            return (detail.Find("catcher")!.ActiveInTree, detail.Find("starter")!.ActiveInTree);
        }
    }

    [Fact]
    public void The_mark_of_the_favorite_follows_the_players_choice()
    {
        var icon = host.Show("""<Shape component="FavoriteIcon" />""").Get<FavoriteIcon>()!;
        bool Seen() => icon.Get<Shape>()!.Enabled;
        Player.User.User!.loginDaysCount = 2;
        Player.Mypage.Set(new() { mypage = new() });
        Assert.False(Seen());       // nobody is selected, so it shows nobody
        icon.SetCharacterId(7);
        Assert.False(Seen());
        // The icon already has id 7. New data alone must turn the mark on, without another call to
        // the icon.
        Player.Mypage.Set(new() { mypage = new() { playerTrustedCharacterId = 7 } });
        Assert.True(Seen());
    }

    [Fact]
    public void The_button_above_a_list_leads_through_all_that_its_cards_can_tell()
    {
        var button = host.Show("""
            <Object component="CharacterThumbnailAttentionButton"><Button name="switchButton" use="Common/SmallButton" size="150x40" /><Text name="buttonText" /></Object>
            """).Get<CharacterThumbnailAttentionButton>()!;
        var told = new List<CharacterListItemRectangular.AttentionParameterMode>();
        button.Init(AttentionParameterModeSetting.SharedAttentionParameterMode, told.Add);
        // Init itself reports nothing: the four modes come from the four taps, one each.
        for (int i = 0; i < 4; i++, host.Seconds(1)) host.Tap("switchButton");
        Assert.Equal("EvaluationRank Level Excesses EvaluationScore", string.Join(' ', told));
    }

    [Theory]
    [InlineData(1010011, CharacterDetailDialog.DisplayMode.Normal, "lockCharacterButton myPageFavoriteButton homeCharacterButton")]
    [InlineData(1010011, CharacterDetailDialog.DisplayMode.WareHouses, "lockCharacterButton")]
    [InlineData(1010011, CharacterDetailDialog.DisplayMode.ShopCharacter, "")]
    [InlineData(2000011, CharacterDetailDialog.DisplayMode.Normal, "")]
    public void The_details_of_a_card_offer_what_can_be_done_with_her(int card, CharacterDetailDialog.DisplayMode mode, string offered)
    {
        // The dialog is copied from its layout under an empty object, so the test calls Load and
        // Show itself, in this order.
        var dialog = Layouts.Get("Dialog/CharacterDetailDialog").Copy<CharacterDetailDialog>(host.Show("<Object />"));
        dialog.Load();
        dialog.Show(new CharacterDetailDialog.Argument(School.Own(card)) { DisplayMode = mode });
        string[] buttons = ["lockCharacterButton", "myPageFavoriteButton", "homeCharacterButton"];
        // Names are joined in the order of the array, and an empty string means that none of the
        // three buttons is active.
        Assert.Equal(offered, string.Join(' ', buttons.Where(name => dialog.Object.Find(name)!.Active)));
    }

    [Fact]
    public void The_way_back_leads_from_her_large_picture_to_her_details()
    {
        var dialog = Layouts.Get("Dialog/CharacterDetailDialog").Copy<CharacterDetailDialog>(host.Show("<Object />"));
        dialog.Load();
        dialog.Show(new CharacterDetailDialog.Argument(School.Own(1010011)));
        var large = dialog.Object.Find("maximizedCanvasGroup")!;
        // Half a second lets a transition end before the next input comes.
        host.Seconds(0.5f);
        host.Tap("maximizeButton");
        host.Seconds(0.5f);
        Assert.True(large.Active);
        dialog.Back();
        // After a tenth of a second the picture is still fading, which the alpha below 1 shows.
        // The second Back must not close the dialog meanwhile.
        host.Seconds(0.1f);
        dialog.Back();      // pressed too early
        Assert.True(large.Get<Group>()!.Alpha < 1);
        host.Seconds(0.5f);
        Assert.Equal((false, true), (large.Active, dialog.Object.ActiveInTree));
    }
}
