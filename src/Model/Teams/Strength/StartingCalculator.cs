using Quorvin.Model;

namespace Quorvin.Scene.Order;

public class StartingCalculator(IScoreCalculableCharacter? character) : MemberCalculatorBase(character)
{
    /// What the line-up shows at her place. The strengths of the nine add up to theirs.
    public int ShownScore => (int)MathF.Ceiling(Cache.SuitabilityCorrection * ScoreParts.Shown(Cache.BaseScore));

    protected override float CalcSuitabilityCorrection() => HasPitchingRole ? MoundCorrection(PitcherJob) : FieldCorrection(Chara!.Position);
}
