using Quorvin.Model;

namespace Quorvin.Scene.Order;

public class StartingCalculator(IScoreCalculableCharacter? character) : MemberCalculatorBase(character)
{
    protected override float CalcSuitabilityCorrection() => HasPitchingRole ? MoundCorrection(PitcherJob) : FieldCorrection(Chara!.Position);
}
