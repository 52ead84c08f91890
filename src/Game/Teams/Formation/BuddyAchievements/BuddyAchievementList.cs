/*
 * Gives the pooled list a concrete type for circles and adds nothing else.
 */
namespace Quorvin.Scene.OrderFormation.UI.BuddyAchievement;

using Quorvin.Model;

public sealed class BuddyAchievementList : PooledList<BuddyAchievement>;
