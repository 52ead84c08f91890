/*
 * Shows the selected circle and how far its members are from the next rank. The selection is
 * shared through BuddyAchievementSelectEventHandler: a change there leads to Reload, which reads
 * the current value, and BuddyAchievementDetailView calls Reload as well. Show fills the general
 * part first and then, if there is a next rank, the progress.
 */
namespace Quorvin.Scene.OrderFormation.UI.BuddyAchievement;

using Quorvin.Model.Master;
using Quorvin.Scene.OrderFormation.Logic.BuddyAchievement;
using R3;
using BuddyAchievement = Quorvin.Model.BuddyAchievement;

/// The effect of the selected circle, its members, and the progress to its next rank.
public sealed class BuddyAchievementInfoView : Component
{
    [Layout] readonly BuddyAchievementThumbnail thumbnail = null!;
    [Layout] readonly Text titleText = null!, rankText = null!, effectText = null!, leftValueText = null!, progressText = null!, nextText = null!;
    [Layout] readonly SceneObject rankNextRoot = null!, rankCompletedRoot = null!;
    [Layout] readonly Gauge progressBar = null!;
    [Layout] readonly TargetCharacterView targetCharacterView = null!;

    protected override void OnCreated() => Own(BuddyAchievementSelectEventHandler.BuddyAchievementSelected.Subscribe(_ => Reload()));

    /// The line-up may have different members of the circle now.
    public void Reload()
    {
        // Without a selection, or without master data for it, the previous content stays.
        if (BuddyAchievementSelectEventHandler.BuddyAchievementSelected.CurrentValue is { Master: { } master } selected) Show(selected, master);
    }

    void Show(BuddyAchievement achievement, Model.Master.BuddyAchievement master)
    {
        thumbnail.Set(achievement);
        titleText.Value = master.title;
        rankText.Value = Localize.I.Format("BuddyAchievementRank", achievement.rank);
        var girls = master.TargetProfileIds;
        targetCharacterView.Show(girls);
        // At rank 3 this looks up rank 4; null means that there is no further rank.
        var next = master.GrowthCurve(achievement.rank + 1);
        effectText.Value = achievement.DescribeEffect();
        (rankNextRoot.Active, rankCompletedRoot.Active) = (next != null, next == null);
        if (next == null) return;
        bool byPairs = next.Type == BuddyAchievementGrowthCurve.GrowthType.BuddyLevel;
        nextText.Value = Localize.I.Format(byPairs ? "BuddyAchievementNextPairs" : "BuddyAchievementNextTrust", achievement.rank + 1, next.requireValue);
        int current = BuddyAchievementGrowthLogic.GetCurrentValue(next.Type, girls);
        // If ranks depend on pairs and their place is closed, its tag replaces the number.
        // Otherwise 12 of 20 leaves 8, and 25 of 20 leaves 0 instead of -5.
        leftValueText.Value = byPairs && Places.WhyClosed(PairPlace.Name) is { } closed ? closed.Tag
            : Localize.I.Format("BuddyLevelGaugeFormat", Math.Max(0, next.requireValue - current));
        // The cast keeps the fraction: 12 of 20 gives 0.6, where whole numbers would give 0. A
        // requirement of 0 counts as full and avoids a division by zero.
        progressBar.Value = next.requireValue > 0 ? (float)current / next.requireValue : 1;
        progressText.Value = $"{current}/{next.requireValue}";
    }
}
