namespace Quorvin.Scene;

/// The girls who join together with the one that was chosen.
public sealed class Latecomers : Component
{
    [Layout] readonly int[] cards = [];

    [Layout] readonly SceneObject balloon = null!;

    protected override void OnCreated()
    {
        foreach (int id in cards)
        {
            if (Master.Character.Get(id) is not { } card) continue;
            var girl = Layouts.Get(GiftSelectListItem.Path).Copy<GiftSelectListItem>(Object);
            girl.Set(card);
            balloon.Copy(girl.Object).Find<Text>("label").Value = Localize.I.Get($"Latecomer{card.characterProfileId}");
        }
    }
}
