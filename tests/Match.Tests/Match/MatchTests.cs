/*
 * Plays matches with the script-backed LogicCore and compares what the scripts report with what
 * the C# side records, shows, stores and resumes. The constructor gets a MatchStart from the local
 * game server; NewMatch makes a fresh Data.Game of it and puts it into Context.GameData, and
 * NewCore also stores the start as JSON and begins play. A step then runs in a fixed order:
 * BeforeAtBat, perhaps an order by OperateTactics, ProcessInning, and FinishInning once the sides
 * change. Play and Order drive such steps, while the restore tests break off between them and take
 * the match up again from MatchRestoreManager.
 */
using System.Collections;
using Quorvin.Asset;
using Quorvin.LocalServer;
using Quorvin.Match.Data;
using Quorvin.Model.Master;
using Quorvin.Model.TeamSkill;
using Quorvin.Scene;
using Quorvin.Scene.MatchConfirmation;
using Quorvin.Utility;

namespace Quorvin.Match;

public sealed class MatchTests : GameFixture
{
    const int Stage = 1001101101, Chapter = 1001101;

    /// <summary>
    /// xUnit makes a new instance for each test case, so a test may change the seed, tactics or
    /// skills in here without touching another test. A change counts only if it is made before
    /// NewCore or SetUpSimulator gets the start written as JSON.
    /// </summary>
    readonly MatchStart start;

    public MatchTests()
    {
        var playball = new StairPlayballTask(Stage, Chapter);
        game.Send(new CharactersTask(), new CharacterProfilesTask(), new OrderTask(), playball);
        start = GameJson.Read<MatchStart>(playball.ResponseText)!;
        Player.TutorialProgress.Set(new() { finished = true });
    }

    /// <summary>
    /// Replaces the current match in Context.GameData, so displays and results refer to the newest
    /// one. The rival gets the side that the player doesn't have: if batFirst is true, that is
    /// fieldFirstTeam, otherwise batFirstTeam. It relies on the constructor's requests having
    /// filled Player.Team.Data.
    /// </summary>
    Data.Game NewMatch()
    {
        var match = new Data.Game { matchType = MatchCommon.MatchType.Main };
        match.SetPlayerTeam(Player.Team.Data!.order!);
        match.isBatFirst = start.batFirst;
        match.SetRivalTeam(MatchConfirmationUser.Opponent("B", 0, start.batFirst, (start.batFirst ? start.fieldFirstTeam : start.batFirstTeam).order));
        return Context.GameData = match;
    }

    [Fact]
    public void Whatever_is_ordered_the_box_scores_are_those_of_the_scripts()
    {
        // One tactic of each group, the first that the playbook lists, so that orders of all
        // groups can come up in the matches below.
        start.tactics = [.. new GameContent(GameServer.FindAssets(), "ja").Playbook.Tactics.Values.GroupBy(tactic => tactic.groupId)
            .Select(levels => levels.First())];
        // The seed in the start is itself the loop variable, so it goes into the JSON of each
        // match. The same number seeds the choice of orders, which makes a failing match
        // repeatable.
        for (start.seed = 1; start.seed <= 20; start.seed++)
        {
            var random = new Random(start.seed);
            var match = NewMatch();
            AutoMatchSimulator.SetUpSimulator(GameJson.Write(start));
            Run(AutoMatchSimulator.ProcessWholeGame(), () => Order(match.LogicCore, random));

            Assert.Equal(match.LogicCore.GetInningScore()!.top, match.resultArg.InningScores!.top);
            Assert.Equal(match.LogicCore.GetInningScore()!.bottom, match.resultArg.InningScores!.bottom);
            Compare(match.LogicCore.GetMatchDetail()!, match.Record, match.playerScore);
            Compare(match.LogicCore.Simulator!.OpponentTeam().ToMatchDetailData()!, match.EnemyCalculator, match.rivalScore);
            // Compare expects 0 for the runs that the rivals' pitchers allow, so the runs are
            // checked here for the pitchers of both teams, through their pitching history.
            foreach (var (team, side) in new[] { (match.playerTeam, match.LogicCore.Simulator.PlayerTeam()), (match.rivalTeam, match.LogicCore.Simulator.OpponentTeam()) })
                foreach (var line in side.ToMatchDetailData()!.characterPitcherResults)
                    Assert.Equal(line.runs, team.GetMember(line.id)!.pitchingHistory.GetResult(int.MaxValue).numOfScoresLost);
        }
        // One result for each of the 20 seeds: a match recorded twice, or not at all, would show
        // here.
        Assert.Equal(20, Context.ResultStore.GetMatchResultCount());
    }

    /// <summary>
    /// Checks one team's box score from the scripts against the calculator's records, player by
    /// player. Someone who batted or pitched but has no record fails at the lookup, and two records
    /// with one id fail in ToDictionary.
    /// </summary>
    static void Compare(NeoLogic.LuaData.MatchDetail detail, RecordCalculator calculator, int score)
    {
        bool own = calculator.IsPlayerRecord;       // the rivals' steals and the runs their pitchers allow aren't counted
        Assert.Equal(score, detail.teamResult.score);
        var records = calculator.Records.ToDictionary(record => record.TeamCharacter!.id);
        foreach (var batter in detail.characterFielderResults.Where(batter => batter.plateAppearances > 0))
        {
            var record = records[batter.id];
            Assert.Equal((batter.plateAppearances, batter.atBats, batter.hits, batter.homeruns, batter.runsBattedIn, own ? batter.stolenBases : 0,
                batter.fourball, batter.strikeouts),
                (record.PlateAppearances, record.Bats, record.Hits, record.HomeRun, record.Rbi, record.BaseSteal, record.FourBall, record.StruckOut));
        }
        foreach (var pitcher in detail.characterPitcherResults.Where(pitcher => pitcher.pitchCount > 0))
        {
            // Innings are turned into outs before they are compared: 6 full innings and 2 outs
            // make 6 * 3 + 2 = 20.
            var record = records[pitcher.id];
            Assert.Equal((pitcher.hits, pitcher.homeruns, pitcher.fourball, pitcher.intentionalWalk, pitcher.strikeouts, own ? pitcher.runs : 0,
                own ? pitcher.earnedRuns : 0, pitcher.inningsPitched * 3 + pitcher.outInInning),
                (record.HitsAllowed, record.HomeRunsAllowed, record.BasesOnBalls, record.IntentionalWalks, record.Strikeouts, record.RunsAllowed,
                    record.EarnedRun, record.Outs));
        }
    }

    [Fact]
    public void The_bonuses_that_a_team_is_shown_are_those_that_it_plays_with()
    {
        var earned = TeamSkillOracle.GetAffectTeamSkillInformation(Player.Team.Data!.order!.Characters);
        var (offense, defense) = (earned.OffenseBonus, earned.DefenseBonus);
        // The order of the rows matters, because Assert.Equal compares the two sequences element
        // by element: the rank bonus first, then offense, then defense. Rows of rank 0 give no
        // bonus and are left out below.
        TeamSkillRow[] rows =
        [
            earned.RankBonus, offense.ElementBonus, offense.LeadBonus, offense.CleanupBonus, offense.BottomBonus,
            defense.InfielderBonus, defense.OutFielderBonus, defense.CenterLineBonus, defense.PitcherBonus,
        ];
        Assert.True(earned.Rank > 0);
        Assert.Equal(rows.Where(row => row.rank > 0).Select(row => row.effectSkillId), (start.batFirst ? start.batFirstTeam : start.fieldFirstTeam).skills);
    }

    [Fact]
    public void What_the_captain_brings_her_side_lights_up_with_her()
    {
        const int Always = 50021, Behind = 50011;
        var side = start.batFirst ? start.batFirstTeam : start.fieldFirstTeam;
        // The skills have to be in three places before NewCore writes the start: in the captain's
        // list, at the end of the side's skills, and with their effects in skillEffects.
        // TakeLast(2) below relies on their being appended last.
        side.order.captainSkills = [Always, Behind];
        side.skills = [.. side.skills, .. side.order.captainSkills];
        foreach (int id in side.order.captainSkills) start.skillEffects[id] = new GameContent(GameServer.FindAssets(), "ja").Playbook.SkillEffects[id];
        var core = NewCore();
        core.CurrentInning().BeforeAtBat();
        var captain = core.Simulator!.PlayerTeam().order.Captain()!;
        // At the first at-bat Always is already active, while Behind is listed but inactive.
        Assert.Equal([(Always, false), (Behind, true)], new PlayerBase(captain, false).CurrentTriggeredSkills.TakeLast(2)
            .Select(skill => (skill.id, skill.inActive)));
        var affected = Assert.Single(captain.GetAllAffectedSkillInformations(), affected => affected.skill.id == Always);
        Assert.True(affected.skill.HasAttribute("Defence"));
        Assert.False(affected.skill.HasAttribute("Meet"));
        // A PlayerBase made from another one is asked for the skills for the field, and of the
        // captain's two only Always is among them.
        Assert.Equal([Always], new PlayerBase(new PlayerBase(captain, false)).CurrentTriggeredSkills.FindAll(skill => skill.isForField)
            .ConvertAll(skill => skill.id));
    }

    /// <summary>
    /// Plays one match to its end, then breaks the same match off at several steps and resumes it.
    /// The strings from Play must be equal, so the at-bats, the state of the random numbers and the
    /// history of orders have to agree, not just the score.
    /// </summary>
    [Fact]
    public void A_match_goes_on_as_if_it_had_never_been_broken_off()
    {
        string whole = Play(NewCore());
        int steps = MatchRestoreManager.LoadBreakPoint();
        // The range keeps the loop below meaningful but short. At 37 steps apart, 100 steps give
        // three breaks (0, 37, 74) and 300 give nine, the last at 296.
        Assert.InRange(steps, 100, 300);
        for (int step = 0; step < steps; step += 37)
        {
            Play(NewCore(), until: step);
            Assert.True(LuaHelper.CanRestore(MatchRestoreManager.LoadPlayBallResponseData()!));
            // Resuming takes a new Data.Game and the stored response, then SetRestoreGame after
            // PlayBall. NewCore would not do here, since it stores a start of its own and begins a
            // new match, as the end of this test shows.
            var resumed = NewMatch().LogicCore;
            resumed.PlayBall(MatchRestoreManager.LoadPlayBallResponseData()!);
            LuaHelper.SetRestoreGame();
            // Broken off at step 0, the match has nothing to replay, so RestoreGame stays false
            // and play simply begins.
            Assert.Equal(step > 0, resumed.RestoreGame);
            Assert.Equal(whole, Play(resumed));
        }
        Play(NewCore(), until: 20);
        // Leaves traces of a broken match, 20 steps and one drama already played, which the next
        // match must not take over.
        MatchRestoreManager.RefreshPlayedDramaInnings([new(1, true)]);
        Assert.Equal(whole, Play(NewCore()));       // a new match repeats nothing
        Assert.Empty(MatchRestoreManager.LoadPlayedDramaInnings());
    }

    [Fact]
    public void By_other_rules_a_match_that_was_broken_off_cannot_go_on()
    {
        Play(NewCore(), until: 60);
        // Lua's require hands out the same loaded table each time, so this changes a rule in the
        // running scripts after the match was stored. That one number is enough for CanRestore to
        // refuse.
        LuaHelper.Script.Run("require('dials').hit.glove = 20");
        Assert.False(LuaHelper.CanRestore(MatchRestoreManager.LoadPlayBallResponseData()!));
    }

    /// Its rules are older, too, so it would continue with another score.
    [Fact]
    public void Nor_can_one_from_before_the_game_wrote_down_where_it_was()
    {
        Play(NewCore(), until: 60);
        // Only the break point is removed. The response is still stored, as the next line loads
        // it, so the refusal comes from the missing key alone.
        Preferences.DeleteKey("MatchBreakScene");
        Assert.False(LuaHelper.CanRestore(MatchRestoreManager.LoadPlayBallResponseData()!));
    }

    [Fact]
    public void Displays_may_look_on_while_the_sides_change()
    {
        var core = NewCore();
        while (!core.IsGameSet())
        {
            // The displays are asked before BeforeAtBat, when a new half inning has begun but its
            // first at-bat isn't loaded yet. They must already have nobody out, empty bases, a
            // batter and a pitcher, and five probabilities even with null for the last three
            // arguments.
            AtBatFromSimulator.InitInstance();
            var (situation, batter, pitcher) = (new GameSituation(core.Simulator!), AtBatFromSimulator.I.Batter, AtBatFromSimulator.I.Pitcher);
            Assert.Equal((0, 0), (situation.outCount, situation.NumOfBaseRunner));
            Assert.NotNull(batter.OrderMember);
            Assert.NotEmpty(pitcher.CurrentTriggeredSkills);
            var type = LuaHelper.Constant.Grid.probabilityType;
            Assert.Equal(5, LuaHelper.CreateProbabilitiesForGrid(type.BallisticWeight, core.CurrentInning().atBatInfo, null, null, null)!.Count);
            core.CurrentInning().BeforeAtBat();
            // The pitcher shown beforehand must be the one whom the scripts then load for the
            // at-bat.
            Assert.Equal(pitcher.memberId, core.CurrentInning().atBatInfo.pitcher.id);
            while (!core.CurrentInning().change) core.ProcessInning();
            core.FinishInning();
        }
    }

    [Fact]
    public void The_one_on_deck_bats_next_unless_somebody_bats_for_her()
    {
        int pinchHitters = 0;
        // Seeds 1 to 5 are played in any case; && binds more tightly than ||, so seeds 6 to 30
        // follow only until a pinch hitter has been seen. If the first came with seed 8, the loop
        // would end after that match.
        for (start.seed = 1; start.seed <= 5 || pinchHitters == 0 && start.seed <= 30; start.seed++)
        {
            var core = NewCore();
            while (!core.IsGameSet())
            {
                var order = core.CurrentInning().offenceTeam.order;
                // Must be read before BeforeAtBat, which moves the order on to the next hitter.
                ulong next = order.battingOrder.Fetch(order.battingOrder.GetNextIndex(order.Hitter()!.battingOrder))!.id;
                core.CurrentInning().BeforeAtBat();
                ulong batter = order.Hitter()!.id;
                Assert.Equal(batter, core.CurrentInning().atBatInfo.hitter.id);
                if (batter != next)
                {
                    // A batter other than the expected one is allowed only if the order names her
                    // as pinch hitter. This test gives no orders, so such changes are the scripts'
                    // own.
                    Assert.Equal(batter, order.position.pinchHitter?.id);
                    pinchHitters++;
                }
                while (core.CurrentInning() is { atBatLoaded: true, change: false }) core.ProcessInning();
                // Called after the at-bat even if the loop ended because atBatLoaded became false
                // while the sides stay as they are.
                core.FinishInning();
            }
        }
        // Without a single pinch hitter the exception in this rule would have gone untested.
        Assert.NotEqual(0, pinchHitters);
    }

    /// <summary>
    /// Each case damages one of the three stored files, and any one of them is enough to give the
    /// match up.
    /// </summary>
    [Theory, InlineData("MatchOperationHistory"), InlineData("MatchPlayBall"), InlineData("MatchConfirmation")]
    public void Orders_given_before_the_first_step_outlive_two_interruptions_but_no_damage(string damaged)
    {
        MatchRestoreManager.StoreConfirmationArgument(new(), "7");
        var core = NewCore();
        core.CurrentInning().BeforeAtBat();
        core.OperateTactics(LogicCore.GetValidTactics().Find(tactic => tactic is { IsLeftToBench: false, Substitution: false })!.Id);
        string ordered = MatchRestoreManager.LoadOperationHistory()!;
        var resumed = NewMatch().LogicCore;
        resumed.PlayBall(MatchRestoreManager.LoadPlayBallResponseData()!);
        LuaHelper.SetRestoreGame();
        // No step was processed before the interruption, so this doesn't count as a restored game.
        // The order must survive all the same: the stored history is unchanged after the resumed
        // match has taken its first step, and would serve a second interruption.
        Assert.False(resumed.RestoreGame);
        resumed.CurrentInning().BeforeAtBat();
        resumed.ProcessInning();
        Assert.Equal(ordered, MatchRestoreManager.LoadOperationHistory());
        Assert.False(MatchRestoreManager.GiveUpWhenDamaged());

        File.WriteAllText(CryptedStoryStore.FilePath(damaged), "damaged");
        Assert.True(MatchRestoreManager.GiveUpWhenDamaged());
        Assert.False(MatchRestoreManager.MatchRestorable);
    }

    [Fact]
    public void Broken_scripts_end_a_match_but_not_the_game()
    {
        using var log = new LogLines();
        var core = NewCore();
        Play(core, until: 10);
        // Puts Lua's own error function in place of the step, so the next ProcessInning raises an
        // error. Ten steps have gone well by then, which is why the log names step 10 and the
        // break point below is still 10: the failed step isn't counted.
        core.Simulator!.Table["ProcessInning"] = LuaHelper.Script.Globals["error"];
        World.Current.Sequences.Run(MatchGuard.Run(AutoMatchSimulator.ProcessWholeGame()));
        Assert.Null(core.Simulator);
        Assert.Contains(log.Lines, line => line.Contains("at step 10"));
        game.Until(() => game.Shows<OkCancelDialog>());
        game.Step(60);
        game.Tap("okButton");
        game.Until(() => game.Shows<TitleScene>());
        Assert.Equal(10, MatchRestoreManager.LoadBreakPoint());
    }

    [Fact]
    public void A_match_can_be_taken_up_for_some_time_whatever_day_it_is()
    {
        SharedConstants.I.match.matchRestoreCacheLife = 30;
        // Moves the clock forward to 03:48 on the next day, as 0.8 hours are 48 minutes. The 29
        // minutes below then pass 04:00 and end at 04:17, and the match must still be there; two
        // more make 31, beyond the life of 30.
        game.Pass(TimeManager.Now.Date.AddDays(1).AddHours(3.8) - TimeManager.Now);
        MatchRestoreManager.StoreConfirmationArgument(new() { stadiumId = 3, argMain = new() { stageId = 5 }, opponent = new() { schoolName = "B" } }, "");
        var found = MatchRestoreManager.LoadRestoreInformation()!;
        Assert.Equal((3, 5U, "B"), (found.Argument!.stadiumId, found.Argument.argMain!.stageId, found.Argument.opponent!.schoolName));
        game.Pass(TimeSpan.FromMinutes(29));
        Assert.NotNull(MatchRestoreManager.LoadRestoreInformation());
        game.Pass(TimeSpan.FromMinutes(2));
        Assert.Null(MatchRestoreManager.LoadRestoreInformation());

        // An adventure match brings its own end time. It is gone after 11 minutes because its
        // limit was 10, though the general life of 30 isn't over.
        MatchRestoreManager.StoreAdventureMatch(new() { MatchDetail = new() { stadiumId = 2 } }, TimeManager.Now.AddMinutes(10), "7");
        found = MatchRestoreManager.LoadRestoreInformation()!;
        Assert.Equal((MatchCommon.MatchType.Adventure, 2, true),
            (found.Mode.Type, found.AdventureInfo!.AdventureMatch!.MatchDetail!.stadiumId, MatchRestoreManager.MatchRestorable));
        game.Pass(TimeSpan.FromMinutes(11));
        Assert.Null(MatchRestoreManager.LoadRestoreInformation());
    }

    [Fact]
    public void Scripts_come_anew_at_the_title_whatever_has_ended_the_match_before()
    {
        Assert.False(AssetBundleManager.ValidateMatchLogicVersion());       // only downloaded scripts belong to the assets
        NewCore();
        var constants = LuaHelper.Constant;
        TitleScene.ChangeScene();
        game.Until(() => game.Shows<TitleScene>());
        FetchScripts();
        Assert.True(AssetBundleManager.ValidateMatchLogicVersion());
        // A different object proves that the scripts were loaded again and not taken from the
        // cache of the earlier match.
        Assert.NotSame(constants, LuaHelper.Constant);

        File.WriteAllText(AssetFileUtil.GetAssetFilePath("scripts", "scripts_matchscripts.bndl"), "damaged");
        // The loaded bundle and the script cache have to go first, or the copies in memory would
        // hide the damage on disk.
        AssetFileUtil.UnloadAllUnusedAssetBundles();
        LuaHelper.ResetScriptCache();
        Assert.False(AssetBundleManager.ValidateMatchLogicVersion());
        AssetBundleManager.DeleteMatchScriptsBundleAndReturnTitle();
        game.Until(() => game.Shows<OkCancelDialog>());
        game.Step(60);
        game.Tap("okButton");
        game.Until(() => game.Shows<TitleScene>());
        // The damaged bundle was deleted, so the manifest must list it again as a file to
        // download.
        Assert.Contains(AssetBundleManager.Manifest!.GetBulkDownloadAssetInfo(), file => file is { category: "scripts", IsCurrent: false });
        FetchScripts();
        Assert.True(AssetBundleManager.ValidateMatchLogicVersion());

        void FetchScripts()
        {
            bool done = false;
            AssetBundleManager.DownloadAssetBundlesByResourcePaths(["Scripts/MatchScripts/game"], () => done = true);
            game.Until(() => done);
        }
    }

    [Fact]
    public void A_damaged_log_of_results_begins_anew()
    {
        // JSON that breaks off in the middle: the store counts as empty, and a dialog tells the
        // player.
        PrefUtil.SetString("ResultLogStore", "{\"results\":");
        Assert.Equal(0, Context.ResultStore.GetMatchResultCount());
        game.Until(() => game.Shows<OkCancelDialog>());
        NewMatch();
        Context.RecordStore(7);
        // Drops the store held in memory, so the count of 1 has to come from what RecordStore
        // saved over the damaged text.
        Context.ClearResultStore();
        Assert.Equal(1, Context.ResultStore.GetMatchResultCount());
    }

    /// <summary>
    /// Starts a match as the game does, with the response stored before play begins, so that it can
    /// be broken off at any step, even the first.
    /// </summary>
    LogicCore NewCore()
    {
        var core = NewMatch().LogicCore;
        MatchRestoreManager.StorePlayBallResponseData(GameJson.Write(start));
        core.PlayBall(GameJson.Write(start));
        return core;
    }

    /// Gives an order whenever one is possible, and returns everything that happened.
    static string Play(LogicCore core, int until = int.MaxValue)
    {
        // The limit counts processed steps: with 0 nothing is played, with 10 it stops before the
        // eleventh. The first valid order that is no substitution is taken, without any chance of
        // its own, so equal matches give equal strings.
        while (!core.IsGameSet() && core.Simulator!.processCount < until)
        {
            core.CurrentInning().BeforeAtBat();
            if (LogicCore.GetValidTactics().Find(tactic => tactic is { IsLeftToBench: false, Substitution: false }) is { } order)
                core.OperateTactics(order.Id);
            core.ProcessInning();
            if (core.CurrentInning().change) core.FinishInning();
        }
        return GameJson.Write(core.GetMatchAtBatInfoes()) + LuaHelper.GetRandSeedString() + core.GetOperationHistory();
    }

    /// Any possible order, with the next player from the bench for a substitution.
    static void Order(LogicCore core, Random random)
    {
        // Run calls this on every frame, also between half innings and after the end, when no
        // order can be given.
        if (core.CurrentInning().change || core.IsGameSet()) return;
        core.CurrentInning().BeforeAtBat();
        var orders = LogicCore.GetValidTactics().FindAll(tactic => !tactic.IsLeftToBench);
        if (orders.Count == 0) return;
        var (order, team) = (orders[random.Next(orders.Count)], core.Simulator!.PlayerTeam().order);
        var coming = team.position.benches.Find(member => !member.appearance);
        // A new hitter or pitcher needs only the id of the one coming in; other substitutions need
        // the one going out first, here whoever stands at position 5. When nobody fresh is left on
        // the bench, a substitution is passed over.
        if (!order.Substitution) core.OperateTactics(order.Id);
        else if (coming != null) core.OperateTactics(order.Id, order.ToHitter() || order.ToPitcher() ? [coming.id] : [team.PositionAt(5)!.id, coming.id]);
    }

    /// <summary>
    /// Plays a coroutine without a world: nested enumerators are run to their end in place, and
    /// anything else that is yielded counts as one frame, without waiting.
    /// </summary>
    static void Run(IEnumerator steps, Action everyFrame)
    {
        while (steps.MoveNext())
            if (steps.Current is IEnumerator inner) Run(inner, everyFrame);
            else everyFrame();
    }
}
