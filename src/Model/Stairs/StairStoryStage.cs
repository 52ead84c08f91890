namespace Quorvin.Model.OrivelleStairs;

/// What reading a story stage has opened and earned.
public class StairStoryStage
{
    public List<NextStage> nextStages = [];
    public List<Reward> rewards = [];

    /// Adds what another story has brought, when several are read in one go.
    public void MergeStageForScan(StairStoryStage otherStage)
    {
        nextStages.AddRange(otherStage.nextStages);
        foreach (var reward in otherStage.rewards)
            if (rewards.Find(held => held.giftableType == reward.giftableType && held.giftableId == reward.giftableId) is { } held)
                held.quantity += reward.quantity;
            else rewards.Add(reward);
    }
}
