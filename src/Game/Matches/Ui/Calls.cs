using Quorvin.Model.Master;

namespace Quorvin.Match.Game.Ui;

/// What girls call out in matches. Lines aren't repeated soon, not even in the next matches.
public static class Calls
{
    static readonly HeardLines Heard = new("MatchCallsHeard", remembered: 250);      // about five matches

    /// <param name="group">The group of the score, or a <see cref="MatchLiveEmotion.Occasion"/>.</param>
    /// <param name="own">A line of her own for this occasion, which comes first.</param>
    public static string? Next(int group, int profileId, string? own = null, int inning = MatchCommon.InningMax)
    {
        List<Line> lines =
        [
            .. Master.MatchLiveEmotion.Where(row => row.groupId == group && row.fromInning <= inning && row.Suits(profileId))
                .Select(row => new Line($"{row.id}", row.message)),
        ];
        string ownKey = $"{group}.{profileId}";
        if (own != null) lines.Insert(0, new(ownKey, own));
        if (lines.Count == 0) return null;
        var fresh = Heard.Freshest(lines, line => line.Key);
        var next = fresh.Count == 1 || fresh[0].Key == ownKey ? fresh[0] : fresh[World.Current.Random.Next(fresh.Count)];
        Heard.Add(next.Key);
        return next.Words;
    }

    sealed record Line(string Key, string Words);
}
