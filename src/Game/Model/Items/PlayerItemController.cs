namespace Quorvin.Model;

public partial class PlayerItemController : PlayerModelController<PlayerItem>
{
    /// <summary>
    /// Without data this is a new list each time, so additions to it are lost.
    /// </summary>
    public List<Item> Items => Data?.items ?? [];
}
