namespace Quorvin.Match.Game.Sequence;

using Quorvin.Match.Data;
using Quorvin.Match.Game.Ui;

/// Picks batters whose face is seen as they come up: those of whom there is something to tell, not more than every third, and none twice for the same reason.
sealed class WalkUps
{
    const int Between = 2;

    readonly HashSet<(ulong Batter, string Reason)> told = [];
    int passed = Between;

    /// <returns>What is told of her, or null.</returns>
    public string? Pick(IUsableAtBat next)
    {
        if (passed++ < Between || BatterStory.ReasonsToWatch(next).FirstOrDefault(reason => told.Add((next.Batter.memberId, reason))) is not { } reason) return null;
        passed = 0;
        return Localize.I.Format(reason, next.Batter.LastName);
    }
}
