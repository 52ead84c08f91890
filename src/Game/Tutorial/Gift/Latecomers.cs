namespace Quorvin.Scene;

/// Girls who join together, each with a line.
public sealed class Latecomers : Component
{
    [Layout] readonly int[] cards = [];

    /// Their poses side by side.
    [Layout] readonly string[] poses = [];

    /// The prefix of the text keys, which end in the girl's number.
    [Layout] readonly string lines = "Latecomer";

    [Layout] readonly SceneObject girl = null!;

    protected override void OnCreated()
    {
        foreach (var (id, pose) in cards.Zip(poses))
        {
            if (Master.Character.Get(id) is not { } card) continue;
            var latecomer = girl.Copy(Object);
            latecomer.InChildren<GiftSelectListItem>()!.Set(card, pose);
            latecomer.Find("balloon")!.Find<Text>("label").Value = Localize.I.Get($"{lines}{card.characterProfileId}");
        }
    }
}
