/*
 * Checks what skipping a won stage costs and how many skips the counter allows, by pressing
 * through the game's own dialogs. Open writes the player's progress and leaves the stage's dialog
 * in front; SkipAll and the direct taps work on that dialog, so Open has to run first. The results
 * are read from the player's data and from the skip counter.
 */
using Quorvin.Scene;
using Quorvin.Scene.Stair;

namespace Quorvin;

/// Games that are settled without playing them, or played at once.
public sealed class SkipTests() : GameFixture(whole: true)
{
    const uint First = 1001101, Festival = 2000001;

    void Open(uint chapter, bool won, int winsToday = 0)
    {
        object stage = won ? new { starts = 1, cleared = true, seen = true, mostCheers = 900 } : new { seen = true };
        // The stage's key is the same id as the argument's: 1001101 gives 1001101101. For the
        // first chapter both chapter entries share a key, and the later one, with the wins,
        // replaces the earlier.
        game.Become("stair", new
        {
            stages = new Dictionary<string, object> { [$"{chapter}101"] = stage },
            chapters = new Dictionary<string, object> { [$"{First}"] = new { openedAt = 1 },
                [$"{chapter}"] = new { openedAt = 1, wins = new { day = int.MaxValue, count = winsToday } } },
        });
        game.Become("user", new { youthRank = 9, youthPoint = 0, actUpdatedAt = TimeManager.ClientTimeStamp });
        var way = new OrivelleStairTopScene.Argument { rootViewMode = OrivelleStairTopScene.RootViewMode.Stage };
        if (chapter == Festival) way.eventArgument = new() { chapterId = chapter, stageId = chapter * 1000 + 101, fromSceneUtility = true };
        else way.stairArgument = new() { chapterId = chapter, stageId = chapter * 1000 + 101, fromSceneUtility = true };
        // If the guide were still unknown, the wait below could stop at the guide's dialog instead
        // of the stage's.
        EventGuide.Know("festivalGuide");
        OrivelleStairTopSceneProxy.ChangeScene(way);
        game.Until(() => DialogManager.FrontDialog != null);
        game.Host.Seconds(0.8f);
    }

    void SkipAll(int count)
    {
        for (int i = 0; i < count; i++) Tap("plusButton");
        game.Tap("submitButton");
        game.Until(() => game.Shows<StairStageDetailOverlaySkipResultDialog>());
        while (!game.Find("skipResultListPool").Parent!.Find("closeButton")!.ActiveInTree && game.Shows<StairStageDetailOverlaySkipResultDialog>())
        {
            BackActionManager.I.BackAction();       // shows the rest at once
            game.Host.Seconds(0.5f);
        }
    }

    [Theory]
    [InlineData(4, 4, 1)]       // three are free
    [InlineData(0, 1, 0)]       // without a number, it means one game
    public void Skips_take_what_they_have_shown_before(int presses, int games, int paid)
    {
        Open(First, won: true);
        int stamina = Player.User.User!.CurrentAct, tickets = Player.Item.Data!.GetItemAmount(Model.ItemType.SkipTicket, 1000);
        SkipAll(presses);
        while (!game.Shows<StairStageDetailOverlaySkipDialog>())
        {
            BackActionManager.I.BackAction();
            game.Host.Seconds(0.8f);
        }
        // A game costs 6 stamina: four take 24 and one ticket, a single one takes 6 and none.
        Assert.Equal((stamina - games * 6, tickets - paid), (Player.User.User.CurrentAct, Player.Item.Data.GetItemAmount(Model.ItemType.SkipTicket, 1000)));
        BackActionManager.I.BackAction();       // the map's data is outdated by now
        // The request has to start first, or the map's old state could already satisfy the next
        // wait.
        game.Until(() => SceneManager.I.Requesting);
        game.Until(() => game.Shows<OrivelleStairTopScene>());
        Assert.Equal(tickets - paid, Player.Item.Data.GetItemAmount(Model.ItemType.SkipTicket, 1000));
    }

    [Fact]
    public void Nobody_skips_more_than_the_day_allows()
    {
        Open(Festival, won: true, winsToday: 8);
        var controls = game.Find("skipController").Get<StairStageSkipController>()!;
        // Held this long, the button would count past 2 if nothing stopped it: 10 wins a day less
        // the 8 used.
        game.Host.Tap("plusButton", seconds: 3);
        Assert.Equal(2, controls.UseTicketCount);
        Assert.False(game.Find("plusButton").Find("checkButtonOn")!.Active);
        game.Host.Tap("minusButton", seconds: 0.6f);
        Assert.Equal(0, controls.UseTicketCount);
    }
}
