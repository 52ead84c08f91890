/*
 * Compares a card's suitability for each position before and after a link's effect, and adds a
 * mark for each position it can then play. Fielding positions come first, then the three for
 * pitchers if the card has pitcher values.
 */
namespace Quorvin.Scene;

/// The positions that a card can play with a link, and how well. Positions that it could play without the link are pale.
public sealed class SuitabilityLinkDisplay : Component
{
    const float Pale = 0.4f;

    [Layout] readonly SceneObject places = null!, placeOrigin = null!;

    public void Show(MemorialLink? link)
    {
        // Runs before the checks, so a link without a girl or card leaves the display empty.
        places.DestroyChildren();
        if (link is not { LinkCharacter: not null, BaseCharacter: { } card }) return;
        var field = card.LinkFielderStatus?.suitability ?? new();
        // Works on a clone, so that field keeps the values from before for the comparison.
        var fieldThen = LinkEffectUtility.GetFielderSuitabilityWithStar(link, field.Clone());
        foreach (var position in Position.FielderIndices) Add(position, field[position], fieldThen[position]);
        if (card.LinkPitcherStatus?.suitability is not { } mound) return;
        var moundThen = LinkEffectUtility.GetPitcherSuitabilityWithStar(link, mound.Clone());
        foreach (var position in (Position.Index[])[Position.Index.Starting, Position.Index.Receiver, Position.Index.Closer])
            Add(position, mound.GetSuitabilityByPositionIndex(position), moundThen.GetSuitabilityByPositionIndex(position));
    }

    void Add(Position.Index position, int before, int then)
    {
        // Below 1 the card can't play there, so no mark is made. From 0 to 2 the mark is opaque;
        // from 3 to 3 it is pale.
        if (then < 1) return;
        var place = placeOrigin.Copy(places);
        place.Get<Group>()!.Alpha = then > before ? 1 : Pale;
        place.InChildren<PositionMark>()!.Position = position;
        place.InChildren<SuitabilityMark>()!.Suitability = (PositionSuitabilityEnum)then;
    }
}
