/*
 * Checks circles of friends at three depths. The first test plays the real game: it adds a circle
 * to the draft line-up, drops it once, confirms it once and asks the server what was kept. The
 * second shows only the detail view, with circles set directly in Player, and reads the order of
 * its rows and their switches. The third calls the growth calculation alone, with hand-made
 * profiles and pairs.
 */
using Quorvin.Model;
using Quorvin.Scene.OrderFormation.Logic.BuddyAchievement;
using Quorvin.Scene.OrderFormation.UI;
using Quorvin.Scene.OrderFormation.UI.BuddyAchievement;
using static Quorvin.Scene.SchoolLineUp;
using GrowthType = Quorvin.Model.Master.BuddyAchievementGrowthCurve.GrowthType;

namespace Quorvin.Scene;

/// Circles of friends: they grow with their girls, and the player chooses which ones count for her team.
public sealed class BuddyAchievementTests
{
    // Her circle 10 reaches rank 1 if the sum of three girls is 4.
    const int Girl = 5, HerCircle = 10;

    [Fact]
    public void A_circle_that_has_grown_strengthens_the_team_once_it_is_confirmed()
    {
        using var game = TestGame.Ready();
        // Her rank of 2 leaves 2 for the other two girls, and a girl who isn't known yet counts as
        // 1, so 2 + 1 + 1 reaches the 4 that the circle needs.
        game.Become("profiles", new { characterProfiles = new[] { new { characterProfileId = Girl, trustRank = 2, trustLevel = 1 } } });
        game.Become("user", new { buddyAchievementReleasedAt = 1, loginDaysCount = 2 });
        game.Send(new UserTask(), new CharacterProfilesTask(), new BuddyAchievementTask());
        OrderFormationScene.ChangeScene();
        game.Until(() => game.Shows<OrderFormationScene>());
        game.Host.Seconds(0.5f);
        // The score of the draft, to which it must return when the change is dropped.
        int before = Draft.EditingStrength.Score.TotalScore;
        Assert.Equal("1", game.Host.Find("waitingCircles").Find<Text>("label").Value);

        Tap("buddyAchievementDetailButton");
        Tap("add");
        int strengthened = Draft.EditingStrength.Score.TotalScore;
        Assert.True(strengthened > before);
        // Leaving with an unconfirmed circle brings up a question, and its okButton throws the
        // draft's change away.
        game.Host.Key(Key.Escape);
        game.Until(() => game.Shows<OkCancelDialog>());
        game.Host.Seconds(0.6f);
        Tap("okButton");
        Assert.Equal(before, Draft.EditingStrength.Score.TotalScore);     // it wasn't confirmed

        // The same steps again, but submitted: now the strengthened score has to be in
        // OriginStrength, the saved side, and the detail view has to close.
        Tap("buddyAchievementDetailButton");
        Tap("add");
        Tap("submitButton");
        Assert.Equal((strengthened, false),
            (Draft.OriginStrength.Score.TotalScore, OrderFormationScene.CurrentInstance!.CheckViewActive(ViewType.BuddyAchievementDetail)));
        Assert.False(game.Host.Shows("waitingCircles"));
        // Loads the circles from the server again, so the next check covers what was stored and
        // not just what the client remembers.
        game.Send(new BuddyAchievementTask());
        Assert.Equal([HerCircle], Player.BuddyAchievement.BuddyAchievementOrder.Select(circle => circle.buddyAchievementId));

        // Lets 0.8 seconds of game time pass after each press, so that the next step doesn't meet
        // a view that is still changing.
        void Tap(string name)
        {
            game.Tap(name);
            game.Host.Seconds(0.8f);
        }
    }

    [Fact]
    public void Those_that_help_most_stand_on_top_and_full_places_let_only_those_in_them_go()
    {
        var host = School.Open();
        // The line-up has girls of circles 7 and 10, but none of 1.
        Player.BuddyAchievement.Set(new() { buddyAchievements = [Circle(1, 5), Circle(4, 1, true), Circle(7, 2), Circle(10, 3), Circle(11, 2, true)] });
        var view = LineUpStage.Show(host, """<Object use="Teams/BuddyAchievementDetailView" />""").Get<BuddyAchievementDetailView>()!;
        view.Enter();
        view.Reload();
        host.Seconds(1);
        var items = view.Object.AllInChildren<BuddyAchievementListItem>();
        // Active circles come first, 11 with rank 2 before 4 with rank 1. Then come those with
        // girls in the line-up, 10 with rank 3 before 7 with rank 2. Circle 1 has the highest rank
        // of all, 5, but nobody in the line-up, so it stands below them.
        Assert.Equal([11, 4, 10, 7, 1], items.Take(5).Select(item => item.ItemData.buddyAchievementId));
        // Circles the player has no entry for are listed as well, but only the five set above have
        // a switch.
        Assert.Equal(Master.BuddyAchievement.ObjectList.Count, items.Count);
        Assert.Equal(5, items.Count(HasSwitch));

        // items[2] is circle 10. With 11 and 4 it makes three, which fills the places, so 7 and 1
        // lose their switches.
        view.Draft.BuddyAchievementOrder.Add(items[2].ItemData);
        view.Reload();
        host.Step();
        Assert.Equal([11, 4, 10], items.Where(HasSwitch).Select(item => item.ItemData.buddyAchievementId));

        static BuddyAchievement Circle(int id, int rank, bool isActive = false) => new() { buddyAchievementId = id, rank = rank, isActive = isActive };
        static bool HasSwitch(BuddyAchievementListItem item) => item.Object.Find("settingToggleButton")!.Active;
    }

    /// <summary>
    /// By trust rank the girls are summed: 3 + 2, and 1 for girl 9, who has no profile. By buddy
    /// level only pairs with both girls in the circle count, in whichever order they are named: 1
    /// and 2 give 4, 2 and 9 give 1. The pair of 2 and 3 is left out because 3 isn't a member, and
    /// a single girl has no pair, which gives 0.
    /// </summary>
    [Theory]
    [InlineData(GrowthType.TrustRank, new[] { 1, 2, 9 }, 3 + 2 + 1)]       // the last girl isn't known yet
    [InlineData(GrowthType.BuddyLevel, new[] { 2, 1, 9 }, 4 + 1)]
    [InlineData(GrowthType.BuddyLevel, new[] { 2, 9 }, 1)]
    [InlineData(GrowthType.BuddyLevel, new[] { 1 }, 0)]
    public void A_circle_grows_with_its_girls_or_its_pairs(GrowthType type, int[] girls, int expected)
    {
        List<PlayerCharacterProfile> profiles = [new() { characterProfileId = 1, trustRank = 3 }, new() { characterProfileId = 2, trustRank = 2 }];
        List<PlayerBuddy> pairs = [Pair(1, 2, 4), Pair(2, 9, 1), Pair(2, 3, 5)];
        Assert.Equal(expected, BuddyAchievementGrowthLogic.GetCurrentValue(type, [.. girls], profiles, pairs));

        static PlayerBuddy Pair(int one, int other, int level) => new() { primaryProfileId = one, secondaryProfileId = other, level = level };
    }
}
