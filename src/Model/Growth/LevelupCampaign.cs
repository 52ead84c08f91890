/*
 * Carries a training campaign's experience bonus, stored in percent and offered as a fraction.
 */
namespace Quorvin.Model;

public class LevelupCampaign
{
    public int expBonus; // in percent

    /// <summary>
    /// Dividing by 100.0 keeps the decimals: 50 becomes 0.5, where an integer division would give
    /// 0.
    /// </summary>
    public double SupplyExpBonus => expBonus / 100.0;
}
