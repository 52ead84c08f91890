namespace Quorvin.Match.Game.Sequence;

using Quorvin.Match.Data;
using Quorvin.Match.Game.Ui;

/// Picks batters whose face is seen as they come up: those of whom there is something to tell, not more than every third. What her day
/// tells is said once of her, what is true of many once a match.
sealed class WalkUps
{
    const int Between = 2;
    const ulong Anybody = 0;

    readonly HashSet<(ulong Batter, string Reason)> told = [];
    int passed = Between;

    /// <returns>What is told of her, or null.</returns>
    public string? Pick(IUsableAtBat next)
    {
        if (passed++ < Between) return null;
        string? own = BatterStory.Of(next);
        if (BatterStory.ReasonsToWatch(next)
            .FirstOrDefault(reason => told.Add((reason == own ? next.Batter.memberId : Anybody, reason))) is not { } reason) return null;
        passed = 0;
        return Localize.I.Format(reason, next.Batter.LastName);
    }
}
