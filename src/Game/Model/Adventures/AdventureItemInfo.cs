/*
 * Pairs a resource, named by type and id, with an amount.
 */
namespace Quorvin.Model;

public partial class AdventureItemInfo
{
    public string resourceType = "";
    public int resourceId;
    public int amount;
}
