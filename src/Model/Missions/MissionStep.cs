using Quorvin.Scene.Mission;

namespace Quorvin.Model;

/// A step of a mission, which has its own target and rewards.
public class MissionStep
{
    readonly Mission mission;

    /// An intermediate step.
    public MissionStep(Mission mission, IGrouping<int, Master.MissionIntermediateReward> group)
    {
        this.mission = mission;
        TargetValue = group.Key;
        Rewards = [.. group.Select(reward => new GiftableReward(reward))];
    }

    /// The last step.
    public MissionStep(Mission mission)
    {
        this.mission = mission;
        TargetValue = mission.TargetValue;
        Rewards = mission.GetGiftableRewards();
    }

    public int TargetValue { get; }
    public List<GiftableReward> Rewards { get; }

    public int MissionId => mission.id;
    public string MissionType => mission.MissionType;
    public int TargetId => mission.TargetId;
    public string LinkPath => mission.Link;

    // The texts have a placeholder for the target.
    public string Title => mission.Title.Replace("{0}", $"{TargetValue:N0}");
    public string Description => mission.Description.Replace("{0}", $"{TargetValue:N0}");

    public bool Cleared => (mission.progress >= TargetValue || mission.cleared) && OverChallengeStartAtNow;
    public bool RewardReceived => mission.intermediateRewardProgress >= TargetValue || mission.rewardReceived;
    public bool RewardReceivable => Cleared && !RewardReceived;

    /// For some missions, the game has newer data than the server's last list.
    public int Progress => MissionProgressReferenceLibrary.I is { } known && known.Any(MissionType) ? known.GetProgress(MissionType, TargetId)
        : mission.progress;
    public bool OverChallengeStartAtNow => mission.OverChallengeStartAtNow;
}
