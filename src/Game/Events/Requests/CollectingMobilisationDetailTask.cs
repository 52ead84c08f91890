/*
 * Loads the state of the shared collecting event and copies it into the event that Player already
 * holds, instead of replacing that object.
 */
using Quorvin.Model;

namespace Quorvin.Network;

/// How much all players have collected.
public class CollectingMobilisationDetailTask(ulong id) : ApiTask<CollectingMobilisationDetailTask.Response>(Get, $"/collecting_mobilisations/{id}")
{
    public sealed class Response
    {
        public ulong totalAmount;
        public ulong totalAmountUpdatedAt;
        public List<CollectingMobilisation.CollectingMobilisationRewardSet> rewardSets = [];
        public int announcementId;
        public ulong endAt;
    }

    /// <summary>
    /// Only the event now held can be loaded; without one, the comparison with null is false.
    /// </summary>
    public override bool Available => Player.CollectingMobilisation.Current?.id == id;

    protected override void UpdateModel()
    {
        // The current event is looked up anew, as it may be gone by the time the answer arrives.
        if (Answer is not { } detail || Player.CollectingMobilisation.Current is not { } current) return;
        (current.totalAmount, current.totalAmountUpdatedAt) = (detail.totalAmount, detail.totalAmountUpdatedAt);
        (current.rewardSets, current.announcementId, current.endAt) = (detail.rewardSets, detail.announcementId, detail.endAt);
        // Has to follow the assignment of rewardSets, so that the reset works with the new sets.
        current.ResetCurrentRewards();
    }
}
