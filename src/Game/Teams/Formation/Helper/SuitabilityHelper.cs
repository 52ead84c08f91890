namespace Quorvin.Scene.OrderFormation.Helper;

public static class SuitabilityHelper
{
    /// How well a member suits a place. On the bench only relief pitchers have a suitability.
    public static PositionSuitabilityEnum GetSuitabilityForTargetPosition(IScoreCalculableCharacter member, Position.Index position)
    {
        if (position == Position.Index.Bench)
            position = member.PitcherPosition is Position.Index.Receiver or Position.Index.Closer ? member.PitcherPosition : Position.Index.None;
        return (PositionSuitabilityEnum)(Position.IsPositionRelatePitcher(position)
            ? member.Character?.PitcherStatus?.suitability.GetSuitabilityByPositionIndex(position) ?? 0
            : member.Character?.FielderStatus?.suitability[position] ?? 0);
    }
}
