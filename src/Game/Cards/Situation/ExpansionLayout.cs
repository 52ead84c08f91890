namespace Quorvin.Card;

/// Tells what each kind of view does with a picture that is shown in its own size.
public sealed class ExpansionLayout : Component
{
    [Layout] readonly List<SituationCardLayoutParamExpansion> expansion = [];

    /// Null when the view does nothing with it.
    public static SituationCardLayoutParamExpansion? GetExpansion(int imageId, SituationCardViewType viewType) =>
        CardLayouts.Of(imageId)?.Get<ExpansionLayout>()?.GetParamExpansion(viewType);

    public SituationCardLayoutParamExpansion? GetParamExpansion(SituationCardViewType viewType) => expansion.Find(layout => layout.ViewType == viewType);
}
