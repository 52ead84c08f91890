/*
 * Raises a photo's level on the server and stores the photos, link and item that come back. A part
 * that is null is skipped.
 */
using Quorvin.Model;

namespace Quorvin.Network.MemorialPhoto;

/// Raises a photograph.
public class MemorialPhotoLevelupTask(ulong memorialPhotoId) : ApiTask<MemorialPhotoLevelupTask.Response>(Put, $"/memorial_photos/{memorialPhotoId}/levelup")
{
    public sealed class Response
    {
        public Model.MemorialPhoto? prevLevelMemorialPhoto;
        public Model.MemorialPhoto? memorialPhoto;
        public Model.MemorialLink? memorialLink;
        public Item? levelupItem;
    }

    public Model.MemorialPhoto? LevelupMemorialPhoto => Answer?.memorialPhoto;

    protected override void UpdateModel()
    {
        if (Answer is not { } result) return;
        // Written before the raised photo, so the newer state comes last if both have the same id.
        if (result.prevLevelMemorialPhoto != null) Player.MemorialPhoto.Update([result.prevLevelMemorialPhoto]);
        if (result.memorialPhoto != null) Player.MemorialPhoto.Update([result.memorialPhoto]);
        // A link object with id 0 counts as no link.
        if (result.memorialLink is { id: > 0 } link) Player.MemorialLink.Update(link);
        if (result.levelupItem != null) Player.Item.AddOrUpdateItem(result.levelupItem);
    }
}
