/*
 * Sends the photos to use up with their amounts, then stores what is left of them together with
 * the new photo.
 */
namespace Quorvin.Network.MemorialPhoto;

/// Makes one photograph out of several.
public class MemorialPhotoMixTask(IEnumerable<MemorialPhotoMixTask.ConsumeMemorialPhoto> memorialPhotos)
    : ApiTask<MemorialPhotoMixTask.Response>(Post, "/memorial_photos/mix")
{
    public sealed class ConsumeMemorialPhoto
    {
        public ulong userMemorialPhotoId;
        public uint amount;
    }

    public sealed class Response
    {
        public List<Model.MemorialPhoto> consumedMemorialPhotos = []; // with what is left of them
        public Model.MemorialPhoto? memorialPhoto;
    }

    public Model.MemorialPhoto? NewMemorialPhoto => Answer?.memorialPhoto;

    protected override void PrepareRequest() => AddRequestBody("memorialPhotos", memorialPhotos);

    protected override void UpdateModel()
    {
        // With consumed ids 5 and 8 and a made photo 8, the list is 5 and the made 8, so the old
        // entry can't compete with it.
        if (NewMemorialPhoto is { } made) Player.MemorialPhoto.Update([.. Answer!.consumedMemorialPhotos.Where(photo => photo.id != made.id), made]);
    }
}
