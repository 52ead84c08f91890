namespace Quorvin.Scene;

/// Girls who join together, each with a line.
public sealed class Latecomers : Component
{
    [Layout] readonly int[] cards = [];

    /// The prefix of the text keys, which end in the girl's number.
    [Layout] readonly string lines = "Latecomer";

    [Layout] readonly SceneObject girl = null!;

    protected override void OnCreated()
    {
        foreach (int id in cards)
        {
            if (Master.Character.Get(id) is not { } card) continue;
            var latecomer = girl.Copy(Object);
            latecomer.InChildren<GiftSelectListItem>()!.Set(card);
            latecomer.Find("balloon")!.Find<Text>("label").Value = Localize.I.Get($"{lines}{card.characterProfileId}");
        }
    }
}
