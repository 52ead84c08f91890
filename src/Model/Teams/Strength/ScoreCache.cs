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
    public int EvaluationScore;
    public float SuitabilityCorrection;

    public string Dump() =>
        $" 総合力={BaseScore} 野手ステータス={FielderStatusScore} 投手ステータス={PitcherStatusScore} ポテンシャル={PotentialScore}"
        + $" スキル合計={SkillScore} 戦力評価={EvaluationScore} 適正(補正倍率)={SuitabilityCorrection}";
}
