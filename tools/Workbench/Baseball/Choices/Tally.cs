namespace Quorvin.Workbench.Baseball;

/// Numbers in words.
static class Tally
{
    public static string Percent<T>(this IEnumerable<T> all, Func<T, bool> counts) => $"{all.Average(one => counts(one) ? 100.0 : 0):0} %";

    /// How often there is what.
    public static string Counted<T>(this IEnumerable<T> all, Func<T, string>? name = null) where T : notnull =>
        string.Join(", ", all.CountBy(one => one).OrderBy(group => group.Key).Select(group => $"{name?.Invoke(group.Key) ?? $"{group.Key}"}: {group.Value}"));

    /// By how many runs the matches were won.
    public static string Leads(this IReadOnlyCollection<int> leads) =>
        $"won {leads.Count(lead => lead > 0)}, lost {leads.Count(lead => lead < 0)}, lead {leads.Average():+0.00;-0.00}";
}
