namespace Quorvin.Match.Game.Ui;

/// Remembers the lines of this match and the last ones. A line is only repeated after all others that suit the moment.
sealed class HeardLines(string key, int remembered)
{
    string[] Heard => Preferences.GetString(key).Split(' ', StringSplitOptions.RemoveEmptyEntries);

    /// The lines that were never used, or not for the longest time.
    public List<T> Freshest<T>(IReadOnlyCollection<T> lines, Func<T, string> nameOf)
    {
        string[] heard = Heard;
        return lines.GroupBy(line => Array.LastIndexOf(heard, nameOf(line))).MinBy(same => same.Key)?.ToList() ?? [];
    }

    public void Add(string name) => Preferences.SetString(key, string.Join(' ', Heard.Append(name).TakeLast(remembered)));
}
