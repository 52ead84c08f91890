namespace Quorvin.Scene;

/// Which photos a list shows, and in what order. The one that would be taken off, if any, passes everything and comes first.
public static class MemorialPhotoExtension
{
    public static bool Passes(this MemorialPhoto photo, MemorialPhotoFilterSettings.SettingsFormat settings, bool mixing, ulong detachPhotoId) =>
        photo.id == detachPhotoId
        || !(mixing && settings.excludeUnMixable && !photo.CanMixer)
        && !settings.filterCharacterProfileIds.Contains(photo.characterProfileId) && !settings.filterPositions.Contains((int)photo.Position);

    /// Only the levels turn round. What no table knows any more comes last.
    public static IEnumerable<MemorialPhoto> Sort(this IEnumerable<MemorialPhoto> photos, bool descending, ulong detachPhotoId) => photos
        .OrderByDescending(photo => photo.id == detachPhotoId)
        .ThenByDescending(photo => photo is { ProfileMaster: not null, PhotoSkill: not null })
        .ThenBy(photo => descending ? -photo.Level : photo.Level)
        .ThenByDescending(photo => photo.ProfileMaster?.priority)
        .ThenBy(photo => photo.Position);
}
