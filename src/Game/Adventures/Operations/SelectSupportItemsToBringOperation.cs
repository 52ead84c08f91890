/*
 * Lets the player pick tools, or departs with none, and sends them to the server. The response
 * supplies the state, first scouts and resources with which the journey starts. The player's own
 * items go down only then, so a failed request costs no tools.
 */
using System.Collections;

namespace Quorvin.Adventure.Operation;

/// Chooses the tools for the journey. A player without tools departs at once.
public sealed class SelectSupportItemsToBringOperation : IMapGameCycleOperation
{
    public static List<GiftableReward> Tools =>
        [.. Player.Item.NonExpiredItems.Where(item => item.Amount > 0 && item.ItemType == ItemType.AdventureSupport).Select(item => new GiftableReward(item))];

    public IEnumerator Play()
    {
        if (Tools.Count > 0) yield return AdventureSupportItemToBringDialog.Ask(SharedConstants.I.adventure.bringSupportItemCount);
        else yield return BringItem([]);
    }

    public static IEnumerator BringItem(IEnumerable<GiftableReward> items)
    {
        var journey = AdventureManager.I;
        // Fixed once as an array, so the ids sent and the ids used up are the same; an id listed
        // twice uses up two.
        int[] ids = [.. items.Select(item => item.giftableId)];
        var task = new AdventureSupportItemCarryInTask(Player.Adventure.Current?.adventureId ?? 0, ids);
        yield return journey.GameCycle.Request(task, () =>
        {
            journey.SetAdventureState(task.Response!.state);
            journey.SetFirstScouts(task.Response.firstScouts);
            journey.SetResource(task.Response.resource);
            Player.Adventure.SetPlay(true);
            foreach (int id in ids) Player.Item.ConsumeItem(ItemType.AdventureSupport, id, 1);
        });
    }
}
