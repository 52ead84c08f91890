namespace Quorvin.GUI;

/// A lamp of a gauge. Its object is the light; the dark glass behind it is always visible.
public sealed class TeamEvaluationGaugeUnit : Component
{
    const string GaugeLightAnimationName = "Ani_RankupGauge11";

    [Layout] readonly Shape mainSprite = null!, litSprite1 = null!, litSprite2 = null!;
    [Layout] readonly Animator lightEffect = null!;
    [Layout] readonly Sound litSeName;

    public void SetActiveLight(bool isLit)
    {
        Object.Active = isLit;
        if (isLit) lightEffect.Play(GaugeLightAnimationName, 1);
    }

    public void PlayLightAnimation()
    {
        Object.Active = true;
        lightEffect.Play(GaugeLightAnimationName);
    }

    public void SetGaugeSprite(Fill? mainSprite, Fill? litSprite) =>
        (this.mainSprite.Fill, litSprite1.Fill, litSprite2.Fill) = (mainSprite, litSprite, litSprite);

    /// Called by the animation.
    public void PlayLitSe() => AudioManager.I.PlaySe(litSeName);
}
