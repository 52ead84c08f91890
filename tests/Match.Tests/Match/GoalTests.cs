/*
 * Checks what a match tells the player about her score, task or goal. Tests on the screen call
 * Open, set the kind of match and its parameters, and only then let PlayOn run frames until its
 * condition holds; they read the labels by object name. The rules behind the messages are also
 * tested without playing, by handing scores to Common.NewsOf and StageGoal. Conditions passed to
 * PlayOn often do more than end the run: they gather texts frame by frame, and the assertions
 * afterwards judge the whole collection.
 */
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Game.NeoUi.Scarecrow;
using Quorvin.Match.VictoryCondition;
using Quorvin.Model;
using Quorvin.Scene.MatchSetting;

namespace Quorvin.Match;

/// What some matches count on the screen.
public sealed class GoalTests : MatchOnScreen
{
    /// <summary>
    /// Find returns inactive objects too, so a text read here need not be visible. A name that is
    /// not in the scene ends the test with a null reference.
    /// </summary>
    string Text(string name) => Scene.Object.Find(name)!.Get<Text>()!.Value;

    [Fact]
    public void Home_runs_are_counted_with_their_points()
    {
        var match = Open(seed: 1);
        (match.EvaluateDisplayPartType, match.resultArg.MatchGradeEvaluateGroupId) = (EvaluateDisplayPartType.HomeRun, 1);
        PlayOn(() => Game.Sequence.Sequence.Instance!.AtBatIndex == 1);
        Assert.Equal(("0", ""), (Text("countText"), Text("evaluationText")));
        // The record is changed by hand, so the display has to be reloaded before it can show the
        // new count. With a coefficient of 50, two home runs would read "+100".
        match.Record.TeamTotalRecordForEvaluateDisplay.HomeRun = 2;
        NeoMatchGadgetController.Reload(ReloadType.All);
        int points = Master.MatchGradeEvaluate.First(row => row.groupId == 1 && row.playType == 1007).coefficient;
        Assert.Equal(("2", $"+{2 * points}"), (Text("countText"), Text("evaluationText")));
    }

    /// <summary>
    /// The own bonus is in tenths of a percent: 125 is shown as "+12.5%". Shares are added, not
    /// multiplied: 25% and 12.5% make 1375 per mille, where multiplying would give about 1406. A
    /// Weak rival adds no share, and without any share the label must never show one.
    /// </summary>
    [Theory]
    [InlineData(MatchSlot.LittleWeak, 125, 3, 1375, "+25%", "+12.5%")]
    [InlineData(MatchSlot.Weak, 125, 1, 1125, "+12.5%")]
    [InlineData(MatchSlot.Weak, 0, 3, 1000)]
    public void Bonuses_raise_the_score_of_a_ranking_at_the_end(MatchSlot rival, int own, int difficulty, int perMille, params string[] shares)
    {
        var match = Open(seed: 7, speed: ThirdSpeed);
        (match.matchType, match.resultArg.MatchGradeEvaluateGroupId) = (MatchCommon.MatchType.RankingMatch, 3);
        match.resultArg.RankingMatchParam = new() { Slot = rival, TotalScoreBonus = own, DifficultyId = difficulty };
        List<string> seen = [];
        int plays = 0;
        PlayOn(() =>
        {
            if (Scene.Object.Find("bonus") is not { Active: true } label) return Scene.IsFinished;
            // The total is taken when the label is first seen, before a share has been noted, as
            // the base for the raise. If the label never appears, plays stays 0 and the final
            // score serves as the base.
            if (seen.Count == 0) plays = Score();
            if (label.Find<Text>("share").Value is var share && !seen.Contains(share)) seen.Add(share);
            return Scene.IsFinished;
        }, mostFrames: 20000);
        Assert.Equal(shares, seen);
        int limit = SharedConstants.I.ranking.difficulties.First(level => level.id == difficulty).scoreLimit;
        // Whole-number division drops the fraction: 1001 points at 1375 per mille become 1376. A
        // limit of 0 means that the difficulty has no cap.
        int raised = (seen.Count > 0 ? plays : Score()) * perMille / 1000;
        Assert.Equal(limit > 0 ? Math.Min(limit, raised) : raised, Score());
        // Without this, a match with no points at all would pass, as zero stays zero under any
        // bonus.
        Assert.NotEqual(0, Score());

        int Score() => int.Parse(Text("total"), System.Globalization.NumberStyles.AllowThousands);
    }

    [Fact]
    public void A_league_match_shows_its_task()
    {
        var match = Open(seed: 1);
        match.matchType = MatchCommon.MatchType.LeagueMatch;
        Player.LeagueMatchOpponentListController.Set(new() { leagueMatchVipTopChallengeId = 3 });
        PlayOn(() => Game.Sequence.Sequence.Instance!.InningIndex == 1);
        Assert.Equal("盗塁二つ", Text("challengeText"));
    }

    [Fact]
    public void The_score_against_the_scarecrow_only_rises()
    {
        var match = Open(seed: 1);
        match.matchType = MatchCommon.MatchType.Scarecrow;
        match.resultArg.ScarecrowMatchParam = new() { ScarecrowId = 1, ScarecrowPreBestScores = [9000, 8000, 5000] };
        PlayOn(() => Game.Sequence.Sequence.Instance!.AtBatIndex == 1);
        var score = Scene.Object.InChildren<ScarecrowScoreDisplay>()!;
        // The target is one more than the lowest of the three earlier best scores, 5000, so
        // equalling that score is not enough.
        Assert.Equal("5,001", Text("targetText"));
        score.Reload(800, isNew: false);        // from before the match broke off
        Assert.Equal((800, false), (score.ScoreOnDisplay, Scene.Object.Find("scoreDiffText")!.Active));
        // The rows build on each other, as the display keeps its highest score: 1200 after 1500
        // still shows 1500. At 5000 the effect stays off, and 5001 turns it on.
        foreach (var (now, shown, done) in new[] { (1500, 1500, false), (1200, 1500, false), (5000, 5000, false), (5001, 5001, true) })
        {
            score.Reload(now, isNew: true);
            host.Seconds(0.1f);
            Assert.Equal((shown, done), (score.ScoreOnDisplay, Scene.Object.Find("completedEffect")!.Active));
        }
        LuaHelper.Script.Run(
            "function GetScarecrow() return { currentEnemyLevel = 3, maxEnemyLevel = 5, currentBattingCount = 2, maxCount = 5, effectInformation = { 'a', 'b', 'Fast' } } end");
        Scene.Object.InChildren<ScarecrowEnemyLevelDisplay>()!.Reload(LuaHelper.GetCurrentScarecrow()!);
        host.Seconds(0.4f);
        host.Seconds(0.4f);
        Assert.Equal(("3", "Fast"), (Text("levelText"), Text("enemyInfo")));
    }

    /// <summary>
    /// News comes only from the play that crosses the line, and only in the half of the side
    /// concerned. With Loss, three runs are still allowed, so 3 to 4 is news, while 4 to 5 is not,
    /// as the goal was lost before. With Gain, the third run is enough, and 2 to 4 may jump past
    /// it. The other two types give no news here.
    /// </summary>
    [Theory]
    [InlineData(Common.Type.Loss, false, 2, 3, null)]
    [InlineData(Common.Type.Loss, false, 3, 4, "MatchVictoryConditionLost")]
    [InlineData(Common.Type.Loss, false, 1, 5, "MatchVictoryConditionLost")]
    [InlineData(Common.Type.Loss, false, 4, 5, null)]
    [InlineData(Common.Type.Loss, true, 3, 4, null)]
    [InlineData(Common.Type.Gain, true, 1, 2, null)]
    [InlineData(Common.Type.Gain, true, 2, 4, "MatchVictoryConditionReached")]
    [InlineData(Common.Type.Gain, true, 3, 4, null)]
    [InlineData(Common.Type.Gain, false, 2, 3, null)]
    [InlineData(Common.Type.GainLoss, true, 2, 3, null)]
    [InlineData(Common.Type.OneWin, false, 3, 4, null)]
    public void A_condition_of_three_runs_is_decided_by_one_play(Common.Type type, bool isPlayerTurn, int before, int after, string? news) =>
        Assert.Equal(news, Common.NewsOf(type, 3, isPlayerTurn, before, after));

    /// <summary>
    /// Progress reads differently by type: runs made out of those needed, runs given away without a
    /// total, or wins in a row, where the one already won gives "1/2".
    /// </summary>
    [Theory]
    [InlineData(1001102103, Common.Type.Gain, 3, "0/3")]
    [InlineData(1001102107, Common.Type.Loss, 3, "0")]
    [InlineData(1001102108, Common.Type.WinningStreak, 2, "1/2")]
    public void What_a_stage_asks_for_is_there_from_the_first_batter(uint stage, Common.Type type, int count, string progress)
    {
        var match = Open(seed: 1);
        (match.resultArg.VictoryConditionType, match.resultArg.VictoryConditionState) =
            (type, new() { conditionCount = count, winningStreakConditionCount = count, winningStreakCurrentCount = 1 });
        match.resultArg.MainMatchParam.StageId = stage;
        PlayOn(() => Scene.Object.InChildren<StageGoalDisplay>() is { Object.ActiveInTree: true });
        Assert.Equal((0, Master.OrivelleStairsGameStage.Get((int)stage)!.WinCondition!.winConditionHint, progress),
            (Game.Sequence.Sequence.Instance!.AtBatIndex, Text("goal"), Text("progress")));
    }

    [Fact]
    public void A_home_run_counts_toward_the_goal_and_among_the_hits_as_soon_as_it_stands_on_the_board()
    {
        const int HomeRun = 4;
        Plays = [HomeRun, HomeRun];
        var match = Open(seed: 2, speed: SecondSpeed);
        (match.resultArg.VictoryConditionType, match.resultArg.VictoryConditionState) = (Common.Type.Gain, new() { conditionCount = 3 });
        match.resultArg.MainMatchParam.StageId = 1001102103;
        // A set keeps one entry for each different combination seen. If the goal or the hits
        // lagged behind the board for a single frame, an extra entry such as (1, "0/3", "0") would
        // fail the test, hence also the short frames.
        HashSet<(int, string, string)> seen = [];
        PlayOn(() =>
        {
            if (Context.Displays.Scoreboard is not { } board || Scene.Object.InChildren<StageGoalDisplay>() is not { Object.ActiveInTree: true }) return false;
            int runs = board.RunsOf(isAlly: true);
            seen.Add((runs, Text("progress"), board.Object.Find("top")!.Find<Text>("hits")!.Value));
            return runs == 2;
        }, mostFrames: 20000, frame: 0.05f);
        Assert.Equal([(0, "0/3", "0"), (1, "1/3", "1"), (2, "2/3", "2")], seen);
    }

    [Theory]
    [InlineData(1, false)]    // a walk-off would be enough
    [InlineData(2, true)]     // the player's side bats first
    public void Whoever_still_lacks_runs_hears_it_before_it_is_too_late(int seed, bool isWarned)
    {
        // The goal must still be open when the last inning comes, so the number is far above what
        // the side is expected to score.
        const int Count = 50;
        var match = Open(seed, speed: ThirdSpeed);
        (match.resultArg.VictoryConditionType, match.resultArg.VictoryConditionState) = (Common.Type.Gain, new() { conditionCount = Count });
        HashSet<string> told = [];
        PlayOn(() =>
        {
            if (Scene.Object.Find("belowWords") is { ActiveInTree: true } below) told.Add(below.Get<Text>()!.Value);
            return Scene.IsFinished;
        }, mostFrames: 20000, frame: 0.1f);
        int own = match.playerScore;
        // The runs still lacking when the warning came are not known here, so the texts for all
        // totals up to the final one are accepted. With 4 runs at the end, these name 50 down to
        // 46.
        string[] warnings = [Localize.I.Get("MatchGoalLastIfAhead"),
            .. Enumerable.Range(0, own + 1).Select(runs => Localize.I.Format("MatchGoalLastTurn", Count - runs))];
        Assert.Contains(Localize.I.Get("MatchGoalOrWalkOff"), told);
        Assert.Equal(isWarned ? 1 : 0, told.Count(warnings.Contains));
    }

    // Halves are counted from 0: 15 is the bottom of the eighth, 16 and 17 are the last inning.
    [Theory]
    [InlineData(Common.Type.Gain, 4, 15, true, 3, 1, "MatchGoalLastIfAhead")]
    [InlineData(Common.Type.Gain, 4, 15, true, 4, 1, null)]
    [InlineData(Common.Type.Gain, 4, 15, true, 1, 1, null)]
    [InlineData(Common.Type.GainLoss, 2, 17, true, 3, 3, null)]                     // the winning run is enough
    [InlineData(Common.Type.Gain, 4, 16, true, 3, 1, "MatchGoalLastTurn")]
    [InlineData(Common.Type.Gain, 4, 16, false, 3, 1, "MatchGoalShort")]
    [InlineData(Common.Type.Gain, 4, 16, false, 1, 3, null)]
    [InlineData(Common.Type.GainLoss, 2, 17, false, 5, 2, "MatchGoalAllow")]
    [InlineData(Common.Type.GainLoss, 2, 17, false, 4, 2, "MatchGoalAllowNone")]
    [InlineData(Common.Type.Loss, 3, 17, false, 9, 4, "MatchGoalLost")]
    [InlineData(Common.Type.Loss, 3, 17, false, 4, 3, null)]                        // another run would also cost the lead
    [InlineData(Common.Type.Loss, 3, 17, false, 6, 3, "MatchGoalAllowNone")]
    [InlineData(Common.Type.Loss, 3, 8, false, 6, 3, null)]
    public void Before_the_last_halves_she_hears_what_is_still_missing(Common.Type type, int count, int half, bool bats, int own, int rival, string? key)
    {
        host = new();
        // For GainLoss the count is a lead: at 5 to 2 one run may still be given away, at 4 to 2
        // none. For Loss it is the most the rival may have: 3 leaves no room, and 4 has lost the
        // goal even with 9 runs of her own.
        var (goal, now) = (new StageGoal("", type, count), new GameSituation(bats) { playerScore = own, rivalScore = rival });
        // The top of the last inning has a method of its own, while other halves go through
        // NewsBefore, which may return nothing.
        string? words = half == 16 ? goal.WordsForLastInning(now) : goal.NewsBefore(half, now)?.Below;
        // Only the words before the first placeholder are compared, as the numbers are filled in
        // later. Without a key the beginning is empty and fits anything, so the null check
        // decides.
        string beginning = key == null ? "" : Localize.I.Get(key).Split('{')[0];
        Assert.Equal(key != null, words != null);
        Assert.StartsWith(beginning, words ?? "");
    }

    [Theory]
    [InlineData(6, 1, SimpleStopTiming.NoStop)]
    [InlineData(6, 3, SimpleStopTiming.NoStop)]
    [InlineData(8, 3, SimpleStopTiming.AtPinchOrChance)]
    public void The_announcer_tells_what_the_player_has_not_done(int seed, int speed, SimpleStopTiming stops)
    {
        var match = Open(seed, stops, speed);      // the team gives an order by itself
        (match.resultArg.VictoryConditionType, match.resultArg.VictoryConditionState) = (Common.Type.Loss, new() { conditionCount = 1 });
        string lost = Localize.I.Format("MatchVictoryConditionLost", 1), ordered = Manager.Master.Tactic.Get(21101)!.title;
        // The empty first entry lets the comparison with the last line work before anything has
        // been said.
        List<string> said = [""];
        int spent = 0, heard = 0, orders = 0;
        PlayOn(() =>
        {
            if (Context.Displays.Announcer?.Object.Find("text")!.Get<Text>()!.Value is { } words && words != said[^1]) said.Add(words);
            // Orders are checked only when play has stopped or the match is over, so that the
            // announcer has had time to name them.
            if (!Game.Ui.Speed.IsStop && !Scene.IsFinished) return false;
            // More energy spent since the last stop means that an order was given, and its title
            // must be among the lines said since then. The slice begins with the line that was
            // showing at that stop: after five entries, heard is 4.
            if (match.LogicCore.Simulator!.spentByPlayers > spent)
            {
                Assert.Contains(said[heard..], line => line.Contains(ordered));
                orders++;
            }
            (spent, heard) = (match.LogicCore.Simulator.spentByPlayers, said.Count - 1);
            // Play has to be resumed here, or the match would stand still until the frames run
            // out.
            Game.Ui.Speed.Play();
            return Scene.IsFinished;
        }, mostFrames: 20000, frame: 0.1f);
        Assert.Equal(stops == SimpleStopTiming.NoStop, orders > 0);      // if the player is asked, her energy is kept for her
        // A line that comes back after another one is added again, so this also fails if the loss
        // is announced twice.
        Assert.Single(said, line => line.Contains(lost));
    }
}
