using Quorvin.Model;

namespace Quorvin.Scene.Order;

public class StartingCalculator(IScoreCalculableCharacter? character) : MemberCalculatorBase(character)
{
    /// The number beside her place in the line-up. The numbers of the nine add up to their total.
    public int ShownScore => (int)MathF.Ceiling(Cache.SuitabilityCorrection * ScoreParts.Shown(Cache.BaseScore));

    protected override float CalcSuitabilityCorrection() => HasPitchingRole ? MoundCorrection(PitcherJob) : FieldCorrection(Chara!.Position);
}
