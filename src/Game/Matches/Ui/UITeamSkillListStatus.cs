namespace Quorvin.Match.Game.Ui;

/// A status of the team, and what its skills add to it.
public sealed class UITeamSkillListStatus : Component
{
    [Layout] readonly Text baseValueText = null!, addValueText = null!;
    [Layout] readonly Animator? addValueAnimator;

    public void Set(int baseValue, int addValue) => (baseValueText.Value, addValueText.Value) = ($"{baseValue}", $"+{addValue}");

    public void PlayAllSumAnimation() => addValueAnimator?.SetTrigger("AddTotal");
    public void PlayFlashAnimation() => addValueAnimator?.SetTrigger("AddFlash");
}
