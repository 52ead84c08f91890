namespace Quorvin.Model;

public partial class UserSuccessStory
{
    public bool Expired => TimeManager.Now < TimeUtil.FromUnixTime(startAt) || TimeManager.Now >= TimeUtil.FromUnixTime(endAt);

    public bool Showable => !Expired && (maxCompleteCount < 1 || finishCount < maxCompleteCount);
}
