namespace Quorvin.Network.Adventure;

/// Takes what lies on a square.
public class AdventureSquareRewardTask() : ApiTask<AdventureRewardResponse>(Post, "/adventures/squares/reward")
{
    public AdventureRewardResponse? Response => Answer;
}
