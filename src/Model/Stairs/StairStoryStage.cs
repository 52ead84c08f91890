namespace Quorvin.Model.OrivelleStairs;

/// What a story stage has unlocked, and its rewards.
public class StairStoryStage
{
    public List<NextStage> nextStages = [];
    public List<Reward> rewards = [];

    /// Adds the results of another story, when several are read in a row.
    public void MergeStageForScan(StairStoryStage otherStage)
    {
        nextStages.AddRange(otherStage.nextStages);
        foreach (var reward in otherStage.rewards)
            if (rewards.Find(held => held.giftableType == reward.giftableType && held.giftableId == reward.giftableId) is { } held)
                held.quantity += reward.quantity;
            else rewards.Add(reward);
    }
}
