namespace Quorvin.Match.Data;

/// The orders that the last question has offered: where others do nearly as much, the next one offers those.
public sealed class ShownOrders
{
    (int Inning, bool IsTop, ulong Batter) shownFor;
    int[] before = [], latest = [];

    static (int, bool, ulong) Now => (Context.AtBat.InningNumber, Context.AtBat.TopFlag, Context.AtBat.Batter.memberId);

    public void Note(IEnumerable<int> groups)
    {
        if (shownFor != Now) (shownFor, before) = (Now, latest);
        latest = [.. groups];
    }

    /// Before another batter.
    public bool WereShown(int group) => (shownFor == Now ? before : latest).Contains(group);
}
