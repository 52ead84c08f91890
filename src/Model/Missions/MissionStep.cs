using Quorvin.Scene.Mission;

namespace Quorvin.Model;

/// A rung of a mission: reached at its target, it brings its rewards.
public class MissionStep
{
    readonly Mission mission;

    /// On the way to the end of the mission.
    public MissionStep(Mission mission, IGrouping<int, Master.MissionIntermediateReward> group)
    {
        this.mission = mission;
        TargetValue = group.Key;
        Rewards = [.. group.Select(reward => new GiftableReward(reward))];
    }

    /// The end of the mission.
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

    // The texts of a mission have a place for the target.
    public string Title => mission.Title.Replace("{0}", $"{TargetValue:N0}");
    public string Description => mission.Description.Replace("{0}", $"{TargetValue:N0}");

    public bool Cleared => (mission.progress >= TargetValue || mission.cleared) && OverChallengeStartAtNow;
    public bool RewardReceived => mission.intermediateRewardProgress >= TargetValue || mission.rewardReceived;
    public bool RewardReceivable => Cleared && !RewardReceived;

    /// Some of it the game knows better than the server's last list.
    public int Progress => MissionProgressReferenceLibrary.I is { } known && known.Any(MissionType) ? known.GetProgress(MissionType, TargetId)
        : mission.progress;
    public bool OverChallengeStartAtNow => mission.OverChallengeStartAtNow;
}
