/*
 * Gives the base class the number of active circles, then fills the thumbnails from the same list.
 */
namespace Quorvin.Scene.OrderFormation.UI;

/// The active circles of the team.
public sealed class BuddyAchievementSkillPreview : ReleasedSkillPreview
{
    [Layout] readonly List<BuddyAchievementThumbnail> thumbnails = [];

    protected override bool IsReleasedNow => Player.User.IsBuddyAchievementReleased;
    /// <summary>
    /// ReleaseRequestHelper adds the unlocking request at this same rank.
    /// </summary>
    protected override int RankLimit => SharedConstants.I.buddyAchievement.teamSkillRankLimit;

    public void Show(List<Model.BuddyAchievement> buddyAchievements)
    {
        Show(buddyAchievements.Count);
        thumbnails.Fill(buddyAchievements, (thumbnail, circle) => thumbnail.Set(circle));
    }
}
