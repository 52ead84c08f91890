/*
 * Simulates the match half by half and writes the runs of each half to the scoreboard. SceneStart
 * runs PlayBall under MatchGuard, and PlayBall calls Half until the core reports the end of the
 * match. MatchExit then settles the match and opens the result scene with the argument given at
 * the start.
 */
using System.Collections;
using Quorvin.Dirarorev;
using Quorvin.Match;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Ui;

namespace Quorvin.Scene;

/// Plays a match and shows only the scoreboard.
[SceneManifest("MatchSimplification", IgnoreHistory = true, LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class MatchSimplificationScene : SceneBase<MatchSimplificationScene, MatchResultScene.Argument>
{
    const int HalfIndexMax = 1;

    [Layout] readonly Scoreboard scoreBoard = null!;
    [Layout] readonly SimpleBGController ground = null!;

    static Match.Data.Game Game => Context.GameData!;
    static LogicCore Core => Game.LogicCore;

    protected override void SceneStart(MatchResultScene.Argument? argument)
    {
        if (argument == null) return;
        ground.Season = MatchCommonBg.SeasonNow;
        AudioManager.I.StopVoice();
        AudioManager.I.PlayBgm("bgm_011", isLoop: true, fade: false);
        Run(MatchGuard.Run(PlayBall(argument)));
    }

    /// Back can't leave a match.
    public override void SceneBackKeyDelegate() { }

    IEnumerator PlayBall(MatchResultScene.Argument argument)
    {
        yield return null; // waits until the scoreboard has started
        Core.CurrentInning().BeforeAtBat();
        scoreBoard.PlayBall(Context.AtBat.IsPlayerTurn);
        if (Game.stopSetting.EntrustToPlayer) AutoMatchSimulator.SetInitialOperation();
        Core.AskAboutRelief(isAsked: false, isAlone: true);
        // The end is checked before each half, so a match decided after the first half of an
        // inning skips the second. Innings have no upper limit here.
        for (int inning = 0; !Core.IsGameSet(); inning++)
            for (int half = 0; half <= HalfIndexMax && !Core.IsGameSet(); half++) yield return Half(inning);
        scoreBoard.SetActiveCurrentHalfInning(false);
        scoreBoard.SetActiveCurrentOffense(false);
        MatchExit.Settle(Game, () => MatchResultScene.ChangeScene(argument));
    }

    IEnumerator Half(int inning)
    {
        // Read before the half is played, since the scores below belong to this half, whoever is
        // at bat after FinishInning.
        bool player = Context.AtBat.IsPlayerTurn, top = Context.AtBat.TopFlag;
        scoreBoard.SetCurrentHalfInning(player, inning);
        scoreBoard.SetCurrentOffense(player);
        yield return AutoMatchSimulator.HalfInning();
        Core.FinishInning();
        // Holds one entry per inning, counted from 0. With 0, 2, 1 and inning 2, the cell shows 1
        // and the total is 3. A missing list counts as empty, with a total of 0.
        var runs = (top ? Core.GetInningScore()!.top : Core.GetInningScore()!.bottom) ?? [];
        scoreBoard.SetScore(player, inning, $"{runs.ElementAtOrDefault(inning)}");
        scoreBoard.SetRun(player, runs.Sum());
    }
}
