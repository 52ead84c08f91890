namespace Quorvin.Match.Game.Sequence;

using Quorvin.Match.Data;

/// What has been played while the match ran on unseen. Only that is told afterwards.
sealed class MissedPlays
{
    int known;

    /// Plays that were seen while some before them still have to be told.
    readonly HashSet<IUsableAtBat> seen = [];

    static (Inning Half, IUsableAtBat Play)[] All => [.. Context.GameData!.innings.SelectMany(half => half.atBats.Select(play => (half, play)))];

    /// The last play was seen.
    public void See()
    {
        var plays = All;
        if (known == plays.Length - 1) known++;
        else if (plays.Length > known) seen.Add(plays[^1].Play);
    }

    /// Null when nobody has scored, no runner of ours was left behind, and nobody got out of full bases.
    /// <param name="onlyNews">Nor where the lead is as she knows it, unless her own side has hit one out.</param>
    public Notice? Tell(bool onlyNews = false)
    {
        var plays = All;
        var missed = plays[Math.Min(known, plays.Length)..];
        known = plays.Length;
        if (!onlyNews) return HalfResult.Of(missed, seen) ?? OfEscape(missed) ?? OfOwnRunner(missed);
        return missed.Any(one => one.Play.IsTurn() || one.Half.IsPlayerTurn && one.Play.IsHomeRun()) ? HalfResult.Of(missed, seen) : null;
    }

    /// The rivals had full bases, and haven't scored.
    static Notice? OfEscape((Inning Half, IUsableAtBat Play)[] missed) =>
        Array.FindLast(missed, one => one.Half is { IsPlayerTurn: false, HasHeldFullBases: true }
            && one.Play.IsEndOffense()).Half is { } half ? HalfResult.Of(half) with { IsNews = true } : null;

    /// She has seen her get on base, and her half has ended since then. Of one with runs that would tell what she knows.
    static Notice? OfOwnRunner((Inning Half, IUsableAtBat Play)[] missed) =>
        missed is [{ Half: { IsPlayerTurn: true } half, Play.BeforeGameSituation.NumOfBaseRunner: > 0 }, ..] && half.atBats[^1].IsEndOffense()
        && !half.atBats.Exists(play => play.IsOffenceScored()) && Context.GameData!.innings.TakeLast(2).Contains(half)
            ? HalfResult.Of(half) with { IsNews = true } : null;
}
