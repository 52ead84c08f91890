namespace Quorvin.LocalServer;

public sealed class PhotoAlbum : PlayerMemorialPhoto
{
    public ulong lastId;

    /// The id of a used-up stack is never reused, because the game would confuse them.
    public MemorialPhoto Open(int girl, int skill, bool canMixer)
    {
        var stacks = memorialPhotos ??= [];
        lastId = Math.Max(lastId, stacks.Select(photo => photo.id).DefaultIfEmpty().Max()) + 1;
        var stack = new MemorialPhoto { id = lastId, characterProfileId = girl, skillId = skill, canMixer = canMixer };
        stacks.Add(stack);
        return stack;
    }
}
