using Quorvin.Model;

namespace Quorvin.Scene.OrderFormation.Logic;

/// A girl's value in each part of the batting order, for her position in the field.
readonly record struct Bat(float Slugger, float Runner, float Whole)
{
    public static Bat Of(TeamCharacter cell) => cell.Character?.FielderStatus is not { } status ? default : new(
        cell.GetPositionCoefficient() * (status.meet + status.power),
        cell.GetPositionCoefficient() * (status.meet + status.agility),
        cell.GetPositionCoefficient() * (status.meet + status.power + status.agility));

    /// <param name="turn">Starts at 1.</param>
    public float In(int turn) => turn switch { <= 2 => Runner, <= 5 => Slugger, _ => Whole };
}
