using Quorvin.Model;

namespace Quorvin.Scene.Order;

/// What somebody on the bench could do in the field, whatever else she is there for.
public class BenchCalculator(IScoreCalculableCharacter? character) : MemberCalculatorBase(character)
{
    const float Fielder = 0.4f;

    protected override bool HasPitchingRole => false;

    protected override float CalcSuitabilityCorrection() => Fielder;
}
