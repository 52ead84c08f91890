namespace Quorvin.Match.Game.Sequence;

using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Game.Play;
using Quorvin.Match.NeoLogic;
using static Quorvin.Match.Data.Ballistic;
using static Quorvin.Match.Game.Play.Figures;
using Position = Quorvin.Model.Position;

/// Moves the figures on the field to match the current at-bat.
public sealed class FigureDirector : Component
{
    const float HalfWay = 0.5f, Slides = 0.88f; // as shares of the way to the stolen base

    static readonly Runner[] AllRunners = Enum.GetValues<Runner>();

    bool wasSeenFromMound;

    static Play.Figures Figures => Context.Displays.Figures ?? throw new InvalidOperationException("There are no figures on the field");

    Data Data => Get<Sequence>()!.Data;
    bool Side => Data.IsPlayerTurn;
    IUsableAtBat AtBat => Data.GetCurrentAtBat()!;

    public void Playball()
    {
        MoveDefensePosition();
        Figures.HideBatter();
        BatterPostureAndRunnerLead();
    }

    public void HalfEnd()
    {
        Figures.HideBatter();
        Figures.HideRunner();
        Figures.HideRunnerReturn();
        Figures.HideOnDeck();
    }

    public void Rejoice() => Figures.Rejoice();

    public void RejoiceAtHome(IUsableAtBat last) =>
        Figures.RejoiceAtHome(BattersOf(last).Prepend(last.Batter).Select(girl => girl.OrderMember).OfType<Member>()
            .DistinctBy(girl => girl.id), last.IsPlayerTurn);

    public void BatterLeaves() => Figures.HideBatter();

    public void Rehearse() => Figures.Rehearse();

    public void MoveDefensePosition()
    {
        RunnerReturnEnd();
        ShowDefenseAll();
        ShowStamina();
    }

    public void ShowDefenseAll()
    {
        Figures.ShowDefense(Fielders(Data.defensePositions), DefenseMotion.Posture, Side, isCatch: false, isError: false);
        Figures.HideTouch();
    }

    /// Both benches can give such an order; the player's takes effect with the pitch.
    /// <returns>Whether any fielder has to move.</returns>
    public bool TakePlaces() => Figures.TakePlaces(Data.CurrentTacticDic.Values.FirstOrDefault(order => order.TargetIndex
        == TacticsTarget.Fielder)?.MasterTactic?.groupId
        ?? Context.LogicCore.CurrentInning().defenceTeam.fieldersOrder);

    public void BatterPostureAndRunnerLead() => ShowOffense(Figures.ShowRunnerLead);

    /// Between two batters, the runners stay on their bases.
    public void BatterPostureAndRunnersOnBase() => ShowOffense(Figures.ShowRunner);

    void ShowOffense(Action<Dictionary<Runner, Member>, bool> showRunners)
    {
        BatterPosture();
        Figures.HideRunner();
        showRunners(Runners(Data.runners), Side);
        ShowOnDeck();
    }

    public void ShowOnDeck() =>
        Figures.ShowOnDeck(NeoCharacterDisplay.RegisteredNextHitter(Context.LogicCore) is { } next ? new PlayerBase(next, !Side).OrderMember : null, Side);

    public void BatterPosture() => Figures.ShowBatterPosture(Data.GetCurrentBatter(), Side);

    public void BatterBuntPosture()
    {
        Context.Displays.MoundView?.Close();
        Figures.ShowBatterBuntPosture(Data.GetCurrentBatter(), Side);
    }

    public void PitcherPosture() => Figures.ShowPitcherPosture(Data.GetCurrentPitcher(), Side);

    /// Every second batter is shown over the pitcher's shoulder until the ball is hit. With runners on base, this is limited to
    /// the first pitches of important at-bats.
    public void ChooseView()
    {
        if (Context.Displays.MoundView is not { } mound) return;
        mound.Close();
        wasSeenFromMound = !wasSeenFromMound && !FieldEye.IsBrief && Data.CurrentTacticDic.Count == 0
            && (!Figures.HasRunner || Get<Sequence>()!.IsBigMoment(Context.AtBat.AfterGameSituation));
        if (wasSeenFromMound && Data.GetCurrentPitcher() is { } pitcher && Data.GetCurrentDefense(Position.Index.Catcher) is { } catcher
            && Data.GetCurrentBatter() is { } batter)
            mound.Open(pitcher, catcher, batter, Side);
    }

    /// On the last pitch the runners may start.
    public void WatchRunners()
    {
        if (Figures.HasRunner) Context.Displays.MoundView?.Close();
    }

    /// Call this before the last pitches: the fielder at the point where the ball comes down has to be drawn in large before it
    /// gets there.
    public void Scatter() => Figures.Scatter(AtBat);

    public void Pitch()
    {
        Figures.ShowPitcherPitch(Data.GetCurrentPitcher(), Side);
        if (Sequence.SpeedXTimeUnit > 0) Figures.ShowTension();
        Context.Displays.HitBall?.Pitch(Figures);
        Context.Displays.MoundView?.Pitch();
    }

    /// For a hit-and-run.
    public void RunWithPitch() => Figures.RunWithPitch();

    public void ShowStamina()
    {
        if (Figures.PlaceOf(Position.Index.Pitcher) is not { Object.ActiveInTree: true } mound) return;
        var stamina = mound.Object.Find("stamina")!;
        stamina.Active = Context.LogicCore.IsPitcherTired && !Context.LogicCore.IsGameSet();     // before that, her card is enough
        stamina.Get<Gauge>()!.FillTo(Context.LogicCore.GetPitcherStaminaRate());
    }

    public void BeginSwing()
    {
        Figures.BeginSwing(Data.GetCurrentBatter());
        Context.Displays.MoundView?.BeginSwing();
    }

    public void Swing()
    {
        Context.Displays.MoundView?.Close();
        var atBat = AtBat;
        if (!atBat.IsBat()) Figures.ShowCatcherWithPitch(Data.GetCurrentDefense(Position.Index.Catcher), Side);
        if (atBat.IsWalk()) Figures.SeCatch();
        else Figures.ShowBatterSwing(Data.GetCurrentBatter(), Side,
            atBat.IsStrikeOut(), atBat.IsStealBase(), atBat.IsCaughtBattingOut() || atBat.IsError(), atBat.IsHomeRun());
    }

    /// For a strike that isn't the last one: the batter misses or hits a foul.
    public void SwingInVain(bool isFoul)
    {
        Figures.ShowBatterSwingInVain(Data.GetCurrentBatter(), Side, isFoul);
        if (isFoul) Context.Displays.HitBall?.Foul();
        Context.Displays.MoundView?.SwingInVain(isFoul);
    }

    public void Bunt()
    {
        var atBat = AtBat;
        if (atBat.IsWalk())
        {
            Figures.SeCatch();
            BatterPosture();
        }
        else Figures.ShowBatterBunt(Data.GetCurrentBatter(), Side, atBat.IsStrikeOut(), atBat.IsStealBase());
    }

    /// Moves the fielder who deals with the ball.
    public void Defense()
    {
        var atBat = AtBat;
        if (atBat.IsStealBase() || !atBat.IsBat()) return;
        if (atBat.IsHomeRun())
        {
            var fielders = Fielders(Data.defensePositions.Where(position => position != Position.Index.Catcher));
            Figures.ShowDefense(fielders, DefenseMotion.CantCatchPosture, Side, isCatch: false, isError: false);
            return;
        }
        var (motion, isCatch) = MotionOf(atBat);
        if (atBat.GetDefensePlayerForDirection() is { } fielder)
            Figures.ShowDefense(Fielders([fielder]), motion, Side, isCatch, atBat.IsError(), Figures.ThrownTo(atBat), Trajectory.RestOf(atBat, Figures));
        Figures.ShowReceivers(atBat);
        if (Sequence.SpeedXTimeUnit > 0) Figures.ShowSupport(atBat);
    }

    /// Her motion, and whether she has the ball afterwards.
    public static (DefenseMotion Motion, bool IsCatch) MotionOf(IUsableAtBat atBat)
    {
        var angle = atBat.Ballistic?.Angle;
        if (atBat.IsCaughtBattingOut()) return ((angle, atBat.IsBesideFielder() ? atBat.GetBallPositionFromDefensePlayerWhenHit() : BallPosition.None) switch
        {
            (AngleEnum.Fly, _) => DefenseMotion.CatchFly,
            (_, BallPosition.Left) => DefenseMotion.CatchLeftside,
            (_, BallPosition.Right) => DefenseMotion.CatchRightside,
            (AngleEnum.Grounder, _) => DefenseMotion.CatchGrounder,
            (AngleEnum.HalfLiner, _) => DefenseMotion.CatchLiner,
            _ => DefenseMotion.CatchFly,
        }, true);
        if (atBat.IsError()) return (angle switch
        {
            AngleEnum.Grounder => DefenseMotion.CantCatchGrounder,
            AngleEnum.HalfLiner => DefenseMotion.CantCatchLiner,
            _ => DefenseMotion.CantCatchFly,
        }, false);
        if (atBat.IsInfieldHit() || atBat.IsSingle() && atBat.Ballistic?.Area == AreaEnum.Outfield) return (DefenseMotion.CatchGrounder, true);
        return (atBat.GetBallPositionFromDefensePlayerWhenHit() switch
        {
            BallPosition.Left => DefenseMotion.CantCatchLeftside,
            BallPosition.Right => DefenseMotion.CantCatchRightside,
            _ => DefenseMotion.Posture,
        }, false);
    }

    /// Runners run to where the play takes them, or towards a base that they don't reach.
    public void RunBases()
    {
        var atBat = AtBat;
        Figures.ShowRun(Runners(AllRunners), Side, atBat);
        if (atBat.IsHit() || atBat.IsOffenceScored()) Figures.CheerOnDeck(atBat);
        if (atBat.IsHomeRun() && Sequence.SpeedXTimeUnit > 0) Figures.WelcomeHome(MatesOf(atBat).Select(mate => mate.OrderMember).OfType<Member>(), Side);
        if (atBat.IsStrikeOut())
        {
            Figures.ShowStruckOut(atBat.Batter.memberId);
            Figures.CheerPitcher();
        }
        if (!atBat.IsCaughtBattingOut()) return;
        float outAt = atBat.Ballistic?.Angle == AngleEnum.Grounder ? Story.ThrowArrives : Story.BallArrives;
        if (!atBat.IsForceOut()) Figures.ShowRunInVain(atBat.Batter.memberId, outAt);
        if (atBat.ForcedOutRunnerId() is > 0 and var runner) Figures.ShowRunInVain(runner, outAt);
        if (atBat.IsEndOffense()) atBat.AfterGameSituation.baseSituation.Runners.ForEach(left => Figures.ShowRunInVain(left, outAt, isClose: false));
    }

    /// The teammates who can celebrate: neither runners nor the next two batters. The second of these will take her place on
    /// deck, and would have to come out of the dugout while she is still clapping.
    public static IEnumerable<PlayerBase> MatesOf(IUsableAtBat atBat)
    {
        var order = Context.LogicCore.Simulator!.OffenceTeam().order;
        var next = NeoCharacterDisplay.RegisteredNextHitter(Context.LogicCore);
        var afterNext = next == null ? null : order.BattingOrderAt(order.battingOrder.GetNextIndex(next.battingOrder));
        ulong?[] busy = [.. atBat.GetReturnedPlayers(), .. atBat.AfterGameSituation.baseSituation.Runners, next?.id, afterNext?.id];
        return BattersOf(atBat).Where(mate => !busy.Contains(mate.memberId));
    }

    static IEnumerable<PlayerBase> BattersOf(IUsableAtBat atBat) =>
        Enumerable.Range(1, MatchCommon.MemberCurrentMax).Select(Context.LogicCore.Simulator!.OffenceTeam().order.BattingOrderAt)
            .Where(mate => mate != null).Select(mate => new PlayerBase(mate!, !atBat.IsPlayerTurn));

    /// Puts the runners where the play has taken them. Those who have scored walk back.
    public void MoveBase(bool isHideBatter)
    {
        var runners = Runners(AllRunners);
        // If plays take no time, a batter who is out stays visible for a moment.
        if (isHideBatter && (Sequence.SpeedXTimeUnit > 0 || runners.Values.Any(runner => runner.id == AtBat.Batter.memberId))) Figures.HideBatter();
        ShowDefenseAll();
        Figures.HideRunner();
        Figures.ShowRunner(runners, Side);
    }

    public void StealBaseStart()
    {
        Figures.SeRun();
        Figures.ShowSteal(AtBat, 0, HalfWay);
        Figures.ShowTagger(AtBat);
        if (Sequence.SpeedXTimeUnit > 0) Figures.SupportTagger(AtBat);
    }

    public void StealBaseCatcherThrow()
    {
        Figures.ShowCatcherThrow(Data.GetCurrentDefense(Position.Index.Catcher), Side);
        Figures.ShowSteal(AtBat, HalfWay, Slides);
        Context.Displays.HitBall?.ThrowTo(Figures.TagPlaceFor(AtBat), Figures);
    }

    public void StealBase()
    {
        var atBat = AtBat;
        var runner = atBat.IsStealBaseThird() ? Data.GetRunner(atBat, Runner.Third) ?? Data.GetRunner(atBat, Runner.Second)
            : atBat.BaseStealRunner?.OrderMember;
        if (atBat.IsStealBaseThird()) PitcherPosture();     // at second base she would cover the action
        Figures.ShowSlide(atBat, runner, Data.GetCurrentDefense(TaggerOf(atBat)), Side);
    }

    public void EndSlide() => Figures.EndSlide(AtBat.IsSuccessStealBase());

    public void ReturnTagger() => Figures.ReturnTagger(AtBat);

    public void RunnerReturnEnd() => Figures.HideRunnerReturn();

    public void SetCurrentTacticEffect(Tactics tactic) => Figures.SetCurrentTacticEffect(tactic);

    public void HideTactics() => Figures.HideTactics();

    /// Called after an order that has changed the players or their positions.
    public void Reload()
    {
        PitcherPosture();
        BatterPostureAndRunnersOnBase();
        ShowDefenseAll();
        ShowStamina();
    }

    Dictionary<Position.Index, Member> Fielders(IEnumerable<Position.Index> positions) =>
        positions.Select(position => (position, Member: Data.GetCurrentDefense(position)))
            .Where(at => at.Member != null).ToDictionary(at => at.position, at => at.Member!);

    Dictionary<Runner, Member> Runners(IEnumerable<Runner> runners) =>
        runners.Select(runner => (runner, Member: Data.GetCurrentRunner(runner)))
            .Where(at => at.Member != null).ToDictionary(at => at.runner, at => at.Member!);
}
