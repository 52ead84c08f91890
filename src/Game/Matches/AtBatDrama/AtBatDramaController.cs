namespace Quorvin.Match.AtBatDrama;

using System.Collections;
using Quorvin.Match.Animation.NeoStage;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Game.Sequence;
using Quorvin.Match.Game.Ui;
using Quorvin.Match.NeoLogic.LuaData;
using Quorvin.Model;
using Quorvin.Scene.MatchConfirmation;
using Quorvin.Scene.MatchSetting;
using Character = Quorvin.Match.NeoLogic.LuaData.Character;
using Sequence = Quorvin.Match.Game.Sequence.Sequence;

/// Runs the duels: important at-bats in which the player decides.
public sealed class AtBatDramaController : Component
{
    const string Folder = "Match/Duel/";
    const float LongestReading = 1.6f, ShortestReading = 0.7f;

    readonly DuelPace pace = new();

    [Layout] readonly SceneObject viewParent = null!;
    [Layout] readonly GroundController groundController = null!;

    AtBatView? batterView, pitcherView;
    AtBatDramaSign? atBatDramaSign;
    BallisticAnimationController? ballisticAnimationController;
    IDisposable? speedLock;
    bool isLogged;

    // The at-bat for which a duel was announced. There is one in each half.
    (Inning Half, int AtBat) announced;

    /// A duel was announced for this at-bat.
    public bool IsAnnounced => announced == (CurrentInning, Sequence.AtBatIndex);

    /// The scene of the winning run. The duel ends behind it, so that its last picture isn't seen again.
    public IWait? Celebration { get; private set; }

    /// True from the beginning of a duel to the end of the batter's turn.
    public bool DramaViewEnable { get; private set; }

    static LogicCore LogicCore => Context.LogicCore;
    static Simulator Simulator => LogicCore.Simulator!;
    static Inning CurrentInning => new(Simulator.InningNumber(), Simulator.OnTop());
    static Sequence Sequence => Context.Sequence!;

    /// When a run ties the match or takes the lead, the text stays long enough to be read at any speed.
    static float ReadingTimeOf(IUsableAtBat atBat) => atBat.IsTurn() ? LongestReading
        : float.Lerp(LongestReading, ShortestReading, (float)(Context.Displays.Speed?.SpeedIndex ?? 0) / Speed.MaxIndex);

    AtBatView? CurrentView => Simulator.IsPlayerTurn() ? batterView : pitcherView;

    protected override void OnStarted()
    {
        (batterView, pitcherView) = (CreateView("BatterView"), CreateView("PitcherView"));
        ballisticAnimationController = Create<BallisticAnimationController>("BallScene");
        atBatDramaSign = Create<AtBatDramaSign>("Sign");
    }

    /// Null if the layout can't be made; the match then goes on without it.
    T? Create<T>(string layout) where T : Component
    {
        try
        {
            var content = Layouts.Get(Folder + layout).Copy<T>(viewParent);
            content.Object.Active = false;
            return content;
        }
        catch (Exception e)
        {
            World.Report(e, Object);
            return null;
        }
    }

    AtBatView? CreateView(string layout)
    {
        var view = Create<AtBatView>(layout);
        view?.OnWildView = on => Run(SwitchWildView(view, on));
        return view;
    }

    public void LoadPlayedDramaInningLogs() => pace.Resume(MatchRestoreManager.LoadPlayedDramaInnings());

    /// Called once for each duel, however many steps it takes.
    public void AddPlayedDramaInningLogs()
    {
        if (isLogged) return;
        isLogged = true;
        pace.Play();
        MatchRestoreManager.RefreshPlayedDramaInnings(pace.Played);
    }

    public bool IsDramaTiming()
    {
        if (!CurrentView.Alive()) return false;
        if (Sequence.IsTutorial) return MatchTutorial.IsDramaTiming();
        if (LogicCore.RestoreGame) return false;
        if (DramaViewEnable) return true;
        return !Speed.IsFinishing && MatchFocusSetting.FocusEnable && pace.IsDue;
    }

    public bool IsDramaSignTiming()
    {
        if (!atBatDramaSign.Alive() || Sequence.IsTutorial) return false;
        return !LogicCore.RestoreGame && !Speed.IsRushing && MatchFocusSetting.FocusEnable && !DramaViewEnable && announced.Half != CurrentInning
            && pace.IsToBeAnnounced;
    }

    public IEnumerator ShowDramaSignAsync(Character runner)
    {
        announced = (CurrentInning, Sequence.AtBatIndex);
        if (CurrentView is { } view) PrepareFigures(view);
        atBatDramaSign!.Object.Active = true;
        bool isOpponent = !Simulator.IsPlayerTurn();
        try { yield return atBatDramaSign.ShowSequence(Shown(runner, isOpponent), isOpponent); }
        finally { if (atBatDramaSign.Alive()) atBatDramaSign.Object.Active = false; }
    }

    /// Has workers draw both figures while something else is shown.
    void PrepareFigures(AtBatView view)
    {
        bool isPlayerTurn = Simulator.IsPlayerTurn();
        // The player's own girl always stands on the left, as her card does in the field. In the last inning the view is always
        // close.
        view.Frame(isTurned: isPlayerTurn, isClose: !Sequence.IsTutorial && (pace.ComesNear || MatchCommon.IsDecidingInning(CurrentInning.InningNumber)));
        view.Prepare(Shown(Simulator.OffenceTeam().order.Hitter(), !isPlayerTurn), Shown(Simulator.DefenceTeam().order.Pitcher(), isPlayerTurn), isPlayerTurn);
    }

    static ICharacter? Shown(Character? member, bool isOpponent) => member == null ? null : new PlayerBase(member, isOpponent).PlayerCharacter;

    /// Ends when the player has decided. Until then the match stands still. After an error the match goes on.
    public IEnumerator Prepare()
    {
        var view = CurrentView!;
        bool isReady = false, wereSeen = World.StillUntil > World.RealTime;
        try
        {
            PopUpSkills? popUps = null;
            if (!DramaViewEnable)
            {
                // The faces are drawn first.
                var information = Sequence.IsTutorial || IsAnnounced ? null : Run(Sequence.Interludes.ShowDuelInformation());
                PrepareFigures(view);
                BallisticAnimationController.Prepare();
                if (information != null) yield return information;
                var atBat = LogicCore.CurrentInning().atBatInfo;
                popUps = Simulator.IsPlayerTurn()
                    ? PopUpSkills.CreateAffectedSkillList(atBat.hitter, isPitcher: false)
                    : PopUpSkills.CreateAffectedSkillList(atBat.pitcher, isPitcher: true);
                yield return null;      // the rest can wait for the next frame
                Open();
                Run(groundController.Focus());
            }
            ShowField(true);
            view.SetUp(popUps);
            yield return view.AwaitFigures();
            ballisticAnimationController?.Clear();
            yield return view.Enter(wereSeen);
            ShowField(false);
            yield return view.SkillInvoke(popUps);
            using (Speed.Hold())
            {
                if (Sequence.IsTutorial) view.Run(ShowLesson(view));
                yield return view.Choose();
            }
            isReady = view.Alive();
        }
        finally { if (!isReady) GiveUp(); }
    }

    /// The duel counts as played: what is missing now would also be missing for the next batter.
    void GiveUp()
    {
        if (Context.GameData?.LogicCore.Simulator != null) pace.Play();
        Close();
    }

    static IEnumerator ShowLesson(AtBatView view)
    {
        yield return null; // waits until the orders are ready
        if (view.Footer.HasItems) yield return MatchTutorial.ShowTutorialDialogAtPartAForTactics1(new AtBatViewTutorial(view));
    }

    void Open()
    {
        (DramaViewEnable, isLogged) = (true, false);
        MatchFocusSetting.FocusCount++;
        speedLock = Sequence.Lock();
        Context.Displays.Speed?.IsFieldHidden = true;
        NeoMatchGadgetController.DramaMode(true);
    }

    void Close()
    {
        foreach (var view in new[] { batterView, pitcherView })
            if (view.Alive()) view.Leave();
        if (ballisticAnimationController.Alive()) ballisticAnimationController.Clear();
        if (!DramaViewEnable || !this.Alive()) return;
        DramaViewEnable = false;
        ShowField(true);
        groundController.Reset();
        speedLock?.Dispose();
        Context.Displays.Speed?.IsFieldHidden = false;
        NeoMatchGadgetController.DramaMode(false);
        NeoMatchGadgetController.Play();
    }

    /// The field needn't be drawn while a duel covers it.
    static void ShowField(bool on)
    {
        if (Context.Cameras is { } cameras) cameras.GamePlayCamera.Object.Active = cameras.GameUiCamera.Object.Active = on;
    }

    IEnumerator SwitchWildView(AtBatView view, bool on)
    {
        view.BlockRaycast(true);
        try
        {
            if (on)
            {
                ShowField(true);
                view.SetActiveWildView(true);
                yield return groundController.UnFocus();
            }
            else
            {
                yield return groundController.Focus();
                view.SetActiveWildView(false);
                ShowField(false);
            }
        }
        finally { view.BlockRaycast(false); }
    }

    /// Call this before a scene that replaces the pitch.
    public void EndChoice()
    {
        if (DramaViewEnable) CurrentView!.EndChoice();
    }

    /// Shows everything from the pitch to the run. Parts that fail are left out.
    public IEnumerator PlayAtBatAsync(IUsableAtBat atBat, bool operatePickOffThrow)
    {
        var (parent, data) = (Sequence.CutInParent, Sequence.Data);
        if (operatePickOffThrow || atBat.IsStealBase()) EndChoice();
        if (operatePickOffThrow) yield return Run(StageDirector.GetPickOffThrow(Context.AtBat, parent, safe: false).Play());
        else if (atBat.IsStealBase())
        {
            if (StageDirector.GetOnlyBaseSteal(atBat, parent) is { } steal) yield return Run(steal.Play());
        }
        else
        {
            foreach (var art in data.AfterBaseStealTacticArtSequence) yield return Run(art.Play());
            yield return Run(CurrentView!.PitchAndSwing(atBat));
            bool isSeenAtHome = atBat.EndsMatch() && atBat.IsPlayAtHome();      // the scene that ends the match shows this play
            if (!isSeenAtHome && ballisticAnimationController.Alive() && atBat.Ballistic != null && atBat.GetDefensePlayerForDirection() is { } position)
                yield return Run(ballisticAnimationController.Play(new(
                    new(new(atBat.InningNumber, atBat.TopFlag), atBat.BeforeGameSituation!, data.Count.Balls, data.Count.Strikes),
                    atBat, BallisticAnimation.Argument.Of(atBat, position), ReadingTimeOf(atBat))));
            if (atBat.EndsMatch())
            {
                Celebration = Run(StageDirector.GetLibrettoWalkOff(atBat, parent).Play());
                while (!Celebration.Done && !Sequence.Get<Gameset>()!.IsTold) yield return null;
            }
            else if (atBat.IsOffenceScored()) yield return Run(StageDirector.GetLibrettoOnlyScore(atBat, parent).Play());
        }
    }

    /// Called when the field shows the result, too. The duel ends here, unless only a runner has moved and the batter's turn
    /// isn't over.
    public void ReturnToSequence(IUsableAtBat atBat)
    {
        if (!Sequence.BatterStays(atBat) || atBat.IsEndOffense() || LogicCore.IsGameSet() || Sequence.IsTutorial) Close();
    }
}
