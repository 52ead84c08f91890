namespace Quorvin.Match.Game.Sequence;

using Quorvin.Match.Data;

/// Looks after a match that runs to its end unseen: it stops where the lead changes or is in danger, or when late a decided match has opened again.
sealed class RushWatch
{
    // How certain the end has been.
    const double Safe = 0.97;

    // What melts before has time to grow again.
    const int LateHalf = 12;

    // So late even a leadoff batter is a danger to a lead of one run.
    const int LastInnings = 14;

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
        bool hasOpened = hasBeenSafe && half >= LateHalf && moment.IsOpen && LogicCore.CanOrder;
        if (hasOpened) hasBeenSafe = false;     // told once
        int ahead = Leader, before = leader;
        leader = ahead;
        // Who only catches up may be behind again before anybody could look.
        bool hasChanged = ahead != before && (ahead != 0 || before > 0);
        News = hasChanged && Context.GameData!.innings.FindLast(inning => inning.IsOffenceScored) is { } scored ? HalfResult.ScoringWordsFor(scored) : null;
        return hasChanged || !isTold && IsInDanger(now, half) || hasOpened;
    }

    /// The tying run is on base, or comes to bat behind others.
    static bool IsInDanger(GameSituation now, int half) => now is { isPlayerTurn: false, IsPlayerWinning: true }
        && now.PointDiff <= now.NumOfBaseRunner + 1 && (now.NumOfBaseRunner > 0 || half >= LastInnings);
}
