/*
 * Keeps the selected circle in a reactive property that starts as null; readers can only observe
 * it, and Select is the way to change it.
 */
namespace Quorvin.Scene.OrderFormation.Logic.BuddyAchievement;

using Quorvin.Model;
using R3;

/// The circle whose details are shown.
public static class BuddyAchievementSelectEventHandler
{
    static readonly PerWorld<ReactiveProperty<BuddyAchievement?>> Selected = new(() => new(null));

    public static ReadOnlyReactiveProperty<BuddyAchievement?> BuddyAchievementSelected => Selected.Value;

    public static void Select(BuddyAchievement achievement) => Selected.Value.Value = achievement;
}
