/*
 * Writes the owned and required amounts of each stone size, with its icon, for one price.
 */
namespace Quorvin.GUI;

/// The needed and the available amounts of the three spirit stones.
public sealed class SoulStoneTogetherDisplayController : Component
{
    /// <summary>
    /// The three lists share their index (0 small, 1 medium, 2 large), so they need three entries
    /// in that order.
    /// </summary>
    [Layout] readonly List<GiftableObjectIcon> stones = [];
    [Layout] readonly List<Text> amounts = [];
    [Layout] readonly List<SceneObject> needs = [];

    public void Set(SkillPoints requiredStones)
    {
        SetStone(0, PointResourceType.SoulStoneSmall, requiredStones.small);
        SetStone(1, PointResourceType.SoulStoneMedium, requiredStones.medium);
        SetStone(2, PointResourceType.SoulStoneLarge, requiredStones.large);
    }

    void SetStone(int place, PointResourceType pointResourceType, int requiredStone)
    {
        // A size that costs 0 loses its marker, but its amount is still written.
        needs[place].Active = requiredStone > 0;
        if (Master.PointResource.GetByType(pointResourceType) is { } row) stones[place].SetGiftItem(row.type, row.id, 1);
        amounts[place].Value = NeededAmount.Write(PointResource.CurrentAmount(pointResourceType), requiredStone);
    }
}
