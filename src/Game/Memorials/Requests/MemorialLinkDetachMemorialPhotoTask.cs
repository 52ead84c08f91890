/*
 * Sends a delete for one card, then removes its photo link from the player's data.
 */
namespace Quorvin.Network.MemorialLink;

/// Takes the photograph back.
public class MemorialLinkDetachMemorialPhotoTask(ulong characterId) : ApiTask(Delete, $"/memorial_links/{characterId}/detach_memorial_photo")
{
    protected override void UpdateModel() => Player.MemorialLink.RemovePhotoLink(characterId);
}
