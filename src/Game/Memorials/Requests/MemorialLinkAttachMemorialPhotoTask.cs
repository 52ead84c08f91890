/*
 * Sends the photo's id in the body and the card's id in the path, then passes the returned link to
 * the player's links.
 */
namespace Quorvin.Network.MemorialLink;

/// Gives a card a photograph to hold.
public class MemorialLinkAttachMemorialPhotoTask(ulong characterId, ulong memorialPhotoId)
    : ApiTask<MemorialLinkResponse>(Put, $"/memorial_links/{characterId}/attach_memorial_photo")
{
    protected override void PrepareRequest() => AddRequestBody("userMemorialPhotoId", memorialPhotoId);

    protected override void UpdateModel() => Player.MemorialLink.Update(Answer?.memorialLink);
}
