using Quorvin.Model;

namespace Quorvin.Scene.Order;

public class BenchCalculator(IScoreCalculableCharacter? character) : MemberCalculatorBase(character)
{
    const float Fielder = 0.4f;

    /// A pitcher on the bench counts half.
    protected override float CalcSuitabilityCorrection() => HasPitchingRole ? MoundCorrection(PitcherJob) / 2 : Fielder;
}
