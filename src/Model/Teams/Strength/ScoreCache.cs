/*
 * Carries raw score parts from the calculators to their properties, with the suitability factor
 * kept apart.
 */
namespace Quorvin.Scene.Order;

/// The parts of a player's score.
public class ScoreCache
{
    public int BaseScore;
    public int FielderStatusScore;
    public int PitcherStatusScore;
    public int PotentialScore;
    public int SkillScore;
    public int InbornSkillScore;
    public int AvailableSkillScore;
    public float SuitabilityCorrection;
}
