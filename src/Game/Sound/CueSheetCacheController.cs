namespace Quorvin.Manager;

/// Keeps recently used cue sheets loaded and unloads older ones, except that of the current music.
public sealed class CueSheetCacheController(IReadOnlyCollection<string> preInstallAcb)
{
    const int CueSheetCacheMax = 20;

    /// The most recent one is last.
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
