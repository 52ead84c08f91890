using Quorvin.Model;

namespace Quorvin.Scene.Order;

/// Compares candidates for a place while a team is put together.
public class AutoCompositionCalculator(IScoreCalculableCharacter? character, bool isPitcherMounting) : MemberCalculatorBase(character)
{
    const float FielderOnBench = 0.8f, PitcherOnBench = 0.5f;

    // Set before the base class reckons.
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
