namespace Quorvin.Scene;

/// The girls who join together with the one that was chosen.
public sealed class Latecomers : Component
{
    [Layout] readonly int[] cards = [];

    protected override void OnCreated()
    {
        foreach (int id in cards)
            if (Master.Character.Get(id) is { } card) Layouts.Get(GiftSelectListItem.Path).Copy<GiftSelectListItem>(Object).Set(card);
    }
}
