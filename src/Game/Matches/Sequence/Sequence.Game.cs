namespace Quorvin.Match.Game.Sequence;

using System.Collections;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Game.Ui;
using Quorvin.Model;

// From play ball to the end, and what it asks of the scripts.
public sealed partial class Sequence
{
    const int HalfIndexMax = 1, StretchHalf = 13;

    /// Halves that have passed unseen since the last one that was shown.
    readonly List<(int Inning, bool IsTop)> quietHalves = [];

    bool isGameset, isLastTimeMatchAtBatSteal;

    /// The whole match. Run it through <see cref="MatchGuard"/>.
    /// <param name="opening">Hides the field at first. Meanwhile everything takes its place.</param>
    public IEnumerator Game(IWait opening)
    {
        yield return null; // until boards, figures and the neighbours of this component have started
        LogicCore.CurrentInning().BeforeAtBat();
        bool goesOn = LogicCore.RestoreGame;
        if (goesOn) Show(atBatDrama.LoadPlayedDramaInningLogs);
        Show(scoreboard.PlayBall);
        Move(Figures.Playball);
        yield return null;
        NeoMatchGadgetController.Reload(ReloadType.All);
        Move(() => Context.Displays.Announcer?.SayStartComment());
        yield return opening;
        if (!goesOn)
        {
            if (IsTutorialPartA) yield return Proceed(GroundScroll.Play());
            yield return Proceed(Playball.Play());
        }
        yield return null; // the first at-bat has enough to do in its frame
        if (Context.GameData!.stopSetting.EntrustToPlayer && !IsTutorial)
        {
            if (!goesOn) afterPlayBall = Proceed(ShowAfterPlayBallCutIn());
            AutoMatchSimulator.SetInitialOperation();
        }

        yield return Innings();
        if (leftForTutorial) yield break;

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
        if (IsTutorial) Preference.SaveSpeed();
        else Preference.SavePrefs();
    }

    IEnumerator Innings()
    {
        for (; !isGameset && !leftForTutorial; InningIndex++)
        {
            NeoMatchGadgetController.Play();
            Log.Info($"Inning {InningIndex + 1}");
            for (HalfIndex = 0; HalfIndex <= HalfIndexMax && !isGameset && !leftForTutorial; HalfIndex++) yield return Half();
        }
        // Back to the half that was the last.
        InningIndex--;
        HalfIndex--;
        if (leftForTutorial) yield break;
        Show(() => scoreboard.SetActiveCurrentHalfInning(false));
        Show(() => scoreboard.SetActiveCurrentOffense(false));
        Show(scoreboard.SetLastHalfInningScore);
    }

    IEnumerator Half()
    {
        IsPassing = MatchTutorial.IsQuiet;
        if (IsPassing) quietHalves.Add((InningIndex, HalfIndex == 0));
        CallBatter();
        isStopInformationShown = isOrderShown = false;
        Move(Figures.MoveDefensePosition);
        Show(() => scoreboard.SetCurrentHalfInning(InningIndex));
        Show(scoreboard.SetCurrentOffense);
        Show(() => Context.Displays.HitBall?.Clear());
        if (!IsSilent && !Speed.IsRushing)
        {
            yield return TakeField();
            if (InningIndex == MatchCommon.InningMax - 1 && HalfIndex == 0 && !IsTutorial)
                yield return Proceed(Notice.Play(Finale.Opening(Context.AtBat.AfterGameSituation)));
            if (HalfInningIndex == StretchHalf && !IsTutorial) Show(() => Context.Displays.Stand?.Stretch());
        }
        if (!IsPassing && quietHalves.Count > 0)
        {
            yield return Proceed(Notice.Play(QuietHalves.Summary(quietHalves)));
            quietHalves.Clear();
        }
        isHalfOver = false;
        for (AtBatIndex = 0; !isHalfOver && !leftForTutorial;) yield return Play();
        Move(Figures.HalfEnd);
        Move(() => Context.Displays.Announcer?.EndHalf(InningIndex, HalfIndex == 0, Data.GetCurrentHalfInning()?.Runs ?? 0));
        if (isGameset)
        {
            Move(Figures.MoveDefensePosition);
            if (Context.GameData!.IsWin)
            {
                if (!Data.IsPlayerTurn) Move(Figures.Rejoice);
                Move(() => Context.Displays.Stand?.Celebrate());
            }
            NeoMatchGadgetController.Reload<BaseSituationDisplay>();
        }
        else Move(() => Context.Displays.TeamMember?.SayEmotion(Data.GetCurrentHalfInning()));
    }

    /// Nobody is missing there, and everybody has a face.
    IEnumerator TakeField()
    {
        var cards = NeoMatchGadgetController.Get<NeoCharacterDisplay>().Select(card => card.Object);
        yield return Proceed(StillPicture.Until([Context.Displays.Figures?.Object, .. cards]));
        Move(Figures.Rehearse);     // only now, or they would wait for what nobody needs yet
        yield return null;
    }

    /// The scripts may send somebody else than the one who was due.
    void CallBatter()
    {
        var next = Ask(() => NeoCharacterDisplay.RegisteredNextHitter(LogicCore));
        LogicCore.CurrentInning().BeforeAtBat();
        Move(() => NeoCharacterDisplay.ShowHitterSubstitution(LogicCore, next, Simulator.IsPlayerTurn()));
        Reload(ReloadType.All);
    }

    /// Runs the next step or two and records what they bring: a steal is an at-bat of its own.
    void ProcessInning()
    {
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
        if (isLastTimeMatchAtBatSteal) isLastTimeMatchAtBatSteal = false;
        else
        {
            AtBatFromSimulator.SaveBefore();
            LogicCore.ProcessInning();
            Reload(ReloadType.Immediate);
            OperatePickOffThrow |= LogicCore.CurrentInning().atBatInfo.pickOffFlag;
            var steal = LogicCore.GetLastAtBat();
            if (steal != null || OperatePickOffThrow)
            {
                isLastTimeMatchAtBatSteal = !LogicCore.CurrentInning().change;
                return steal;
            }
        }
        foreach (var tactic in Data.CurrentTacticDic.Values)
        {
            LogicCore.Operate(tactic);
            tactic.IsGiven = true;
        }
        AtBatFromSimulator.SaveBefore();
        LogicCore.ProcessInning();
        Reload(ReloadType.Immediate);
        return LogicCore.GetLastAtBat();
    }

    /// Where nothing is shown nothing is reloaded, but the cache of the at-bat has to go all the same.
    void Reload(ReloadType type)
    {
        if (IsSilent) AtBatFromSimulator.ClearCache(keepBefore: true);
        else NeoMatchGadgetController.Reload(type);
    }
}
