using Quorvin.Model;

namespace Quorvin.Scene.Order;

public class BenchCalculator(IScoreCalculableCharacter? character) : MemberCalculatorBase(character)
{
    const float Fielder = 0.4f;

    /// A pitcher counts half of what she would on the mound.
    protected override float CalcSuitabilityCorrection() => HasPitchingRole ? MoundCorrection(PitcherJob) / 2 : Fielder;
}
