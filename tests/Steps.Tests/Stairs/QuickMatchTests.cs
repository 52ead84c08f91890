/*
 * Skips the play on the field and checks what the result alone leads to: the way back to the
 * stage, the rematch, the youth points and the refusal when stamina is missing. Choose opens a
 * stage by its path and presses the button for a quick match, and SeeResult then presses through
 * the result until it can be left. Tests change the state of the player with Become before that,
 * and read Player and Match.Context afterwards.
 */
using Quorvin.Scene;
using Quorvin.Scene.Stair;
using Quorvin.Utility;
using static Quorvin.MatchRoadTests;

namespace Quorvin;

/// Matches of which only the result is shown, with the real server.
public sealed class QuickMatchTests : IDisposable
{
    /// <summary>
    /// xUnit creates the class anew for each test, so no two tests share a game. The initializer
    /// runs before the constructor, which needs Player to be ready.
    /// </summary>
    readonly TestGame game = TestGame.Ready(whole: true);

    // The first match can't be skipped.
    public QuickMatchTests() => Player.Mypage.EndMatch();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Returns as soon as the presentation shows, while the match is still being settled. A caller
    /// that needs the outcome has to go on with SeeResult.
    /// </summary>
    void Choose(string path)
    {
        EventGuide.Know("festivalGuide");
        SceneUtility.ChangeSceneByPath(path);
        game.Until(() => game.Shows<Scene.Stair.StairStageDetailOverlayDialog>());
        game.Host.Seconds(0.8f);
        game.Tap("simplifiedAutoButton");
        game.Until(() => game.Shows<StairMatchSimplePresentationDialog>());
    }

    /// Waits until the last button of the result can be pressed.
    void SeeResult()
    {
        // An open dialog would take the back action meant for the result, so both conditions are
        // needed. After that the back action skips one step at a time, until the button is both
        // visible and interactable; being visible alone isn't enough.
        game.Until(() => game.Shows<MatchResultScene>() && DialogManager.FrontDialog == null);
        while (game.Find("nextButton").Find("button") is not { ActiveInTree: true } next
            || !next.Get<Button>()!.Interactable)
        {
            BackActionManager.I.BackAction();
            game.Host.Seconds(0.5f);
        }
    }

    [Theory]
    [InlineData("match/1001101/1001101101")]
    [InlineData("matchevent/2000001/2000001101")]
    public void A_match_is_played_at_once_and_leads_back_to_its_stage(string path)
    {
        game.Become("stair", new { chapters = new Dictionary<string, object> { ["2000001"] = new { openedAt = 1 } },
            stages = new Dictionary<string, object> { ["2000001101"] = new { } } });
        game.Become("user", new { youthRank = 9 });
        Choose(path);
        game.Host.Seconds(1);
        BackActionManager.I.BackAction();       // the match has been paid for, so it can't be left now
        Assert.True(game.Shows<StairMatchSimplePresentationDialog>());
        string unseen = CryptedStoryStore.FilePath("MatchUnseenResult");
        game.Until(() => File.Exists(unseen));  // if the player closes the game now, the home screen shows the result
        SeeResult();
        BackActionManager.I.BackAction();       // the press was still meant for the steps before
        Assert.False(SceneManager.I.Requesting);
        bool festival = path.StartsWith("matchevent", StringComparison.Ordinal);
        // Exactly one result is stored, and it carries the event it belongs to: 2000001 for the
        // festival, 0 for the main story.
        Assert.Equal([festival ? 2000001u : 0], Match.Context.ResultStore.GetRangeResults(0, int.MaxValue)!.Select(result => result.EventId));
        GoOnBy(game, "nextButton");
        Assert.False(File.Exists(unseen));
        game.Until(() => game.Shows<OrivelleStairTopScene>() || DialogManager.FrontDialog != null);
        Assert.Equal(festival ? OrivelleStairTopScene.RootViewMode.Limited : OrivelleStairTopScene.RootViewMode.Chapter,
            Context.lastSelectedRootViewMode);
        Assert.Contains(game.Roots, root => root.Find("stageView") is { ActiveInTree: true });
    }

    [Fact]
    public void The_same_opponent_can_be_played_again_from_the_result()
    {
        game.Become("user", new { youthRank = 9 });         // a new rank would bring stamina
        Choose("match/1001101/1001101101");
        SeeResult();
        int stamina = Player.User.User!.CurrentAct;
        GoOnBy(game, "rematchButton");
        game.Until(() => game.Shows<StairStageDetailOverlayDialog>());
        game.Host.Seconds(0.8f);
        // Choosing the rematch only opens the stage, which is still free. The 6 are taken when the
        // quick match is started from there.
        Assert.Equal(stamina, Player.User.User.CurrentAct);
        game.Tap("simplifiedAutoButton");
        game.Until(() => game.Shows<StairMatchSimplePresentationDialog>());
        SeeResult();
        Assert.Equal(stamina - 6, Player.User.User.CurrentAct);
        Assert.Equal(2, Match.Context.ResultStore.GetMatchResultCount());
    }

    [Fact]
    public void A_new_chapter_brings_half_as_many_youth_points_again()
    {
        game.Become("stair",
            new { chapters = new Dictionary<string, object> { ["1001102"] = new { openedAt = 1 },
                ["1001101"] = new { openedAt = TimeManager.ClientTimeStamp } } });
        Choose("match/1001101/1001101101");
        SeeResult();
        var (match, result) = (Match.Context.GameData!, Match.Context.GameData!.resultArg);
        // The bonus rate counts in thousandths, so 1500 means 1.5. A won match against a school of
        // 20000 gives 20000 / 100 * 1 * 1.5 = 300 points, and the range allows 7 percent to either
        // side: 279 to 321.
        double share = result.IsVictory ? 1 : result.IsDefeat ? 0.4 : 0.7;
        Assert.Equal(1500, result.Result!.bonusRate);
        // Only the school counts, whoever plays for it today.
        double points = match.rivalTeam.teamGradeScore / 100 * share * 1.5;
        Assert.InRange(result.Result.gainYouthPoint, points * 0.93, points * 1.07);
    }

    [Fact]
    public void A_refused_match_costs_nothing()
    {
        game.Become("user", new { youthRank = 1 });
        SceneUtility.ChangeSceneByPath("match/1001101/1001101101");
        game.Until(() => game.Shows<Scene.Stair.StairStageDetailOverlayDialog>());
        game.Host.Seconds(0.8f);
        game.Tap("simplifiedAutoButton");
        game.Until(() => game.Shows<StairMatchSimplePresentationDialog>());
        // The stamina goes only after the button has been pressed, so the refusal has to be
        // handled while the presentation is already showing. No match data may be left over from
        // it.
        game.Become("user", new { act = 0, actUpdatedAt = TimeManager.ClientTimeStamp });
        game.Until(() => game.Shows<OkCancelDialog>());
        Assert.Equal((0, null), (Player.User.User!.CurrentAct, Match.Context.GameData));
        game.Host.Seconds(0.8f);
        BackActionManager.I.BackAction();
        game.Host.Seconds(0.6f);
        Assert.Null(DialogManager.FrontDialog);
    }
}
