/*
 * Shows the tokens whose amount is above zero, one for each kind of bond.
 */
namespace Quorvin.SuccessCardGame.UI;

/// New tokens of bonds.
public sealed class SuccessEvidenceAnimationController : SuccessCardAnimationController
{
    [Layout] readonly SceneObject power = null!, speed = null!, technique = null!;

    public void Init(SuccessBondsEvidence score)
    {
        Show(power, score.Power);
        Show(speed, score.Speed);
        Show(technique, score.Technique);
    }

    /// <summary>
    /// An amount of 0 hides the token, 1 shows it without a number, and 3 shows it with ×3.
    /// </summary>
    static void Show(SceneObject token, int amount)
    {
        token.Active = amount > 0;
        token.Find<Text>("amount").Value = amount > 1 ? $"×{amount}" : "";
    }
}
