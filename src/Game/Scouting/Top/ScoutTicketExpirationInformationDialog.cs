namespace Quorvin.Dialog;

/// The expiry dates of the tickets of one kind.
public sealed class ScoutTicketExpirationInformationDialog : DialogBase<ScoutTicketExpirationInformationDialog, List<Item>>
{
    [Layout] readonly ScrollView scrollRect = null!;
    [Layout] readonly SceneObject itemElement = null!;
    [Layout] readonly Button closeButton = null!;

    public override void Load() => closeButton.OnOneClick(Close);

    /// <param name="tickets">In the order in which they will be used.</param>
    public override void Show(List<Item> tickets)
    {
        var rows = scrollRect.Content!.Object;
        rows.DestroyChildren();
        foreach (var ticket in tickets) itemElement.Copy<ItemListItem>(rows).Set(ticket);
    }
}
