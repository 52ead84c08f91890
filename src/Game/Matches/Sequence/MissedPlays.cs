namespace Quorvin.Match.Game.Sequence;

using Quorvin.Match.Data;

/// Collects the plays that weren't shown, to sum them up afterwards.
sealed class MissedPlays
{
    int known;

    /// Plays that were shown while earlier ones still have to be summed up, or while the player was skipping.
    readonly HashSet<IUsableAtBat> seen = [];

    static (Inning Half, IUsableAtBat Play)[] All => [.. Context.GameData!.innings.SelectMany(half => half.atBats.Select(play => (half, play)))];

    /// Called when the last play was shown.
    /// <param name="isPassing">The player is skipping. Once further plays have passed, she needs to be told how the score has
    /// changed.</param>
    public void See(bool isPassing)
    {
        var plays = All;
        if (known == plays.Length - 1 && !isPassing) known++;
        else if (plays.Length > known) seen.Add(plays[^1].Play);
    }

    /// Null if nobody scored, none of our runners was left on base, and nobody escaped with full bases.
    /// <param name="onlyNews">Also null if the player already knows who leads, unless her side has hit a home run.</param>
    public Notice? Tell(bool onlyNews = false)
    {
        var plays = All;
        var missed = plays[Math.Min(known, plays.Length)..];
        known = plays.Length;
        var unseen = Array.FindAll(missed, one => !seen.Contains(one.Play));
        if (unseen.Length == 0) return null;
        if (onlyNews && !unseen.Any(one => one.Play.IsTurn() || one.Half.IsPlayerTurn && one.Play.IsHomeRun())) return null;
        var fresh = missed.Reverse().Select(one => one.Play).TakeWhile(seen.Contains).ToHashSet();
        return HalfResult.Of(missed, fresh) ?? (onlyNews ? null : OfEscape(unseen) ?? OfOwnRunner(unseen));
    }

    /// The rivals had full bases, but haven't scored.
    static Notice? OfEscape((Inning Half, IUsableAtBat Play)[] missed) =>
        Array.FindLast(missed, one => one.Half is { IsPlayerTurn: false, HasHeldFullBases: true }
            && one.Play.IsEndOffense()).Half is { } half ? HalfResult.Of(half) with { IsNews = true } : null;

    /// For a runner whom the player saw on base before the half ended. If runs scored as well, this would repeat what she knows.
    static Notice? OfOwnRunner((Inning Half, IUsableAtBat Play)[] missed) =>
        missed is [{ Half: { IsPlayerTurn: true } half, Play.BeforeGameSituation.NumOfBaseRunner: > 0 }, ..] && half.atBats[^1].IsEndOffense()
        && !half.atBats.Exists(play => play.IsOffenceScored()) && Context.GameData!.innings.TakeLast(2).Contains(half)
            ? HalfResult.Of(half) with { IsNews = true } : null;
}
