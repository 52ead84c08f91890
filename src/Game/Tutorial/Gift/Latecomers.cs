namespace Quorvin.Scene;

/// The girls who join together with the one that was chosen.
public sealed class Latecomers : Component
{
    [Layout] readonly int[] cards = [];

    [Layout] readonly SceneObject girl = null!;

    protected override void OnCreated()
    {
        foreach (int id in cards)
        {
            if (Master.Character.Get(id) is not { } card) continue;
            var latecomer = girl.Copy(Object);
            latecomer.InChildren<GiftSelectListItem>()!.Set(card);
            latecomer.Find("balloon")!.Find<Text>("label").Value = Localize.I.Get($"Latecomer{card.characterProfileId}");
        }
    }
}
