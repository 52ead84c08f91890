namespace Quorvin.Match.Data;

/// The orders that questions have offered. Where others do nearly as much as those of the last one, the next offers the others.
public sealed class ShownOrders
{
    readonly HashSet<int> all = [];

    (int Inning, bool IsTop, ulong Batter) shownFor;
    int[] before = [], latest = [];

    static (int, bool, ulong) Now => (Context.AtBat.InningNumber, Context.AtBat.TopFlag, Context.AtBat.Batter.memberId);

    public void Note(IEnumerable<int> groups)
    {
        if (shownFor != Now) (shownFor, before) = (Now, latest);
        latest = [.. groups];
        all.UnionWith(latest);
    }

    /// In this match.
    public bool WasEverShown(int group) => all.Contains(group);

    /// Before another batter.
    public bool WereShown(int group) => (shownFor == Now ? before : latest).Contains(group);
}
