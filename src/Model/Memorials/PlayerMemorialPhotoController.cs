namespace Quorvin.Model;

public class PlayerMemorialPhotoController : PlayerModelController<PlayerMemorialPhoto>
{
    public List<MemorialPhoto>? MemorialPhotos => Data?.memorialPhotos;

    public MemorialPhoto? GetPhotoById(ulong id) => MemorialPhotos?.Find(photo => photo.id == id);

    /// Applies stacks from an answer of the server; an amount of 0 removes the stack, also from the caller's list.
    public void Update(List<MemorialPhoto> updatedPhotos)
    {
        if (Data == null) return;
        if (MemorialPhotos is not { } held)
        {
            Data.memorialPhotos = updatedPhotos;
            return;
        }
        foreach (var photo in updatedPhotos) photo.NewFlag = photo.amount > (GetPhotoById(photo.id)?.amount ?? int.MinValue);
        var ids = updatedPhotos.Select(photo => photo.id).ToHashSet();
        held.RemoveAll(photo => ids.Contains(photo.id));
        updatedPhotos.RemoveAll(photo => photo.amount == 0);
        held.AddRange(updatedPhotos);
        held.Sort((x, y) => x.id.CompareTo(y.id));
    }

    public void ResetNewFlag() => MemorialPhotos?.ForEach(photo => photo.NewFlag = false);

    /// The difference that an answer makes. Has to be called before <see cref="Update"/>.
    public List<MemorialPhoto> GetPhotosWithDiffAmount(List<MemorialPhoto>? updatedPhotos)
    {
        var changes = new List<MemorialPhoto>();
        foreach (var photo in updatedPhotos ?? [])
        {
            var change = photo.DeepCopy();
            change.amount -= GetPhotoById(photo.id)?.amount ?? 0;
            if (change.amount != 0) changes.Add(change);
        }
        return changes;
    }
}
