using Quorvin.Dirarorev;

namespace Quorvin.Card;

/// The picture of a card, in which the girl may be animated. She always is where the layout has no static picture.
public sealed class URNormalSituationCard : BaseSituationCard
{
    [Layout] readonly SceneObject? normalCardObject, animationCardObject;
    [Layout] readonly URSituationCardImage urGraphic = null!;

    /// The place behind her: as on the card, or at the current time of day.
    [Layout] readonly SituationImage? urBackgroundImage;
    [Layout] readonly SimpleBGController? place;

    public URSituationCardImage URSituationImage => urGraphic;

    /// Whether the rarest cards are animated.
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

    /// Shows the next card's whole picture in its original size, or scaled as the layout of this view says.
    [Layout] public bool EnableExpansionScale { get; set; }

    bool Lives => normalCardObject == null || IsURAnimation && IsUR();

    public bool IsUR() => Param?.Rarity == RarityEnum.UR;

    public override SceneObject? SafeRect
    {
        get => base.SafeRect;
        set
        {
            base.SafeRect = value;
            urBackgroundImage?.SafeRect = value;
        }
    }

    protected override void Show(ISituationCardParam param)
    {
        situationImage?.EnableExpansionScale = EnableExpansionScale;
        urBackgroundImage?.EnableExpansionScale = EnableExpansionScale;
        base.Show(param);
        if (normalCardObject == null || IsUR()) urGraphic.LoadGraphicFromLayout(param.ImageID, viewType);
        urBackgroundImage?.SetLayout(param.ImageID, viewType, isOnlyBGCard: true);
        place?.Place = CardPlace.Of(param.ImageID);
        if (EnableExpansionScale && ExpansionLayout.GetExpansion(param.ImageID, viewType) is { UseOverrideScale: true, OverrideScale: var scale })
        {
            normalCardObject?.Rect.Scale = new(scale);
            animationCardObject?.Rect.Scale = new(scale);
        }
        SetActiveAnimationObject();
    }

    void SetActiveAnimationObject()
    {
        if (Param == null) return;
        normalCardObject?.Active = !Lives;
        animationCardObject?.Active = Lives;
    }

    public override void SetCenterJustificationPosition(System.Numerics.Vector2 position)
    {
        normalCardObject?.Rect.Position = position;
        urBackgroundImage?.Rect.Position = position;
    }

    public override void Clean()
    {
        base.Clean();
        urBackgroundImage?.Clean();
    }
}
