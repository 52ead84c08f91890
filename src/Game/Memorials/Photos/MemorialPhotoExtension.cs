namespace Quorvin.Scene;

/// Filters and sorts the photos of a list. The photo that would be removed, if any, is never filtered out and comes first.
public static class MemorialPhotoExtension
{
    public static bool Passes(this MemorialPhoto photo, MemorialPhotoFilterSettings.SettingsFormat settings, bool mixing, ulong detachPhotoId) =>
        photo.id == detachPhotoId
        || !(mixing && settings.excludeUnMixable && !photo.CanMixer)
        && !settings.filterCharacterProfileIds.Contains(photo.characterProfileId) && !settings.filterPositions.Contains((int)photo.Position);

    /// Only the order of the levels is reversed. Photos that are missing from the tables come last.
    public static IEnumerable<MemorialPhoto> Sort(this IEnumerable<MemorialPhoto> photos, bool descending, ulong detachPhotoId) => photos
        .OrderByDescending(photo => photo.id == detachPhotoId)
        .ThenByDescending(photo => photo is { ProfileMaster: not null, PhotoSkill: not null })
        .ThenBy(photo => descending ? -photo.Level : photo.Level)
        .ThenByDescending(photo => photo.ProfileMaster?.priority)
        .ThenBy(photo => photo.Position);
}
