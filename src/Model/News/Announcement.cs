/*
 * Keeps the read ids in one entity per world, which Load reads from the preferences and Save
 * writes back as JSON. Each change must be followed by Save, or it exists only in memory.
 */
namespace Quorvin.Model;

/// Remembers which announcements the player has read.
public static class Announcement
{
    const string ReadIdsKey = "AnnouncementReadIdJson";

    static readonly PerWorld<AnnouncementReadEntity> Read = new(Load);

    public static IReadOnlyList<int> GetAnnouncementReadIds() => Read.Value.ids;

    public static void UpdateReadIdJson(int id)
    {
        // A known id is neither saved nor logged again.
        if (Read.Value.ids.Contains(id)) return;
        Read.Value.ids.Add(id);
        Save();
        CrashService.LogEvent("ReadAnnouncement", "ReadAnnouncementId", $"{id}");
    }

    public static void MarksAsReadAllAnnouncement(IEnumerable<int> ids)
    {
        // Union drops duplicates, so ids that were already read are harmless here.
        Read.Value.ids = [.. Read.Value.ids.Union(ids)];
        Save();
    }

    static void Save() => PrefUtil.SetString(ReadIdsKey, GameJson.Write(Read.Value));

    static AnnouncementReadEntity Load() => GameJson.ReadStored<AnnouncementReadEntity>(ReadIdsKey, PrefUtil.GetString(ReadIdsKey));
}
