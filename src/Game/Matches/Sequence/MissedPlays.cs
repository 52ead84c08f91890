namespace Quorvin.Match.Game.Sequence;

using Quorvin.Match.Data;

/// What has been played while the match ran on unseen. Only that is told afterwards.
sealed class MissedPlays
{
    int known;

    static (Inning Half, IUsableAtBat Play)[] All => [.. Context.GameData!.innings.SelectMany(half => half.atBats.Select(play => (half, play)))];

    /// The last play was seen. Those that are missing before it still have to be told.
    public void See()
    {
        if (known == All.Length - 1) known++;
    }

    /// Null when nobody has scored.
    /// <param name="onlyNews">Nor where the lead is as she knows it, unless her own side has hit one out.</param>
    public Notice? Tell(bool onlyNews = false)
    {
        var plays = All;
        var missed = plays[Math.Min(known, plays.Length)..];
        known = plays.Length;
        return onlyNews && !missed.Any(one => one.Play.IsTurn() || one.Half.IsPlayerTurn && one.Play.IsHomeRun()) ? null : HalfResult.Of(missed);
    }
}
