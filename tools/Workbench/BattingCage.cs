/*
 * Keeps the batting mini game going in an endless sequence: whenever the foyer is shown and idle,
 * Enter opens the game again for the same girl. On request, Play acts for the player, one action
 * per frame at most.
 */
using System.Collections;
using System.Globalization;
using Quorvin.Engine;
using Quorvin.GUI;
using Quorvin.Manager;
using Quorvin.Scene;
using Quorvin.Workbench.Baseball;

namespace Quorvin.Workbench;

/// The batting center, repeated endlessly.
static class BattingCage
{
    const int Game = 1;

    /// <param name="game">The girl who bats; with "Auto" every ball is hit automatically.</param>
    public static IEnumerator Enter(string game)
    {
        string[] words = game.Split(' ');
        int girl = int.Parse(words[0], CultureInfo.InvariantCulture);
        EventGuide.Know("battingGuide");
        Endings.Begin();
        while (true)
        {
            if (SceneManager.I is { Requesting: false, CurrentScene: FoyerScene })
                MiniGameScene.ChangeScene(new() { GameId = Game, CharacterProfileId = girl }, SceneOption.Additive);
            // Any second word turns this on, so "7 Auto" lets girl 7 bat by herself and "7" leaves
            // the swing to the player.
            if (words.Length > 1 && SceneManager.I.CurrentScene is MiniGameScene cage) Play(cage.Canvas.Object);
            yield return null;
        }
    }

    static void Play(SceneObject cage)
    {
        // The swing waits until the ball is released and its HitTiming is below BestMoment, and it
        // is aimed at the ball's own point. The buttons have their turn in frames without such a
        // ball.
        if (cage.InChildren<BallController>() is { BallReleased: true, HitTiming: < BattingResult.BestMoment } ball)
            cage.InChildren<BattingUiController>()!.OnSwing!(ball.BallPoint);
        else if (cage.Find("preparationButton") is { ActiveInTree: true } ready) World.Current.Pointer.Tap(ready);
        else if (cage.Find("finishButton") is { ActiveInTree: true } finish) World.Current.Pointer.Tap(finish);
    }
}
