namespace Quorvin.Network.Adventure;

/// Takes the reward for having seen all endings.
public class AdventureReceiveEndingCompleteRewardTask()
    : ApiTask<AdventureReceiveEndingCompleteRewardTask.ResponseData>(Post, "/adventures/rewards/ending_complete")
{
    public sealed class ResponseData
    {
        public long endingCompleteRewardReceivedAt;
    }

    public long ReceivedAt => Answer?.endingCompleteRewardReceivedAt ?? 0;
}
