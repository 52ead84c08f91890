namespace Quorvin.Characters;

/// Has workers make the pictures and keeps them. Belongs to the thread of the frames, which never waits here.
public sealed class CharacterStudio(Func<CharacterKit> read, long memoryLimit = 192 << 20)
{
    readonly Lazy<CharacterKit> kit = new(read);
    readonly Dictionary<Shot, Kept> pictures = [];
    long used, uses;

    // One core stays free for the frames.
    readonly TaskFactory workers = new(new ConcurrentExclusiveSchedulerPair(
        TaskScheduler.Default, Math.Max(1, Environment.ProcessorCount - 1)).ConcurrentScheduler);

    /// The game's own, with the art kit of its content.
    public static CharacterStudio Game { get; } = new(() => new(ContentFiles.Open));

    public CharacterKit Kit => kit.Value;

    /// The picture, or null while it is being made: ask again in the next frame.
    public CharacterPicture? Find(Shot shot) => Make(shot) is { IsCompletedSuccessfully: true } work ? work.Result : null;

    /// For loading screens, which want a picture to be there before it is shown.
    public Task<CharacterPicture> Make(Shot shot)
    {
        if (!pictures.TryGetValue(shot, out var kept))
        {
            if (Interlocked.Read(ref used) > memoryLimit) ForgetOldest();
            pictures[shot] = kept = new(workers.StartNew(() => Paint(shot)));
        }
        kept.LastUse = ++uses;
        return kept.Work;
    }

    CharacterPicture Paint(Shot shot)
    {
        try
        {
            var picture = CharacterPicture.Paint(kit.Value, shot);
            Interlocked.Add(ref used, picture.Bytes);
            return picture;
        }
        catch (Exception e)
        {
            Log.Error($"No picture of {shot.Person}: {e.Message}");
            return CharacterPicture.Nothing;
        }
    }

    // A picture that somebody still shows stays valid.
    void ForgetOldest()
    {
        foreach (var (shot, kept) in pictures.Where(p => p.Value.Work.IsCompletedSuccessfully).OrderBy(p => p.Value.LastUse).ToArray())
        {
            pictures.Remove(shot);
            if (Interlocked.Add(ref used, -kept.Work.Result.Bytes) <= memoryLimit * 3 / 4) return;
        }
    }

    sealed record Kept(Task<CharacterPicture> Work)
    {
        public long LastUse { get; set; }
    }
}
