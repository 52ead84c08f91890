namespace Quorvin.Match.Game.Sequence;

using Quorvin.Match.Animation.NeoStage;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Game.Ui;
using Quorvin.Scene.MatchSetting;

/// Watches a match that runs on without being shown, and sums up what has happened. A run to the end of the match is interrupted:
/// - for the best plays of the player's side, the first at-bat of a rare girl, and after a play that turns the match;
/// - late in a close match, when somebody may score or the player's side still needs runs;
/// - once when the match is slipping away, when the lead is in danger, or when a decided match is open again.
sealed class RushWatch(Sequence sequence, StopPace pace)
{
    /// The chance to win from which on a match counts as decided.
    public const double Safe = 0.97;

    // Below this chance, it counts as open again. The gap between the two values keeps a steady lead from switching back and
    // forth.
    const double Reopened = 0.95;

    // Below the first chance to win, the match is slipping away; above the second, it is within reach again.
    const double Slipping = 0.22, Recovered = 0.4;

    readonly MissedPlays missed = new();

    /// The last play was too fast to follow.
    bool isOnTheWay;

    /// The last play was shown, even if the player has skipped the rest of it.
    bool isShown = true;

    /// This play by the rivals was shown, and the run stops after it at the next chance to respond.
    bool isTurnOfRivals;

    // What the player knows about the match on the way to its end.
    bool hasBeenSafe, isSlipping, knowsLoss;
    int leader, tenseHalf = -1, ralliedHalf = -1;

    static GameSituation Now => Context.AtBat.AfterGameSituation;

    MatchMoment Moment => new(Now, sequence.HalfInningIndex);

    static int Leader => Math.Sign(Now.playerScore - Now.rivalScore);

    /// A run has just ended here.
    public bool HasArrived => isOnTheWay && !Speed.IsRushing;

    /// Slows down for plays that turn the match and for the best plays of the player's side. All other plays except outs get a
    /// little more time, too.
    public void SlowFor(IUsableAtBat play)
    {
        if (!play.IsOut()) Context.Displays.Speed?.PassesBy = false;
        if (Speed.IsRushing && (OrderStops.IsWanted || Sequence.IsTutorial) && IsToBeSeen(play))
        {
            isTurnOfRivals = !play.IsPlayerTurn;
            Speed.ShowPlay();
        }
        isShown = !Speed.IsRushing;
    }

    /// A play that the player wants to see herself: it ties the match, takes the lead, ends a no-hitter, is a girl's first hit
    /// for the club, or a home run of her own side. On the way to the end of the match, home runs only count until it is decided.
    bool IsToBeSeen(IUsableAtBat play) =>
        play.IsTurn() || Feats.OfFirstHit(play) != null
            || play is { IsPlayerTurn: true, BeforeGameSituation: { } before } && play.IsHomeRun()
                && (Speed.IsSeeking || new MatchMoment(before, sequence.HalfInningIndex).Certainty < Safe);

    /// Plays that the player has watched to the end don't have to be summed up.
    public void SeePlay()
    {
        if (!isShown) return;
        if (!Speed.IsRushing) missed.See(isPassing: Speed.IsSeeking);
        if (!isTurnOfRivals) Forget();
        isTurnOfRivals = false;
    }

    /// The player has seen the match herself and knows the score.
    public void Forget()
    {
        (hasBeenSafe, leader) = (false, Leader);
        knowsLoss = ChanceOf(Moment) < (knowsLoss || isSlipping ? Recovered : Slipping);
        isSlipping = false;
    }

    /// What the player has missed, returned only once: the runs, or else how the runners have reached base.
    public Notice? TakeNews()
    {
        if (Speed.IsRushing) return null;
        var (news, now) = (missed.Tell(), Now);
        string runners = isOnTheWay && !isShown && !MatchStopSetting.IsAboutRelief
            ? HalfResult.OfRunners(now, Context.GameData!.innings[^1]) : "";
        string score = HalfResult.ScoreOf(now);
        if (news != null)
        {
            string below = news.Below != "" ? $"{news.Below} · {score}"
                : runners != "" && !now.baseSituation.IsFullBase ? $"{score} · {runners}" : score;      // the text for three runners would be too long
            news = news with { Below = below };
        }
        else if (runners != "") news = new(StopInformationHelper.TitleFor(Context.AtBat), Below: runners) { IsNews = true };
        isOnTheWay = false;
        return news;
    }

    /// Called when the player has skipped to the end of the match.
    /// <param name="isExpected">She already knew how it would end, so she is only told about changes and about home runs of her
    /// own side.</param>
    public Notice? TellOfEnd(bool isExpected) => missed.Tell(onlyNews: isExpected)
        ?? (OrderStops.IsWanted && !isExpected ? new(Localize.I.Get("MatchFieldNoMoreCalls")) : null);

    /// Ends a run to the next question. A run to the end of the match is also interrupted if the match turns or may turn. The
    /// player is asked if she can still do something; otherwise she watches.
    /// <returns>Whether she is asked.</returns>
    public bool End()
    {
        Speed.RunOn();
        isOnTheWay = Speed.IsRushing;
        if (!isOnTheWay) Forget();
        else if (Sequence.IsTutorial)
        {
            if (MatchTutorial.IsDialogTiming()) Speed.ShowPlay();
        }
        else if (OrderStops.IsWanted && Feats.IsDebutOfStar(Context.AtBat)) Speed.ShowPlay();
        else if (OrderStops.IsWanted && Speed.IsFinishing)
        {
            bool isTold = pace.HasAskedIn(sequence.HalfInningIndex), hasTurned = HasTurned(isTold, out bool hasToBeSeen);
            bool canOrder = hasTurned && (hasToBeSeen || !isTold) && OrderMenu.ForPlay().HasChoice;
            if (!canOrder && !hasToBeSeen) return false;
            Forget();
            if (canOrder) Speed.StopDelay();
            else Speed.ShowPlay();
            return canOrder;
        }
        return false;
    }

    /// <param name="isTold">The player has already been asked in this half.</param>
    /// <param name="hasToBeSeen">Show this even if there is no order to give, because the lead has changed or may change
    /// now.</param>
    bool HasTurned(bool isTold, out bool hasToBeSeen)
    {
        var (now, moment, half) = (Now, Moment, sequence.HalfInningIndex);
        hasBeenSafe |= moment.Certainty >= Safe;
        bool hasOpened = hasBeenSafe && moment is { IsLate: true, Certainty: < Reopened };      // the lead got smaller before it could grow again
        if (hasOpened) hasBeenSafe = false;     // only told once
        int ahead = Leader, before = leader;
        leader = ahead;
        // A tie doesn't count for a team that was behind, because it may soon be behind again.
        bool hasChanged = ahead != before && (ahead != 0 || before > 0);
        bool isTense = moment.IsTense && tenseHalf != half;
        if (isTense) tenseHalf = half;
        bool hasRallied = ralliedHalf != half && IsRally(now, moment);
        if (hasRallied) ralliedHalf = half;
        isSlipping = !knowsLoss && ChanceOf(moment) is < Slipping and > 1 - Safe;       // there is still something to do
        hasToBeSeen = hasChanged || isTense;
        return hasToBeSeen || sequence.AtBatIndex == 0 && IsOwnChance(now, moment)
            || isSlipping || hasOpened || hasRallied || !isTold && (IsInDanger(now, moment) || MayTurn(now, moment));
    }

    /// The chance of the player's side to win.
    static double ChanceOf(MatchMoment moment) => Now.isPlayerTurn ? moment.Chance : 1 - moment.Chance;

    /// Tied or slightly behind, with few innings left.
    static bool IsOwnChance(GameSituation now, MatchMoment moment) =>
        moment is { Half: >= MatchMoment.SeventhHalf, IsClose: true } && now is { isPlayerTurn: true, IsPlayerWinning: false } && moment.Certainty < Safe;

    /// In her last half, the player's side is within reach again.
    static bool IsRally(GameSituation now, MatchMoment moment) => moment is { IsInLastHalf: true, IsInReach: true }
        && now is { isPlayerTurn: true, IsPlayerLosing: true }
        && Context.LogicCore.CurrentInning().inningScore > 0;

    /// The tying run is on base, or will soon come to bat.
    static bool IsInDanger(GameSituation now, MatchMoment moment) => now is { isPlayerTurn: false, IsPlayerWinning: true }
        && now.PointDiff <= now.NumOfBaseRunner + 1 && (now.NumOfBaseRunner > 0 || moment.IsLate);

    /// In the last inning, the player is also asked if a few runs would save the match, or if one swing may lose it. Before that,
    /// such a match isn't close enough.
    static bool MayTurn(GameSituation now, MatchMoment moment) => moment is { IsLate: true, IsOpen: true }
        && (moment.IsTurningPoint || moment.IsInLastInning
            && (now.isPlayerTurn ? !now.IsPlayerWinning && moment.IsClose : !now.IsPlayerLosing && moment.IsWithinOneSwing));
}
