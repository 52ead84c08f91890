/*
 * Holds how much each status grows per hall of fame level; only ball speed can grow by fractions.
 */
namespace Quorvin.Model.Constants;

public class HallOfFameGrowthStatusPerLevel
{
    public int meet;
    public int power;
    public int agility;
    public int defence;
    public float ballSpeed;
    public int accuracy;
    public int stamina;
}
