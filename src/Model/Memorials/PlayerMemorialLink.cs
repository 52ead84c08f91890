/*
 * Holds the links that PlayerMemorialLinkController edits in place; null blocks its updates.
 */
namespace Quorvin.Model;

public class PlayerMemorialLink
{
    public List<MemorialLink>? memorialLinks;
}
