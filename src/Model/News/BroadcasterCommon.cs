/*
 * Stores the read ids as one comma-separated text in the preferences and compares them as strings.
 * GetNewCount marks old items as read before it counts, so it can also change the stored list.
 * CleanAlreadyReadContentsUp keeps that list from growing without limit.
 */
using System.Globalization;

namespace Quorvin.Model;

/// Remembers which news items the player has read. Old ones no longer count as new.
public static class BroadcasterCommon
{
    public const string Entertainment = "entertainment", Walkthrough = "walkthrough", Etc = "etc", Comic = "comic";

    const string AlreadyReadKey = "BroadcastAlreadyReadIds";
    const int ContentIsNewDayCount = 7;

    static string[] AlreadyRead
    {
        // Without RemoveEmptyEntries, an empty text would give one empty id.
        get => Preferences.GetString(AlreadyReadKey).Split(',', StringSplitOptions.RemoveEmptyEntries);
        set
        {
            Preferences.SetString(AlreadyReadKey, string.Join(',', value));
            Preferences.Save();
        }
    }

    public static bool IsNew(int id) => !AlreadyRead.Contains(id.ToString(CultureInfo.InvariantCulture));

    public static void AddAlreadyReadContents(params IEnumerable<int> ids)
    {
        string[] read = AlreadyRead, now = [.. read.Union(ids.Select(id => id.ToString(CultureInfo.InvariantCulture)))];
        // Union only adds ids, so an equal length means nothing new, and the write is skipped.
        if (now.Length > read.Length) AlreadyRead = now;
    }

    public static int GetNewCount(Broadcasts? feed)
    {
        if (feed == null) return 0;
        // Seven days are 604800 seconds; an item that started exactly that long ago is already
        // old.
        long old = TimeManager.ClientTimeStamp - ContentIsNewDayCount * TimeSpan.SecondsPerDay;
        AddAlreadyReadContents(feed.broadcasts.Where(line => line.startAt <= old).Select(line => line.id));
        return feed.broadcasts.Count(line => IsNew(line.id));
    }

    /// Removes the ids of news items that no longer exist.
    public static void CleanAlreadyReadContentsUp(Broadcasts feed)
    {
        // An empty feed would otherwise erase all read ids.
        if (feed.broadcasts.Count == 0) return;
        string[] read = AlreadyRead, now = [.. read.Intersect(feed.broadcasts.Select(line => line.id.ToString(CultureInfo.InvariantCulture)))];
        if (now.Length < read.Length) AlreadyRead = now;
    }
}
