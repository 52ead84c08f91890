namespace Quorvin.Card;

/// Provides the position of a card's animated girl in each kind of view.
public sealed class URSituationSpineLayout : Component
{
    [Layout] readonly List<URSituationCardLayoutParam> layouts = [];

    public URSituationCardLayoutParam? GetParam(SituationCardViewType viewType) => layouts.Find(layout => layout.ViewType == viewType);
}
