/*
 * Checks what one at bat tells about itself: who scored, its label and scenes, and whether an
 * order has helped. Scorebook makes the plays, and each is judged against the bases, outs and
 * score left by those before it, so many tests first record a hit by batter 9 just to fill the
 * bases. In the strings for the bases, the place is the base, the digit the player and a dash an
 * empty base: "01-" has 0 on first and 1 on second. Results are given by name and turned into
 * codes by Code.
 */
using Quorvin.Match.Data;
using Quorvin.Match.Data.Constants;
using Quorvin.Match.Game.Sequence;
using static Quorvin.Match.Data.Ballistic;
using static Quorvin.Match.Data.TacticGroup;
using Position = Quorvin.Model.Position.Index;

namespace Quorvin.Match;

public class AtBatTests
{
    /// <summary>
    /// Plays add up in here. xUnit makes a new instance for each row, so no score or runner passes
    /// from one row to the next.
    /// </summary>
    readonly Scorebook book = new();
    /// <summary>
    /// These codes are only known at run time, which is why the attributes carry names of fields
    /// instead of numbers.
    /// </summary>
    readonly LiveResult how = LuaHelper.Constant.LiveResult;

    /// <summary>
    /// "32" becomes the ids of rival players 3 and 2, in that order, and an empty string becomes no
    /// ids. The order counts, since the sequences are compared one by one.
    /// </summary>
    static IEnumerable<ulong> Ids(string runners) => runners.Select(name => Scorebook.Rival + (ulong)(name - '0'));

    /// <summary>
    /// Who is no longer on a base has either scored or is out, and the number of runs settles
    /// which, the foremost runner first. In the double play from "123" to "--2", players 0, 1 and 3
    /// are gone but one run came in, so it was 3. After a home run the batter herself is among
    /// those returned.
    /// </summary>
    [Theory]
    [InlineData("homerun", "---", "---", 1, "0")]
    [InlineData("hit", "1-3", "01-", 1, "3")]
    [InlineData("forceOutFirstRunner", "1-3", "0--", 1, "3")]
    [InlineData("twoBaseHit", "123", "-01", 2, "32")]
    [InlineData("doublePlay", "123", "--2", 1, "3")]
    [InlineData("tagUp", "-23", "-2-", 1, "3")]
    [InlineData("baseStealSucceed", "1--", "-1-", 0, "")]
    public void Who_came_home(string result, string before, string after, int runs, string home)
    {
        book.RivalPlay(how.hit, 9, before);
        Assert.Equal(Ids(home), book.RivalPlay(Code(result), 0, after, runs,
            outs: result switch { "doublePlay" => 2, "forceOutFirstRunner" or "tagUp" => 1, _ => 0 }).GetReturnedPlayers());
    }

    [Fact]
    public void Nobody_comes_home_on_the_last_out()
    {
        // Two outs are already on the board, so the out of the next play ends the half. Although
        // that play is given a run, nobody may be named for it, and it doesn't count as a
        // sacrifice fly.
        book.RivalPlay(how.hit, 1, "--1", outs: 2);
        var atBat = book.RivalPlay(how.tagUp, 0, "---", runs: 1, outs: 1);
        Assert.Empty(atBat.GetReturnedPlayers());
        Assert.False(atBat.IsSacrificefly());
    }

    /// The side that bats first and isn't behind still has to hold the other side. After a tie, both bat again.
    [Theory]
    [InlineData(MatchCommon.InningMax, true, 2, 3, true)]
    [InlineData(MatchCommon.InningMax, true, 3, 3, false)]
    [InlineData(MatchCommon.InningMax, false, 3, 3, false)]
    [InlineData(MatchCommon.InningMax + 1, false, 3, 4, true)]
    [InlineData(MatchCommon.InningMax - 1, false, 2, 3, false)]
    public void The_out_that_ends_a_match(int inning, bool isTop, int own, int rival, bool isLast) => Assert.Equal(isLast, new AtBatSnapShot
    {
        InningNumber = inning, TopFlag = isTop, IsPlayerTurn = true,
        AfterGameSituation = new(isPlayer: true) { outCount = MatchCommon.OutCountMax, playerScore = own, rivalScore = rival },
    }.IsLastOut());

    /// <summary>
    /// The fielder alone doesn't decide the name. A grounder to the shortstop in the infield is her
    /// single, but a liner there goes to "left", by its direction. A half liner that is caught is
    /// called a liner, a double play names no fielder, and a strikeout has none and ignores the
    /// ballistic.
    /// </summary>
    [Theory]
    [InlineData("strikeout", null, DirectionEnum.Left, AngleEnum.Fly, AreaEnum.Infield, "strikeout")]
    [InlineData("homerun", Position.Left, DirectionEnum.LeftCenter, AngleEnum.Fly, AreaEnum.Outfield, "left_homerun")]
    [InlineData("hit", Position.ShortStop, DirectionEnum.LeftCenter, AngleEnum.Grounder, AreaEnum.Infield, "shortstop_single")]
    [InlineData("hit", Position.ShortStop, DirectionEnum.LeftCenter, AngleEnum.Liner, AreaEnum.Infield, "left_single")]
    [InlineData("defencedOut", Position.Second, DirectionEnum.RightCenter, AngleEnum.HalfLiner, AreaEnum.Infield, "second_liner")]
    [InlineData("doublePlay", Position.Second, DirectionEnum.RightCenter, AngleEnum.Grounder, AreaEnum.Infield, "doubleplay")]
    [InlineData("errored", Position.Third, DirectionEnum.Left, AngleEnum.Grounder, AreaEnum.Infield, "third_error")]
    public void The_label_of_a_result(string result, Position? fielder, DirectionEnum direction, AngleEnum angle, AreaEnum area, string name)
    {
        var atBat = book.RivalPlay(Code(result), 0, "---");
        (atBat.DefensePlayer, atBat.Ballistic) = (fielder, new(new Model.MatchBallistic()) { Direction = direction, Angle = angle, Area = area });
        Assert.Equal("match_batting_result_" + name, atBat.GetResultAbbreviation());
        // Asking twice must give the same position, so the answer may not depend on chance or on
        // having been asked before.
        Assert.Equal(atBat.GetBallPositionFromDefensePlayerWhenHit(), atBat.GetBallPositionFromDefensePlayerWhenHit());
    }

    [Fact]
    public void A_pitcher_does_not_celebrate_a_run_against_her()
    {
        // The rival bats, so the walk that brings in a run hurts the pitcher of the player's side.
        // The reaction has to be a face without any joy.
        var run = book.RivalPlay(how.fourball, 1, "123", runs: 1);
        var face = new Reactions().Pick(run)!;
        Assert.Equal("Stung", face.Scene);
        Assert.Empty(face.People.Joys);
    }

    [Theory]
    [InlineData("strikeout", AngleEnum.Fly, false)]
    [InlineData("defencedOut", AngleEnum.Grounder, false)]
    [InlineData("doublePlay", AngleEnum.Grounder, false)]
    [InlineData("defencedOut", AngleEnum.Fly, true)]
    public void Only_who_has_caught_a_fly_holds_up_the_ball(string result, AngleEnum angle, bool mayShow)
    {
        var atBat = book.RivalPlay(Code(result), 0, "---");
        atBat.Ballistic = new(new Model.MatchBallistic()) { Angle = angle };
        // The two outcomes aren't symmetrical. A fly passes with "show-ball" among the joys or
        // with no joys at all, whereas the other rows need a list that has joys but not that one.
        Assert.Equal(mayShow, Feelings.JoysAfter(atBat) is var joys && (joys.Length == 0 || joys.Contains("show-ball")));
    }

    /// She stretches for it while there are runners, or to prevent a run.
    [Theory]
    [InlineData("1--", Position.Second, DirectionEnum.RightCenter, AreaEnum.Infield, false)]
    [InlineData("1--", Position.Second, DirectionEnum.Center, AreaEnum.Infield, true)]
    [InlineData("---", Position.Second, DirectionEnum.Center, AreaEnum.Infield, false)]
    [InlineData("-2-", Position.Center, DirectionEnum.Center, AreaEnum.Outfield, true)]
    [InlineData("1--", Position.Center, DirectionEnum.Center, AreaEnum.Outfield, false)]
    [InlineData("-2-", Position.Pitcher, DirectionEnum.Left, AreaEnum.Infield, false)]
    public void Not_every_out_is_a_fine_play(string bases, Position fielder, DirectionEnum direction, AreaEnum area, bool isFine)
    {
        // The runners stand where they stood before the out, so no movement can decide the answer.
        // With a runner on first, the second baseman's play is fine for a ball to Center but not
        // for one to RightCenter. In the outfield a runner on first isn't enough, but one on
        // second is.
        book.RivalPlay(how.hit, 9, bases);
        var atBat = book.RivalPlay(how.defencedOut, 0, bases, outs: 1);
        (atBat.DefensePlayer, atBat.Ballistic) = (fielder, new(new Model.MatchBallistic()) { Direction = direction, Angle = AngleEnum.Fly, Area = area });
        Assert.Equal(isFine, atBat.IsFinePlay());
    }

    [Theory]
    [InlineData("hit", "---", "0--", AngleEnum.HalfLiner, AreaEnum.Outfield, "OutfieldHalfLiner")]
    [InlineData("hit", "---", "0--", AngleEnum.Fly, AreaEnum.Outfield, "OutfieldHalfLiner")]       // not to the fence
    [InlineData("threeBaseHit", "123", "--0", AngleEnum.HalfLiner, AreaEnum.Outfield, "OutfieldGap")]
    [InlineData("hit", "---", "0--", AngleEnum.Grounder, AreaEnum.Infield, "InfieldGrounder FirstBaseResult")]
    [InlineData("forceOutFirstRunner", "1--", "0--", AngleEnum.Grounder, AreaEnum.Infield, "InfieldGrounder Steal")]
    [InlineData("forceOutFirstRunner", "12-", "01-", AngleEnum.Grounder, AreaEnum.Infield, "InfieldGrounder StealThird")]
    [InlineData("forceOutFirstRunner", "123", "012", AngleEnum.Grounder, AreaEnum.Infield, "AtHome")]
    [InlineData("forceOutFirstRunner", "1-3", "01-", AngleEnum.Grounder, AreaEnum.Infield, "AtHome")]       // a squeeze
    [InlineData("sacrificeBunt", "--3", "---", AngleEnum.Grounder, AreaEnum.Infield, "AtHome")]
    [InlineData("sacrificeBunt", "1--", "-1-", AngleEnum.Grounder, AreaEnum.Infield, "InfieldGrounder")]
    [InlineData("tagUp", "--3", "---", AngleEnum.Fly, AreaEnum.Outfield, "OutfieldFly HomeThrow")]
    [InlineData("defencedOut", "--3", "--3", AngleEnum.Fly, AreaEnum.Outfield, "OutfieldShort")]       // otherwise she would have scored
    public void The_scenes_of_a_batted_ball(string result, string before, string after, AngleEnum angle, AreaEnum area, string scenes)
    {
        book.RivalPlay(how.hit, 9, before);
        // Derives the runs from who is missing: runners before, plus the batter unless the play
        // costs an out, minus runners after. The triple from "123" to "--0" gives 3 + 1 - 1 = 3,
        // and the force out from "12-" to "01-" gives 2 + 0 - 2 = 0.
        int runs = before.Count(char.IsDigit) + (result is "sacrificeBunt" or "tagUp" or "forceOutFirstRunner" or "defencedOut" ? 0 : 1)
            - after.Count(char.IsDigit);
        var atBat = book.RivalPlay(Code(result), 0, after, Math.Max(0, runs), outs: 1);
        (atBat.DefensePlayer, atBat.Ballistic) = (Position.Third, new(new Model.MatchBallistic()) { Angle = angle, Area = area });
        // The names must come in the order in which the scenes are played. For a force out, the
        // missing runner picks the scene: 1 is out at second, 2 at third ("StealThird") and 3 at
        // home ("AtHome"). The fielder is the same in all rows and explains no difference.
        Assert.Equal(scenes.Split(' '), AtBatDrama.BallisticAnimationController.PickAnimation(atBat));
    }

    /// <summary>
    /// A runner is held if she is on third after the play and could have tried for home. On a hit,
    /// 2 moving from second to third has stopped there, while 1 coming from first has already
    /// gained two bases. A third out ends the half, so nobody is held then, nor by a ball in the
    /// infield.
    /// </summary>
    [Theory]
    [InlineData("defencedOut", "--3", "--3", 1, AreaEnum.Outfield, true)]
    [InlineData("defencedOut", "--3", "--3", 3, AreaEnum.Outfield, false)]
    [InlineData("defencedOut", "--3", "--3", 1, AreaEnum.Infield, false)]
    [InlineData("defencedOut", "-2-", "-2-", 1, AreaEnum.Outfield, false)]
    [InlineData("hit", "-2-", "0-2", 0, AreaEnum.Outfield, true)]
    [InlineData("hit", "1--", "0-1", 0, AreaEnum.Outfield, false)]
    [InlineData("twoBaseHit", "1--", "-01", 0, AreaEnum.Outfield, false)]
    public void Who_is_held_at_third_by_a_throw(string result, string before, string after, int outs, AreaEnum area, bool isHeld)
    {
        book.RivalPlay(how.hit, 9, before);
        var atBat = book.RivalPlay(Code(result), 0, after, outs: outs);
        (atBat.DefensePlayer, atBat.Ballistic) = (Position.Center, new(new Model.MatchBallistic()) { Angle = AngleEnum.Fly, Area = area });
        Assert.Equal(isHeld, atBat.HoldsAtThird());
    }

    /// By the group of the order. Null if the play says nothing about it.
    [Theory]
    [InlineData(SwingForContact, true, "hit", 0, true)]
    [InlineData(SwingForContact, true, "strikeout", 0, false)]
    [InlineData(SwingForContact, true, "baseStealSucceed", 0, null)]
    [InlineData(SwingForPower, true, "fourball", 0, null)]
    [InlineData(SwingForPower, true, "defencedOut", 1, null)]
    [InlineData(SwingForPower, true, "hit", 0, null)]
    [InlineData(LongLook, true, "fourball", 0, true)]
    [InlineData(LongLook, true, "hit", 1, null)]
    [InlineData(Bunt, true, "sacrificeBunt", 0, true)]
    [InlineData(LiftDeep, true, "tagUp", 1, true)]
    [InlineData(HitAndRun, true, "errored", 0, null)]
    [InlineData(Steal, true, "baseStealFailed", 0, false)]
    [InlineData(Steal, true, "hit", 1, null)]
    [InlineData(PitchToContact, false, "defencedOut", 0, true)]
    [InlineData(PitchToContact, false, "tagUp", 1, false)]
    [InlineData(PitchToContact, false, "sacrificeBunt", 0, null)]
    [InlineData(IntentionalWalk, false, "fourball", 0, null)]
    [InlineData(Overpower, false, "defencedOut", 0, true)]
    [InlineData(Overpower, false, "strikeout", 0, true)]
    [InlineData(Overpower, false, "fourball", 0, false)]
    [InlineData(PlayDeep, false, "hit", 0, null)]
    [InlineData(PlayDeep, false, "twoBaseHit", 0, false)]
    [InlineData(RunHard, true, "strikeout", 0, null)]
    [InlineData(RunHard, true, "hit", 1, true)]
    [InlineData(RunHard, true, "defencedOut", 1, true)]
    [InlineData(SwingForContact, true, "defencedOut", 1, true)]
    [InlineData(DoublePlayDepth, false, "defencedOut", 0, null)]
    [InlineData(DoublePlayDepth, false, "doublePlay", 0, true)]
    [InlineData(DoublePlayDepth, false, "forceOutFirstRunner", 0, true)]
    [InlineData(WatchRunners, false, "baseStealFailed", 0, true)]
    [InlineData(ScratchNose, false, "baseStealFailed", 0, true)]
    [InlineData(ScratchNose, false, "baseStealSucceed", 0, null)]
    [InlineData(DoublePlayDepth, false, "doublePlay", 1, true)]
    [InlineData(DoublePlayDepth, false, "tagUp", 1, null)]
    [InlineData(DoublePlayDepth, false, "hit", 1, false)]
    [InlineData(InfieldIn, false, "doublePlay", 1, false)]
    [InlineData(InfieldIn, false, "homerun", 2, null)]
    [InlineData(PlayDeep, false, "hit", 1, null)]
    [InlineData(PlayDeep, false, "twoBaseHit", 1, false)]
    [InlineData(PitchToContact, false, "doublePlay", 1, null)]
    [InlineData(PitchToContact, false, "hit", 1, false)]
    [InlineData(Overpower, false, "tagUp", 1, null)]
    [InlineData(BreakingBalls, false, "hit", 1, false)]
    [InlineData(WatchRunners, false, "hit", 1, null)]
    [InlineData(IntentionalWalk, false, "fourball", 1, null)]
    [InlineData(Huddle, false, "doublePlay", 1, null)]
    [InlineData(SwingForContact, true, "doublePlay", 1, false)]
    [InlineData(SwingForPower, true, "doublePlay", 0, false)]
    [InlineData(LongLook, true, "doublePlay", 0, false)]
    [InlineData(HitAndRun, true, "doublePlay", 1, false)]
    [InlineData(RunHard, true, "doublePlay", 1, null)]
    [InlineData(LiftDeep, true, "strikeout", 0, false)]
    [InlineData(Huddle, true, "doublePlay", 1, false)]
    public void Whether_an_order_has_helped(int group, bool isOwn, string result, int runs, bool? helped)
    {
        // Orders for batting are judged on a play of the player's side, those for pitching and
        // fielding on one of the rival. The same play can count differently: a double play that
        // lets in a run is a success for DoublePlayDepth, a failure for InfieldIn, which is there
        // to prevent the run, and nothing to PitchToContact.
        var play = isOwn ? book.OwnPlay(Code(result), 1, runs) : book.RivalPlay(Code(result), 0, "---", runs);
        // Null must stay apart from false: a failed order is blamed for the play, while null
        // leaves it out of the matter. Only the group of the order is set, so nothing else about
        // it can decide.
        Assert.Equal(helped, play.HasHelped(new() { groupId = group }));
    }

    /// It is a success if it was ordered, and otherwise neither that nor a failure.
    [Theory]
    [InlineData(HitAndRun, true)]
    [InlineData(RunHard, true)]
    [InlineData(SwingForPower, null)]
    [InlineData(Huddle, null)]
    public void An_out_that_only_moved_a_runner(int group, bool? helped)
    {
        // Puts a runner on second, whom the out then leaves on third. No run comes in, so only her
        // move can speak for the order.
        book.Place("-1-");
        Assert.Equal(helped, book.OwnPlay(how.defencedOut, 1, outs: 1, bases: "--1").HasHelped(new() { groupId = group }));
    }

    [Theory]
    [InlineData("fourball", 0, "MatchFieldResultwalk", "BoxScoreResultwalk")]
    [InlineData("fourball", 1, "MatchFieldResultscoringwalk", "BoxScoreResultwalk")]
    [InlineData("sacrificeBunt", 1, "MatchTacticsSqueeze", null)]
    [InlineData("defencedOut", 1, "MatchFieldResultscoringout", null)]
    [InlineData("doublePlay", 1, "MatchFieldResultscoringdoubleplay", null)]
    public void A_label_on_the_field_tells_how_a_run_came_in(string result, int runs, string label, string? inBoxScore)
    {
        var play = book.OwnPlay(Code(result), 1, runs);
        // On the field a walk has other words when it forces in a run, and a sacrifice bunt with a
        // run is named after the tactic, the squeeze.
        Assert.Equal(Localize.I.Get(label), ResultPlate.WordsFor(play));
        // The box score has the same word for a walk with and without a run. Rows with null make
        // no claim about it.
        if (inBoxScore != null) Assert.Equal(Localize.I.Get(inBoxScore), ResultPlate.WordsFor(play, "BoxScore"));
    }

    /// The batter is safe, so nothing may say that she was out.
    [Theory]
    [InlineData("123", "012", "MatchCallOutAtHome")]
    [InlineData("1--", "0--", "MatchCallCaughtRunner")]
    public void A_tactic_in_the_field_tells_which_runner_was_out(string before, string after, string words)
    {
        // The runners have to be there beforehand, because the one who is out is found by
        // comparing the bases. From "123" to "012" player 3 is missing, so the out was at home;
        // from "1--" to "0--" it was 1.
        book.RivalPlay(how.hit, 9, before);
        var play = book.RivalPlay(how.forceOutFirstRunner, 0, after, outs: 1);
        // The words must come from the play and not from the order, so three different orders are
        // expected to give the same ones.
        foreach (int order in new[] { TacticGroup.Overpower, TacticGroup.ScratchNose, TacticGroup.PitchToContact })
            Assert.Equal(words, play.OutcomeOf(new() { groupId = order, title = "" }));
    }

    /// <summary>
    /// A run counts for more than a base gained. From "1-3" to "0-1", 3 scores and 1 moves up two
    /// bases, and the run is what is told. Only without a run is the advance itself praised.
    /// </summary>
    [Theory]
    [InlineData("1-3", "0-1", 1, "MatchCallScored")]
    [InlineData("1--", "0-1", 0, "MatchCallMovedUp")]
    [InlineData("-23", "0--", 2, "MatchCallScored")]
    public void Running_hard_is_praised_for_what_it_has_brought(string before, string after, int runs, string words)
    {
        book.OwnPlay(how.hit, 9, bases: before);
        Assert.Equal(words, book.OwnPlay(how.hit, 0, runs, bases: after).OutcomeOf(new() { groupId = RunHard, title = "" }));
    }

    /// <summary>
    /// Every row brings in one run, so the run can't make the difference. A fly that scores a
    /// runner is just what LiftDeep asks for, and a hit is more than that; for SwingForContact the
    /// hit is what was asked and the home run the surprise.
    /// </summary>
    [Theory]
    [InlineData(LiftDeep, "hit", "MatchCallBetter")]
    [InlineData(LiftDeep, "homerun", "MatchCallBetter")]
    [InlineData(LiftDeep, "tagUp", "MatchCallScored")]
    [InlineData(SwingForContact, "hit", "MatchCallScored")]
    [InlineData(SwingForContact, "homerun", "MatchCallBetter")]
    public void More_than_was_called_for_is_told_as_a_surprise(int order, string result, string words) =>
        Assert.Equal(words, book.OwnPlay(Code(result), 1, 1).OutcomeOf(new() { groupId = order, title = "" }));

    [Fact]
    public void One_at_bat_stands_for_a_half()
    {
        // The three calls share the book, so their order matters. This one leaves the rival with 1
        // + 2 = 3 runs, which is why the run in the next call is no longer the first of the game
        // and the double is picked. The walk is preferred to the home run here because it brought
        // the first run.
        Assert.Equal(AnimationScene.Score, Chosen((how.fourball, 1), (how.homerun, 2)));        // the game's first run
        Assert.Equal(AnimationScene.Double, Chosen((how.strikeout, 0), (how.hit, 1), (how.twoBaseHit, 1)));       // three runs behind
        // A strikeout without runs isn't worth a scene, so the half has none.
        Assert.Equal(AnimationScene.None, Chosen((how.strikeout, 0)));

        AnimationScene Chosen(params (int Result, int Runs)[] plays)
        {
            var half = new Inning(1, isTop: true, isPlayer: false);
            // Each play is recorded as the list is filled, in the order given, so every at bat
            // knows the score left by the one before.
            half.atBats.AddRange(plays.Select(play => book.RivalPlay(play.Result, 0, "---", play.Runs)));
            // The choice isn't returned but left in animationScene, so this has to run after the
            // at bats are added and before the scene is read.
            half.SelectAnimationAtBat();
            return half.animationScene;
        }
    }

    /// <summary>
    /// Looks up the field by its name and reads it from the loaded constants. The name must match
    /// exactly: GetField gives null for an unknown one, and the test then ends with a
    /// NullReferenceException.
    /// </summary>
    int Code(string result) => (int)typeof(LiveResult).GetField(result)!.GetValue(how)!;
}
