namespace Quorvin.Scene.OrderFormation.UI.BuddyAchievement;

/// The girls of a circle, those in the line-up first. The circle has no effect without any of them.
public sealed class TargetCharacterView : Component
{
    readonly List<TargetCharacterItem> items = [];

    [Layout] readonly Text noteText = null!;
    [Layout] readonly SceneObject itemPrefab = null!, itemParent = null!;

    public void Show(List<int> targetProfileIds)
    {
        var girls = targetProfileIds.Select(id => (ProfileId: id, IsOrdered: this.Draft.EditingOrder.Exists(cell => cell.Character?.CharacterProfileId == id)))
            .OrderByDescending(girl => girl.IsOrdered).ToList();
        noteText.Value = Localize.I.Get(girls.Exists(girl => girl.IsOrdered) ? "BuddyAchievementGirls" : "BuddyAchievementGirlsMissing");
        items.Fill(girls, () => itemPrefab.Copy<TargetCharacterItem>(itemParent), (item, girl) => item.Set(girl.ProfileId, girl.IsOrdered));
    }
}
