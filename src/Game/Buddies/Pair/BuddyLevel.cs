/*
 * Shows the number of a level, or hides the whole component and logs an error when the level lies
 * outside 1 to levelMax.
 */
namespace Quorvin.Scene.BuddyAlbum;

/// Shows how well two girls know each other.
public sealed class BuddyLevel : Component
{
    [Layout] readonly Text levelText = null!;

    public void Init(int buddyLevel)
    {
        bool known = buddyLevel >= 1 && buddyLevel <= SharedConstants.I.buddy.levelMax;
        if (!known) Log.Error($"Pairs have no level {buddyLevel}");
        Object.Active = known;
        levelText.Value = $"{buddyLevel}";
    }
}
