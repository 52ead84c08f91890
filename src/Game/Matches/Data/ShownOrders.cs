namespace Quorvin.Match.Data;

/// The orders that questions have offered. Within a half they come again as long as they help. Afterwards, where others do nearly as much as those that came lately, the next question offers the others.
public sealed class ShownOrders
{
    // Questions of the same side, since at bat there are other orders than in the field.
    const int Remembered = 3;

    readonly List<(Turn For, int[] Groups)> questions = [];

    static Turn Now => new(Context.AtBat.InningNumber, Context.AtBat.TopFlag, Context.AtBat.Batter.memberId);

    public void Note(IEnumerable<int> groups)
    {
        questions.RemoveAll(question => question.For == Now);
        questions.Add((Now, [.. groups]));
    }

    /// In how many of the last questions about other batters.
    public int TimesLately(int group)
    {
        var now = Now;
        return questions.Where(question => question.For != now && question.For.IsTop == now.IsTop).TakeLast(Remembered).Count(question => question.Groups.Contains(group));
    }

    /// In this half.
    public bool HasShown(int group)
    {
        var now = Now;
        return questions.Exists(question => (question.For.Inning, question.For.IsTop) == (now.Inning, now.IsTop) && question.Groups.Contains(group));
    }

    readonly record struct Turn(int Inning, bool IsTop, ulong Batter);
}
