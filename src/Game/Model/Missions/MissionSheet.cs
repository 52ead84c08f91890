/*
 * Groups missions under a category, with end times for the sheet and for taking its reward.
 */
namespace Quorvin.Model;

/// Missions that belong together. Times are Unix seconds.
public partial class MissionSheet
{
    /// <summary>
    /// Counting goes on from 1, so Growth is 5.
    /// </summary>
    public enum Category { Beginner = 1, Character, Campaign, TeamRank, Growth }

    public int id;
    public bool cleared;
    public bool rewardReceived;
    public int category;
    public int priority;
    public int endAt;
    public int receiveRewardEndAt;
    public int announcementId;
    public List<Mission> missions = [];
}
