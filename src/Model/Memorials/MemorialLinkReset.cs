namespace Quorvin.Model;

/// The remaining links of a card, and the refund for the others.
public sealed class MemorialLinkReset
{
    public List<MemorialLink> memorialLinks = [];
    public List<Item> updatedItems = [];
    public User? user;
}
