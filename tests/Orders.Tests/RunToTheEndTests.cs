using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Model;
using Quorvin.Scene.MatchSetting;
using Speed = Quorvin.Match.Game.Ui.Speed;

namespace Quorvin.Match;

/// The ways to skip to the end of a match, and what interrupts them.
public sealed class RunToTheEndTests : OrdersOnScreen
{
    bool relieves = true;

    protected override PolicyNote Policy => relieves ? base.Policy : new() { autoSub = false };

    [Fact]
    public void A_decided_match_has_a_button_that_leads_to_its_end()
    {
        SceneObject? button;
        int seed = 0;
        do
        {
            Stop(++seed);
            button = Scene.Object.Find("wayToEnd");
            PlayOn(() =>
            {
                if (Speed.IsStop) Speed.Play();
                return button!.ActiveInTree && Context.Displays.Speed!.IsInteractable || Scene.IsFinished;      // no scene covers it
            });
        }
        while (Scene.IsFinished);
        Assert.True(new MatchMoment(Context.AtBat.AfterGameSituation, Context.Sequence!.HalfInningIndex).Certainty > 0.95);
        host.Tap("wayToEnd");
        Assert.True(Speed.IsRushing);
        host.Step();
        Assert.False(button!.ActiveInTree);
    }

    [Fact]
    public void Who_calls_on_the_way_to_the_end_stops_the_match()
    {
        Stop();
        Speed.Finish();
        host.Tap("stop");
        PlayOn(() => Speed.IsStop);
        Assert.False(Context.GameData!.LogicCore.IsGameSet());
    }

    /// The server plays the stored match again and has to get the same result.
    /// <param name="runs">Skips to the end of the match, instead of from question to question.</param>
    [Theory]
    [InlineData(SimpleStopTiming.NoStop, false)]
    [InlineData(SimpleStopTiming.NoStop, true)]
    [InlineData(SimpleStopTiming.AtPinchOrChance, true)]
    public void Where_nobody_is_asked_somebody_fresh_comes_in_for_a_tired_pitcher(SimpleStopTiming stops, bool runs)
    {
        bool hasRelieved = false;
        for (int seed = 1; !hasRelieved || seed <= 3; seed++)
        {
            var match = Open(seed, stops);
            string start = Quorvin.Scene.MatchConfirmation.MatchRestoreManager.LoadPlayBallResponseData()!;
            PlayOn(() =>
            {
                if (runs) Speed.Finish();
                else Speed.Skip();
                return match.LogicCore.IsGameSet();
            });
            string history = match.LogicCore.GetOperationHistory();
            hasRelieved |= history.Contains("isByTeam", StringComparison.Ordinal);
            Assert.Empty(match.LogicCore.CalledOrders);
            var runsOf = Umpire.Play(start, history).InningScore;
            Assert.Equal(match.innings.Sum(half => half.Runs), runsOf.top!.Sum() + runsOf.bottom!.Sum());
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void So_it_is_in_a_match_that_nobody_watches_if_the_bench_notes_let_the_team(bool relieves)
    {
        this.relieves = relieves;
        Open(seed: 1);      // the kinds of matches are registered with the first scene
        Assert.Equal(relieves, Enumerable.Range(1, 5).Any(seed =>
        {
            PlayBall(seed, SimpleStopTiming.AtPinchOrChance);
            while (!Core.IsGameSet())
            {
                for (var half = AutoMatchSimulator.HalfInning(); half.MoveNext();) { }
                Core.FinishInning();
            }
            return Core.GetOperationHistory().Contains("isByTeam", StringComparison.Ordinal);
        }));
    }

    /// With a growing lead, players who want to be asked can still decide everything, but they aren't asked then.
    [Theory]
    [InlineData(SimpleStopTiming.NoStop, 0, true)]
    [InlineData(SimpleStopTiming.AtPinchOrChance, 0, false)]
    [InlineData(SimpleStopTiming.AtPinchOrChance, 8, true)]
    public void A_tired_pitcher_is_left_to_the_team_where_no_question_comes(SimpleStopTiming stops, int lead, bool isLeft)
    {
        var setting = PlayBall(1, stops).stopSetting;
        Assert.Equal(isLeft, !setting.AsksAboutRelief(new(Half: 10, -lead, Outs: 0, Runners: 0)));
    }

    [Fact]
    public void Who_runs_to_the_end_has_her_say_in_each_late_half_that_gets_close()
    {
        HashSet<(int Seed, int Half)> close = [], asked = [];
        for (int seed = 1; seed <= Matches(6); seed++)
        {
            Open(seed, SimpleStopTiming.AtPinchOrChance);
            PlayOn(() =>
            {
                int half = Context.Sequence!.HalfInningIndex;
                if (Speed.IsWaiting) asked.Add((seed, half));
                else if (!Context.Sequence.IsAtBatDecided
                    && new MatchMoment(Context.AtBat.AfterGameSituation, half) is { IsLate: true, IsTurningPoint: true }
                    && OrderMenu.ForAll() is { HasHelp: true, IsSure: false }) close.Add((seed, half));
                if (Speed.IsWaiting || !Speed.IsSkip && !Speed.IsRushing) Speed.Finish();
                return Core.IsGameSet();
            });
        }
        Assert.NotEmpty(close);
        Assert.Empty(close.Except(asked));
    }

    /// Also if she plays by her own rule, which doesn't ask her there.
    [Theory]
    [InlineData(SimpleStopTiming.AtPinch, 7, 3)]
    [InlineData(SimpleStopTiming.Customize, 7, 3)]
    [InlineData(SimpleStopTiming.AtPinchOrChance, 5, 1)]
    public void Who_runs_to_the_end_is_asked_as_soon_as_the_rivals_come_near(SimpleStopTiming stops, int lead, int runs)
    {
        const int HomeRun = 4, Strikeout = 7, HalvesBefore = 11;
        Plays = [.. Enumerable.Repeat(HomeRun, lead), .. Enumerable.Repeat(Strikeout, HalvesBefore * 3), .. Enumerable.Repeat(HomeRun, 6)];
        Open(seed: 2, stops);      // the player's side bats first
        PlayOn(() =>
        {
            if (Context.Sequence!.HalfInningIndex >= HalvesBefore) return Speed.IsWaiting || Core.IsGameSet();
            if (Speed.IsWaiting || !Speed.IsSkip && !Speed.IsSeeking && !Speed.IsRushing) Speed.Finish();
            return false;
        });
        Assert.Equal((lead, runs), (Context.AtBat.AfterGameSituation.playerScore, Context.AtBat.AfterGameSituation.rivalScore));
    }

    [Fact]
    public void Who_runs_to_the_end_sees_the_play_that_decides_it()
    {
        const int Single = 1, HomeRun = 4, Strikeout = 7, OutsBeforeLastHalf = 51;
        Plays = [HomeRun, .. Enumerable.Repeat(Strikeout, OutsBeforeLastHalf), Single, HomeRun];
        var match = Open(seed: 2, SimpleStopTiming.AtPinchOrChance);      // the player's side bats first
        PlayOn(() =>
        {
            if (Speed.IsWaiting || !Speed.IsSkip && !Speed.IsSeeking && !Speed.IsRushing) Speed.Finish();
            return match.LogicCore.IsGameSet();
        });
        Assert.Equal((1, 2), (match.playerScore, match.rivalScore));
        Assert.False(Speed.IsRushing);
    }

    [Theory]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(5)]
    public void Nothing_stops_a_run_to_the_end_while_a_clear_lead_holds(int lead)
    {
        const int Single = 1, HomeRun = 4, Strikeout = 7;
        // a no-hitter would interrupt it
        Plays = [.. Enumerable.Repeat(HomeRun, lead), Strikeout, Strikeout, Strikeout, Single, .. Enumerable.Repeat(Strikeout, 51)];
        var match = Open(seed: 2, SimpleStopTiming.AtPinchOrChance);      // the player's side bats first
        PlayOn(() =>
        {
            if (Context.Sequence!.HalfInningIndex < MatchMoment.SeventhHalf)
            {
                if (Speed.IsWaiting || !Speed.IsSkip && !Speed.IsSeeking && !Speed.IsRushing) Speed.Finish();
            }
            else Assert.False(Speed.IsWaiting, $"Half {Context.Sequence.HalfInningIndex}");
            return match.LogicCore.IsGameSet();
        });
        Assert.Equal((lead, 0), (match.playerScore, match.rivalScore));
    }

    /// A run that was shown is told as well if the match has gone on after it.
    /// <param name="isHasty">Also skips the plays that are shown on the way.</param>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void No_run_that_has_passed_goes_untold(bool isHasty)
    {
        int told = 0;
        for (int seed = 1; seed <= Matches(3); seed++)
        {
            var match = Open(seed, SimpleStopTiming.AtPinchOrChance, SecondSpeed);
            host.Seconds(1);
            Speed.Skip();
            var (score, scoredAt, isTold, isMissed, waited) = ((0, 0), 0, true, false, 0);
            PlayOn(() =>
            {
                var now = (Context.AtBat.AfterGameSituation.playerScore, Context.AtBat.AfterGameSituation.rivalScore);
                int plays = match.innings.Sum(half => half.atBats.Count);
                if (now != score) (scoredAt, isTold, isMissed) = (plays, false, isMissed || Speed.IsRushing);
                else if (!Speed.IsRushing && Context.Sequence!.IsAtBatDecided)      // a play that is shown
                {
                    isMissed = isHasty && plays == scoredAt;
                    if (isHasty && !Speed.IsStop) Speed.Skip();
                }
                score = now;
                if (!isTold && Game.Sequence.Sequence.Instance!.CutInParent.AllInChildren<Text>()
                    .Exists(text => text.Value.Contains(Game.Sequence.HalfResult.ScoreOf(Context.AtBat.AfterGameSituation), StringComparison.Ordinal)))
                {
                    isTold = true;
                    told++;
                }
                waited = Speed.IsWaiting ? waited + 1 : 0;
                if (waited > 5)
                {
                    Assert.True(isTold || !isMissed && plays == scoredAt, $"Seed {seed}, inning {Context.AtBat.InningNumber}, {score}");
                    (isTold, isMissed) = (true, false);
                    LetPlayAndSkip();
                }
                return Core.IsGameSet();
            }, mostFrames: 20_000);
        }
        Assert.NotEqual(0, told);
    }

    [Fact]
    public void Skip_doesnt_wait_for_what_is_seen_from_close_by()
    {
        Open(seed: 1, speed: Slowest);
        bool isSeen() => Context.Sequence!.Nearby.Children.Any(view => view.Active);
        PlayOn(isSeen, frame: 0.05f);
        Speed.Skip();
        host.Seconds(0.2f);
        Assert.False(isSeen());
    }
}
