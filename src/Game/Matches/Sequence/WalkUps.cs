namespace Quorvin.Match.Game.Sequence;

using Quorvin.Match.Data;
using Quorvin.Match.Game.Ui;

/// Picks the batters whose faces are shown when they come up: at most every third one, and only if there is something to tell
/// about her. Facts about her day are told once for each girl, and general facts once in a match. The first time that a girl bats for
/// the club is always shown.
sealed class WalkUps
{
    const int Between = 2;
    const ulong Anybody = 0;
    const string Debut = "MatchFieldStoryDebut";

    readonly HashSet<(ulong Batter, string Reason)> told = [];
    int passed = Between;

    /// <returns>The text about her, or null.</returns>
    public string? Pick(IUsableAtBat next)
    {
        if (Feats.IsDebut(next) && told.Add((next.Batter.memberId, Debut)))
        {
            passed = 0;
            return Localize.I.Format(Debut, next.Batter.LastName);
        }
        if (passed++ < Between) return null;
        string? own = BatterStory.Of(next);
        if (BatterStory.ReasonsToWatch(next)
            .FirstOrDefault(reason => told.Add((reason == own ? next.Batter.memberId : Anybody, reason))) is not { } reason) return null;
        passed = 0;
        return Localize.I.Format(reason, next.Batter.LastName);
    }
}
