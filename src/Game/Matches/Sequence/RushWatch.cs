namespace Quorvin.Match.Game.Sequence;

using Quorvin.Match.Data;
using Quorvin.Match.Game.Ui;

/// Looks after a match that runs on unseen, to the next call or to its end. It stops after a play that turns it, and late where the player's side still has to score.
/// On the way to the end also where the lead is in danger, or a decided match has opened again or may still turn.
sealed class RushWatch
{
    // How certain the end has been.
    const double Safe = 0.97;

    // From the seventh inning on.
    const int LateHalf = 12;

    bool hasBeenSafe;
    int leader;
    IUsableAtBat? seen;

    /// Who has brought the lead to an end, or taken it, or hit one out.
    public Notice? News { get; private set; }

    static int Leader => Math.Sign(Context.AtBat.AfterGameSituation.playerScore - Context.AtBat.AfterGameSituation.rivalScore);

    static IUsableAtBat? LastPlay => Context.GameData!.innings.LastOrDefault()?.atBats.LastOrDefault();

    /// The player sees the match herself, and knows who leads.
    public void Forget() => (hasBeenSafe, leader, seen, News) = (false, Leader, LastPlay, null);

    /// <param name="isTold">She has been asked in this half already.</param>
    /// <param name="isFirst">The first batter of the half comes.</param>
    public bool HasTurned(int half, bool isTold, bool isFirst)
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
        // Who runs to the end is only stopped by one that changes who leads.
        News = (TakeHomer(half) is { } homer && (ahead != before || !Speed.IsRushing) ? homer : null)
            ?? (hasChanged && Context.GameData!.innings.FindLast(inning => inning.IsOffenceScored) is { } scored ? HalfResult.Of(scored) : null);
        return News != null || hasChanged || isFirst && IsOwnChance(now, moment)
            || Speed.IsRushing && (hasOpened || !isTold && (IsInDanger(now, moment) || MayTurn(now, moment)));
    }

    /// One of ours, unless the match was decided before it.
    Notice? TakeHomer(int half)
    {
        var play = LastPlay;
        bool isNew = play != seen;
        seen = play;
        return isNew && play is { IsPlayerTurn: true, BeforeGameSituation: { } before } && play.IsHomeRun() && new MatchMoment(before, half).Certainty < Safe
            ? new(Localize.I.Format("MatchFieldOwnHomer", play.Batter.LastName, play.Point()), play.Batter) : null;
    }

    /// Level or behind, with few innings left.
    static bool IsOwnChance(GameSituation now, MatchMoment moment) => moment.Half >= LateHalf && now is { isPlayerTurn: true, IsPlayerWinning: false } && moment.Certainty < Safe;

    /// The tying run is on base, or comes to bat behind others.
    static bool IsInDanger(GameSituation now, MatchMoment moment) => now is { isPlayerTurn: false, IsPlayerWinning: true }
        && now.PointDiff <= now.NumOfBaseRunner + 1 && (now.NumOfBaseRunner > 0 || moment.IsLate);

    /// In the last inning, while it may be saved or lost, she is asked wherever it stands.
    static bool MayTurn(GameSituation now, MatchMoment moment) => moment is { IsLate: true, IsOpen: true }
        && (moment.IsTurningPoint || moment.IsInLastInning && (now.isPlayerTurn ? !now.IsPlayerWinning : !now.IsPlayerLosing));
}
