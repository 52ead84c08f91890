/*
 * Resets a card's links on the server, then brings the player's links, items and skill points in
 * line with the answer. Without an answer nothing changes.
 */
using Quorvin.Model;

namespace Quorvin.Network.MemorialLink;

/// Closes the links of a card. The materials come back.
public class MemorialLinkResetTask(ulong characterId) : ApiTask<MemorialLinkResetTask.Response>(Put, $"/memorial_links/{characterId}/reset")
{
    public sealed class Response
    {
        public List<Model.MemorialLink> memorialLinks = [];
        public List<Item> updatedItems = [];
        public User? user;
    }

    protected override void UpdateModel()
    {
        if (Answer is not { } reset) return;
        // Has to run before the loop, which puts in the links that the answer lists.
        Player.MemorialLink.RemoveLinkAll(characterId);
        foreach (var link in reset.memorialLinks) Player.MemorialLink.Update(link);
        foreach (var item in reset.updatedItems) Player.Item.AddOrUpdateItem(item);
        if (Player.User.Data?.user is { } user && reset.user != null) user.skillPoints = reset.user.skillPoints;
    }
}
