/*
 * Holds the drill settings: rank limit, buddy bonus, joint slots by field level, periods and
 * boost.
 */
namespace Quorvin.Model.Constants;

public class Drill
{
    public int youthRankLimit;
    public double buddyLevelBonusCoefficient;
    public DrillPeriod period = new();
    public int[] jointDrillSlotNumsByFieldLevel = [];
    public DrillBoost boost = new();

    public class DrillPeriod
    {
        public int drill;
        public int additional;

        /// <summary>
        /// Computed on each read, so it follows both parts: 3600 and 1800 give 5400 seconds.
        /// </summary>
        public int complete => drill + additional;
    }

    public class DrillBoost
    {
        public int itemMedalId;
        public int coefficient;
        public int count;
    }
}
