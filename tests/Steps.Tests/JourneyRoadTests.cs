using Quorvin.Adventure;
using Quorvin.Dialog;
using Quorvin.Dialog.AdventureMatchEventDialog;
using Quorvin.Dialog.AdventureScoutEventDialog;
using Quorvin.Dialog.AdventureSkitEventDialog;
using Quorvin.Scene;
using static Quorvin.MatchRoadTests;

namespace Quorvin;

/// From home to an ending.
public sealed class JourneyRoadTests : IDisposable
{
    readonly TestGame game = AtHome();
    int pictures;

    public JourneyRoadTests()
    {
        game.Become("user", new { youthRank = 26 });
        (AdventureSetting.CheckMoveSquare, AdventureSetting.CheckSkitSkip) = (false, false);
    }

    public void Dispose() => game.Dispose();

    void Shoot(string name) => game.Host.SavePicture($"/tmp/shots/{++pictures:D2}-{name}.png");

    void Wait(float seconds = 1) => game.Host.Seconds(seconds);

    void Read()
    {
        Wait();
        while (game.Shows<TutorialCommentaryDialog>()) { game.Tap("nextbutton"); Wait(0.8f); }
    }

    void Enter()
    {
        OrivelleAdventureScene.ChangeScene();
        game.Until(() => game.Shows<OrivelleAdventureScene>());
        Wait();
        game.Tap("tapToStartButton");
        Read();
    }

    [Fact]
    public void Trial()
    {
        Directory.CreateDirectory("/tmp/shots");
        Enter();
        Shoot("top");
        game.Tap("startButton");
        for (int n = 0; n < 3; n++)
        {
            game.Until(() => game.Shows<AdventureScoutEventDialog>());
            Read();
            game.Tap("slip1");
            Wait();
            var cell = game.Host.World.Scenes.Find<AdventureScoutEventDialog>()!.Object.AllInChildren<GUI.CharacterListItemRectangular>().FirstOrDefault(cell => cell.Object.ActiveInTree && cell.Model != null);
            if (cell == null) { Shoot("nobody"); game.Tap("backButton"); Wait(); game.Tap("skipButton"); Wait(); game.Tap("okButton"); Wait(); continue; }
            cell.Object.Name = "chosen"; game.Tap("chosen"); cell.Object.Name = "member";
            Wait();
            if (n == 0) Shoot("list");
            game.Tap("submitButton");
            Wait();
        }
        game.Until(() => game.Shows<AdventureSkitEventDialog>());
        Wait(2);
        Shoot("prologue");
        game.Tap("skipTalkButton");
        game.Until(() => game.Shows<OrivelleAdventureMapScene>());
        Wait(3);
        Shoot("map");
        for (int step = 0; step < 40; step++)
        {
            var journey = AdventureManager.I;
            string where = $"{journey.CurrentAdventureMap.OrderNumber}-{journey.CurrentAdventureSquare?.MasterSquare?.turn}";
            if (game.Shows<AdventureSkitEventDialog>())
            {
                Wait(2);
                Shoot($"talk{where}");
                game.Tap("skipTalkButton");
                Wait(2);
                if (game.Shows<AdventureSkitEventDialog>()) { Shoot($"choice{where}"); game.Host.Key(Engine.Key.Digit1); Wait(2); if (game.Shows<AdventureSkitEventDialog>()) game.Tap("skipTalkButton"); }
                Wait(2);
            }
            else if (game.Shows<RewardWithDetailDialog>()) { Shoot($"reward{where}"); game.Tap("close"); Wait(); }
            else if (game.Shows<AdventureScoutEventDialog>())
            {
                Shoot($"scout{where}");
                game.Tap("skipButton"); Wait(); game.Tap("okButton"); Wait(2);
            }
            else if (game.Shows<AdventureMatchEventDialog>())
            {
                Shoot($"match{where}");
                game.Tap("matchStartButton");
                game.Until(() => game.Shows<OrivelleAdventureMatchConfirmationScene>());
                Wait();
                Shoot($"versus{where}");
                game.Tap("targetButton");
                game.Until(() => game.Shows<MatchAnimationScene>());
                PlayOn(game, () => Ended(game));
                game.Tap("touchArea");
                game.Until(() => game.Shows<MatchResultScene>());
                TapThrough(game);
                Shoot($"result{where}");
                game.Tap("nextButton");
                game.Until(() => game.Shows<OrivelleAdventureMapScene>());
                Wait(3);
            }
            else if (game.Host.World.Scenes.Find<Scene.OrivelleAdventure.UI.GameClearView>() is { Object.ActiveInTree: true } || game.Host.World.Scenes.Find<Scene.OrivelleAdventure.UI.GameOverView>() is { Object.ActiveInTree: true }) { Read(); Wait(2); Shoot("ending"); game.Tap("confirmResultButton"); Wait(4); Shoot("after"); return; }
            else if (game.Shows<OrivelleAdventureMapScene>())
            {
                var square = game.Host.World.Scenes.Find<OrivelleAdventureMapScene>()!.Object.AllInChildren<Scene.OrivelleAdventure.Map.Square>()
                    .Where(square => square.Object.Find("nextMark")!.Active).OrderBy(square => square.Row).FirstOrDefault();
                if (square == null) { Wait(); continue; }
                square.ButtonAction!();
                Wait(3);
            }
            else { Shoot("lost"); Wait(); }
        }
    }

    [Fact]
    public void Views()
    {
        Directory.CreateDirectory("/tmp/shots");
        pictures = 50;
        object Ending(int grade) => new { count = 2, records = new object[] { new { recordType = "FirstTime", clearedAt = 1743900000, gradeScore = grade, teamGradeScore = 9000 }, new { recordType = "HighestGradeScore", clearedAt = 1743900000, gradeScore = grade, teamGradeScore = 9000 }, new { recordType = "LowestTeamGradeScore", clearedAt = 1743900000, gradeScore = grade, teamGradeScore = 4000 } } };
        game.Become("adventures", new { shopPoint = 86, souvenirs = new[] { 11, 12, 13, 20 }, endings = new Dictionary<string, object> { ["1"] = Ending(620), ["2"] = Ending(340), ["5"] = Ending(710), ["7"] = Ending(930), ["9"] = Ending(1200) } });
        Enter();
        Shoot("top");
        game.Tap("albumButton"); Wait(2); Shoot("album");
        game.Tap("b5"); Wait(2); Shoot("page");
        game.Tap("nextButton"); Wait(1);
        game.Host.Key(Engine.Key.Escape); Wait(1);
        game.Tap("completeRewardButton"); Wait(1); Shoot("complete"); game.Tap("close"); Wait(1);
        game.Host.Key(Engine.Key.Escape); Wait(2);
        game.Tap("mapButton"); Wait(2); Shoot("chart");
        var junction = game.Host.World.Scenes.Find<OrivelleAdventureScene>()!.Object.AllInChildren<Scene.OrivelleAdventure.Map.Square>().First(square => square.AdventureChartNode?.nodeType == 2);
        junction.ButtonAction!(); Wait(2); Shoot("chart2");
        game.Host.Key(Engine.Key.Escape); Wait(2);
        game.Tap("shopButton"); Wait(1);
        game.Host.World.Scenes.Find<Scene.OrivelleAdventure.UI.AdventureShopDialog>()!.Object.AllInChildren<Scene.OrivelleAdventure.UI.AdventureShopItemButton>()[2].Object.Name = "purse"; 
        game.Host.World.Scenes.Find<Scene.OrivelleAdventure.UI.AdventureShopDialog>()!.Object.Find("purse")!.Find("button")!.Name = "buy3";
        game.Tap("buy3"); Wait(1); game.Tap("purchaseButton"); Wait(1); game.Tap("okButton"); Wait(1); game.Tap("okButton"); Wait(1); Shoot("bought");
        game.Tap("close"); Wait(1);
        game.Tap("startButton"); game.Until(() => game.Shows<AdventureSupportItemToBringDialog>()); Wait(1); Shoot("pack");
        game.Tap("submitButton"); Wait(1); Shoot("empty"); game.Tap("okButton"); Wait(2); Read();
        Shoot("slips");
        game.Host.Key(Engine.Key.Escape); Wait(1); Shoot("rest"); game.Tap("okButton");
        game.Until(() => game.Shows<OrivelleAdventureScene>()); Wait(2);
        Shoot("waiting");
        game.Tap("restartButton"); Wait(1); Shoot("restart");
    }

    [Fact]
    public void Company()
    {
        Localize.I.SetLanguage("Japanese");
        pictures = 100;
        AdventureSetting.CheckSkitSkip = true;
        Enter();
        Shoot("top");
        game.Tap("startButton");
        for (int n = 0; n < 3; n++)
        {
            game.Until(() => game.Shows<AdventureScoutEventDialog>());
            if (n == 0) { Wait(); Shoot("guide"); }
            Read();
            game.Tap("slip1");
            Wait();
            var cell = game.Host.World.Scenes.Find<AdventureScoutEventDialog>()!.Object.AllInChildren<GUI.CharacterListItemRectangular>().FirstOrDefault(cell => cell.Object.ActiveInTree && cell.Model != null);
            if (cell == null) { Shoot("nobody"); game.Tap("backButton"); Wait(); game.Tap("skipButton"); Wait(); game.Tap("okButton"); Wait(); continue; }
            cell.Object.Name = "chosen"; game.Tap("chosen"); cell.Object.Name = "member";
            Wait();
            if (n == 0) Shoot("list");
            game.Tap("submitButton");
            Wait();
        }
        game.Until(() => game.Shows<AdventureSkitEventDialog>());
        Wait(2);
        Shoot("prologue");
        game.Tap("skipTalkButton"); Wait(); Shoot("skip"); game.Tap("okButton");
        game.Until(() => game.Shows<OrivelleAdventureMapScene>());
        Wait(3);
        Shoot("map");
        game.Tap("menuButton"); Wait(); Shoot("menu"); game.Tap("close"); Wait();
        game.Tap("supportItemButton"); Wait(); Shoot("tools"); game.Host.Key(Engine.Key.Escape); Wait();
        game.Tap("orderButton"); Wait(3); Shoot("lineup");
        game.Tap("pitcherReliefButton"); Wait(2); Shoot("pitchers");
        game.Tap("battingOrderButton"); Wait(2); Shoot("batting");
        game.Tap("detailInformationButton"); Wait(2); Shoot("details"); game.Host.Key(Engine.Key.Escape); Wait(1);
        game.Tap("captainButton"); Wait(2); Shoot("captain");
        game.Host.Key(Engine.Key.Escape); Wait(2);
        game.Tap("orderConfirmButton"); Wait(1); Shoot("saved"); Wait(3);
        game.Host.Key(Engine.Key.Escape); Wait(3); Shoot("map2");
        game.Host.World.Scenes.Find<OrivelleAdventureMapScene>()!.Object.AllInChildren<Scene.OrivelleAdventure.Map.Square>().First(square => square.Object.Find("nextMark")!.Active).ButtonAction!();
        game.Until(() => game.Shows<AdventureScoutEventDialog>()); Wait(2); Shoot("square");
        game.Tap("orderButton"); Wait(3); Shoot("look");
        game.Host.Key(Engine.Key.Escape); Wait(3); Shoot("again");
        game.Host.Key(Engine.Key.Escape); Wait(1); game.Tap("cancelButton"); Wait(1);
        game.Tap("skipButton"); Wait(1); game.Tap("okButton"); Wait(2); Shoot("on");
        game.Host.World.Scenes.Find<Scene.OrivelleAdventure.UI.GameOverView>(inactive: true)!.Enter(); Wait(2); Shoot("lost");
        game.Tap("confirmResultButton"); Wait(4); Shoot("after");
    }
}
