/*
 * Holds the top VIP medal's id, weekly limit, reset point, recovery price and daily reward.
 */
namespace Quorvin.Model.Constants;

public class VipTopMedal
{
    public int itemMedalId;
    public int medalNumLimitWeekly;
    public int freeMedalResetPoint;
    public int requireStarNumForRecovery;
    public int dailyRewardMedalNum;
}
