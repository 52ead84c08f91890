/*
 * Holds the hall of fame's level cap, growth per level, skill settings and recommendation
 * material.
 */
namespace Quorvin.Model.Constants;

public class HallOfFame
{
    public int levelMax;
    public HallOfFameGrowthStatusPerLevel growthStatusPerLevel = new();
    public HallOfFameSkill skill = new();
    public int recommendationItemTrainingMaterialId; // opens the hall of fame
}
