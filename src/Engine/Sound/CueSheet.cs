using System.Collections.Concurrent;
using System.Text.Json;

namespace Quorvin.Engine;

/// Sounds by name: a "cues.json" and the files that it refers to.
public sealed class CueSheet
{
    readonly Func<string, byte[]?> read;
    readonly Dictionary<string, Cue> cues;
    readonly ConcurrentDictionary<string, Recording> recordings = [];

    /// Gets its files by name. Throws an exception if there is no sheet, or a damaged one.
    public CueSheet(Func<string, byte[]?> read)
    {
        this.read = read;
        cues = JsonSerializer.Deserialize(Read("cues.json"), SoundJson.Default.DictionaryStringCue)!;
    }

    public IReadOnlyCollection<string> Cues => cues.Keys;

    /// Null for a cue without a spoken line.
    public CueText? Line(string name) => cues.TryGetValue(name, out var cue) && cue.Text != null ? new(cue.Text, cue.Mood) : null;

    /// Has a worker decode the short sounds, so that none is late when it is first played.
    public void Prepare() => Task.Run(() =>
    {
        foreach (var (name, cue) in cues)
            try { if (cue.Length == 0) Open(name, loops: false).Decode(); }
            catch (Exception) { /* Whoever plays it says so. */ }
    });

    /// Throws an exception if there is no such cue, or if its file is missing.
    internal SoundSource Open(string name, bool loops)
    {
        if (!cues.TryGetValue(name, out var cue)) throw new KeyNotFoundException("its sheet does not have it");
        if (cue.Speaker != null) return new ClipSource(Speaker.Get(cue.Speaker).Say(cue.Text!, cue.Mood, cue.Pitch)) { Volume = cue.Volume };
        if (cue.Length > 0) return new StreamSource(() => Read(cue.File!), cue.Length) { Volume = cue.Volume, Loops = loops };
        var recording = recordings.GetOrAdd(cue.File!, file => Ogg.Load(Read(file)));
        return new ClipSource(recording) { Volume = cue.Volume, Loops = loops };
    }

    byte[] Read(string file) => read(file) ?? throw new FileNotFoundException($"{file} is missing");
}
