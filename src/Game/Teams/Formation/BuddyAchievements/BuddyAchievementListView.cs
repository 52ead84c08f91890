/*
 * Sorts the circles in Init and draws them in Reload, so Init has to come first. Circles the
 * player doesn't hold are added from the master data with rank 0.
 */
namespace Quorvin.Scene.OrderFormation.UI.BuddyAchievement;

using Quorvin.Model;
using Quorvin.Scene.OrderFormation.Logic.BuddyAchievement;

/// All circles, the most useful ones on top. Their order stays while the player is choosing.
public sealed class BuddyAchievementListView : Component
{
    List<BuddyAchievement> sortedBuddyAchievements = [];

    [Layout] readonly BuddyAchievementList list = null!;
    [Layout] readonly ActiveBuddyAchievementView activeBuddyAchievementView = null!;

    public void Init()
    {
        // Empty places give null, which OfType drops.
        var girls = this.Draft.EditingOrder.Select(cell => cell.Character?.CharacterProfileId).OfType<int>().ToHashSet();
        var held = Player.BuddyAchievement.BuddyAchievements;
        var missing = Manager.Master.BuddyAchievement.Where(row => !held.Exists(achievement => achievement.buddyAchievementId == row.id));
        // Reached circles come first, then active ones, then those with a member in the line-up;
        // only then does the rank count. At equal rank, 3 of 4 present (0.75) goes before 1 of 2
        // (0.5), and the id settles ties.
        sortedBuddyAchievements =
        [
            .. held.Where(achievement => achievement.Master != null).Concat(missing.Select(row => BuddyAchievement.CreateDummy(row, 0)))
                .OrderByDescending(achievement => achievement.rank > 0)
                .ThenByDescending(achievement => achievement.isActive)
                .ThenByDescending(achievement => PresentShare(achievement) > 0)
                .ThenByDescending(achievement => achievement.rank)
                .ThenByDescending(PresentShare)
                .ThenBy(achievement => achievement.buddyAchievementId),
        ];
        if (sortedBuddyAchievements.Count > 0) BuddyAchievementSelectEventHandler.Select(sortedBuddyAchievements[0]);

        // The share of the circle's members who are in the edited line-up, 0 if it has no targets.
        // Master can't be null here, because held circles without it are filtered out before
        // sorting.
        double PresentShare(BuddyAchievement achievement) =>
            achievement.Master!.TargetProfileIds is { Count: > 0 } targets ? (double)targets.Count(girls.Contains) / targets.Count : 0;
    }

    public void Reload()
    {
        // Passes the same order again; the items read the draft anew for their switches.
        list.GenerateItems(sortedBuddyAchievements);
        activeBuddyAchievementView.Reload();
    }
}
