namespace Quorvin.Match.Game.Sequence;

using Quorvin.Match.Animation.NeoStage;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Ui;
using Quorvin.Scene.MatchSetting;

/// Watches a match that runs on without being shown, and sums up what has happened. It still shows the best plays of the player's
/// side, plays that turn the match, and the first at-bat of a rare girl.
sealed class RushWatch
{
    readonly MissedPlays missed = new();

    /// The last play was too fast to follow.
    bool isOnTheWay;

    /// The last play was shown, even if the player has skipped the rest of it.
    bool isShown = true;

    static GameSituation Now => Context.AtBat.AfterGameSituation;

    /// A run has just ended here.
    public bool HasArrived => isOnTheWay && !Speed.IsRushing;

    /// Slows down for plays that turn the match and for the best plays of the player's side. All other plays except outs get a
    /// little more time, too.
    public void SlowFor(IUsableAtBat play)
    {
        if (!play.IsOut()) Context.Displays.Speed?.PassesBy = false;
        if (Speed.IsRushing && (OrderStops.IsWanted || Sequence.IsTutorial) && IsToBeSeen(play)) Speed.ShowPlay();
        isShown = !Speed.IsRushing;
    }

    /// A play that the player wants to see herself: it ties the match, takes the lead, ends a no-hitter, is a girl's first hit
    /// for the club, or a home run of her own side. On the way to the end of the match, home runs don't count.
    static bool IsToBeSeen(IUsableAtBat play) =>
        play.IsTurn() || Feats.OfFirstHit(play) != null || play.IsPlayerTurn && play.IsHomeRun() && !Speed.IsFinishing;

    /// Plays that the player has watched to the end don't have to be summed up.
    public void SeePlay()
    {
        if (isShown && !Speed.IsRushing) missed.See(isPassing: Speed.IsSeeking);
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

    /// After a play that was shown, the match skips on, unless the next at-bat is worth seeing, too.
    public void GoOn()
    {
        Speed.RunOn();
        isOnTheWay = Speed.IsRushing;
        if (isOnTheWay && (Sequence.IsTutorial ? MatchTutorial.IsDialogTiming() : OrderStops.IsWanted && Feats.IsDebutOfStar(Context.AtBat)))
            Speed.ShowPlay();
    }
}
