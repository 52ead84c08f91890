/*
 * Shows a card either as the animated figure or as the base class's still image. Show loads the
 * figure only for a UR card, and SetActiveAnimationObject activates one side and hides the other,
 * depending on IsURAnimation and the rarity.
 */
namespace Quorvin.Card;

/// The girl before her place; the rarest ones live.
public sealed class URSeparateSituationCard : SepareteImageSituationCard
{
    [Layout] readonly URSituationCardImage urGraphic = null!;

    public URSituationCardImage UrGraphic => urGraphic;

    /// Lets her live where she can.
    [Layout]
    public bool IsURAnimation
    {
        get;
        set
        {
            field = value;
            SetActiveAnimationObject();
        }
    }

    public bool IsUR() => Param?.Rarity == RarityEnum.UR;

    protected override void Show(ISituationCardParam param)
    {
        base.Show(param);
        if (IsUR()) urGraphic.LoadGraphicFromLayout(param.ImageID, viewType);
        SetActiveAnimationObject();
    }

    void SetActiveAnimationObject()
    {
        // IsURAnimation can be set before a card is there; Show makes the choice later.
        if (Param == null) return;
        urGraphic.Object.Active = IsURAnimation && IsUR();
        situationImage?.Object.Active = !urGraphic.Object.Active;
    }
}
