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
}
