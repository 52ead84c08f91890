namespace Quorvin.Model;

/// How far the player has come in a mission.
public partial class Mission
{
    public int id;
    public bool cleared;
    public bool rewardReceived;
    public int progress;
    public int intermediateRewardProgress; // the rewards on the way have been taken up to here
    public int challengeStartAt; // Unix seconds

    /// Takes over what has changed, but not when it began.
    public void CopyFrom(Mission source)
    {
        (id, cleared, rewardReceived) = (source.id, source.cleared, source.rewardReceived);
        (progress, intermediateRewardProgress) = (source.progress, source.intermediateRewardProgress);
    }
}
