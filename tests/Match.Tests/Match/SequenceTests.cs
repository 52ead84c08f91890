/*
 * Plays whole matches and asserts on what the screen shows while they run. Most tests call Open
 * and then give PlayOn a callback, which looks at boards, figures and cameras between frames and
 * ends the run by returning true. A seed chooses the match, and Plays, set before Open, prescribes
 * the results of its first at-bats. Tests that need a certain situation name a seed or try one
 * after another. Context, Sequence.Instance and Speed are static, so displays are looked up after
 * Open, anew for each match.
 */
using System.Numerics;
using Quorvin.Characters;
using Quorvin.Match.Animation.NeoStage;
using Quorvin.Match.AtBatDrama;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Play;
using Quorvin.Scene.MatchSetting;
using Quorvin.Tutorial;
using static Quorvin.Match.Data.TacticGroup;
using Position = Quorvin.Model.Position;
using Sequence = Quorvin.Match.Game.Sequence.Sequence;
using Speed = Quorvin.Match.Game.Ui.Speed;

namespace Quorvin.Match;

/// Whole matches on their own screen, between schools of the game.
public sealed class SequenceTests : MatchOnScreen
{
    [Fact]
    public void What_is_shown_agrees_with_the_box_score()
    {
        // Opened before the first match and kept over all seeds, so a single warning from any of
        // them fails the test.
        using var log = new LogLines(LogLevel.Warning);
        for (int seed = 1; seed <= Matches(10); seed++)
        {
            var match = Open(seed);
            PlayOn(() => Scene.IsFinished);
            var data = Sequence.Instance!.Data;
            // The simulator's own lines for each fielder are the reference: index 0 is the
            // player's team, 1 the opponent. Their sums must match the counters that the sequence
            // kept while it showed the plays.
            var box = new[] { match.LogicCore.Simulator!.PlayerTeam(), match.LogicCore.Simulator.OpponentTeam() }
                .Select(team => team.ToMatchDetailData()!.characterFielderResults).ToArray();
            Assert.Equal([], log.Lines);
            Assert.True(match.LogicCore.IsGameSet());
            Assert.Equal((box[0].Sum(line => line.hits), box[1].Sum(line => line.hits)), (data.AllyHitCount, data.EnemyHitCount));
            Assert.Equal((box[0].Sum(line => line.errors), box[1].Sum(line => line.errors)), (data.AllyErrorCount, data.EnemyErrorCount));
            Assert.Equal(match.LogicCore.GetInningScore()!.top, match.resultArg.InningScores!.top);
            Assert.Equal((match.playerScore, match.rivalScore), (RunsOnBoard(true), RunsOnBoard(false)));
            var bases = Context.Displays.SimpleScoreboard!.Object.Find("bases")!;
            // The last runners must have been taken off the small board, too.
            Assert.DoesNotContain(["first", "second", "third"], mark => bases.Find(mark)!.Active);
        }
    }

    // "X" marks a last half that wasn't needed.
    static int RunsOnBoard(bool isAlly) => Enumerable.Range(0, Math.Max(MatchCommon.InningMax, Sequence.Instance!.InningIndex + 1))
        .Select(inning => Context.Displays.Scoreboard!.GetScore(isAlly, inning).TrimEnd('X', 'x')).Where(cell => cell != "").Sum(int.Parse);

    [Fact]
    public void A_run_that_counts_during_a_scene_stands_on_the_board_behind_it()
    {
        Open(1, speed: SecondSpeed);
        // The board comes with the scene, so the match runs until it exists.
        PlayOn(() => Context.Displays.Scoreboard != null);
        var stadium = Context.Displays.Scoreboard!;
        // The copy is made before the score changes, and gets a moment to set itself up. The test
        // is about changes that arrive while it is already standing there.
        var behind = Layouts.Get("Match/FieldBoard").Copy(Sequence.Instance!.Nearby);
        host.Seconds(0.1f);
        stadium.SetScore(isAlly: true, 0, "77");
        stadium.SetRun(isAlly: true, 77);
        host.Seconds(0.1f);
        // Once in the cell of the first inning and once in the total.
        Assert.Equal(2, behind.AllInChildren<Text>(inactive: true).Count(text => text.Value == "77"));
    }

    [Fact]
    public void Outs_stay_on_the_board_until_the_sides_change()
    {
        Open(1, speed: SecondSpeed);
        var lamps = Context.Displays.SimpleScoreboard!.Object.Find("outs")!.Get<Marks>()!;
        var (half, outs) = (0, 0);
        PlayOn(() =>
        {
            int now = Sequence.Instance!.HalfInningIndex;
            // Within a half the number of lamps may only grow. It may drop in the first frame that
            // belongs to another half.
            Assert.True(now != half || lamps.Value >= outs, $"Half inning {half} has lost its {outs} outs");
            (half, outs) = (now, (int)lamps.Value);
            return Scene.IsFinished;
        });
        // Without a change of sides the test would have shown only half of its claim.
        Assert.NotEqual(0, half);
    }

    [Fact]
    public void After_a_run_the_lamps_show_the_outs_of_the_half_that_it_has_led_to()
    {
        var match = Open(1, SimpleStopTiming.AtPinchOrChance);
        var lamps = Context.Displays.SimpleScoreboard!.Object.Find("outs")!.Get<Marks>()!;
        HashSet<int> halves = [];
        PlayOn(() =>
        {
            // Skips from stop to stop. A new skip is started only when none is under way and
            // nobody is waiting for the player.
            if (!Speed.IsWaiting)
            {
                if (!Speed.IsSeeking) Speed.Skip();
                return match.LogicCore.IsGameSet();
            }
            // Gives the lamps a second to catch up before they are compared with the outs after
            // the at-bat.
            host.Seconds(1);
            Assert.Equal(Context.AtBat.AfterGameSituation.outCount, (int)lamps.Value);
            halves.Add(Sequence.Instance!.HalfInningIndex);
            LetPlayAndSkip();
            return false;
        });
        // The stops have to fall into at least three different halves, so that runs across a
        // change of sides are among them.
        Assert.True(halves.Count > 2);
    }

    /// If the player skips while they look after a ball, they must have turned back afterwards.
    [Fact]
    public void Where_a_run_ends_the_field_is_ready_for_the_next_pitch()
    {
        var match = Open(1, SimpleStopTiming.AtPinchOrChance, SecondSpeed);
        int stops = 0;
        PlayOn(() =>
        {
            if (Speed.IsWaiting)
            {
                stops++;
                // At a stop each fielder must be in one of these resting motions. One who still
                // looks after a ball or throws would fail here.
                foreach (var place in Context.Displays.Figures!.Object.AllInChildren<FielderPlace>())
                    Assert.Contains(place.Object.Find("character")!.Get<DressedFigure>()!.Motion!.Frames,
                        new[] { "pitch-1", "wait", "wait-fist", "wait-hip", "behind-wait" });
                Speed.Play();
            }
            else if (Context.Displays.Figures!.IsBallInPlay && !Speed.IsSeeking) Speed.Skip();
            return match.LogicCore.IsGameSet();
        }, mostFrames: 20000, frame: 0.1f);
        Assert.True(stops > 2);
    }

    /// Each motion of a figure has to end where her next one begins.
    [Theory]
    [InlineData(4)] // a steal
    [InlineData(7)]
    [InlineData(14)] // a double play while another runner reaches third
    public void Nobody_on_the_field_is_in_two_places_or_jumps_and_the_ball_stays_in_sight(int seed)
    {
        // Limits for the way of a figure between two looks of the callback. The wider one applies
        // while the speed is quiet.
        const float furthest = 145, furthestWhenQuiet = 300; // in two frames
        Open(seed, speed: SecondSpeed);
        Dictionary<ulong, Vector2> before = [];
        int half = 0, sinceCut = 0;
        PlayOn(() =>
        {
            // Positions of this frame by member, compared with those of the frame before. A jump
            // is forgiven shortly after a cut, at a change of sides, after the end of the match
            // and for someone who has just appeared.
            Dictionary<ulong, Vector2> now = [];
            // The other cameras cut back to a later moment.
            sinceCut = Scene.Object.AllInChildren<BallisticAnimation>().Any() || Context.Displays.MoundView!.IsOpen ? 0 : sinceCut + 1;
            var ball = Context.Displays.HitBall!.Object.Find("ball")!;
            // Both patterns belong to the position, so they matter only for a visible ball. Y
            // grows upwards from the top edge at 0: above it the ball is out of sight anywhere,
            // and from -100 up it is also refused where X is below 480.
            Assert.False(ball.ActiveInTree && ball.Rect.Position is { Y: > -100, X: < 480 } or { Y: > 0 }, $"The ball is at {ball.Rect.Position}");
            foreach (var place in Context.Displays.Figures!.Object.AllInChildren<FigurePlace>())
            {
                // TryAdd fails if the same member already has a place in this frame, for instance
                // as batter and as runner.
                Assert.True(now.TryAdd(place.Member!.id, place.Rect.Position), $"{place.Object.Name} is somewhere else, too");
                // After a win, the team meets at the plate.
                if (sinceCut > 2 && !Context.LogicCore.IsGameSet() && half == Sequence.Instance!.HalfInningIndex
                    && before.TryGetValue(place.Member.id, out var last)
                    && Vector2.Distance(last, place.Rect.Position) > (Context.Displays.Speed!.IsQuiet ? furthestWhenQuiet : furthest))
                    Assert.Fail($"{place.Object.Name} came from {last} to {place.Rect.Position} in half {half}, at-bat {Sequence.Instance.AtBatIndex}");
            }
            (before, half) = (now, Sequence.Instance!.HalfInningIndex);
            return Scene.IsFinished;
        }, mostFrames: 20000, 1 / 60f);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void The_bat_is_there_before_the_ball_leaves_it(int speed)
    {
        Open(seed: 7, speed: speed);
        int balls = 0;
        bool isHit = false;
        PlayOn(() =>
        {
            bool wasHit = isHit;
            isHit = Context.Displays.Figures!.Object.Find("impact")!.ActiveInTree;
            // Goes on only in the frame in which the impact appears. One impact stays for several
            // frames and would otherwise be counted again in each; the run ends after five.
            if (!isHit || wasHit) return balls >= 5;
            // Single also demands that exactly one of the two boxes is in use.
            var batter = new[] { "leftBatter", "rightBatter" }.Select(place => Context.Displays.Figures!.Object.Find(place)!).Single(place => place.Active);
            var figure = batter.AllInChildren<Characters.SmallFigure>()[0];
            // A swing must be at least 40 percent through when the ball is hit. For a bunt, any
            // moment of its motion will do.
            Assert.True(figure is { Motion: "behind-swing", Share: >= 0.4f } or { Motion: "behind-bunt" }, $"{figure.Motion} at {figure.Share}");
            balls++;
            return false;
        }, mostFrames: 20000, 1 / 60f);
    }

    [Theory]
    [InlineData(Slowest)]
    [InlineData(SecondSpeed)]
    public void Nobody_pitches_before_the_batter_is_there_and_who_runs_behind_the_pitcher_is_hidden_by_her(int speed)
    {
        const float clearlyBehind = 20; // further than first base, too
        Open(seed: 7, speed: speed);
        var figures = Context.Displays.Figures!;
        var pitcher = figures.PlaceOf(Position.Index.Pitcher);
        BatterPlace[] batters = [.. new[] { "leftBatter", "rightBatter" }.Select(name => figures.Object.Find(name)!.Get<BatterPlace>()!)];
        // The middle between the two boxes, which tells from which side a batter comes.
        float plate = batters.Average(batter => batter.Spot.X);
        int pitches = 0, behind = 0;
        PlayOn(() =>
        {
            // Counts frames that show this motion, not pitches, so the number is only good for
            // telling that there were some.
            if (pitcher.Object.AllInChildren<Characters.SmallFigure>().Exists(figure => figure.Motion == "pitch-plate"))
            {
                pitches++;
                Assert.False(figures.IsBatterEntering, $"She pitches in half {Sequence.Instance!.HalfInningIndex}, at-bat {Sequence.Instance.AtBatIndex}");
            }
            foreach (var batter in batters.Where(batter => batter.Object.ActiveInTree))
            {
                // Y grows upwards, so a larger value lies further back on the field.
                bool isBehind = batter.Rect.Position.Y > pitcher.Rect.Position.Y + clearlyBehind;
                if (isBehind) behind++;
                // A lower sibling index is drawn earlier and so covered by the pitcher. The order
                // is checked for those clearly behind her and for those on their way in; a runner
                // close to her height may have either.
                if (isBehind || batter.IsEntering) Assert.Equal(isBehind, batter.Object.SiblingIndex < pitcher.Object.SiblingIndex);
                if (batter.IsEntering) Assert.Equal(batter.Spot.X > plate, batter.Rect.Position.X > plate);       // from her own side, not across the field
            }
            return Scene.IsFinished;
        }, mostFrames: 40000, 1 / 60f);
        // Both situations must have come up, or the assertions above have proved nothing.
        Assert.True(pitches > 0 && behind > 0);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    [InlineData(15)]
    public void A_match_goes_on_where_it_was_broken_off(int half)
    {
        // Covers the unbroken match as well as the broken one and its continuation.
        using var log = new LogLines(LogLevel.Warning);
        var whole = Open(seed: 5);
        PlayOn(() => Scene.IsFinished);

        // The same seed gives the same match, which is left in its second at-bat and then opened
        // again with goesOn.
        Open(seed: 5);
        PlayOn(() => Sequence.Instance!.HalfInningIndex == half && Sequence.Instance.AtBatIndex == 1);
        var resumed = Open(seed: 5, speed: SecondSpeed, goesOn: true);
        PlayOn(() => Scene.Object.AllInChildren<FigurePlace>().Count > 0, mostFrames: 120, 1 / 60f);
        // More than the nine in the field: somebody must be at bat, too.
        Assert.True(Scene.Object.AllInChildren<FigurePlace>().Count > 9);
        PlayOn(() => Speed.IsStop, mostFrames: 120);      // shows the last at-bat again, because the player may not have seen all of it
        // The match was left at index 1. That at-bat is shown once more, and the stop comes before
        // index 2.
        Assert.Equal((half, 2), (Sequence.Instance!.HalfInningIndex, Sequence.Instance.AtBatIndex));
        Speed.Play();
        PlayOn(() => Scene.IsFinished);
        Assert.Equal([], log.Lines);
        // Compared as JSON, so the at-bats have to agree in all that is written, not just in the
        // score.
        Assert.Equal(GameJson.Write(whole.LogicCore.GetMatchAtBatInfoes()), GameJson.Write(resumed.LogicCore.GetMatchAtBatInfoes()));
        Assert.Equal((whole.playerScore, whole.rivalScore), (resumed.playerScore, resumed.rivalScore));
    }

    [Fact]
    public void After_a_steal_the_match_stops_only_where_something_is_left_to_order()
    {
        Open(seed: 8);
        // Null if the group is not on offer at the moment.
        Tactics? Offered(int group) => LogicCore.GetValidTactics().Find(tactic => tactic.MasterTactic?.groupId == group);
        foreach (bool isLeft in new[] { true, false })
        {
            // Runs to a stop at which both the steal and the contact swing can be ordered. Where
            // one of them is missing, the match moves on by an at-bat and the search continues.
            PlayOn(() =>
            {
                if (!Speed.IsStop) Speed.StopDelay();
                else if (Offered(Steal) == null || Offered(SwingForContact) == null) NextAtBat();
                return Speed.IsStop;
            });
            Context.GameData!.LogicCore.OperateTactics(Offered(Steal)!.Id);
            // With a swing already registered, nothing is left to decide after the steal.
            if (!isLeft) Sequence.Instance!.Data.RegisterCurrentTactic(Offered(SwingForContact)!);
            int before = Sequence.Instance!.AtBatIndex;
            NextAtBat();
            PlayOn(() => Speed.IsStop);
            Assert.Equal(isLeft, Context.GameData.LogicCore.CurrentInning().doBaseStealThisAtBat);
            // The steal takes an at-bat index of its own. Ordered at index 3, it leads to a stop
            // at 4 if the batter still needs an order; otherwise her at-bat runs through and the
            // stop comes at 5.
            Assert.Equal(isLeft ? before + 1 : before + 2, Sequence.Instance.AtBatIndex);
        }
    }

    [Fact]
    public void A_match_that_is_decided_before_its_last_inning_says_once_how_to_see_its_end()
    {
        // Seeds go on until there has been a match that was decided early and one that wasn't.
        HashSet<bool> seen = [];
        for (int seed = 1; seen.Count < 2; seed++)
        {
            var match = Open(seed, SimpleStopTiming.AtPinchOrChance, ThirdSpeed);
            var (glow, words) = (Scene.Object.Find("wayToEnd")!, Context.Displays.Announcer!.Object.Find("text")!.Get<Text>()!);
            int glows = 0, lines = 0;
            bool glowed = false, said = false;
            PlayOn(() =>
            {
                if (Speed.IsWaiting) Speed.Play();
                var (glowsNow, saysNow) = (glow.Active, words.Value == Localize.I.Get("MatchFieldWayToEnd"));
                // Counts the moments at which the button and the words appear, not the frames for
                // which they stay.
                if (glowsNow && !glowed) glows++;
                if (saysNow && !said) lines++;
                (glowed, said) = (glowsNow, saysNow);
                return Scene.IsFinished;
            }, mostFrames: 20000);
            bool isDecided = match.innings.Index().Any(half => half.Item.atBats.Exists(atBat => IsDecidedBy(atBat, half.Index)));
            Assert.Equal((isDecided, isDecided ? 1 : 0), (glows > 0, lines));      // the button disappears while the match is stopped
            seen.Add(isDecided);
        }

        // Mirrors the rule for the hint: the half isn't over, the match can't end at this moment
        // and its outcome is nearly certain. The bar is lower from FifthHalf on, so a certainty of
        // 0.97 is enough there but not before.
        static bool IsDecidedBy(IUsableAtBat atBat, int half) => atBat.AfterGameSituation is { outCount: < MatchCommon.OutCountMax } now
            && new MatchMoment(now, half) is { MayEnd: false } moment && moment.Certainty >= (half < MatchMoment.FifthHalf ? 0.995 : 0.96);
    }

    [Fact]
    public void Pitches_are_seen_from_the_mound_now_and_then_and_every_play_from_behind_the_plate()
    {
        Open(seed: 1, speed: Slowest);
        var (mound, field) = (Context.Displays.MoundView!, Context.Cameras!.GamePlayCamera.Object);
        List<(int Half, int AtBat)> seen = [];
        PlayOn(() =>
        {
            var match = Sequence.Instance!;
            var now = (match.HalfInningIndex, match.AtBatIndex);
            // The view stays open for many frames, so an at-bat is added only if it isn't already
            // the last in the list. The default of (-1, 0) stands for the empty list and equals no
            // at-bat.
            if (mound.IsOpen && seen.LastOrDefault(defaultValue: (-1, 0)) != now) seen.Add(now);
            // While the mound is open, no ball may be in play. At other times the field or a
            // nearby view must be on, so the screen is never without a picture.
            Assert.True(mound.IsOpen ? !Context.Displays.Figures!.IsBallInPlay : field.Active || match.Nearby.Children.Any(view => view.Active));
            return match.HalfInningIndex > 3;
        }, mostFrames: 20000, frame: 0.02f);
        Assert.InRange(seen.Count, 4, 14);
        // Two at-bats in a row may not both be seen from the mound: (0, 3) followed by (0, 4)
        // would fail.
        Assert.All(seen.Zip(seen.Skip(1)), pair => Assert.NotEqual(pair.First with { AtBat = pair.First.AtBat + 1 }, pair.Second));
    }

    /// However long workers need to draw her.
    [Fact]
    public void Who_is_announced_sees_more_than_one_pitch()
    {
        Open(seed: 1, speed: SecondSpeed);
        var match = Sequence.Instance!;
        (int Half, int AtBat) announced = (-1, 0);
        int seen = 0;
        PlayOn(() =>
        {
            var now = (match.HalfInningIndex, match.AtBatIndex);
            // Remembers the at-bat during which a nearby view was up before its result was known.
            if (!match.IsAtBatDecided && match.Nearby.Children.Any(view => view.Active)) announced = now;
            else if (match.IsAtBatDecided && announced == now)
            {
                // A count other than 0-0 at the decision means that at least one pitch came before
                // the last one.
                Assert.NotEqual((0, 0), (match.Data.Count.Balls, match.Data.Count.Strikes));
                Assert.False(Speed.Shortens);
                // Forgets the at-bat, so the frames that follow its decision don't count it again.
                announced = (-1, 0);
                seen++;
            }
            return Scene.IsFinished;
        }, mostFrames: 20000, frame: 0.1f);
        Assert.InRange(seen, 3, 20);
    }

    [Fact]
    public void The_mound_is_never_seen_without_its_pitcher()
    {
        Open(seed: 1, speed: Slowest);
        PlayOn(() => Context.Displays.MoundView != null);
        // Set only once the scene is up, so that loading it isn't affected.
        host.World.Patience = TimeSpan.Zero;
        var (mound, field) = (Context.Displays.MoundView!, Context.Cameras!.GamePlayCamera.Object);
        PlayOn(() =>
        {
            if (!mound.IsOpen) return false;
            // While the mound view comes in, the field camera is still on. Real time has to pass
            // then, because the frames of the host alone don't wait for the drawing.
            if (field.Active) Thread.Sleep(20);     // she is drawn in real time
            else Assert.All(mound.Object.AllInChildren<FigurePlace>(), place => Assert.True(place.IsSeen));
            // The first frame without the field behind the mound is the one that counts, and there
            // each figure must be visible.
            return !field.Active;
        }, mostFrames: 20000, frame: 0.02f);
    }

    /// The best player of the match may have been replaced long ago.
    [Fact]
    public void Who_stands_on_the_field_at_the_end_celebrates()
    {
        // Looks for a match that was won, but not by a walk-off.
        Data.Game match;
        int seed = 0;
        do
        {
            match = Open(++seed);
            PlayOn(() => Scene.IsFinished);
        }
        while (!match.IsWin || match.innings[^1].atBats[^1].IsWalkOff());
        // The nine in the batting order as it stands at the end, after all substitutions.
        var order = match.LogicCore.Simulator!.PlayerTeam().order;
        var nine = Enumerable.Range(1, MatchCommon.MemberCurrentMax).Select(place => order.BattingOrderAt(place)!.characterId).ToList();
        // Somebody of the team who is no longer among the nine.
        var best = Array.Find(match.playerTeam.members, member => !nine.Contains(member.characterId))!;
        var card = Manager.Master.Character.CreateCharacterByCharacterId(best.characterId, 1)!;
        card.id = best.id;
        Player.Character.Set(new() { characters = [card] });
        // Nine hits for 36 bases are nine home runs, a record meant to outdo those who are still
        // on the field.
        match.Record.Records.Add(new() { TeamCharacter = best.InTeam(), Hits = 9, TotalBases = 36 });
        var scene = Layouts.Get("Match/GameSet").Copy(Sequence.Instance!.Nearby);
        StageDirector.Gather(match.innings[^1].atBats[^1], scene);
        // Sorted on both sides, so it matters who celebrates but not where. The replaced player
        // would show up here as a wrong id.
        Assert.Equal(nine.Order(), scene.AllInChildren<CharacterImage>(inactive: true).Select(girl => girl.Model!.id).Order());
    }

    [Fact]
    public void A_view_from_the_mound_that_ends_while_it_comes_in_leaves_the_field_in_sight()
    {
        Open(seed: 1, speed: Slowest);
        // Stops in the first frame in which the view is open, so Close meets it while it is still
        // coming in.
        PlayOn(() => Context.Displays.MoundView!.IsOpen, mostFrames: 20000, frame: 0.02f);
        Context.Displays.MoundView!.Close();
        host.Seconds(0.3f);
        Assert.True(Context.Cameras!.GamePlayCamera.Object.Active);
    }

    /// Even if she strikes out.
    [Theory, InlineData(true), InlineData(false)]
    public void Who_skips_still_sees_the_first_at_bat_of_a_new_rare_girl(bool isNew)
    {
        const int strikeout = 7;
        const ulong Newcomer = 2;
        // Three strikeouts end the first half and give her nothing else that would be worth
        // showing.
        Plays = [strikeout, strikeout, strikeout];
        var team = Open(seed: 2, SimpleStopTiming.AtPinchOrChance, SecondSpeed).playerTeam;
        team.GetMember(Newcomer)!.PlayerCharacter = new Model.Character { id = Newcomer, characterId = 1150023 };
        // An earlier match decides whether she is new: its only record belongs either to her or to
        // the id below hers.
        Context.ResultStore.AddResult(new() { MatchRecords = [new() { TeamCharacter = new() { id = isNew ? Newcomer - 1 : Newcomer } }] });
        Speed.Skip();
        bool isSeen = false;
        PlayOn(() =>
        {
            // A skip that seeks without rushing is one that lets the at-bat be watched. A single
            // such frame is enough.
            isSeen |= Speed.IsSeeking && !Speed.IsRushing;
            return Sequence.Instance!.HalfInningIndex > 0;
        }, frame: 0.05f);
        Assert.Equal(isNew, isSeen);
    }

    [Theory]
    [InlineData(SecondSpeed)]
    [InlineData(Fastest)]
    [InlineData(SecondSpeed, true)]
    [InlineData(SecondSpeed, false, true)]
    public void An_own_home_run_has_its_time_at_any_speed_and_while_she_skips(int speed, bool skips = false, bool isFirstMatch = false)
    {
        const int homeRun = 4;
        const double shortest = 6;
        // Only the first at-bat is prescribed, which is why the test ends when the second one
        // begins.
        Plays = [homeRun];
        var match = Open(seed: 2, skips ? SimpleStopTiming.AtPinchOrChance : SimpleStopTiming.NoStop, speed);
        if (skips) Game.Ui.Speed.Skip();
        if (isFirstMatch) Player.TutorialProgress.Set(new() { progress = (int)TutorialProgress.MatchPartAStart });
        PlayOn(() => match.playerScore > 0, frame: 0.05f);
        // The clock starts when the run counts, not with the pitch.
        double hit = host.World.Time;
        bool isFlightSeen = false, isBenchSeen = false;
        PlayOn(() =>
        {
            // Collects over all frames whether a nearby view showed the flight, and whether one
            // with her mates was up together with the small scoreboard.
            var nearby = Sequence.Instance!.Nearby.Children.Where(view => view.Active);
            isFlightSeen |= nearby.Any(view => view.Find("fire") is { ActiveInTree: true });
            isBenchSeen |= Context.Displays.SimpleScoreboard!.Object.ActiveInTree && nearby.Any(view => view.Find("mates") != null);
            return Sequence.Instance!.AtBatIndex > 0;
        }, frame: 0.05f);
        Assert.Equal((true, true), (isFlightSeen, isBenchSeen));
        // Between 6 and 18 seconds in the time of the host's world.
        Assert.InRange(host.World.Time - hit, shortest, 3 * shortest);
    }

    [Theory]
    [InlineData(SecondSpeed)]
    [InlineData(Fastest)]
    public void A_run_of_the_rivals_has_a_short_moment_at_any_speed(int speed)
    {
        const int strikeout = 7, triple = 3, single = 1;
        // The three strikeouts use up the first half. The rivals then hit a triple and a single,
        // which brings the runner home.
        Plays = [strikeout, strikeout, strikeout, triple, single, strikeout];
        var match = Open(seed: 2, speed: speed);
        double begun = 0, ended = 0;
        PlayOn(() =>
        {
            bool isSeen = Sequence.Instance!.Nearby.Children.Any(view => view.Active && view.Find("score")!.Active);
            // Holds the first frame with the score in view; the next frame without it ends the
            // measurement. If it never appears, both times stay 0 and the range below fails.
            if (isSeen && begun == 0) begun = host.World.Time;
            if (!isSeen && begun > 0) ended = host.World.Time;
            return ended > 0 || match.innings.Count > 2;
        }, mostFrames: 20_000, frame: 0.05f);
        Assert.InRange(ended - begun, 1, 2);
    }

    [Fact]
    public void Who_watches_a_big_inning_of_her_own_fast_sees_its_best_play()
    {
        const int homeRun = 4, strikeout = 7, hit = 2;
        // The first four results fill the half of the home run and the next three that of the
        // rivals. Five hits and three strikeouts then make up the third half, which is the big
        // inning.
        Plays = [homeRun, strikeout, strikeout, strikeout, strikeout, strikeout, strikeout, hit, hit, hit, hit, hit, strikeout, strikeout, strikeout];
        var match = Open(seed: 2, speed: ThirdSpeed);
        string? story = null;
        double begun = 0, ended = 0;
        PlayOn(() =>
        {
            // Looks only at views during the third half, so the scene of the home run in the first
            // is not measured.
            bool isSeen = match.innings.Count == 3 && Sequence.Instance!.Nearby.Children.Any(view => view.Active);
            if (isSeen && begun == 0) begun = host.World.Time;
            // Keeps the last words that were seen, since the plate may be gone before its view is.
            if (isSeen) story = Sequence.Instance!.Nearby.AllInChildren<ResultPlate>().FirstOrDefault()?.Object.Find<Text>("words").Value ?? story;
            if (!isSeen && begun > 0) ended = host.World.Time;
            return ended > 0 || match.innings.Count > 3;
        }, mostFrames: 20_000, frame: 0.05f);
        Assert.Equal(Game.Sequence.HalfResult.Of(match.innings[2]).Words, story);
        Assert.InRange(ended - begun, 1.5, 3.5);
    }

    [Fact]
    public void The_eye_follows_a_ball_into_the_outfield_and_comes_back()
    {
        Open(seed: 1, speed: Slowest);
        var eye = Context.Cameras!.GamePlayCamera;
        // Ends in the middle of a play, when the camera is close to its nearest.
        PlayOn(() => eye.Zoom > 2.75f, mostFrames: 20000, frame: 0.02f);
        var atBat = Sequence.Instance!.Data.GetCurrentAtBat()!;
        Assert.Equal(Ballistic.AreaEnum.Outfield, atBat.Ballistic!.Area);
        var fielder = Context.Displays.Figures!.PlaceOf(atBat.GetDefensePlayerForDirection()!.Value);
        Assert.InRange(fielder.CloseSpot.Y, -250, -200); // on the grass in front of the fence
        // The way from the middle of the picture to her feet. Positions count from the upper left
        // corner with Y upwards, hence the negative height.
        var feet = fielder.CloseSpot - new Vector2(Screen.Width, -Screen.Height) / 2 - eye.Rect.Position;
        // Zoom shrinks what is visible: at 2.75, only Screen.Width / 5.5 fits on either side of
        // the middle.
        Assert.True(Vector2.Abs(feet) is var way && way.X < Screen.Width / 2 / eye.Zoom && way.Y < Screen.Height / 2 / eye.Zoom, "Her feet are out of sight");
        var pitcher = Context.Displays.Figures.PlaceOf(Position.Index.Pitcher).Get<Group>()!;
        Assert.Equal(0, pitcher.Alpha);     // she would cover the fielder
        PlayOn(() => eye.Zoom == 1, frame: 0.02f);
        Assert.Equal(1, pitcher.Alpha);
        Assert.Equal(Vector2.Zero, eye.Rect.Position);
        // The eye has to be back before the next at-bat begins.
        Assert.Equal(atBat, Sequence.Instance.Data.GetCurrentAtBat());
    }

    [Fact]
    public void A_throw_to_first_base_is_seen_from_nearer_until_the_umpire_has_called_it()
    {
        Open(seed: 1, speed: Slowest);
        var eye = Context.Cameras!.GamePlayCamera;
        var figures = Context.Displays.Figures!;
        var umpire = figures.Object.Parent!.InChildren<BaseUmpire>()!.Object.InChildren<SmallFigure>()!;
        // Waits for an out at first that is called while the camera is still near. Double plays
        // are passed over.
        PlayOn(() => umpire.Motion == "call-out" && eye.Zoom > 1.2f && !Sequence.Instance!.Data.GetCurrentAtBat()!.IsDoublePlay(),
            mostFrames: 20000, frame: 0.02f);
        var (first, batter) = (figures.PlaceOf(Position.Index.First), figures.BoxPlaceOf(Sequence.Instance!.Data.GetCurrentAtBat()!.Batter.OrderMember));
        // The same reckoning as for the outfielder: what lies within half a screen divided by the
        // zoom is in sight.
        var fromMiddle = first.Rect.Position - new Vector2(Screen.Width, -Screen.Height) / 2 - eye.Rect.Position;
        Assert.True(Vector2.Abs(fromMiddle) is var way && way.X < Screen.Width / 2 / eye.Zoom && way.Y < Screen.Height / 2 / eye.Zoom,
            "First base is out of sight");
        // The right edge of the runner, at her scale, must stay left of the right edge of the
        // fielder's place, so that part of the fielder shows beside her.
        Assert.True(batter.Rect.Position.X + batter.Rect.Width * batter.Rect.Scale.X / 2 < first.Rect.Position.X + first.Rect.Width / 2,
            "The runner hides her");
    }

    [Fact]
    public void Also_in_a_fast_match_the_eye_follows_balls_into_the_outfield_and_is_back_for_the_next_one()
    {
        const float MostGrowth = 1.2f; // in two frames
        Open(seed: 1, speed: ThirdSpeed);
        var eye = Context.Cameras!.GamePlayCamera;
        int follows = 0;
        float before = 1;
        bool wasSeen = true;
        PlayOn(() =>
        {
            // Zoom rests at exactly 1, so each departure from there is one ball that is followed.
            if (before == 1 && eye.Zoom > 1) follows++;
            // A ratio, so the same limit holds for coming nearer and for going back, at any zoom.
            if (wasSeen) Assert.InRange(eye.Zoom / before, 1 / MostGrowth, MostGrowth);      // it never jumps, unless another camera was on
            wasSeen = eye.Object.Active;
            // From this zoom on it must be a ball to the outfield, unless the speed lingers, when
            // the camera may be near for another reason.
            if (eye.Zoom > 1.5f && !Speed.Lingers) Assert.Equal(Ballistic.AreaEnum.Outfield, Sequence.Instance!.Data.GetCurrentAtBat()!.Ballistic!.Area);
            before = eye.Zoom;
            return Scene.IsFinished;
        }, mostFrames: 40000, frame: 0.02f);
        Assert.InRange(follows, 10, 50);
    }

    [Fact]
    public void Nobody_is_asked_while_it_still_says_what_became_of_the_last_play()
    {
        int stops = 0;
        // Each match is played to its end, so the total may go beyond five before the loop looks
        // at it.
        for (int seed = 1; stops < 5; seed++)
        {
            Open(seed, SimpleStopTiming.AtPinchOrChance, SecondSpeed);
            var words = Context.Displays.HitBall!.Object.Find("label")!;
            PlayOn(() =>
            {
                if (!Speed.IsWaiting) return Scene.IsFinished;
                // The label names what became of the ball, and must be gone by the time the player
                // is asked for an order.
                Assert.False(words.ActiveInTree, $"Seed {seed}, half {Sequence.Instance!.HalfInningIndex}, at-bat {Sequence.Instance.AtBatIndex}");
                stops++;
                Speed.Play();
                return Scene.IsFinished;
            }, mostFrames: 40000, frame: 0.05f);
        }
    }

    /// Also for a bunt, or if the catcher has the ball.
    [Fact]
    public void Outfielders_stay_on_their_grass()
    {
        Open(seed: 3, speed: ThirdSpeed);
        FigurePlace[] outfield = [.. new[] { Position.Index.Left, Position.Index.Center, Position.Index.Right }.Select(Context.Displays.Figures!.PlaceOf)];
        PlayOn(() =>
        {
            // The difference is positive if she stands below her spot on the screen. She may come
            // up to 20 nearer and go up to 40 back.
            Assert.All(outfield, place => Assert.InRange(place.Spot.Y - place.Rect.Position.Y, -40, 20));
            return Scene.IsFinished;
        }, mostFrames: 20000);
    }

    /// Presses everything, at any moment, and gives orders. After a few innings, the match runs to its end.
    [Fact]
    public void A_match_never_stands_still_for_good()
    {
        const int Pressed = 3;
        using var log = new LogLines(LogLevel.Warning);
        for (int seed = 1; seed <= Matches(10); seed++)
        {
            // Seeded like the match, so a run that gets stuck can be repeated with the same
            // presses.
            var random = new Random(seed);
            var match = Open(seed, SimpleStopTiming.AtPinchOrChance);
            int stops = 0;
            PlayOn(() =>
            {
                // From the fourth inning on, nothing is pressed but the button that finishes the
                // match, and that only until it takes effect.
                if (Context.Sequence is { InningIndex: >= Pressed })
                {
                    if (!Speed.IsFinishing) Speed.Finish();
                    return Scene.IsFinished;
                }
                if (Speed.IsStop) stops++;
                // Takes the first order on offer that is neither left to the bench nor a
                // substitution; without one, the stop passes with no order.
                if (Speed.IsStop && LogicCore.GetValidTactics()
                    .Find(tactic => tactic is { IsLeftToBench: false, Substitution: false }) is { } tactic)
                {
                    // Instant orders go straight to the logic, while the others are registered for
                    // the coming at-bat.
                    if (tactic.IsInstanceTactics()) match.LogicCore.OperateTactics(tactic.Id);
                    else Sequence.Instance!.Data.RegisterCurrentTactic(tactic);
                }
                // Out of twelve numbers, 0 to 3 press play, 4 to 7 do one thing each, and 8 to 11
                // leave the match alone.
                switch (random.Next(12))
                {
                    case < 4: Speed.Play(); break;
                    case 4: Speed.StopDelay(); break;
                    case 5: NextAtBat(); break;
                    case 6: Context.Displays.Speed!.ToggleSpeed(); break;
                    // Holds the match for one frame and lets go when the block ends.
                    case 7: using (Speed.Hold()) host.Step(); break;
                }
                return Scene.IsFinished;
            });
            Assert.True(match.LogicCore.IsGameSet());
            Assert.True(stops > 0);
            Assert.Equal([], log.Lines);
        }
    }

    [Fact]
    public void Nobody_comes_home_from_second_on_an_infield_hit()
    {
        int hits = 0;
        // Goes through as many matches as it takes to find ten infield hits with a runner on
        // second.
        for (int seed = 1; hits < 10; seed++)
        {
            var core = PlayBall(seed, SimpleStopTiming.NoStop).LogicCore;
            // Runs the logic alone, an at-bat per round. FinishInning is in the head of the loop,
            // so it is also reached after a continue.
            for (; !core.IsGameSet(); core.FinishInning())
            {
                AutoMatchSimulator.GenerateAtBat();
                // Comes before Context.AtBat is read, so that the at-bat just generated is looked
                // at.
                AtBatFromSimulator.ClearCache(keepBefore: true);
                if (Context.AtBat is not { Ballistic: { Area: Ballistic.AreaEnum.Infield, Angle: Ballistic.AngleEnum.Grounder } } atBat
                    || !atBat.IsSingle()) continue;
                var before = atBat.BeforeGameSituation!.baseSituation;
                if (before.IsSecond) hits++;
                // A runner on third may score, which allows one run. Any run beyond that would
                // have to come from second or further back.
                Assert.True(atBat.Point() <= (before.IsThird ? 1 : 0));
            }
        }
    }
}
