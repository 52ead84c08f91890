using System.Numerics;

namespace Quorvin.Card;

/// The picture of a card on a screen. The layout decides which kind of picture it is; screens only set the card.
public abstract class BaseSituationCard : Component
{
    [Layout] protected readonly SituationCardViewType viewType;
    [Layout] protected readonly SituationImage? situationImage;

    public SituationImage? SituationImage => situationImage;

    public ISituationCardParam? Param { get; private set; }

    public float CardAlpha
    {
        get => Object.GetOrAdd<Group>().Alpha;
        set => Object.GetOrAdd<Group>().Alpha = value;
    }

    /// The area in which the girl has to be visible.
    public virtual SceneObject? SafeRect
    {
        get => situationImage?.SafeRect;
        set => situationImage?.SafeRect = value;
    }

    public void SetCardData(ISituationCardParam param)
    {
        Param = param;
        Show(param);
        if (situationImage?.Layout?.GetParam(viewType) is { } layout) SetCenterJustificationPosition(layout.CenterJustification);
    }

    protected virtual void Show(ISituationCardParam param)
    {
        situationImage?.Uniform = param.Uniform;
        situationImage?.SetLayout(param.ImageID, viewType);
    }

    public virtual void SetCenterJustificationPosition(Vector2 position) => Rect.Position = position;

    public virtual void Clean() => situationImage?.Clean();
}
