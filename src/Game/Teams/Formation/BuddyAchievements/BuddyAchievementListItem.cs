/*
 * Shows one circle in the pooled list, with one button to select it and another to activate it.
 * Init fills the item for the circle it is given, while the handlers from OnCreated read ItemData
 * when they run and so act on the current circle. Switching changes only the draft, not the
 * player's saved order.
 */
namespace Quorvin.Scene.OrderFormation.UI.BuddyAchievement;

using Quorvin.Model;
using Quorvin.Scene.OrderFormation.Logic.BuddyAchievement;
using R3;

/// A circle, with a switch once it has reached rank 1.
public sealed class BuddyAchievementListItem : PoolItem<BuddyAchievement>
{
    [Layout] readonly BuddyAchievementThumbnail thumbnail = null!;
    [Layout] readonly Text rankText = null!, titleText = null!;
    [Layout] readonly Button selectButton = null!;
    [Layout] readonly SceneObject selectedFrame = null!;
    [Layout] readonly ToggleButton settingToggleButton = null!;
    [Layout] readonly List<SceneObject> activeOnlyObjects = [];

    protected override void OnCreated()
    {
        selectButton.OnOneClick(() => BuddyAchievementSelectEventHandler.Select(ItemData));
        settingToggleButton.Set(isOn =>
        {
            if (isOn) this.Draft.BuddyAchievementOrder.Add(ItemData);
            else this.Draft.BuddyAchievementOrder.Remove(ItemData);
            // Selects the circle as well, so that the details show the one just switched.
            BuddyAchievementSelectEventHandler.Select(ItemData);
        });
        Own(BuddyAchievementSelectEventHandler.BuddyAchievementSelected.Subscribe(_ => RefreshSelectedFrame()));
    }

    public override void Init(BuddyAchievement data)
    {
        base.Init(data);
        thumbnail.Set(data);
        rankText.Value = (data.rank > 0 ? $"<color=sky.700>{Localize.I.Format("BuddyAchievementRank", data.rank)}</color>  " : "") + data.DescribeEffect();
        titleText.Value = data.Master?.title ?? "";
        RefreshSelectedFrame();
        var chosen = this.Draft.BuddyAchievementOrder.BuddyAchievements;
        // Compares ids, so a different object for the same circle still counts.
        bool isChosen = chosen.Exists(achievement => achievement.buddyAchievementId == data.buddyAchievementId);
        foreach (var part in activeOnlyObjects) part.Active = isChosen;
        settingToggleButton.SetState(isChosen);
        // A chosen circle keeps its switch so that it can be removed. Others need a rank and a
        // free place, so once all places are taken only chosen circles have one.
        settingToggleButton.Object.Active = isChosen || data.rank > 0 && chosen.Count < SharedConstants.I.buddyAchievement.slot;
    }

    /// <summary>
    /// Runs on each change of the selection, even before Init has given the item its data, hence
    /// the null check.
    /// </summary>
    void RefreshSelectedFrame() =>
        selectedFrame.Active = ItemData != null
            && BuddyAchievementSelectEventHandler.BuddyAchievementSelected.CurrentValue?.buddyAchievementId == ItemData.buddyAchievementId;
}
