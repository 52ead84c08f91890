namespace Quorvin.Match.Game.Sequence;

using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Game.Ui;

/// Writes the play on the stadium's board and on the small one.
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

    /// What an at-bat has brought. Its runs wait for their scene.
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

    /// The boards and the bases change with the first word about a play. In a run that word may come so late that they show the next one already.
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

    /// The next batter begins anew.
    public void BookScore(IUsableAtBat atBat)
    {
        if (Sequence.BatterStays(atBat)) return;
        Data.GivenOrders.Clear();
        ShowRuns();
        ClearCount();
    }

    /// A runner went on it.
    public void BookBall()
    {
        Data.Count.AddBall();
        SetCount(Data.Count.Balls, Data.Count.Strikes);
    }

    public void EndHalf()
    {
        Sequence.Show(() => SetCurrentHalfInningScore(isWriteZero: true));
        Data.GivenOrders.Clear();       // a runner may have made the last out, with the batter still there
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

    /// The half's running total. One without a run gets its 0 when it is over.
    public void SetCurrentHalfInningScore(bool isWriteZero)
    {
        if (Data.GetCurrentHalfInning() is not { StartSituation: { } start } || Data.GetCurrentAtBat() is not { } atBat) return;
        int runs = atBat.AfterGameSituation.OffenceScore - start.OffenceScore;
        if (isWriteZero ? runs == 0 : atBat.IsOffenceScored()) Board?.SetScore(IsAlly, Sequence.InningIndex, $"{runs}");
    }

    /// Marks a last half that wasn't needed, or not whole.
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

    /// On both boards at once, with the hit that brought them and what the stage still asks for.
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
        SetOutCount(0);     // until now those who were left on base stood there
        Plate?.SetCurrentHalfInning(inningIndex, IsTop);
    }

    public void EndAnnouncement() => Board?.EndAnnouncement();
    public void SetCurrentOffense() => Board?.SetCurrentOffense(IsAlly);
    public void SetActiveCurrentHalfInning(bool isActive) => Board?.SetActiveCurrentHalfInning(isActive);
    public void SetActiveCurrentOffense(bool isActive) => Board?.SetActiveCurrentOffense(isActive);
}
