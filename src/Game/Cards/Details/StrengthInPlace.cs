namespace Quorvin.GUI;

/// A girl's strength in the line-up, shown when it differs from the strength on her card.
public sealed class StrengthInPlace : Component
{
    [Layout] readonly PositionMark position = null!;
    [Layout] readonly SceneObject fit = null!;
    [Layout] readonly Text words = null!, strength = null!;

    public void Show(TeamCharacter? place)
    {
        Object.Active = place?.IsStrengthChanged == true;
        if (!Object.Active) return;
        position.Position = place!.JudgedPosition;
        words.Key = place.battingOrder > 0 ? "DetailInLineUp" : "DetailIfLinedUp";
        fit.Active = place.EvaluationScore < place.Character!.Evaluation.EvaluationScore;
        strength.Value = $"{place.EvaluationScore:N0}";
    }
}
