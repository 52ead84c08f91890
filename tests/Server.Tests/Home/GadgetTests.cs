/*
 * Shows single gadgets from short layouts and checks their words and bars against a user made up
 * for the purpose. Each test calls host.Show, then Become to set the user and let the gadgets
 * update, and reads the texts by name through the indexer. The constructor marks the tutorial as
 * finished before any of this.
 */
using Quorvin.Model;

namespace Quorvin.Home;

public class GadgetTests
{
    readonly TestHost host = School.Open();

    public GadgetTests()
    {
        Player.TutorialProgress.Set(new() { finished = true });
    }

    string this[string gadget, string text] => host.Find(gadget).Find(text)!.Get<Text>()!.Value;

    /// <summary>
    /// Starts from a copy of the present user and resets rank, stamina, gems and coins before the
    /// change is applied. Anything else, such as characterCapacity, stays as the previous call left
    /// it.
    /// </summary>
    void Become(Action<User> change)
    {
        var you = Player.User.User!.Copy();
        (you.youthRank, you.act, you.actMax, you.actUpdatedAt, you.freeStar, you.purchasedStar, you.clubBudget) =
            (1, 12, 50, TimeManager.ClientTimeStamp, 1_000_000, 0, 100_000_000);
        change(you);
        Player.User.Set(new() { user = you });
        host.Step();
    }

    [Fact]
    public void Every_header_counts()
    {
        host.Show("""<Object use="UI/CommonHeader" rankActLeft="true" actInfo="true" starCoin="true" starWithCharacterCapacity="true" />""");
        Become(you => you.characterCapacity = Player.Character.Characters.Count);
        Assert.Equal(("1", "12/50"), (this["rankActLeft", "rank"], this["rankActLeft", "amount"]));
        Assert.Equal(("12", "/50"), (this["actInfo", "value"], this["actInfo", "max"]));
        // Amounts stop at the largest number that fits: 100,000,000 coins become 99,999,999+ and
        // 1,000,000 gems 999,999+.
        Assert.Equal(("99,999,999+", "999,999+"), (this["coin", "amount"], this["star", "amount"]));
        int players = Player.Character.Characters.Count;
        // With no place left a warning takes the place of the plain count, which returns below
        // when five are free.
        Assert.Equal((Localize.I.Format("ScoutCharacterAmountWarning", players, players), "999,999+"), (this["places", "amount"], this["gem", "amount"]));
        Become(you => (you.characterCapacity, you.actMax) = (players + 5, 51));
        Assert.Equal(($"{players}/{players + 5}", "/51"), (this["places", "amount"], this["actInfo", "max"]));
    }

    [Fact]
    public void A_training_story_says_what_keeps_the_player_from_it()
    {
        var cost = host.Show("""<Shape use="StoryTraining/Cost" />""").Get<Success.StoryCost>()!;
        cost.Set(12);
        int players = Player.Character.Characters.Count;
        // The player has 12 stamina and the story costs 12, which is just enough; with 11 the
        // warning appears.
        Check(you => you.characterCapacity = players + 1, tooDear: false, full: false);
        Check(you => (you.characterCapacity, you.act) = (players + 1, 11), tooDear: true, full: false);
        // A roster is full when the number of players equals its capacity.
        Check(you => you.characterCapacity = players, tooDear: false, full: true);

        void Check(Action<User> change, bool tooDear, bool full)
        {
            Become(change);
            Assert.Equal(("体力 12", tooDear, full), (cost.Object.Find("amount")!.Get<Text>()!.Value, cost.Object.Find("warning")!.Active,
                cost.Object.Find("roster")!.Active));
        }
    }

    [Fact]
    public void Stamina_comes_back_before_their_eyes()
    {
        host.Show("""<Text name="act" component="ActGaugeHeader" actGauge="#act" />""");
        string Stamina() => host.Find("act").Get<Text>()!.Value;

        Become(_ => { });
        // Moves the clock by the time one point takes, so 12 becomes 13 without news from the
        // server.
        host.World.Clock.Start += TimeSpan.FromSeconds(SharedConstants.I.client.actRecoverTime);
        host.Step();
        Assert.Equal("13/50", Stamina());
        Become(you => you.act = 70);
        // Stamina above the maximum is shown as it is and not cut to 50.
        Assert.Equal("70/50", Stamina());
    }

    [Fact]
    public void Stamina_tells_when_it_will_be_full()
    {
        host.Show("""<Object use="UI/CommonHeader" actInfo="true" />""");
        string Words() => host.Find("actInfo").Get<Hint>()!.Words;
        string what = Localize.I.Get("StaminaHint");

        Become(you => (you.act, you.actMax) = (0, 60));
        // From 0 to 60 the wait is sixty times the time of one point; the hours are the total, cut
        // to a whole number.
        var wait = TimeSpan.FromSeconds(60 * SharedConstants.I.client.actRecoverTime);
        Assert.Equal(Localize.I.Format("StaminaFullIn", what, (int)wait.TotalHours, wait.Minutes), Words());
        Become(you => you.act = 50);
        // Full stamina needs no time, so the hint is reduced to its general words and the label
        // shows the name instead of a countdown.
        Assert.Equal((what, "体力"), (Words(), this["actInfo", "time"]));
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]       // the highest rarity keeps its level
    [InlineData(2, true)]       // an unknown one looks the same
    public void The_bar_shows_the_way_to_the_next_rank(int above, bool full)
    {
        host.Show("""
            <ActHeader rankBar="#bar">
              <Gauge name="bar" />
              <Text name="youthPointText" />
              <Text name="youthPointTextMax" />
            </ActHeader>
            """);
        var curve = Manager.Master.ActGrowthCurve.ObjectList;
        // Below the highest rank the row of the rank itself counts; at the highest rank and beyond
        // it is the last row.
        var row = curve[^(above == 0 ? 2 : 1)];
        Become(you => (you.youthRank, you.youthPoint) = (curve[^2].youthRank + above, row.youthPoint / 2));
        // Half the points of the row fill half the bar; the tolerance covers the rounding when an
        // odd number is halved.
        Assert.Equal(0.5f, host.Find("bar").Get<Gauge>()!.Value, 0.01f);
        Assert.NotNull(host.Find(full ? "youthPointTextMax" : "youthPointText"));
    }
}
