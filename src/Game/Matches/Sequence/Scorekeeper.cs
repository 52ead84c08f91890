namespace Quorvin.Match.Game.Sequence;

using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Game.Ui;

/// Updates the stadium's scoreboard and the small one in the corner.
public sealed class Scorekeeper : Component
{
    static Scoreboard? Board => Context.Displays.Scoreboard;
    static SimpleScoreboard? Plate => Context.Displays.SimpleScoreboard;

    Sequence Sequence => Get<Sequence>()!;
    Data Data => Sequence.Data;
    bool IsAlly => Data.IsPlayerTurn;
    bool IsTop => IsAlly == Context.GameData!.isBatFirst;

    public void PlayBall()
    {
        Board?.PlayBall(IsAlly);
        Plate?.PlayBall(IsAlly);
    }

    /// Adds the result of an at-bat. Its runs are added later, together with their scene.
    public void BookPlay(IUsableAtBat atBat)
    {
        ShowHits(atBat);
        Sequence.Show(() => SetOutCount(atBat.AfterGameSituation.outCount));
    }

    void ShowHits(IUsableAtBat atBat)
    {
        if (Sequence.BatterStays(atBat)) return;
        Data.AddAtBatResult(atBat);
        Sequence.Show(SetCurrentHit);
        Sequence.Show(SetCurrentError);
    }

    /// Updates scoreboards and bases together with the first text about a play. In fast play this may come so late that they
    /// already show the next one.
    public void ShowOutcome(IUsableAtBat atBat)
    {
        if (atBat != Data.GetCurrentAtBat()) return;
        if (!Sequence.BatterStays(atBat))
        {
            ShowRuns();
            SetCount(0, 0);
        }
        Sequence.Show(() => SetOutCount(atBat.AfterGameSituation.outCount));
        if (!atBat.IsEndOffense()) NeoMatchGadgetController.Reload<BaseSituationDisplay>();
    }

    /// Resets the count for the next batter.
    public void BookScore(IUsableAtBat atBat)
    {
        if (Sequence.BatterStays(atBat)) return;
        Data.GivenOrders.Clear();
        ShowRuns();
        ClearCount();
    }

    /// For a pitch on which a runner went.
    public void BookPitch()
    {
        Data.Count.AddPitch();
        SetCount(Data.Count.Balls, Data.Count.Strikes);
    }

    public void EndHalf()
    {
        Sequence.Show(() => SetCurrentHalfInningScore(isWriteZero: true));
        Data.GivenOrders.Clear();       // a runner may have made the last out during the batter's turn
        ClearCount();
    }

    void ClearCount()
    {
        Data.Count.Clear();
        SetCount(0, 0);
    }

    public void SetCount(int balls, int strikes) => Sequence.Show(() =>
    {
        Plate?.SetOnB(balls);
        Plate?.SetOnS(strikes);
    });

    void SetOutCount(int count) => Plate?.SetOnO(count);

    /// Writes the runs of the current half. A 0 is only written when the half is over.
    public void SetCurrentHalfInningScore(bool isWriteZero)
    {
        if (Data.GetCurrentHalfInning() is not { StartSituation: { } start } || Data.GetCurrentAtBat() is not { } atBat) return;
        int runs = atBat.AfterGameSituation.OffenceScore - start.OffenceScore;
        if (isWriteZero ? runs == 0 : atBat.IsOffenceScored()) Board?.SetScore(IsAlly, Sequence.InningIndex, $"{runs}");
    }

    /// Marks a last half that wasn't played, or not to its end.
    public void SetLastHalfInningScore()
    {
        bool isAllyLast = !Context.GameData!.isBatFirst;
        string? runs = Board?.GetScore(isAllyLast, Sequence.InningIndex),
            mark = MatchCommon.GetMatchGameSetStatus(Context.GameData.resultArg.InningScores) switch
        {
            MatchCommon.MatchGameSetStatus.NoAfter => MatchCommon.GetXString(),
            MatchCommon.MatchGameSetStatus.WalkOff => Localize.I.Format("MatchBoardWalkOff", runs),
            _ => null,
        };
        if (mark != null && mark != runs) Board?.SetScore(isAllyLast, Sequence.InningIndex, mark);
    }

    public void SetCurrentTotalScore()
    {
        if (Data.GetCurrentAtBat() is not { } atBat) return;
        int runs = atBat.AfterGameSituation.OffenceScore;
        Board?.SetRun(IsAlly, runs);
        Plate?.SetRun(IsTop, runs);
    }

    /// On both scoreboards at once, together with the hit that brought the runs and the open condition of the stage.
    public void ShowRuns()
    {
        if (Data.GetCurrentAtBat() is { } atBat) ShowHits(atBat);
        Sequence.Show(() => SetCurrentHalfInningScore(isWriteZero: false));
        Sequence.Show(SetCurrentTotalScore);
        NeoMatchGadgetController.Reload<StageGoalDisplay>();
    }

    public void SetCurrentHit() => Board?.SetHit(IsAlly, IsAlly ? Data.AllyHitCount : Data.EnemyHitCount);
    public void SetCurrentError() => Board?.SetError(!IsAlly, IsAlly ? Data.EnemyErrorCount : Data.AllyErrorCount);

    public void SetCurrentHalfInning(int inningIndex)
    {
        Board?.SetCurrentHalfInning(IsAlly, inningIndex);
        SetOutCount(0);     // the runners left on base were still shown until now
        Plate?.SetCurrentHalfInning(inningIndex, IsTop);
    }

    public void EndAnnouncement() => Board?.EndAnnouncement();
    public void SetCurrentOffense() => Board?.SetCurrentOffense(IsAlly);
    public void SetActiveCurrentHalfInning(bool isActive) => Board?.SetActiveCurrentHalfInning(isActive);
    public void SetActiveCurrentOffense(bool isActive) => Board?.SetActiveCurrentOffense(isActive);
}
