using Quorvin.Model;
using Quorvin.Model.Enum;

namespace Quorvin.Scene.Order;

/// The factors for a player's strength: her suitability for the position, and her form.
public static class CharacterEvaluationCorrector
{
    /// The factor for a position without any suitability.
    const float Unsuited = 0.5f;

    const int BallSpeedParameter = 10000;

    public static float GetPositionCorrectionOf(int suitability) => (PositionSuitabilityEnum)suitability switch
    {
        PositionSuitabilityEnum.Triangle => 0.85f,
        PositionSuitabilityEnum.SingleCircle => 0.9f,
        PositionSuitabilityEnum.DoubleCircle => 1,
        PositionSuitabilityEnum.Star => 1.05f,
        _ => Unsuited,
    };

    /// Bad form has less effect on tough players.
    public static float GetConditionCorrectionOf(Character? character, int condition) => character == null ? 1 : (Condition)condition switch
    {
        Condition.Slump => 0.6f + 0.02f * character.Potential.Durability.Value,
        Condition.Bad => 0.8f + 0.02f * character.Potential.Durability.Value,
        Condition.Good => 1.1f,
        Condition.Zone => 1.2f,
        _ => 1,
    };

    /// Converts km/h to the scale of the other values.
    public static int NormalizeBallSpeed(int ballSpeed) => NormalizeBallSpeed(ballSpeed, Manager.Master.CommonEvaluationParameter.Get(BallSpeedParameter));

    public static int NormalizeBallSpeed(int ballSpeed, Model.Master.CommonEvaluationParameter? parameter) =>
        parameter is { value2: not 0 } ? (int)MathF.Ceiling(MathF.Pow(ballSpeed, parameter.value1 / parameter.value2)) : ballSpeed;

    public static Position.Index PitcherTurnToPositionIndex(Position.PitcherTurn turn) =>
        turn == Position.PitcherTurn.None ? Position.Index.None : Position.GetIndexByPitcherTurn(turn);
}
