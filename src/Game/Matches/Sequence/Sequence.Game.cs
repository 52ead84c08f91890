namespace Quorvin.Match.Game.Sequence;

using System.Collections;
using Quorvin.GUI;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Game.Ui;
using Quorvin.Match.NeoLogic.LuaData;
using Quorvin.Model;
using Quorvin.Scene;
using Quorvin.Scene.MatchSetting;
using Quorvin.Tutorial;

// The course of a match from the first pitch to the end, and all calls to the scripts.
public sealed partial class Sequence
{
    const int HalfIndexMax = 1, LateInning = 6;
    const float ShortestAtBat = 0.15f, DuelEnd = 0.7f, CallTime = 1;

    // In the match's units of time.
    const int FirstPitches = 120, BeforeLastPitch = 80, LastPitch = 95, Shift = 60, WalksUp = 100, StandsThere = 60, SeesInvitation = 110;

    bool isHalfOver;

    /// The time at which this batter was called.
    double begun;

    static bool IsOver => LogicCore.IsGameSet();

    /// Plays the whole match. Run this through <see cref="MatchGuard"/>.
    /// <param name="opening">A scene that covers the field while everything is prepared.</param>
    public IEnumerator Game(IWait opening)
    {
        yield return null; // waits until scoreboards, figures and other components of this object have started
        LogicCore.CurrentInning().BeforeAtBat();
        bool goesOn = LogicCore.RestoreGame;
        if (goesOn) Show(atBatDrama.LoadPlayedDramaInningLogs);
        Show(Scorekeeper.PlayBall);
        Move(Figures.Playball);
        yield return null;
        NeoMatchGadgetController.Reload(ReloadType.All);
        Move(() => Context.Displays.Announcer?.SayStartComment());
        if (World.Drawn)
        {
            foreach (var orders in NeoMatchGadgetController.Get<TacticsDisplay>()) yield return Proceed(orders.Rehearse());
            // The result needs this, and calculating it for the first time would cause a delay there.
            Show(() => _ = Player.Team.GetCharactersInOrder().FirstOrDefault()?.NextGrowth);
            yield return null;
        }
        yield return opening;
        if (!goesOn)
        {
            if (IsTutorial) yield return Proceed(GroundScroll.Play());
            yield return Proceed(Playball.Play());
        }
        yield return null; // the first at-bat needs a frame of its own
        if (Context.GameData!.stopSetting.EntrustToPlayer && !IsTutorial)
        {
            if (!goesOn) Interludes.BeginAfterPlayBall();
            AutoMatchSimulator.SetInitialOperation();
        }

        yield return Innings();
        yield return End();
    }

    /// From the last play to the announcement of the end.
    IEnumerator End()
    {
        MatchHeadStart.ReadResult();
        if (Speed.IsRushing && rush.TellOfEnd(advice.HasOfferedEnd) is { } end) yield return Interludes.Tell(end);
        Show(() => Context.Displays.LightTideBreak?.Finish());
        Show(() => Context.Displays.Announcer?.SayEndComment());
        var bonuses = Speed.IsRushing ? null : NeoMatchGadgetController.Get<ScoreDisplay>().Select(score => Proceed(score.AddBonuses())).FirstOrDefault();
        yield return Pause(200);
        Context.Displays.Speed?.IsInteractable = false;
        Context.Displays.ConfigButton?.IsInteractable = false;
        yield return Wait.Seconds(0.5f);
        if (bonuses != null) yield return bonuses;
        yield return Proceed(gameSet.Play(Data.GetCurrentHalfInning()));
        yield return Wait.Seconds(0.5f);
        if (IsTutorial) yield break;
        Preference.SavePrefs();
        if (Context.GameData!.IsFirstAlone) Preferences.SetInt(Match.Data.Game.MomentumKey, 0);
    }

    IEnumerator Innings()
    {
        for (; !IsOver; InningIndex++)
        {
            NeoMatchGadgetController.Play();
            Log.Info($"Inning {InningIndex + 1}");
            for (HalfIndex = 0; HalfIndex <= HalfIndexMax && !IsOver; HalfIndex++) yield return Half();
        }
        // Goes back to the last half that was played.
        InningIndex--;
        HalfIndex--;
        Show(() => Context.Displays.SpeedHints?.OffersEnd = false);
        Show(() => Scorekeeper.SetActiveCurrentHalfInning(false));
        Show(() => Scorekeeper.SetActiveCurrentOffense(false));
        Show(Scorekeeper.SetLastHalfInningScore);
    }

    IEnumerator Half()
    {
        bool isTieBreak = MatchCommon.IsTieBreak(InningIndex + 1);
        Context.Displays.Speed?.PassesBy = false;
        CallBatter();
        Move(Figures.MoveDefensePosition);
        if (isTieBreak) Move(Figures.BatterPostureAndRunnersOnBase);      // in a tie-break, each half begins with runners
        Show(() => Scorekeeper.SetCurrentHalfInning(InningIndex));
        Show(Scorekeeper.SetCurrentOffense);
        Show(() => Context.Displays.HitBall?.Clear());
        if (!IsSilent) yield return OpenHalf();
        else if (isTieBreak) Show(TieBreak.PlayMusic);     // the match was resumed there

        isHalfOver = false;
        for (AtBatIndex = 0; !isHalfOver;) yield return Play();

        if (!IsOver) yield return CloseHalf();
        Move(Figures.HalfEnd);
        if (Data.GetCurrentHalfInning() is { } half) Move(() => Context.Displays.Announcer?.EndHalf(half));
        if (IsOver) ShowOutcome();
        else Move(() => Context.Displays.TeamMember?.SayEmotion(Data.GetCurrentHalfInning()));
    }

    /// Shows the news at the beginning of a half, with enough time to read it.
    IEnumerator OpenHalf()
    {
        if (InningIndex == MatchCommon.InningMax && HalfIndex == 0) Speed.ShowPlay();      // shows that the match goes on
        yield return TakeField();
        int energyBefore = EnergyAtPlay;
        EnergyAtPlay = LogicCore.RemainCost;
        if (!Speed.IsRushing) yield return Interludes.OpenHalf(energyBefore);
        if (!IsHurried || IsSkip) yield break;
        // Late in a match, the first batters would otherwise be out before the player has read about the last half and could stop
        // the match.
        if (InningIndex >= LateInning && Simulator.IsPlayerTurn() && OrderStops.IsWanted && !Speed.IsRushing) yield return Wait.Seconds(CallTime);
        else if (SpeedXTimeUnit > 0) yield return HearHalf();
    }

    /// Leaves time to read about the last play and shows the reactions.
    IEnumerator CloseHalf()
    {
        if (!IsHurried) yield return HearResult();
        if (IsSilent) yield break;
        if (Ask(cutIn.GetGreatEscape) is { } escape) yield return Interludes.PlayLocked(escape);
        else if (Ask(() => SecondCamera.AfterHalf(Data.GetCurrentHalfInning()!, this)) is { } face) yield return face.Play();
    }

    /// The summary of the other half is shown before the first pitch, unless there is more important news.
    IEnumerator HearHalf()
    {
        for (double end = World.Time + CallTime; World.Time < end && Context.Displays.Announcer is { IsTellingNews: true };) yield return null;
    }

    /// Puts all players in their places.
    IEnumerator TakeField()
    {
        var cards = NeoMatchGadgetController.Get<NeoCharacterDisplay>().Select(card => card.Object);
        yield return Proceed(StillPicture.Until([Context.Displays.Figures?.Object, .. cards]));
        if (!Speed.IsRushing) Move(Figures.Rehearse);     // called this late, because otherwise they would wait for pictures that aren't needed yet
        yield return null;
    }

    void ShowOutcome()
    {
        Show(() => Context.Displays.PlayerCards?.Object.Active = false);        // nobody bats any more
        Move(Figures.MoveDefensePosition);
        if (Data.GetCurrentHalfInning()?.atBats.LastOrDefault() is { } last && last.EndsMatch()) Move(() => Figures.RejoiceAtHome(last));
        if (Context.GameData!.IsWin)
        {
            if (!Data.IsPlayerTurn) Move(Figures.Rejoice);
            Move(() => Context.Displays.Stand?.Celebrate());
        }
        NeoMatchGadgetController.Reload<BaseSituationDisplay>();
    }

    /// The scripts may have sent in a pinch hitter.
    void CallBatter()
    {
        var next = Ask(() => NeoCharacterDisplay.RegisteredNextHitter(LogicCore));
        LogicCore.CurrentInning().BeforeAtBat();
        Move(() => NeoCharacterDisplay.ShowHitterSubstitution(LogicCore, next, Simulator.IsPlayerTurn()));
        Reload(ReloadType.All);
        Move(() => Context.Displays.Announcer?.Introduce(Context.AtBat));
    }

    void RelieveByTeam()
    {
        var tired = Simulator.PlayerTeam().order.Pitcher();
        if (Ask<PlayerBase>(() => stops.RelieveByTeam()) == null) return;
        Reload(ReloadType.All);
        Move(() => NeoCharacterDisplay.ShowPitcherSubstitution(LogicCore, tired, isAlly: true));
    }

    /// Plays one at-bat, or a steal before it.
    IEnumerator Play()
    {
        begun = World.RealTime;
        IsAtBatDecided = false;
        if (!LogicCore.CurrentInning().atBatLoaded) CallBatter();
        if (LogicCore.IsRecalling) Dugout.NoteRepeated(Context.AtBat);
        if (IsSilent) Repeat();
        else
        {
            RelieveByTeam();
            NeoMatchGadgetController.Reload<TiredPitcherButton>();
            yield return Prepare();
            ProcessInning();
        }
        IsAtBatDecided = true;
        if (!IsSilent) yield return null; // at the highest speed, a whole at-bat would otherwise take a single frame
        if (DramaViewEnable) atBatDrama.AddPlayedDramaInningLogs();
        if (OperatePickOffThrow && !Context.AtBat.IsCaughtLeaning())
        {
            if (!IsSilent) yield return Interludes.PickOffThrow(safe: true);
            Move(Figures.HideTactics);
            OperatePickOffThrow = false; // the batter's turn isn't over
            yield break;
        }
        var atBat = Data.GetCurrentAtBat();
        if (atBat != null)
        {
            Context.GameData!.OrderTally.See(atBat, Simulator.PlayerTeam().RepaidFor);
            yield return IsSilent ? PassOver(atBat) : ShowAtBat(atBat);
        }
        Finish();
        if (atBat != null) AtBatIndex++;
        // After a run there is enough news.
        if (!isHalfOver && atBat?.IsOffenceScored() != true && atBatDrama.IsDramaSignTiming()) yield return AnnounceDuel();
    }

    /// Repeats what the player had seen before the match broke off. Only the last part of it is shown again.
    void Repeat()
    {
        var now = new AtBatSnapShot(Context.AtBat);
        LuaHelper.ClearTideBreakLog();
        Move(Figures.MoveDefensePosition);
        NeoMatchGadgetController.Reload(ReloadType.All);
        ProcessInning();
        Dugout.NoteRepeated(now);
    }

    /// The match stops here if the player wants to give orders.
    IEnumerator Prepare()
    {
        StepIn();
        rush.GoOn();
        DramaViewEnable = !MatchPreference.IsUseTacticArtWithAutomaticLapsPlayingMatch && atBatDrama.IsDramaTiming();
        bool isAsked = stops.Call();
        if (rush.HasArrived)
        {
            // The last play hasn't moved the fielders back, and some of them still look after the ball.
            Move(Figures.MoveDefensePosition);
            Move(Figures.BatterPostureAndRunnersOnBase);
            yield return TakeField();
        }
        else yield return Proceed(StillPicture.Until(Context.Displays.Figures?.Batter));      // the pitcher can't throw to an empty box
        yield return TellBefore(isAsked);
        bool decides = isAsked || DramaViewEnable || IsSkip && OrderStops.IsWanted;
        if (DramaViewEnable) yield return PrepareDuel();
        if (MatchPreference.IsUseTacticArtWithAutomaticLapsPlayingMatch) yield return Dugout.GiveArts();
        else if (!DramaViewEnable)
        {
            if (IsSkip) yield return TakePlaces();      // the player chooses with the field in view, and the orders for the last batter no longer count
            yield return stops.Stop();
        }
        yield return GetReady(decides);
        while (stops.IsCalled)
        {
            yield return stops.Stop();
            yield return GetReady(decides: true);
        }
    }

    /// Shows what the player has missed, why she is asked, and how important this batter is.
    IEnumerator TellBefore(bool isAsked)
    {
        if (IsSkip || DramaViewEnable || stops.TeachesCall || MatchTutorial.IsDialogTiming()) yield return HearResult();
        bool isAboutRelief = isAsked && MatchStopSetting.IsAboutRelief;
        bool hasCards = !DramaViewEnable && !isAboutRelief && IsSkip;       // the news is shown beside the cards
        if (!hasCards && rush.TakeNews() is { } news) yield return Interludes.Tell(news);
        if (isAboutRelief) yield return Interludes.ShowStopInformation(); // both pitchers are shown at once
        if (stops.TakeLack()) yield return Interludes.TellOfLack();
        yield return Interludes.ShowBeforeAtBatCutIn(isAsked);
        yield return Interludes.ShowTideBreaks();
        if (MatchTutorial.IsDialogTiming())
        {
            yield return TakePlaces();      // a lesson may stop the match for orders
            yield return Proceed(MatchTutorial.ShowTutorialDialogAtGround());
        }
        if (stops.TeachesCall) yield return Proceed(MatchTutorial.ShowCall());
    }

    /// Shows the batter and the pitcher, with the orders that still apply to them.
    void StepIn()
    {
        Move(Figures.PitcherPosture); // the pitcher may have been replaced
        Move(Figures.ShowStamina);
        Move(Figures.BatterPosture);
        Move(Figures.ShowOnDeck);
        if (SpeedXTimeUnit > 0) Move(() => NeoCharacterDisplay.PrepareNextHitter(LogicCore));
        Move(Figures.RunnerReturnEnd);
        LogicCore.RecallOrders(Dugout.Note);
        if (Data.CurrentTacticDic.Count > 0) NeoMatchGadgetController.Reload<NeoOperationCostDisplay>();
        Dugout.ShowWaitingOrders();
    }

    IEnumerator TakePlaces()
    {
        bool isShifting = false;
        Move(() => isShifting = Figures.TakePlaces());
        if (isShifting) yield return Pause(Shift);
    }

    /// The first pitches are thrown before the scripts decide the at-bat, so the player can still stop the match for this batter.
    IEnumerator GetReady(bool decides)
    {
        yield return Pause(5);
        stops.TellBench(decides);
        Move(Figures.MoveDefensePosition);
        Move(() => Figures.TakePlaces());
        if (!DramaViewEnable && !OperatePickOffThrow) Move(Figures.ChooseView);
        bool isFromMound = Context.Displays.MoundView is { IsOpen: true };
        var face = isFromMound || decides ? null : Ask(() => SecondCamera.Before(Context.AtBat, this));
        if (face != null)
        {
            yield return face.Play();
            Context.Displays.Speed?.TakeTime();     // a single pitch is too short for an introduction
        }
        yield return Pause(isFromMound || face != null ? StandsThere : WalksUp);
        while (World.RealTime < begun + Speed.TimeToRead) yield return null;
        Interval? invitation = null;
        while (stops.IsInviting && !(invitation ??= Pause(SeesInvitation)).Done) yield return null;
        if (DramaViewEnable || OperatePickOffThrow || stops.IsCalled) yield break;
        Show(() => Context.Displays.Announcer?.SayAtBatComment(Context.AtBat, isIntroduced: face != null));
        Data.Count.Begin(Speed.Shortens || MatchTutorial.IsOpening || MatchTutorial.IsToBeSeen, isAnnounced: face != null);
        yield return pitches.Show(FirstPitches, swings: !IsBunt());
    }

    /// The play counts, but isn't shown.
    IEnumerator PassOver(IUsableAtBat atBat)
    {
        OperatePickOffThrow = false;
        LuaHelper.ClearAutoTacticsLog();
        Scorekeeper.BookPlay(atBat);
        Scorekeeper.BookScore(atBat);
        rush.SeePlay();
        yield return null;
    }

    IEnumerator ShowAtBat(IUsableAtBat atBat)
    {
        rush.SlowFor(atBat);
        Data.Count.Decide(atBat, IsBunt() || atBat.IsSacrificeBunt(), EarlierPitches.Seen(DramaViewEnable));
        yield return Interludes.ShowAutoTactics();
        if (DramaViewEnable) yield return Proceed(atBatDrama.PlayAtBatAsync(atBat, OperatePickOffThrow)); // the field then shows the new situation at once

        bool bunts = IsBunt() || atBat.IsSacrificeBunt();
        Move(bunts ? Figures.BatterBuntPosture : Figures.BatterPosture);
        yield return Interludes.ShowTides();
        yield return TakePlaces();      // the benches may have given orders, too
        Move(Figures.WatchRunners);
        Move(Figures.Scatter);
        yield return pitches.Show(BeforeLastPitch, swings: !bunts);
        if (IsTutorialTransition) yield return TutorialTransition();

        rush.SlowFor(atBat);       // the player may have started to skip since the first pitch
        using (var play = new FieldPlay(this, cutIn, atBat, bunts)) yield return play.Show();
        advice.OfferEnd(atBat.AfterGameSituation);
        if (DramaViewEnable) yield return EndDuel(atBat);
        yield return HearVerdict();
        rush.SeePlay();
        while (World.RealTime < begun + ShortestAtBat) yield return null;
        if (!BatterStays(atBat) && !atBat.EndsMatch()) yield return ReadLabel();
    }

    /// The result of an order is shown before the next batter comes, at any speed.
    static IEnumerator HearVerdict()
    {
        if (Context.Displays.OrderVerdict is not { IsSeen: true } verdict) yield break;
        var isSkipped = Speed.HearSkip();
        while (!verdict.IsRead && !isSkipped() || IsStop) yield return null;
        verdict.Leave();
        while (verdict.IsSeen) yield return null;
    }

    /// Call this before something covers it.
    static IEnumerator HearResult()
    {
        var isSkipped = Speed.HearSkip();
        while (!isSkipped() && (Context.Displays.Announcer is { HasJustToldResult: true } || Context.Displays.HitBall is { IsLeaving: true }))
            yield return null;
    }

    /// Leaves time to read the batter's result at any speed. It disappears before the next batter comes, because it would seem to
    /// be about her.
    static IEnumerator ReadLabel()
    {
        while (Context.Displays.HitBall is { IsUnread: true }) yield return null;
        Context.Displays.HitBall?.MakeWay();
    }

    /// Shows the runner who has just reached base. Only when the next batter is there, it is certain that a duel follows.
    IEnumerator AnnounceDuel()
    {
        yield return HearResult();
        var runner = LogicCore.CurrentInning().atBatInfo.hitter;
        CallBatter();
        if (atBatDrama.IsDramaTiming()) yield return Proceed(atBatDrama.ShowDramaSignAsync(runner));
    }

    /// If the duel can't be shown, the at-bat is played on the field.
    IEnumerator PrepareDuel()
    {
        Speed.StopDelay(); // the match can't skip ahead during a duel
        Speed.DropPendingStop(); // the duel asks her
        yield return Proceed(atBatDrama.Prepare());
        DramaViewEnable = atBatDrama.DramaViewEnable;
    }

    IEnumerator EndDuel(IUsableAtBat atBat)
    {
        if (!BatterStays(atBat)) Move(Figures.BatterLeaves);
        Show(() => atBatDrama.ReturnToSequence(atBat));
        DramaViewEnable = atBatDrama.DramaViewEnable;
        if (atBatDrama.Celebration is { } celebration)
        {
            using (Lock()) yield return celebration;
        }
        else if (!DramaViewEnable) yield return Wait.Seconds(DuelEnd);
    }

    /// Runs one or two steps and records their results, because a steal is an at-bat of its own.
    void ProcessInning()
    {
        Move(Figures.BatterPostureAndRunnerLead);
        EnergyAtPlay = LogicCore.RemainCost;
        var record = Step();
        if (record == null)
        {
            if (!OperatePickOffThrow && !LogicCore.CurrentInning().change)
                Log.Error($"There is nobody at bat in half inning {HalfInningIndex}, batter {AtBatIndex}");
            return;
        }
        if (HalfIndex == 0) Context.GameData!.TopInningAtBat(record, AtBatIndex == 0, HalfInningIndex + AtBatIndex == 0);
        else Context.GameData!.BottomInningAtBat(record, AtBatIndex == 0);
    }

    MatchAtBat? Step()
    {
        if (!LogicCore.CurrentInning().batterNext)
        {
            AtBatFromSimulator.SaveBefore();
            LogicCore.ProcessInning();
            Reload(ReloadType.Immediate);
            OperatePickOffThrow |= LogicCore.CurrentInning().atBatInfo.pickOffFlag;
            var steal = LogicCore.GetLastAtBat();
            if (steal != null || OperatePickOffThrow) return steal;
        }
        foreach (var tactic in Data.CurrentTacticDic.Values)
        {
            LogicCore.Operate(tactic);
            tactic.IsGiven = true;
        }
        Reload(ReloadType.Immediate);       // the pitcher's lost stamina is only shown after the play
        AtBatFromSimulator.SaveBefore();
        LogicCore.ProcessInning();
        AtBatFromSimulator.ClearCache(keepBefore: true);
        return LogicCore.GetLastAtBat();
    }

    void Finish()
    {
        var (own, rival) = (Simulator.PlayerTeam().order.Pitcher(), Simulator.OpponentTeam().order.Pitcher());
        bool change = LogicCore.CurrentInning().change;
        var field = change ? new FieldMoves(LogicCore) : null;
        LogicCore.FinishInning();
        if (!IsOver)     // the scripts also relieve a tired pitcher after the last out
        {
            Move(() => NeoCharacterDisplay.ShowPitcherSubstitution(LogicCore, own, isAlly: true));
            Move(() => NeoCharacterDisplay.ShowPitcherSubstitution(LogicCore, rival, isAlly: false));
        }
        if (Ask(() => field?.Words) is { } moves) Show(() => Context.Displays.Announcer?.SayAfterHalf(moves));
        isHalfOver = change;
        if (!change) return;
        Data.ClearCurrentTactic();
        Scorekeeper.EndHalf();
    }

    /// If nothing is shown, nothing is reloaded. But the cache of the at-bat has to be cleared in any case.
    void Reload(ReloadType type)
    {
        if (IsSilent) AtBatFromSimulator.ClearCache(keepBefore: true);
        else NeoMatchGadgetController.Reload(type);
    }

    /// The first lesson ends before the match does: the batter swings, and a film shows the result. The match ends when its
    /// screen closes.
    IEnumerator TutorialTransition()
    {
        Move(Figures.Pitch);
        Move(Figures.BeginSwing);
        yield return Pause(LastPitch);
        using (var cover = ModalScreenManager.I.GetLoadingHandler())
        {
            cover.Show(LoadingScreen.ScreenType.TutorialWhite);
            TutorialScene.ChangeScene(new(TutorialProgress.MatchPartACompleted));
            yield return null;
        }
        yield return Wait.Until(() => false);
    }
}
