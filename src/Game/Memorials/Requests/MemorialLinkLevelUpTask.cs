namespace Quorvin.Network.MemorialLink;

/// Opens a link of a card, or raises it.
public class MemorialLinkLevelUpTask(ulong characterId, int characterMemorialLinkId)
    : ApiTask<MemorialLinkResponse>(Put, $"/memorial_links/{characterId}/{characterMemorialLinkId}/release_or_levelup")
{
    protected override void UpdateModel() => Player.MemorialLink.Update(Answer?.memorialLink);
}
