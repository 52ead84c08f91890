using System.Numerics;
using Quorvin.Scene.Order;

namespace Quorvin.GUI;

/// A card in a list from which the player chooses one, with her rating for the place and the reason if she
/// can't be chosen. The cell can also be the button that removes the current girl.
public sealed class CharacterListItemSquareFull : CharacterListCell
{
    [Layout] readonly SceneObject card = null!, sceneEvaluationObject = null!, selectIcon = null!, stamenMask = null!, bonusLabel = null!;
    [Layout] readonly Text sceneEvaluationScoreText = null!, maskReasonText = null!, setOffText = null!;
    [Layout] readonly RankMark sceneEvaluationRank = null!;
    [Layout] readonly SuitabilityMark sceneTrustAffinity = null!;
    [Layout] readonly Button orderBenchSetOffButton = null!;

    Vector2 maskReasonTextDefaultPosition;
    Action? setOff;

    protected override void OnCreated()
    {
        base.OnCreated();
        maskReasonTextDefaultPosition = maskReasonText.Rect.Position;
        orderBenchSetOffButton.OnOneClick(() =>
        {
            if (CharacterListStatus is { IsBenchSetOffFlag: true }) setOff?.Invoke();
        });
    }

    public override void SetCharacter(ICharacter? character, bool skinOn)
    {
        base.SetCharacter(character, skinOn);
        card.Active = character != null;
        SetActiveOrderBenchSetOffButton(character == null);
    }

    protected override void ShowAttention(CharacterListItemRectangular.AttentionParameterMode? mode)
    {
        base.ShowAttention(mode);
        sceneEvaluationObject.Active = mode == CharacterListItemRectangular.AttentionParameterMode.SceneEvaluationScoreAndRank;
    }

    /// Her rating for the place that the player is filling.
    public void SetSceneEvaluationScoreAndRank(int evaluation) =>
        (sceneEvaluationScoreText.Value, sceneEvaluationRank.Rank) = ($"{evaluation:N0}", $"{EvaluationRankCalculator.ToEvaluationRank(evaluation)}");

    public void SetTrustAffinity(PositionSuitabilityEnum affinity) => sceneTrustAffinity.Suitability = affinity;

    public void SetActiveStamenMask(bool isActive) => stamenMask.Active = isActive;

    public void SetActiveMaskReasonText(bool isActive) => maskReasonText.Object.Active = isActive;

    /// <param name="offset">Relative to its position in the layout.</param>
    public void SetMaskReasonText(string reason, Vector2 offset = default)
    {
        maskReasonText.Value = reason;
        maskReasonText.Rect.Position = maskReasonTextDefaultPosition + offset;
        SetActiveMaskReasonText(true);
    }

    /// Marks girls who bring a bonus.
    public void SetBonusLabel(bool active) => bonusLabel.Active = active;

    /// Marks the current girl.
    public void SetActiveSelectIcon(bool active) => selectIcon.Active = active;

    public void SetActiveOrderBenchSetOffButton(bool isActive) => orderBenchSetOffButton.Object.Active = isActive;

    public void SetOrderBenchSetOffText(string words) => setOffText.Value = words;

    /// Only the first call counts, until the action is reset.
    public void SetActionOrderBenchSetOffButton(Action isBenchAction) => setOff ??= isBenchAction;
}
