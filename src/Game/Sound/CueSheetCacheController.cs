namespace Quorvin.Manager;

/// Keeps the latest cue sheets loaded and lets go of older ones, but not of the music that plays.
public sealed class CueSheetCacheController(IReadOnlyCollection<string> preInstallAcb)
{
    const int CueSheetCacheMax = 20;

    /// The latest last.
    readonly List<string> cache = [];

    public void Add(string name)
    {
        if (preInstallAcb.Contains(name)) return;
        cache.Remove(name);
        cache.Add(name);
        if (cache.Count > CueSheetCacheMax) Shrink(AudioManager.I);
    }

    void Shrink(AudioManager audio)
    {
        int dropped = cache[0] == audio.CurrentBgmName && audio.HasCueSheet(cache[0]) && audio.HasCueSheet(cache[1]) ? 1 : 0;
        audio.RemoveCueSheet(cache[dropped]);
        cache.RemoveAt(dropped);
    }

    public void Remove(string name)
    {
        if (!preInstallAcb.Contains(name) && !cache.Remove(name))
            Log.Warning($"The sounds '{name}' were not in the cache");
    }

    public void Reset() => cache.Clear();
}
