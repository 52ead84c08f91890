namespace Quorvin.Match.Game.Sequence;

using Quorvin.Match.Data;

/// Looks after a match that runs to its end unseen: it stops where the lead changes or is in danger, and late where a decided match has opened again or may still turn.
sealed class RushWatch
{
    // How certain the end has been.
    const double Safe = 0.97;

    bool hasBeenSafe;
    int leader;

    /// Who has brought the lead to an end, or taken it.
    public string? News { get; private set; }

    static int Leader => Math.Sign(Context.AtBat.AfterGameSituation.playerScore - Context.AtBat.AfterGameSituation.rivalScore);

    /// The player sees the match herself, and knows who leads.
    public void Forget() => (hasBeenSafe, leader, News) = (false, Leader, null);

    /// <param name="isTold">She has been asked in this half already.</param>
    public bool HasTurned(int half, bool isTold)
    {
        var now = Context.AtBat.AfterGameSituation;
        var moment = new MatchMoment(now, half);
        hasBeenSafe |= moment.Certainty >= Safe;
        bool hasOpened = hasBeenSafe && moment is { IsLate: true, IsOpen: true };      // what melts before has time to grow again
        if (hasOpened) hasBeenSafe = false;     // told once
        int ahead = Leader, before = leader;
        leader = ahead;
        // Who only catches up may be behind again before anybody could look.
        bool hasChanged = ahead != before && (ahead != 0 || before > 0);
        News = hasChanged && Context.GameData!.innings.FindLast(inning => inning.IsOffenceScored) is { } scored ? HalfResult.ScoringWordsFor(scored) : null;
        return hasChanged || hasOpened || !isTold && (IsInDanger(now, moment) || MayTurn(now, moment));
    }

    /// The tying run is on base, or comes to bat behind others.
    static bool IsInDanger(GameSituation now, MatchMoment moment) => now is { isPlayerTurn: false, IsPlayerWinning: true }
        && now.PointDiff <= now.NumOfBaseRunner + 1 && (now.NumOfBaseRunner > 0 || moment.IsLate);

    /// In the last inning, while it may be saved or lost, she is asked wherever it stands.
    static bool MayTurn(GameSituation now, MatchMoment moment) => moment is { IsLate: true, IsOpen: true }
        && (moment.IsTurningPoint || moment.IsInLastInning && (now.isPlayerTurn ? !now.IsPlayerWinning : !now.IsPlayerLosing));
}
