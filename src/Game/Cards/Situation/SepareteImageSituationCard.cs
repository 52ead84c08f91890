/*
 * Keeps a second image beside the inherited one and passes the card, the safe area and cleaning on
 * to both, so that they stay in step.
 */
namespace Quorvin.Card;

/// The girl and her place in two pictures, so that each can move for itself.
public class SepareteImageSituationCard : BaseSituationCard
{
    [Layout] readonly SituationImage backgroundSituationImage = null!;

    public SituationImage BackgroundSituationImage => backgroundSituationImage;

    public override SceneObject? SafeRect
    {
        get => base.SafeRect;
        set => base.SafeRect = backgroundSituationImage.SafeRect = value;
    }

    protected override void Show(ISituationCardParam param)
    {
        base.Show(param);
        // Uses the same id and view type as the base image, hence the same placement parameters,
        // but loads only the place.
        backgroundSituationImage.SetLayout(param.ImageID, viewType, isOnlyBGCard: true);
    }

    public override void SetShowSituationBackground(bool show, bool maskOnly)
    {
        base.SetShowSituationBackground(false, maskOnly);
        backgroundSituationImage.Object.Active = show && !maskOnly;
    }

    public override void Clean()
    {
        base.Clean();
        backgroundSituationImage.Clean();
    }
}
