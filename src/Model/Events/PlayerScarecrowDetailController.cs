/*
 * Tells whether rank rewards are due: matches were played and the time of receipt is still 0.
 */
namespace Quorvin.Model;

public class PlayerScarecrowDetailController : PlayerModelController<ScarecrowDetail>
{
    public bool RequireReceiveRewards() => Data is { totalMatchTimes: > 0, rankRewardReceivedAt: 0 };
}
