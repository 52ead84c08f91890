namespace Quorvin.Scene.Order;

/// What a player's score is made of.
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
