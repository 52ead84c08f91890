namespace Quorvin.Match.Game.Sequence;

using Quorvin.Match.Animation.NeoStage;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Game.Ui;
using Quorvin.Scene.MatchSetting;

/// Looks after a match that runs on unseen, and tells what has passed. A run to the end stops with the best plays of her own side and after
/// a play that turns it, where somebody may score late in a close match, and late where the player's side still has to score;
/// also once where it slips away, where the lead is in danger, or a decided match has opened again or may still turn.
sealed class RushWatch(Sequence sequence, StopPace pace)
{
    /// How certain the end is once a match is decided.
    public const double Safe = 0.97;

    // Below that it is open again. A lead that only holds does neither.
    const double Reopened = 0.95;

    // Her chance to win from which on the match slips away, and the one with which it is hers to win again.
    const double Slipping = 0.22, Recovered = 0.4;

    readonly MissedPlays missed = new();

    /// The last play has gone by too fast to follow.
    bool isOnTheWay;

    /// Who runs on while they still cheer has seen it.
    bool isShown = true;

    /// It was shown, and the run ends with it where she can answer.
    bool isTurnOfRivals;

    // What she knows of the match on the way to its end.
    bool hasBeenSafe, isSlipping, knowsLoss;
    int leader, tenseHalf = -1, ralliedHalf = -1;

    static GameSituation Now => Context.AtBat.AfterGameSituation;

    MatchMoment Moment => new(Now, sequence.HalfInningIndex);

    static int Leader => Math.Sign(Now.playerScore - Now.rivalScore);

    /// A run has just ended here.
    public bool HasArrived => isOnTheWay && !Speed.IsRushing;

    /// A run doesn't pass over what turns the match or over the best plays of her own side, and nothing but an out goes by like the ones before it.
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

    /// A play that ties the match or brings either side the lead, the end of a no-hitter, or an own home run, on the way to the end only
    /// before the match is decided: she wants to see it, not to hear of it.
    bool IsToBeSeen(IUsableAtBat play) =>
        play.IsTurn() || Feats.EndsNoHitter(play)
            || play is { IsPlayerTurn: true, BeforeGameSituation: { } before } && play.IsHomeRun()
                && (Speed.IsSeeking || new MatchMoment(before, sequence.HalfInningIndex).Certainty < Safe);

    /// Who has seen a play needn't be told of it.
    public void SeePlay()
    {
        if (!isShown) return;
        missed.See();
        if (!isTurnOfRivals) Forget();
        isTurnOfRivals = false;
    }

    /// The player sees the match herself, and knows how it stands.
    public void Forget()
    {
        (hasBeenSafe, leader) = (false, Leader);
        knowsLoss = ChanceOf(Moment) < (knowsLoss || isSlipping ? Recovered : Slipping);
        isSlipping = false;
    }

    /// What she has missed, once: runs, or else how runners have got on base.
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
                : runners != "" && !now.baseSituation.IsFullBase ? $"{score} · {runners}" : score;      // three runners are too long
            news = news with { Below = below };
        }
        else if (runners != "") news = new(StopInformationHelper.TitleFor(Context.AtBat), Below: runners) { IsNews = true };
        isOnTheWay = false;
        return news;
    }

    /// The match is over, and she has run to its end.
    /// <param name="isExpected">She knew how it would end, and only hears what has changed that, and of her own home runs.</param>
    public Notice? TellOfEnd(bool isExpected) => missed.Tell(onlyNews: isExpected)
        ?? (OrderStops.IsWanted && !isExpected ? new(Localize.I.Get("MatchFieldNoMoreCalls")) : null);

    /// A run to the next question ends there. One to the end also does where the match turns, or might and she can still do something.
    /// Where she can't, she sees what happens.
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

    /// <param name="isTold">She has been asked in this half already.</param>
    /// <param name="hasToBeSeen">Even if there is nothing to order: somebody has brought the lead to an end or taken it, or may do so now.</param>
    bool HasTurned(bool isTold, out bool hasToBeSeen)
    {
        var (now, moment, half) = (Now, Moment, sequence.HalfInningIndex);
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
        hasToBeSeen = hasChanged || isTense;
        return hasToBeSeen || sequence.AtBatIndex == 0 && IsOwnChance(now, moment)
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
