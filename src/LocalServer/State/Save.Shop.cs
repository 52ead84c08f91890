/*
 * Reads the school's purchases and personal offers from the document "shop".
 */
namespace Quorvin.LocalServer;

public sealed partial class Save
{
    internal ShopState Shop => documents.Get<ShopState>("shop");
}
