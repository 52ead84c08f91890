/*
 * Checks that the advice on the aim button can be followed and agrees with what other screens
 * suggest. Prepare sets up a school with many open tasks, ComeHome loads the data and waits for
 * the advice, and Follow does, or simulates, what the opened screen asks for. One test goes round
 * this circle until the advice begins with "All set". Another compares home, the team menu and the
 * step suggested after a loss.
 */
using Quorvin.Model;
using Quorvin.Scene;
using Quorvin.Scene.MatchResult;
using Quorvin.Scene.MyPage;
using Quorvin.Scene.Stair;

namespace Quorvin.Home;

/// The goal that the home screen names before the next match.
public sealed class NearGoalTests : GameFixture
{
    string Advice => game.Host.Find("aim").Find<Text>("label").Value;

    void ComeHome()
    {
        // Become alone does not bring the new values to the player, so they are loaded before the
        // scene changes. Otherwise home would advise on the old state.
        game.Send(new UserTask(), new CharactersTask(), new CharacterMaterialsTask(), new ItemsTask());
        MyPageScene.ChangeScene();
        game.Step();
        game.Until(() => game.Shows<MyPageScene>() && game.Host.Shows("aim"));
        game.Host.Seconds(1);
    }

    /// A school on its second day with open tasks of every kind. It has met a much stronger rival.
    void Prepare()
    {
        // The first stage is won; the second has been started without a win against a rival of
        // strength 99,999, so there is a reason to grow stronger before the next match.
        game.Become("stair", new { stages = new Dictionary<int, object>
        {
            [1001101101] = new { starts = 1, wins = 1, cleared = true, seen = true }, [1001101102] = new { starts = 1, seen = true, metStrength = 99_999 },
        } });
        game.Become("user", new { loginDaysCount = 2, clubBudget = 500_000, act = 900, pieceOfWisdom = 0, freeStar = 300 });
        game.Become("items", new { items = new[] { new { itemType = "GachaTicket", itemId = 1, amount = 1, expireAt = 0 } } });
        game.Become("materials", new { materials = new[] { new { id = 1, characterId = 2000011, amount = 40 } } });
        // Two cards in the team can belong to the same person, so Distinct leaves one entry for
        // each profile.
        game.Become("profiles", new
        {
            characterProfiles = Player.Team.GetCharactersInOrder().Select(card => card.CharacterProfileId).Distinct()
                .Select(girl => new { characterProfileId = girl, trustRank = 1, trustLevel = 1, trustPoint = 9999 }),
        });
        game.Send(new UserTask(), new CharacterMaterialsTask(), new CharacterProfilesTask());
    }

    [Fact]
    public void Each_advice_can_be_followed_at_once_and_makes_room_for_the_next_until_the_match_calls()
    {
        const int MostSteps = 12;
        Prepare();
        List<string> told = [];
        // The list is empty at first, so the comparison is null != true and the loop begins.
        while (told.LastOrDefault()?.StartsWith("All set", StringComparison.Ordinal) != true)
        {
            ComeHome();
            // The same advice twice in a row would mean that following it has changed nothing.
            Assert.NotEqual(told.LastOrDefault(), Advice);
            told.Add(Advice);
            // Keeps the loop finite: the twelfth advice fails and prints the whole list.
            Assert.True(told.Count < MostSteps, string.Join('\n', told));
            game.Tap("aim");
            game.Host.Seconds(3);
            Follow();
        }
        // The order below is read from positions. An advice to train or awaken has to occur, since
        // FindIndex would give -1 without one and no index is smaller than that.
        Assert.Contains(told, advice => advice.Contains("ticket"));
        // Free steps come before those with a price.
        Assert.True(told.FindLastIndex(advice => advice.Contains("for free")) < told.FindIndex(advice => advice.Contains("train") || advice.Contains("awaken")));
    }

    [Fact]
    public void A_full_roster_is_not_advised_to_scout()
    {
        Prepare();
        ComeHome();
        Assert.Contains("scout", Advice);
        // The capacity equals the number of girls, so there is no place for another.
        game.Become("user", new { characterCapacity = Player.Character.Characters.Count });
        ComeHome();
        Assert.DoesNotContain("scout", Advice);
    }

    /// <summary>
    /// Chooses by the scene and the dialog in front of it. Several branches do not play the step
    /// but set the state to what it would leave behind, such as no materials and no budget, so that
    /// the reason for the advice is gone on the next visit.
    /// </summary>
    void Follow()
    {
        switch (SceneManager.I.CurrentScene)
        {
            case ScoutTopScene:
                // A free scouting is really carried out. For a ticket the items are emptied, and
                // otherwise both kinds of stars are set to 0.
                if (Player.Gacha.Data!.gachas.Find(gacha => gacha.IsFree()) is { } scout) game.Send(new GachasVariationsTask(scout.id, scout.variations[0]));
                else if (game.Host.World.Scenes.Find<ScoutController>()!.Shown!.IsTicket()) game.Become("items", new { items = Array.Empty<object>() });
                else game.Become("user", new { freeStar = 0, purchasedStar = 0 });
                break;
            case AssortmentTopScene:
                // Months are numbered through the years: April 2026 is 2026 * 12 + 4 - 1 = 24315.
                // This records three draws for the present month.
                game.Become("wishes", new { month = TimeManager.Now.Year * 12 + TimeManager.Now.Month - 1, draws = 3 });
                break;
            case CharacterMenuScene:
                Press("trainingTag");
                break;
            // Home remains the current scene under a dialog, so this case and the next have to
            // look at the dialog as well.
            case MyPageScene when DialogManager.FrontDialog is TrustDeepeningDialog:
                Press("okButton");
                break;
            case MyPageScene when DialogManager.FrontDialog is PurchaseStarDialog:
                Press(game.Sees("takeAllButton") ? "takeAllButton" : "purchaseButton");
                DialogManager.CloseAll();
                break;
            case OrderFormationScene:
                Press("orderConfirmButton");
                break;
            case CharacterTrainingScene:
                Assert.Contains(new[] { "awakeningButton", "levelupButton", "buttonExecute" }, game.Sees);
                // The club has spent everything on her.
                game.Become("materials", new { materials = Array.Empty<object>() });
                game.Become("user", new { clubBudget = 0, skillPoints = new { } });
                game.Send(new CharacterMaterialsTask());
                break;
            default:
                // The only other goal that is accepted is the detail of a stage. The message names
                // the scene and the dialog that came instead.
                Assert.True(game.Shows<StairStoryStageDetailDialog>(), $"{SceneManager.I.CurrentScene} {DialogManager.FrontDialog}");
                break;
        }
    }

    void Press(string button)
    {
        game.Tap(button);
        game.Host.Seconds(2);
    }

    /// A free new member may make a training unnecessary. Without one, all suggestions are about the same girl.
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Home_the_team_and_the_result_of_a_loss_advise_the_same(bool isAnybodyFree)
    {
        Prepare();
        // Takes away the trust prepared above, so that it gives no advice here.
        game.Become("profiles", new { characterProfiles = Array.Empty<object>() });
        game.Send(new CharacterProfilesTask());
        ComeHome();
        // Follows what is free, or contains " in: ", until another suggestion remains. With a free
        // member the loop is skipped, and the first advice is compared as it is.
        while (!isAnybodyFree && (Advice.Contains("free") || Advice.Contains(" in: ")))
        {
            game.Tap("aim");
            game.Host.Seconds(3);
            Follow();
            ComeHome();
        }
        string home = Advice;
        CharacterMenuScene.ChangeScene();
        game.Until(() => game.Shows<CharacterMenuScene>() && (game.Host.Shows("trainingTag") || game.Host.Shows("strongerLineUp")));
        // This suggestion stands before the training tag and has to be taken before the tag can be
        // read.
        if (game.Host.Shows("strongerLineUp")) Press("strongerLineUp");      // this is free, too
        game.Until(() => game.Host.Shows("trainingTag"));
        string team = game.Host.Find("trainingTag").Find<Text>("gain").Value;
        // Asks for the step after a loss directly, without playing a match.
        string afterLoss = TeamStep.Find(null, new Loss { Behind = 3 })!.Title;
        Assert.Equal((isAnybodyFree, isAnybodyFree, isAnybodyFree), (home.Contains("scout"), team.Contains("Scout"), afterLoss.Contains("Scout")));
        if (!isAnybodyFree) Assert.Equal(Gain(home), Gain(team));

        // Keeps the text from the first plus sign on, so "Train her +120" gives "+120" and
        // different wording before it does not matter. Words without a plus sign throw, because
        // the index is -1.
        static string Gain(string words) => words[words.IndexOf('+')..];
    }
}
