namespace Quorvin.Workbench.Baseball;

/// Formats statistics as text.
static class Tally
{
    public static string Percent<T>(this IEnumerable<T> all, Func<T, bool> counts) => $"{all.Select(one => counts(one) ? 100.0 : 0).DefaultIfEmpty().Average():0} %";

    /// Counts how often each condition is true.
    public static string Counted<T>(this IEnumerable<T> all, Func<T, string>? name = null) where T : notnull =>
        string.Join(", ", all.CountBy(one => one).OrderBy(group => group.Key).Select(group => $"{name?.Invoke(group.Key) ?? $"{group.Key}"}: {group.Value}"));

    /// The margins of the matches.
    public static string Leads(this IReadOnlyCollection<int> leads) =>
        $"won {leads.Count(lead => lead > 0)}, lost {leads.Count(lead => lead < 0)}, lead {leads.Average():+0.00;-0.00}";
}
