/*
 * Plays a stage match with the client's own classes, from start data that the real server has
 * sent. The constructor fetches the team and keeps that start; NewMatch builds a match from it and
 * makes it the current one in Context.GameData. One test compares the records of skipped matches
 * with the box scores of the scripts, the other breaks matches off and resumes them from the
 * stored break point. Both the current match and the break point are shared state, so matches have
 * to follow one another.
 */
using System.Collections;
using Quorvin.LocalServer;
using Quorvin.Match.Data;
using Quorvin.Model;
using Quorvin.Network;
using Quorvin.Scene;
using Quorvin.Scene.MatchConfirmation;

namespace Quorvin.Match;

public sealed class MatchTests : IDisposable
{
    const int Stage = 1001101101, Chapter = 1001101;

    readonly TestGame game = TestGame.Ready();
    readonly MatchStart start;

    public MatchTests()
    {
        var playball = new StairPlayballTask(Stage, Chapter);
        game.Send(new CharactersTask(), new CharacterProfilesTask(), new OrderTask(), playball);
        // Read from the raw answer, which gives this class a start whose seed it can change.
        start = GameJson.Read<MatchStart>(playball.ResponseText)!;
    }

    public void Dispose() => game.Dispose();

    Data.Game NewMatch()
    {
        var match = new Data.Game { matchType = MatchCommon.MatchType.Main };
        match.SetPlayerTeam(Player.Team.Data!.order!);
        match.isBatFirst = start.batFirst;
        // The rival is the side that the player is not: if the player bats first, it is the team
        // that fields first.
        match.SetRivalTeam(MatchConfirmationUser.Opponent("B", 0, start.batFirst, (start.batFirst ? start.fieldFirstTeam : start.batFirstTeam).order));
        return Context.GameData = match;
    }

    [Fact]
    public void Skipped_matches_leave_the_box_scores_of_the_scripts()
    {
        // The loop counts in the start itself, so the text written for each match carries the new
        // seed.
        for (start.seed = 1; start.seed <= 20; start.seed++)
        {
            // Must come before the set-up, which is handed only the start text and not the match.
            var match = NewMatch();
            AutoMatchSimulator.SetUpSimulator(GameJson.Write(start));
            Run(AutoMatchSimulator.ProcessWholeGame());

            var detail = match.LogicCore.GetMatchDetail()!;
            Assert.Equal(match.playerScore, detail.teamResult.score);
            Assert.Equal(match.LogicCore.GetInningScore()!.top, match.resultArg.InningScores!.top);
            Assert.Equal(match.LogicCore.GetInningScore()!.bottom, match.resultArg.InningScores!.bottom);
            // Looked up by character id: a double id throws here, a missing one at the lookup
            // below.
            var records = match.Record.Records.ToDictionary(record => record.TeamCharacter!.id);
            // Players who never came to the plate are left out, so they need no record.
            foreach (var batter in detail.characterFielderResults.Where(batter => batter.plateAppearances > 0))
            {
                var record = records[batter.id];
                Assert.Equal((batter.plateAppearances, batter.atBats, batter.hits, batter.homeruns, batter.runsBattedIn, batter.stolenBases, batter.fourball, batter.strikeouts),
                    (record.PlateAppearances, record.Bats, record.Hits, record.HomeRun, record.Rbi, record.BaseSteal, record.FourBall, record.StruckOut));
            }
            foreach (var pitcher in detail.characterPitcherResults.Where(pitcher => pitcher.pitchCount > 0))
            {
                var record = records[pitcher.id];
                // The script counts full innings and extra outs, the record only outs: 4 innings
                // and 2 outs are 14.
                Assert.Equal((pitcher.hits, pitcher.homeruns, pitcher.fourball, pitcher.strikeouts, pitcher.runs, pitcher.earnedRuns, pitcher.inningsPitched * 3 + pitcher.outInInning),
                    (record.HitsAllowed, record.HomeRunsAllowed, record.BasesOnBalls, record.Strikeouts, record.RunsAllowed, record.EarnedRun, record.Outs));
            }
        }
        // Each skipped match must have stored its result exactly once.
        Assert.Equal(20, Context.ResultStore.GetMatchResultCount());
    }

    [Fact]
    public void A_match_goes_on_as_if_it_had_never_been_broken_off()
    {
        // This first full play also leaves the break point at the last step, which bounds the
        // loop. Each turn ends with another full play, so the bound is the same again when it is
        // read.
        string whole = Play(NewCore());
        for (int step = 0; MatchRestoreManager.LoadBreakPoint() > step; step += 9)
        {
            Play(NewCore(), until: step);
            var resumed = NewCore();
            // Has to follow NewCore, since a core that is merely started does not resume, and
            // precede the first step.
            LuaHelper.SetRestoreGame();
            Assert.Equal(step > 0, resumed.RestoreGame);
            Assert.Equal(whole, Play(resumed));
        }
        Play(NewCore(), until: 20);
        Assert.Equal(whole, Play(NewCore()));       // a new match repeats nothing
    }

    LogicCore NewCore()
    {
        var core = NewMatch().LogicCore;
        core.PlayBall(GameJson.Write(start));
        return core;
    }

    /// Gives an order whenever there is one, and tells all that happened.
    static string Play(LogicCore core, int until = int.MaxValue)
    {
        // Stops before the step numbered "until" is processed; zero plays nothing.
        while (!core.IsGameSet() && core.Simulator!.processCount < until)
        {
            core.CurrentInning().BeforeAtBat();
            // Takes the first order that is affordable and needs no choice of players, so a
            // resumed match in the same state gives the same order.
            if (LogicCore.GetValidTactics().Find(tactic => tactic is { IsLeftToBench: false, Substitution: false, EnoughCost: true }) is { } order) core.OperateTactics(order.Id);
            core.ProcessInning();
            if (core.CurrentInning().change) core.FinishInning();
        }
        return GameJson.Write(core.GetMatchAtBatInfoes()) + LuaHelper.GetRandSeedString() + core.GetOperationHistory();
    }

    /// <summary>
    /// Runs nested sequences to their end, depth first, as the game's scheduler would, but ignores
    /// other yielded values, so no time has to pass.
    /// </summary>
    static void Run(IEnumerator steps)
    {
        while (steps.MoveNext())
            if (steps.Current is IEnumerator inner) Run(inner);
    }
}
