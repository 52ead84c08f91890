namespace Quorvin.LocalServer;

public sealed class PhotoAlbum : PlayerMemorialPhoto
{
    public ulong lastId;

    /// No stack ever gets the number of one that is used up, or the game would take it for that one.
    public MemorialPhoto Open(int girl, int skill, bool canMixer)
    {
        var stacks = memorialPhotos ??= [];
        lastId = Math.Max(lastId, stacks.Select(photo => photo.id).DefaultIfEmpty().Max()) + 1;
        var stack = new MemorialPhoto { id = lastId, characterProfileId = girl, skillId = skill, canMixer = canMixer };
        stacks.Add(stack);
        return stack;
    }
}
