/*
 * Treats the ring as a bit mask of taken places. Each round adds the highest-ranked crest that
 * still has a free rotation and marks its bits, until none fits. Earlier picks aren't
 * reconsidered.
 */
namespace Quorvin.Scene.OrderFormation.Logic.Emblem;

using Quorvin.Model;

/// Fills the free places of a ring with the best crests that fit. Existing crests don't move.
public static class EmblemOrderRecommendLogic
{
    public static List<Emblem> RecommendEmblems(List<Emblem> filledEmblems)
    {
        var result = filledEmblems.ToList();
        int fill = GetSlotFillState(filledEmblems);
        var candidates = Player.Emblem.EmblemMasterGroups.SelectMany(group => group)
            .Where(row => !filledEmblems.Exists(emblem => emblem.groupId == row.groupId)).OrderByDescending(row => row.rank).ToList();
        // Rows of one shape count as fitting alike, so only the highest-ranked of each is tested.
        while (candidates.DistinctBy(row => row.shape).FirstOrDefault(row => GetFitPosition(row, fill) != null) is { } best)
        {
            int position = GetFitPosition(best, fill)!.Value;
            var emblem = new Emblem(best) { settingRank = best.rank };
            emblem.SetPosition(position);
            result.Add(emblem);
            // The group's other ranks go too, because a group is placed only once.
            candidates.RemoveAll(row => row.groupId == best.groupId);
            fill |= position;
        }
        return result;
    }

    /// <summary>
    /// A crest without a position takes no place.
    /// </summary>
    public static int GetSlotFillState(List<Emblem> filledEmblems) => filledEmblems.Aggregate(0, (fill, emblem) => fill | (emblem.Position ?? 0));

    /// Uses the smallest rotation without an overlap.
    public static int? GetFitPosition(Model.Master.Emblem emblem, int slotFillState)
    {
        // With 0b0011 taken, a position of 0b0110 shares 0b0010, so the next slot is tried.
        for (int slot = 0; slot < SharedConstants.I.emblem.positionSlot; slot++)
            if (PositionConverter.SlotToPosition(slot, emblem.ShapeBinary) is var position && (position & slotFillState) == 0) return position;
        return null;
    }
}
