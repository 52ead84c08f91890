/*
 * Holds the state of a sheet and derives from it which rewards can be claimed and which are
 * finished. The rewards of the sheet itself come from the master table by id, those of its
 * missions from the missions.
 */
namespace Quorvin.Model;

/// A group of missions. Times are Unix seconds.
public class MissionSheet
{
    public enum Category { Beginner = 1, Character, Campaign, TeamRank, Growth }

    public int id;
    public bool cleared;
    public bool rewardReceived;
    public int category;
    public int priority;
    public int endAt;
    public int receiveRewardEndAt;
    public List<Mission> missions = [];

    public Master.MissionSheet? Master => Manager.Master.MissionSheet.Get(id);

    public DateTime EndAtDate => TimeUtil.FromUnixTime(endAt);
    public DateTime ReceiveRewardEndAtDate => TimeUtil.FromUnixTime(receiveRewardEndAt);
    /// <summary>
    /// At exactly endAt, the sheet isn't over yet.
    /// </summary>
    public bool OverEndAtNow => EndAtDate < TimeManager.Now;
    public bool OverReceiveRewardEndAtNow => ReceiveRewardEndAtDate < TimeManager.Now;

    /// The reward for the whole sheet can be claimed.
    public bool RewardReceivableSelf => cleared && !rewardReceived;
    /// Not every sheet has such a reward.
    public bool SheetRewardWaits => RewardReceivableSelf && ExistSheetRewards;
    /// <summary>
    /// Unlike SheetRewardWaits, this is also true for a cleared, unclaimed sheet that has no
    /// rewards of its own.
    /// </summary>
    public bool ExistReceivableRewardInSheet => RewardReceivableSelf || missions.Exists(mission => mission.RewardReceivable);
    public bool ExistSheetRewards => GetRewardsMaster().Count > 0;

    /// <summary>
    /// Also true if the sheet has no missions.
    /// </summary>
    public bool AlreadyReceivedAllMissionReward => missions.TrueForAll(mission => mission.rewardReceived);
    public bool AlreadyReceivedSheetReward => cleared && rewardReceived;
    /// <summary>
    /// A sheet without its own reward is finished once its missions are claimed.
    /// </summary>
    public bool AlreadyReceivedAllReward => (!ExistSheetRewards || AlreadyReceivedSheetReward) && AlreadyReceivedAllMissionReward;

    /// <summary>
    /// Searches the whole table on each call.
    /// </summary>
    public List<Master.MissionSheetReward> GetRewardsMaster() => Manager.Master.MissionSheetReward.ObjectList.FindAll(reward => reward.missionSheetId == id);
}
