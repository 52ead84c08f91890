namespace Quorvin.Model;

/// What is left of a card's bonds, and what has come back for the others.
public sealed class MemorialLinkReset
{
    public List<MemorialLink> memorialLinks = [];
    public List<Item> updatedItems = [];
    public User? user;
}
