using Quorvin.Scene.OrderFormation.Helper;

namespace Quorvin.Scene.OrderFormation.Logic;

public static class TeamCharacterExtension
{
    public static PositionSuitabilityEnum GetSuitabilityForCurrentPosition(this IScoreCalculableCharacter member) =>
        SuitabilityHelper.GetSuitabilityForTargetPosition(member, member.Position);

    /// She is weaker in her position than her card says. On the bench, only relief pitchers have a position.
    public static bool IsLowered(this IScoreCalculableCharacter member) => member.Character != null
        && member.GetSuitabilityForCurrentPosition() is < PositionSuitabilityEnum.DoubleCircle and var fit
            && (fit > PositionSuitabilityEnum.None || member.Position > Position.Index.Bench);
}
