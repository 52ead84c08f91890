/*
 * Shows the circles chosen in the draft; the thumbnails change only when Reload is called.
 */
namespace Quorvin.Scene.OrderFormation.UI.BuddyAchievement;

/// The places for the active circles.
public sealed class ActiveBuddyAchievementView : Component
{
    [Layout] readonly List<BuddyAchievementThumbnail> thumbnails = [];

    protected override void OnCreated()
    {
        // The layout fixes the number of pictures, the constants the number of places. A mismatch
        // is only logged.
        if (thumbnails.Count != SharedConstants.I.buddyAchievement.slot) Log.Error("There aren't as many pictures as places for circles");
    }

    public void Reload()
    {
        var chosen = this.Draft.BuddyAchievementOrder.BuddyAchievements;
        thumbnails.Fill(chosen, (thumbnail, circle) => thumbnail.Set(circle));
    }
}
