namespace Quorvin.Card;

/// Tells how the picture of a card lies in each kind of view.
public sealed class SituationImageLayout : Component
{
    [Layout] readonly List<SituationCardLayoutParam> layouts = [];

    /// Whose picture it is: cards may share one.
    [Layout] public int ImageId { get; set; }

    public SituationCardLayoutParam? GetParam(SituationCardViewType viewType) => layouts.Find(layout => layout.ViewType == viewType);
}
