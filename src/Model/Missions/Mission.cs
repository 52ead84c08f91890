/*
 * Combines the player's progress in a mission with its master row, which is found by id. The texts
 * and targets are read from that row on each access and fall back to an empty string or 0 when it
 * is missing. Rewards and intermediate steps come from two other tables.
 */
namespace Quorvin.Model;

/// The player's progress in a mission.
public class Mission
{
    public int id;
    public bool cleared;
    public bool rewardReceived;
    public int progress;
    public int intermediateRewardProgress; // intermediate rewards up to this value were claimed
    public int challengeStartAt; // Unix seconds

    public string MissionType => GetMaster()?.type ?? "";
    public string Title => GetMaster()?.title ?? "";
    public string Description => GetMaster()?.description ?? "";
    public string Link => GetMaster()?.link ?? "";
    public int TargetId => GetMaster()?.targetId ?? 0;
    public int TargetValue => GetMaster()?.targetValue ?? 0;

    public DateTime ChallengeStartAtDate => TimeUtil.FromUnixTime(challengeStartAt);
    /// <summary>
    /// Strict, so it is still false at the very moment of the start.
    /// </summary>
    public bool OverChallengeStartAtNow => ChallengeStartAtDate < TimeManager.Now;
    /// <summary>
    /// Depends on the clock, so it can turn true without new data when a cleared mission reaches
    /// its start.
    /// </summary>
    public bool RewardReceivable => cleared && !rewardReceived && OverChallengeStartAtNow;

    public Master.Mission? GetMaster() => Manager.Master.Mission.Get(id);

    public List<GiftableReward> GetGiftableRewards() =>
        [.. Manager.Master.MissionReward.GetRewardsByMissionId(id).Select(reward => new GiftableReward(reward))];

    public List<MissionStep> GetMissionSteps() => Manager.Master.MissionIntermediateReward.GetMissionSteps(this);

    /// Copies everything that may have changed, except for the start.
    public void CopyFrom(Mission source)
    {
        (id, cleared, rewardReceived) = (source.id, source.cleared, source.rewardReceived);
        (progress, intermediateRewardProgress) = (source.progress, source.intermediateRewardProgress);
    }
}
