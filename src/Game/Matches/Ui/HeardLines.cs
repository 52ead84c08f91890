namespace Quorvin.Match.Game.Ui;

/// What has been said in this match and the last ones. A line comes again only after all others that suit the moment.
sealed class HeardLines(string key, int remembered)
{
    string[] Heard => Preferences.GetString(key).Split(' ', StringSplitOptions.RemoveEmptyEntries);

    /// Those that were never heard, or longest ago.
    public List<T> Freshest<T>(IReadOnlyCollection<T> lines, Func<T, string> nameOf)
    {
        string[] heard = Heard;
        return lines.GroupBy(line => Array.LastIndexOf(heard, nameOf(line))).MinBy(same => same.Key)?.ToList() ?? [];
    }

    public void Add(string name) => Preferences.SetString(key, string.Join(' ', Heard.Append(name).TakeLast(remembered)));
}
