namespace Quorvin.Dialog;

/// Until when the tickets of one kind can be used.
public sealed class ScoutTicketExpirationInformationDialog : DialogBase<ScoutTicketExpirationInformationDialog, List<Item>>
{
    [Layout] readonly ScrollView scrollRect = null!;
    [Layout] readonly SceneObject itemElement = null!;
    [Layout] readonly Button closeButton = null!;

    public override void Load() => closeButton.OnOneClick(Close);

    /// <param name="tickets">In the order in which they are used.</param>
    public override void Show(List<Item> tickets)
    {
        var rows = scrollRect.Content!.Object;
        rows.DestroyChildren();
        foreach (var ticket in tickets) itemElement.Copy<ItemListItem>(rows).Set(ticket);
    }
}
