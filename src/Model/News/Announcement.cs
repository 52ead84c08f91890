namespace Quorvin.Model;

/// Which announcements the player has read, and until when they don't open by themselves.
public static class Announcement
{
    const string ReadIdsKey = "AnnouncementReadIdJson", NextDisplayKey = "AnnouncementNextDisplay";

    static readonly PerWorld<AnnouncementReadEntity> Read = new(Load);

    public static IReadOnlyList<int> GetAnnouncementReadIds() => Read.Value.ids;

    public static void UpdateReadIdJson(int id)
    {
        if (Read.Value.ids.Contains(id)) return;
        Read.Value.ids.Add(id);
        Save();
        CrashService.LogEvent("ReadAnnouncement", "ReadAnnouncementId", $"{id}");
    }

    public static void MarksAsReadAllAnnouncement(IEnumerable<int> ids)
    {
        Read.Value.ids = [.. Read.Value.ids.Union(ids)];
        Save();
    }

    /// Some have neither been read nor opened by themselves before.
    public static bool ExistsUnpresented(IEnumerable<int> ids) => ids.Except(Read.Value.ids).Except(Read.Value.presentedIds).Any();

    public static void MarkAsPresented(IEnumerable<int> ids)
    {
        Read.Value.presentedIds = [.. ids];
        Save();
    }

    static void Save() => PrefUtil.SetString(ReadIdsKey, GameJson.Write(Read.Value));

    /// Not again today.
    public static void UpdateDisplaySkip() => PrefUtil.SetLong(NextDisplayKey, TimeUtil.ToUnixTime(TimeManager.Clock.GetLocalNow().Date.AddDays(1)));

    public static bool IsDisplaySkipExpired() => PrefUtil.GetLong(NextDisplayKey, 0) <= TimeManager.Clock.GetUtcNow().ToUnixTimeSeconds();

    public static void ResetNextDisplayDate() => PrefUtil.SetLong(NextDisplayKey, 0);

    static AnnouncementReadEntity Load()
    {
        string json = PrefUtil.GetString(ReadIdsKey);
        if (json == "") return new();
        try { return GameJson.Read<AnnouncementReadEntity>(json) ?? new(); }
        catch (Exception e)
        {
            Log.Error($"Nobody knows any more which announcements were read: {e.Message}");
            return new();
        }
    }
}
