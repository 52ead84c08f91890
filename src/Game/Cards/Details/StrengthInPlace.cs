using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.GUI;

/// How strong a girl is where she stands in the line-up, when her card says something else.
public sealed class StrengthInPlace : Component
{
    [Layout] readonly PositionMark position = null!;
    [Layout] readonly SceneObject fit = null!;
    [Layout] readonly Text strength = null!;

    public void Show(TeamCharacter? place)
    {
        Object.Active = place?.IsStrengthChanged == true;
        if (!Object.Active) return;
        position.Position = place!.JudgedPosition;
        fit.Active = place.IsLowered();
        strength.Value = $"{place.EvaluationScore:N0}";
    }
}
