namespace Quorvin.Card;

/// Provides the adjustments of each kind of view for a picture in its original size.
public sealed class ExpansionLayout : Component
{
    [Layout] readonly List<SituationCardLayoutParamExpansion> expansion = [];

    /// Null when the view doesn't adjust it.
    public static SituationCardLayoutParamExpansion? GetExpansion(int imageId, SituationCardViewType viewType) =>
        CardLayouts.Of(imageId)?.Get<ExpansionLayout>()?.GetParamExpansion(viewType);

    public SituationCardLayoutParamExpansion? GetParamExpansion(SituationCardViewType viewType) => expansion.Find(layout => layout.ViewType == viewType);
}
