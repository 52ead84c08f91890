namespace Quorvin.Card;

/// Tells how the girl of a card stands in each kind of view when she lives.
public sealed class URSituationSpineLayout : Component
{
    [Layout] readonly List<URSituationCardLayoutParam> layouts = [];

    public URSituationCardLayoutParam? GetParam(SituationCardViewType viewType) => layouts.Find(layout => layout.ViewType == viewType);
}
