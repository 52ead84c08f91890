namespace Quorvin.Match.Game.Sequence;

using Quorvin.Match.Data;
using Quorvin.Match.Game.Ui;

/// Looks after a match that runs to its end unseen. It stops with the best plays of her own side and after a play that turns it, where
/// somebody may score late in a close match, and late where the player's side still has to score;
/// also once where it slips away, where the lead is in danger, or a decided match has opened again or may still turn.
sealed class RushWatch
{
    /// How certain the end is once a match is decided.
    public const double Safe = 0.97;

    // Below that it is open again. A lead that only holds does neither.
    const double Reopened = 0.95;

    // Her chance to win from which on the match slips away, and the one with which it is hers to win again.
    const double Slipping = 0.22, Recovered = 0.4;

    bool hasBeenSafe, isSlipping, knowsLoss;
    int leader, tenseHalf = -1, ralliedHalf = -1;

    /// The run ends here, even if there is nothing to order: somebody has brought the lead to an end or taken it, or may do so now.
    public bool HasToBeSeen { get; private set; }

    static GameSituation Now => Context.AtBat.AfterGameSituation;

    static int Leader => Math.Sign(Now.playerScore - Now.rivalScore);

    /// A play that ties the match or brings either side the lead, the end of a no-hitter, or an own home run, on the way to the end only
    /// before the match is decided: she wants to see it, not to hear of it.
    public static bool IsToBeSeen(IUsableAtBat play, int half) =>
        play.IsTurn() || Feats.EndsNoHitter(play)
            || play is { IsPlayerTurn: true, BeforeGameSituation: { } before } && play.IsHomeRun()
                && (Speed.IsSeeking || new MatchMoment(before, half).Certainty < Safe);

    /// The player sees the match herself, and knows how it stands.
    public void Forget(int half)
    {
        (hasBeenSafe, leader) = (false, Leader);
        knowsLoss = ChanceOf(new(Now, half)) < (knowsLoss || isSlipping ? Recovered : Slipping);
        isSlipping = false;
    }

    /// <param name="isTold">She has been asked in this half already.</param>
    /// <param name="isFirst">The first batter of the half comes.</param>
    public bool HasTurned(int half, bool isTold, bool isFirst)
    {
        var now = Now;
        var moment = new MatchMoment(now, half);
        hasBeenSafe |= moment.Certainty >= Safe;
        bool hasOpened = hasBeenSafe && moment is { IsLate: true, Certainty: < Reopened };      // what melts before has time to grow again
        if (hasOpened) hasBeenSafe = false;     // told once
        int ahead = Leader, before = leader;
        leader = ahead;
        // Who only catches up may be behind again before anybody could look.
        bool hasChanged = ahead != before && (ahead != 0 || before > 0);
        bool isTense = moment.IsTense && tenseHalf != half;
        if (isTense) tenseHalf = half;
        bool hasRallied = ralliedHalf != half && IsRally(now, moment);
        if (hasRallied) ralliedHalf = half;
        isSlipping = !knowsLoss && ChanceOf(moment) is < Slipping and > 1 - Safe;       // something can still be done
        HasToBeSeen = hasChanged || isTense;
        return HasToBeSeen || isFirst && IsOwnChance(now, moment)
            || isSlipping || hasOpened || hasRallied || !isTold && (IsInDanger(now, moment) || MayTurn(now, moment));
    }

    /// For the player's side, to win.
    static double ChanceOf(MatchMoment moment) => Now.isPlayerTurn ? moment.Chance : 1 - moment.Chance;

    /// Level or just behind, with few innings left.
    static bool IsOwnChance(GameSituation now, MatchMoment moment) =>
        moment is { Half: >= MatchMoment.SeventhHalf, IsClose: true } && now is { isPlayerTurn: true, IsPlayerWinning: false } && moment.Certainty < Safe;

    /// What was lost is in reach again, in her last half.
    static bool IsRally(GameSituation now, MatchMoment moment) => moment is { IsInLastHalf: true, IsInReach: true }
        && now is { isPlayerTurn: true, IsPlayerLosing: true }
        && Context.LogicCore.CurrentInning().inningScore > 0;

    /// The tying run is on base, or comes to bat behind others.
    static bool IsInDanger(GameSituation now, MatchMoment moment) => now is { isPlayerTurn: false, IsPlayerWinning: true }
        && now.PointDiff <= now.NumOfBaseRunner + 1 && (now.NumOfBaseRunner > 0 || moment.IsLate);

    /// In the last inning she is also asked while few runs would save it, or a swing may take it away. Before that it isn't close.
    static bool MayTurn(GameSituation now, MatchMoment moment) => moment is { IsLate: true, IsOpen: true }
        && (moment.IsTurningPoint || moment.IsInLastInning
            && (now.isPlayerTurn ? !now.IsPlayerWinning && moment.IsClose : !now.IsPlayerLosing && moment.IsWithinOneSwing));
}
