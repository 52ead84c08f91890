using Quorvin.Model;

namespace Quorvin.Scene.Order;

/// Compares candidates for a place while a line-up is being created.
public class AutoCompositionCalculator(IScoreCalculableCharacter? character, bool isPitcherMounting) : MemberCalculatorBase(character)
{
    const float FielderOnBench = 0.8f, PitcherOnBench = 0.5f;

    // The base class needs this value in its constructor.
    readonly bool isPitcherMounting = isPitcherMounting;

    protected override bool CountsAsPitcher => isPitcherMounting && Character?.IsPitcher() == true;

    protected override float CalcSuitabilityCorrection()
    {
        var position = Chara!.Position;
        if (position == Position.Index.Bench) return isPitcherMounting ? PitcherOnBench : FielderOnBench;
        if (!isPitcherMounting) return FieldCorrection(position);
        return Position.IsPositionRelatePitcher(position) ? MoundCorrection(position) : 0;
    }
}
