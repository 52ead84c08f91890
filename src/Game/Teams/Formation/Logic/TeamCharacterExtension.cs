using Quorvin.Scene.OrderFormation.Helper;

namespace Quorvin.Scene.OrderFormation.Logic;

public static class TeamCharacterExtension
{
    public static PositionSuitabilityEnum GetSuitabilityForCurrentPosition(this IScoreCalculableCharacter member) =>
        SuitabilityHelper.GetSuitabilityForTargetPosition(member, member.Position);
}
