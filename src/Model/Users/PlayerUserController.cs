/*
 * Answers questions about the loaded account; without a user the flags are false and the missing
 * points are 0. Those points are the sum from the current rank on, without the last row, less the
 * points already held, so the rows must ascend by rank.
 */
namespace Quorvin.Model;

public class PlayerUserController : PlayerModelController<PlayerUser>
{
    public User? User => Data?.user;
    public bool CanPlayCompetition => User is { CanPlayCompetition: true };
    public bool CanPlayBuddy => User is { CanPlayBuddy: true };
    public bool CanPlayTeamContest => User is { CanPlayTeamContest: true };
    public bool IsBuddyAchievementReleased => User is { buddyAchievementReleasedAt: > 0 };
    public bool IsEmblemReleased => User is { emblemReleasedAt: > 0 };

    /// The points that are missing for the highest rank.
    public int ReceivableYouthPoint => User is { } user
        ? Manager.Master.ActGrowthCurve.ObjectList.Where(rank => rank.youthRank >= user.youthRank).SkipLast(1).Sum(rank => rank.youthPoint) - user.youthPoint
        : 0;

    public override bool IsValid() => User != null;
}
