namespace Quorvin.Card;

/// Provides the placement of a card's picture in each kind of view.
public sealed class SituationImageLayout : Component
{
    [Layout] readonly List<SituationCardLayoutParam> layouts = [];

    /// The id of the picture. Several cards may share one.
    [Layout] public int ImageId { get; set; }

    public SituationCardLayoutParam? GetParam(SituationCardViewType viewType) => layouts.Find(layout => layout.ViewType == viewType);
}
