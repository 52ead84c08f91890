/*
 * Gives each photo the level of its place in the list, with the episode and the cheer voices that
 * the tables hold for the pair at that level. While one photo's dialog runs, the voice buttons of
 * all photos are disabled.
 */
using Quorvin.Model.Master;

namespace Quorvin.Scene.BuddyAlbum;

/// The photos of a pair, one for each level. Only one pair speaks at a time.
public sealed class BuddyPairAlbumView : Component
{
    const int AtBatLevel = 2, InFieldLevel = 4;

    [Layout] readonly List<BuddyPairElement> photos = [];

    protected override void OnCreated() =>
        photos.ForEach(photo => photo.OnVoicePlayingStateChanged = playing => photos.ForEach(other => other.SetVoicesEnabled(!playing)));

    public void Init(PlayerBuddy buddyStatus, int leftProfileId, int rightProfileId)
    {
        foreach (var (i, photo) in photos.Index())
        {
            int level = i + 1;
            // The photo at index 0 stands for level 1. Photos above levelMax are hidden, though
            // still filled in.
            photo.Object.Active = level <= SharedConstants.I.buddy.levelMax;
            photo.Init(new(buddyStatus.level, level, leftProfileId, rightProfileId, GetCheerVoicesRecord(level, leftProfileId, rightProfileId),
                GetLevelEpisode(level, buddyStatus)));
        }
    }

    /// <summary>
    /// Level 2 asks for the row with the flag true, level 4 for the one with false. Other levels
    /// get null, which hides their voice buttons.
    /// </summary>
    static BuddyCheerVoice? GetCheerVoicesRecord(int level, int left, int right) =>
        level is AtBatLevel or InFieldLevel ? Master.BuddyCheerVoice.GetById(left, right, level == AtBatLevel) : null;

    /// <summary>
    /// Searches with the IDs in the order stored in the pair, not in the order shown on the screen.
    /// </summary>
    static Episode? GetLevelEpisode(int level, PlayerBuddy pair) =>
        Master.BuddyLevelEpisode.GetLevelEpisodeByProfileID(pair.primaryProfileId, pair.secondaryProfileId, level) is { } row
            ? Master.Episode.Get(row.episodeId) : null;
}
