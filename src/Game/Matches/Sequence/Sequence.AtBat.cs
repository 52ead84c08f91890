namespace Quorvin.Match.Game.Sequence;

using System.Collections;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Game.Ui;
using Quorvin.Match.NeoLogic.LuaData;
using Quorvin.Scene.MatchSetting;
using Story = Quorvin.Match.Game.Play.Story;

// One at-bat: what comes before it, the pitch, the play, and what follows from it.
public sealed partial class Sequence
{
    const float ShortestAtBat = 0.15f, DuelEnd = 0.7f, NewsBeforeStop = 1.5f;
    const double QuietStakes = 0.045, BigStakes = 0.06;
    const int MostOuts = MatchCommon.OutCountMax - 1;

    // As the match's units of time.
    const int FirstPitches = 120, BeforeLastPitch = 80, Shift = 60;

    readonly StopPace pace = new(isFirstDay: Player.User.User is { loginDaysCount: 1 });
    readonly Advice advice;
    readonly EarlierPitches pitches;

    bool isHalfOver;
    (bool IsAsked, bool IsAlone) relief;

    /// Too late for orders: they are for the next batter.
    public bool IsAtBatDecided { get; private set; }

    IEnumerator Play()
    {
        double begun = World.RealTime;
        IsAtBatDecided = false;
        if (!LogicCore.CurrentInning().atBatLoaded) CallBatter();
        if (IsSilent)
        {
            LuaHelper.ClearTideBreakLog(); // seen before the match was broken off, or not to be seen
            Move(Figures.MoveDefensePosition);
        }
        else yield return Prepare();

        Move(Figures.BatterPostureAndRunnerLead);
        ProcessInning();
        IsAtBatDecided = true;
        if (!IsSilent) yield return null; // at the highest speed all of the at-bat would fall into one frame
        if (DramaViewEnable) atBatDrama.AddPlayedDramaInningLogs();
        if (OperatePickOffThrow && !Context.AtBat.IsCaughtLeaning())
        {
            if (!LogicCore.RestoreGame) yield return PickOffThrow(safe: true);
            OperatePickOffThrow = false; // and the batter is still there
            yield break;
        }
        var atBat = Data.GetCurrentAtBat();
        if (atBat != null && !IsSilent)
        {
            yield return ShowAtBat(atBat);
            if (leftForTutorial) yield break;
            if (DramaViewEnable) yield return EndDuel(atBat);
            yield return HearVerdict();
            while (World.RealTime < begun + ShortestAtBat) yield return null;
        }
        else if (atBat != null)
        {
            OperatePickOffThrow = false;
            LuaHelper.ClearAutoTacticsLog();
            BookPlay(atBat);
            BookScore(atBat);
            yield return null;
        }
        Finish();
        if (atBat != null) AtBatIndex++;
        if (!isHalfOver && atBatDrama.IsDramaSignTiming()) yield return AnnounceDuel();
    }

    /// Whoever has just reached base is seen. Only when the next batter is there it is sure that a duel follows.
    IEnumerator AnnounceDuel()
    {
        var runner = LogicCore.CurrentInning().atBatInfo.hitter;
        CallBatter();
        if (atBatDrama.IsDramaTiming()) yield return Proceed(atBatDrama.ShowDramaSignAsync(runner));
    }

    /// The match stops here when the player wants to give orders.
    IEnumerator Prepare()
    {
        Move(Figures.PitcherPosture); // she may have been relieved
        Move(Figures.ShowStamina);
        Move(Figures.BatterPosture);
        Move(Figures.ShowOnDeck);
        Move(Figures.RunnerReturnEnd);
        LogicCore.RecallOrders();
        if (Data.CurrentTacticDic.Count > 0) NeoMatchGadgetController.Reload<NeoOperationCostDisplay>();
        ShowWaitingOrders();
        bool isAsked = CallPlayer();
        if (isAsked && MatchStopSetting.IsAboutRelief) yield return ShowStopInformation(); // both pitchers come up at once
        yield return ShowBeforeAtBatCutIn(isAsked);
        yield return ShowTideBreaks();
        if (MatchTutorial.IsDialogTiming()) yield return Proceed(MatchTutorial.ShowTutorialDialogAtGround());
        // Who never wants to be asked leaves the match to her players until she gives an order.
        bool decides = isAsked || DramaViewEnable || IsSkip && Context.GameData!.stopSetting.SimpleStopTiming != SimpleStopTiming.NoStop;
        if (MatchPreference.IsUseTacticArtWithAutomaticLapsPlayingMatch) yield return GiveArts();
        else
        {
            if (DramaViewEnable)
            {
                Speed.DropPendingStop(); // she is asked here
                yield return PrepareDuel();
            }
            if (!DramaViewEnable) yield return StopForOrders();
        }
        yield return GetReady(decides);
        while (IsCalled)
        {
            yield return StopForOrders();
            yield return GetReady(decides: true);
        }
    }

    /// Decides whether the player has a say in this at-bat: in a duel, or in a stop for orders.
    /// <returns>Whether it is a stop.</returns>
    bool CallPlayer()
    {
        var (setting, now) = (Context.GameData!.stopSetting, Context.AtBat.AfterGameSituation);
        bool isLastCall = Speed.IsRushing && !World.Pointer.Down && setting.SimpleStopTiming != SimpleStopTiming.NoStop && pace.IsLastCall(HalfInningIndex);
        if (isLastCall) Speed.StopDelay();
        DramaViewEnable = !MatchPreference.IsUseTacticArtWithAutomaticLapsPlayingMatch && atBatDrama.IsDramaTiming();
        bool isAsked = !DramaViewEnable && !IsTutorial && !Speed.IsRushing && pace.IsDue(setting, HalfInningIndex);
        if (isAsked || isLastCall || DramaViewEnable) pace.Ask(HalfInningIndex, now);
        var moment = new MatchMoment(now, HalfInningIndex);
        Context.Displays.Speed?.IsQuiet = !isAsked && !IsTutorialPartA && moment.Stakes < QuietStakes;
        Context.Displays.Speed?.Highest = IsTutorial ? 1 : Finale.Pace(moment);
        if (isAsked) Speed.StopDelay();
        else
        {
            if (!DramaViewEnable && !IsTutorial) advice.TellWhyNobodyAsks();
            if (Speed.IsSlow && !IsSkip) Speed.Play(); // the play that an order was for is over
        }
        return isAsked;
    }

    /// The skipper still wants to say something about this batter.
    bool IsCalled => Speed.IsCalled && !DramaViewEnable && !IsRepeating && !HasNothingToOrder();

    /// The first pitches are thrown before the scripts decide the at-bat: so long she can be called back.
    IEnumerator GetReady(bool decides)
    {
        yield return Pause(5);
        // Said again, it tells the players to leave the energy to a skipper who is there.
        if (decides && Context.GameData!.stopSetting.EntrustToPlayer) AutoMatchSimulator.SetInitialOperation();
        AskAboutRelief();
        Move(Figures.MoveDefensePosition);
        Move(() => Figures.TakePlaces());
        yield return Pause(100);
        if (DramaViewEnable || OperatePickOffThrow || IsCalled) yield break;
        Show(() => Context.Displays.Announcer?.SayAtBatComment(Context.AtBat));
        Data.Count.Begin();
        yield return pitches.Show(FirstPitches, swings: !IsBunt());
    }

    /// The bench hears it before it looks after the next pitcher.
    void AskAboutRelief()
    {
        // Who was asked once has the say until the end: nobody overrules her when the lead has grown.
        bool isAsked = !IsTutorial && !Speed.IsRushing
            && (relief.IsAsked || Context.GameData!.stopSetting.AsksAboutRelief(Context.AtBat.AfterGameSituation, InningIndex + 1));
        if (relief == (isAsked, Speed.IsRushing)) return;
        relief = (isAsked, Speed.IsRushing);
        LogicCore.AskAboutRelief(relief.IsAsked, relief.IsAlone);
    }

    /// When the match stops, the orders hide what the announcer says.
    IEnumerator HearNews()
    {
        bool hasNews = false;
        Show(() => hasNews = Context.Displays.Announcer?.TellNews() == true);
        if (hasNews) yield return Wait.Seconds(NewsBeforeStop);
    }

    /// What is said of an order belongs to the batter it was for, at any speed.
    static IEnumerator HearVerdict()
    {
        if (Context.Displays.OrderVerdict is not { IsSeen: true } verdict) yield break;
        while (!verdict.IsRead || IsStop) yield return null;
        verdict.Leave();
        while (verdict.IsSeen) yield return null;
    }

    IEnumerator StopForOrders()
    {
        if (IsSkip) yield return HearNews();
        // The lessons of the first match have stopped it themselves, and the order is given.
        if (MatchTutorial.IsLeftToPlayer && MatchTutorial.IsDialogTiming() && LogicCore.CanOrder) Speed.StopDelay();
        if (IsSkip && !HasNothingToOrder()) Speed.Stop();
        if (IsStop && !IsTutorialPartA && !MatchStopSetting.IsAboutRelief) Proceed(ShowStopInformation()); // beside the orders
    }

    /// Once a runner has stolen, all may be said for this batter. The match then stops at the next one.
    static bool HasNothingToOrder() => LogicCore.CurrentInning().doBaseStealThisAtBat && !LogicCore.GetValidTactics().Exists(tactic => !tactic.IsLeftToBench);

    /// One that fails leaves the at-bat to the field.
    IEnumerator PrepareDuel()
    {
        yield return Proceed(atBatDrama.Prepare());
        DramaViewEnable = atBatDrama.DramaViewEnable;
    }

    IEnumerator EndDuel(IUsableAtBat atBat)
    {
        if (!BatterStays(atBat)) Move(Figures.BatterLeaves);
        Show(() => atBatDrama.ReturnToSequence(atBat));
        DramaViewEnable = atBatDrama.DramaViewEnable;
        if (!DramaViewEnable) yield return Wait.Seconds(DuelEnd);
    }

    IEnumerator ShowAtBat(IUsableAtBat atBat)
    {
        using var scenes = new SideScenes(this);
        Data.Count.Decide(atBat);
        yield return ShowAutoTactics();
        if (DramaViewEnable) yield return Proceed(atBatDrama.PlayAtBatAsync(atBat, OperatePickOffThrow)); // then the field catches up at once
        bool bunts = IsBunt() || atBat.IsSacrificeBunt();
        Move(bunts ? Figures.BatterBuntPosture : Figures.BatterPosture);
        if (Context.AtBat is AtBatFromSimulator live)
        {
            yield return ShowTide(live.TideAfterSkillTidal);
            yield return ShowTide(live.TideAfterSkillReset);
        }
        bool isShifting = false;
        Move(() => isShifting = Figures.TakePlaces());      // the benches have ordered, too
        if (isShifting) yield return Pause(Shift);
        yield return pitches.Show(BeforeLastPitch, swings: !bunts);
        if (IsTutorialTransition)
        {
            yield return TutorialTransition();
            yield break;
        }

        yield return scenes.Begin(Ask(cutIn.GetAllyTimelyHit), holdsResult: true);
        bool hasTimelyHit = scenes.Any;
        yield return scenes.Until(scene => scene.HasReachedBatter);
        yield return scenes.Begin(Ask(cutIn.GetDefensePreventAllyPinch), holdsResult: true);
        yield return scenes.Until(scene => scene.HasReachedBatter);
        if (!scenes.Any) yield return scenes.Begin(Ask(cutIn.GetOrderResult), holdsResult: true);

        if (afterPlayBall is { Done: false }) yield return afterPlayBall;
        Show(scoreboard.EndAnnouncement);
        if (!OperatePickOffThrow) Move(Figures.Pitch);
        if (!OperatePickOffThrow && !bunts && !atBat.IsWalk() && !scenes.Any) Move(Figures.BeginSwing);
        yield return Pause(100);
        yield return scenes.Until(scene => scene.HasReached(Animation.NeoStage.Libretto.StageState.Result));
        if (bunts) Move(Figures.Bunt);
        else if (!OperatePickOffThrow) Move(Figures.Swing);
        if (!BatterStays(atBat) && Data.CurrentTacticDic.Count > 0)
        {
            Data.ClearCurrentTactic();
            NeoMatchGadgetController.Reload<NeoOperationCostDisplay>();
        }

        if (OperatePickOffThrow) yield return ShowPickOff();
        else if (atBat.IsStealBase()) yield return ShowSteal(atBat, scenes);
        else yield return ShowBattedBall(atBat, scenes);

        if (!BatterStays(atBat) && atBat.AfterGameSituation.outCount <= MostOuts) Move(() => Figures.MoveBase(isHideBatter: true));
        BookPlay(atBat);
        yield return scenes.End();
        NeoMatchGadgetController.Reload(ReloadType.All);
        if (!(atBat.IsPlayerTurn && hasTimelyHit) && !BatterStays(atBat)
            && Ask(cutIn.GetScore) is { } score) yield return PlayLocked(score);
        BookScore(atBat);
        Show(() => Context.Displays.Announcer?.SayConditionNews(atBat));
        advice.OfferEnd(atBat.AfterGameSituation);
    }

    /// Skills may have turned the mood before the pitch.
    IEnumerator ShowTide(TideDump? tide)
    {
        if (NeoMatchGadgetController.Get<NeoTideMeterDisplay>().FirstOrDefault() is not { } meter) yield break;
        bool shown = false;
        Show(() => shown = meter.TryShow(tide));
        if (shown && SpeedXTimeUnit > 0) yield return Proceed(meter.WaitForAnimation());
    }

    IEnumerator ShowPickOff()
    {
        if (!DramaViewEnable) yield return PickOffThrow(safe: false);
        Move(() => Figures.MoveBase(isHideBatter: false));
        OperatePickOffThrow = false;
    }

    IEnumerator ShowSteal(IUsableAtBat atBat, SideScenes scenes)
    {
        yield return scenes.Begin(Ask(() => atBat.IsPlayerTurn
            ? cutIn.GetStealMakeAllyChance()
            : cutIn.GetCatcherThrowingPreventAllyPinch()));
        Move(Figures.StealBaseStart);
        yield return Pause(100);
        Move(Figures.HideTactics);
        Move(Figures.StealBaseCatcherThrow);
        yield return Pause(100);
        Move(Figures.StealBase);
        yield return Pause(200);
        Show(() => ShowBall(atBat, scenes));
        yield return Pause(400);
        Show(() => Context.Displays.HitBall?.Leave());
        yield return scenes.End();
        Data.Count.AddBall();
        ShowCount(Data.Count.Balls, Data.Count.Strikes);
        if (atBat.AfterGameSituation.outCount > MostOuts) yield break;
        Move(Figures.StealBaseEnd);
        Move(() => Figures.MoveBase(isHideBatter: false));
        ShowWaitingOrders();
    }

    void ShowWaitingOrders()
    {
        foreach (var order in Data.CurrentTacticDic.Values) Move(() => Figures.SetCurrentTacticEffect(order));
    }

    IEnumerator ShowBattedBall(IUsableAtBat atBat, SideScenes scenes)
    {
        Show(() => ShowBall(atBat, scenes));
        Move(Figures.PitcherPosture);
        Move(Figures.Defense);
        Move(Figures.RunBases);
        NeoMatchGadgetController.Reload<BreakingBallDisplay>();
        for (var play = Pause(400); !play.Done;)
        {
            if (play.Share >= Story.WordsFor(atBat)) scenes.ShowResults();
            yield return null;
        }
        Move(Figures.HideTactics);
        Show(() => Context.Displays.HitBall?.Leave());
    }

    /// Its way, and what the stand thinks of the play.
    void ShowBall(IUsableAtBat atBat, SideScenes scenes)
    {
        Context.Displays.Announcer?.MakeWay(atBat);
        Context.Displays.Stand?.Answer(atBat, () => scenes.HideWords);
        if (Context.Displays.Figures is { } figures) Context.Displays.HitBall?.Set(atBat, figures, Data.IsPlayerTurn);
    }

    /// Much hangs on this at-bat.
    public bool IsBigMoment(GameSituation now) => new MatchMoment(now, HalfInningIndex).Stakes >= BigStakes;

    public bool WasBigMoment(IUsableAtBat atBat) => IsBigMoment(atBat.BeforeGameSituation!);

    /// Only a runner has moved.
    public static bool BatterStays(IUsableAtBat atBat) => atBat.IsStealBase() || atBat.IsCaughtLeaning();

    void BookPlay(IUsableAtBat atBat)
    {
        if (!BatterStays(atBat))
        {
            Data.AddAtBatResult(atBat);
            Show(scoreboard.SetCurrentHit);
            Show(scoreboard.SetCurrentError);
        }
        int outs = atBat.AfterGameSituation.outCount;
        if (outs <= MostOuts) Show(() => scoreboard.SetOutCount(outs));
    }

    void BookScore(IUsableAtBat atBat)
    {
        if (BatterStays(atBat)) return;
        Data.GivenOrders.Clear();
        Show(() => scoreboard.SetCurrentHalfInningScore(isWriteZero: false));
        Show(scoreboard.SetCurrentTotalScore);
        ClearCount();
    }

    void Finish()
    {
        var (own, rival) = (Simulator.PlayerTeam().order.Pitcher(), Simulator.OpponentTeam().order.Pitcher());
        bool change = LogicCore.CurrentInning().change;
        LogicCore.FinishInning();
        isGameset = LogicCore.IsGameSet();
        if (!isGameset)     // the scripts relieve a tired pitcher also after the last out
        {
            Move(() => NeoCharacterDisplay.ShowPitcherSubstitution(LogicCore, own, isAlly: true));
            Move(() => NeoCharacterDisplay.ShowPitcherSubstitution(LogicCore, rival, isAlly: false));
        }
        isHalfOver = change || isGameset;
        if (!isHalfOver) return;
        Data.ClearCurrentTactic();
        Show(() => scoreboard.SetCurrentHalfInningScore(isWriteZero: true));
        ClearCount();
        Show(() => scoreboard.SetOutCount(0));
    }

    internal void ShowCount(int balls, int strikes) => Show(() => scoreboard.SetCount(balls, strikes));

    void ClearCount()
    {
        Data.Count.Clear();
        ShowCount(0, 0);
    }
}
