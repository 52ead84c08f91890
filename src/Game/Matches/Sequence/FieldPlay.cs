namespace Quorvin.Match.Game.Sequence;

using System.Collections;
using Quorvin.Match.Animation.NeoStage;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Game.Ui;
using Story = Quorvin.Match.Game.Play.Story;

/// Shows on the field what the scripts have decided, from the last pitch to the runs on the board.
sealed class FieldPlay(Sequence sequence, Cutin cutIn, IUsableAtBat atBat, bool bunts) : IDisposable
{
    // In the match's units of time.
    const int Routine = 190, LastOut = 300, Usual = 400, Noted = 460, WorthSeeing = 600, SlowEnough = 50;

    readonly bool hasItsTime = Finale.HasItsTime(atBat);
    readonly SideScenes scenes = new(sequence);
    readonly float highest = Context.Displays.Speed?.Highest ?? 1;

    /// The close views, one after the other.
    readonly Queue<SecondCamera> nearby = [];
    SecondCamera? bench;

    /// The run will be shown by a scene.
    bool isToldLater;

    /// A scene will praise the fielder for her play.
    bool isPraised;

    /// The text with the play's name has been shown.
    bool isNamed;

    /// The view also covers the announcer's text, which has to wait.
    bool hidesWords;

    FigureDirector Figures => sequence.Figures;
    bool BatterStays => Sequence.BatterStays(atBat);

    public IEnumerator Show()
    {
        var timelyHit = Ask(cutIn.GetAllyTimelyHit);
        if (Ask(cutIn.GetStandoff) is { } standoff) yield return sequence.Interludes.PlayLocked(standoff);
        yield return scenes.Begin(timelyHit ?? Ask(cutIn.GetLastOut) ?? Ask(cutIn.GetDefensePreventAllyPinch) ?? Ask(cutIn.GetOrderResult),
            holdsResult: true);
        isPraised = scenes.Any && !atBat.IsPlayerTurn && atBat.IsCaughtBattingOut() && !atBat.IsDoublePlay();
        var scoreScene = timelyHit == null && !BatterStays && !Speed.IsRushing && !sequence.DramaViewEnable ? sequence.Ask(cutIn.FindScoreScene) : null;
        isToldLater = scoreScene != null;
        hidesWords = isToldLater && scoreScene != StageDirector.GetLibrettoOnlyScore;
        yield return scenes.Until(scene => scene.HasReachedBatter);
        yield return sequence.Interludes.EndAfterPlayBall();

        yield return Pitch();
        if (sequence.OperatePickOffThrow) yield return PickOff();
        else if (atBat.IsStealBase()) yield return Steal();
        else yield return BattedBall();
        if (!BatterStays && !atBat.IsEndOffense())
        {
            if (!Speed.IsRushing) sequence.Move(() => Figures.MoveBase(isHideBatter: true));
            NeoMatchGadgetController.Reload<BaseSituationDisplay>();        // a scene may follow, and the field already shows the result
        }

        sequence.Scorekeeper.BookPlay(atBat);
        yield return scenes.End();
        NeoMatchGadgetController.Reload(ReloadType.All);
        isNamed |= Context.Displays.HitBall is { IsRead: true };
        if (isToldLater && sequence.Ask(() => cutIn.GetScore(isNamed)) is { } score)
        {
            sequence.Show(() => Context.Displays.HitBall?.Clear());     // the scene says it, too
            yield return sequence.Interludes.PlayLocked(score);
        }
        sequence.Scorekeeper.BookScore(atBat);
        if (isToldLater)
        {
            hidesWords = false;
            yield return null;      // now the spectators react
        }
        if (bench != null) yield return bench.Play();
        sequence.Show(() => Context.Displays.Announcer?.SayConditionNews(atBat));
    }

    /// A duel has already shown it.
    Libretto? Ask(Func<Libretto?> scene) => sequence.DramaViewEnable ? null : sequence.Ask(scene);

    IEnumerator Pitch()
    {
        sequence.Show(sequence.Scorekeeper.EndAnnouncement);
        sequence.Show(() => Context.Displays.TeamMember?.Hush());      // cheers for the last play would seem to be about this one
        if (!sequence.OperatePickOffThrow)
        {
            sequence.Move(Figures.Pitch);
            if (!atBat.IsStealBase() && sequence.HasOrdered(TacticGroup.HitAndRun)) sequence.Move(Figures.RunWithPitch);
            if (!bunts && !atBat.IsWalk() && !scenes.Any) sequence.Move(Figures.BeginSwing);
        }
        // for a walk-off, the scene shows the winning run
        if (!scenes.Any || (atBat.IsWalkOff() ? atBat.IsHit() && !atBat.IsHomeRun() && !atBat.IsPlayAtHome()
            : isPraised || atBat.IsPlayAtHome() || atBat.IsHomeRun())) Add((play, from) => SecondCamera.For(play, from, isPraised));
        if (scenes.Any) sequence.Reactions.SeeScene(sequence.HalfInningIndex);
        // the scene of a catch already shows the fielder with the ball
        else if (nearby.Count == 0 || !atBat.IsCaughtBattingOut() || atBat.IsLastOut()) Add(SecondCamera.After);
        bench = sequence.Ask(() => SecondCamera.Bench(atBat, sequence));
        yield return sequence.Pause(100);
        yield return scenes.Until(scene => scene.HasReached(Libretto.StageState.Result));
        if (bunts) sequence.Move(Figures.Bunt);
        else if (!sequence.OperatePickOffThrow) sequence.Move(Figures.Swing);
        if (!BatterStays) DropOrders();
    }

    void Add(Func<IUsableAtBat, Sequence, SecondCamera?> camera)
    {
        if (sequence.Ask(() => camera(atBat, sequence)) is not { } found) return;
        // the first view has shown the result, or a scene will
        if (nearby.Count > 0 || isPraised || scenes.Any && (atBat.IsWalkOff() || atBat.IsHomeRun())) found.HideWords();
        found.TellsRun &= !hidesWords;
        nearby.Enqueue(found);
    }

    /// The orders were only for this pitch.
    void DropOrders()
    {
        if (sequence.Data.CurrentTacticDic.Count == 0) return;
        sequence.Data.ClearCurrentTactic();
        NeoMatchGadgetController.Reload<NeoOperationCostDisplay>();
    }

    IEnumerator PickOff()
    {
        if (!sequence.DramaViewEnable) yield return sequence.Interludes.PickOffThrow(safe: false);
        sequence.Move(Figures.HideTactics);
        sequence.Move(() => Figures.MoveBase(isHideBatter: false));
        if (Context.GameData!.OrderTally.News is { } news) sequence.Show(() => Context.Displays.OrderVerdict?.Show(news));
        sequence.OperatePickOffThrow = false;
    }

    IEnumerator Steal()
    {
        sequence.Move(Figures.StealBaseStart);
        yield return sequence.Pause(100);
        sequence.Move(Figures.HideTactics);
        sequence.Move(Figures.StealBaseCatcherThrow);
        bool isSeenNearby = nearby.Count > 0;
        for (var way = sequence.Pause(100); !way.Done;)
        {
            if (way.Share >= Story.CatcherThrows && nearby.TryDequeue(out var camera))
            {
                yield return camera.Play();     // the view starts while the ball is on its way there
                way.PassTo(1);
            }
            yield return null;
        }
        sequence.Move(Figures.StealBase);
        yield return sequence.Pause(isSeenNearby ? 0 : 200);
        sequence.Show(ShowBall);
        sequence.Move(Figures.EndSlide);
        var scene = isSeenNearby ? null : Ask(atBat.IsPlayerTurn ? cutIn.GetStealMakeAllyChance : cutIn.GetCatcherThrowingPreventAllyPinch);
        if (isSeenNearby || scene != null) sequence.Show(() => Context.Displays.HitBall?.HideLabel());       // the result is shown there
        yield return scenes.Begin(scene);
        sequence.Move(Figures.ReturnTagger);
        yield return sequence.Pause(isSeenNearby ? Routine : Usual);
        sequence.Show(() => Context.Displays.HitBall?.Leave());
        yield return scenes.End();
        sequence.Scorekeeper.BookPitch();
        if (atBat.IsEndOffense()) yield break;
        sequence.Move(Figures.BatterPosture);
        sequence.Move(() => Figures.MoveBase(isHideBatter: false));
        sequence.Dugout.ShowWaitingOrders();
    }

    IEnumerator BattedBall()
    {
        int length = Length();      // this may slow down the match, and the camera has to know that
        sequence.Move(Figures.HideTactics);     // the camera would come too close to the marks
        sequence.Show(ShowBall);
        sequence.Move(Figures.PitcherPosture);
        if (!Speed.IsRushing)       // otherwise there is only time to see who batted
        {
            sequence.Move(Figures.Defense);
            sequence.Move(Figures.RunBases);
        }
        foreach (var pitch in NeoMatchGadgetController.Get<BreakingBallDisplay>()) sequence.Show(() => pitch.Tell(atBat));
        bool fliesAway = atBat.IsHomeRun() && scenes.Any, clearsBases = atBat.IsHomeRun();
        for (var play = sequence.Pause(length); !play.Done;)
        {
            if (nearby.TryPeek(out var camera) && play.Share >= camera.Begins)
            {
                if (Context.Displays.HitBall is { IsRead: true }) camera.HideWords();
                sequence.Show(() => Context.Displays.HitBall?.HideLabel());
                yield return nearby.Dequeue().Play();
                isNamed = true;
            }
            if (fliesAway && play.Share >= Story.HomeRunIsSeen)
            {
                fliesAway = false;
                yield return scenes.ShowFlight();
                if (atBat.IsWalkOff()) play.PassTo(1);      // the winning run has been shown, too
            }
            if (clearsBases && play.Share >= Story.HomeRunLands)
            {
                clearsBases = false;
                NeoMatchGadgetController.Reload<BaseSituationDisplay>();
            }
            if (play.Share >= Story.WordsFor(atBat))
            {
                scenes.ShowResults();
                if (!atBat.IsHomeRun() && scenes.HideWords) sequence.Show(() => Context.Displays.HitBall?.HideLabel());
            }
            yield return null;
        }
        sequence.Show(() => Context.Displays.HitBall?.Leave());
    }

    /// The length of the play. In a fast match, long hits and runs still get enough time, and a ball to the outfield gets enough
    /// for the camera to follow. In a shortened at-bat, an ordinary out is short, which leaves more time for hits and for the
    /// last out of a half.
    int Length()
    {
        if (hasItsTime && Context.Displays.Speed is { } pace) (pace.IsQuiet, pace.Highest) = (false, Math.Min(pace.Highest, Finale.Turn));
        bool goesFar = atBat.IsBat() && atBat.Ballistic?.Area == Ballistic.AreaEnum.Outfield;
        if (atBat.IsLastOut()) return WorthSeeing;
        if (!atBat.IsDouble() && !atBat.IsTriple() && !atBat.IsHomeRun() && !atBat.IsOffenceScored())
        {
            if (Speed.Shortens) return atBat.IsHit() ? Noted : !atBat.IsOut() || goesFar ? Usual : atBat.IsEndOffense() ? LastOut : Routine;
            return goesFar && Sequence.IsHurried ? WorthSeeing : Usual;
        }
        Context.Displays.Speed?.IsQuiet = false;
        return Sequence.SpeedXTimeUnit < SlowEnough ? WorthSeeing : Usual;
    }

    /// Shows the way of the ball and the reaction of the spectators.
    void ShowBall()
    {
        Context.Displays.Stand?.Answer(atBat, () => hidesWords || scenes.HoldsResult || atBat.IsHomeRun() && scenes.HideWords);
        if (Context.Displays.Figures is { } figures) Context.Displays.HitBall?.Set(atBat, figures, sequence.Data.IsPlayerTurn);
    }

    public void Dispose()
    {
        hidesWords = false;
        foreach (var camera in nearby) camera.Drop();
        bench?.Drop();
        Context.Displays.Speed?.Highest = highest;
        scenes.Dispose();
    }
}
