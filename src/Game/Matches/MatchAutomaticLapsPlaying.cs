/*
 * Each call to LapsCount raises the match number, then reads, compares and logs every measure, and
 * finally writes the current world's snapshot as a PNG to the temp folder. Number and peaks share
 * one Counters object, reached through Current. MatchCount and PeakOf only read it, so they change
 * with the next LapsCount.
 */
using System.Diagnostics;
using SkiaSharp;

namespace Quorvin.Match;

/// For tests that play match after match: watches the memory and keeps a picture of each result.
public static class MatchAutomaticLapsPlaying
{
    const long MiB = 1 << 20;

    /// <summary>
    /// The names double as keys for Peaks and PeakOf, so they must differ. GetGCMemoryInfo
    /// describes the last collection, so its two values stand still between collections.
    /// </summary>
    static readonly (string Name, Func<long> Read)[] Measures =
    [
        ("GcTotalMemory", () => GC.GetTotalMemory(false)),
        ("MonoUsed", () => GC.GetGCMemoryInfo().HeapSizeBytes),
        ("MonoSize", () => GC.GetGCMemoryInfo().TotalCommittedBytes),
        ("TotalUsed", () => Environment.WorkingSet),
        ("TotalSize", PrivateMemory),
    ];

    static readonly PerWorld<Counters> Current = new(() => new());

    public static long MatchCount => Current.Value.Matches;

    /// The highest value of a measure in bytes, and the number of the match in which it was reached.
    public static (long Bytes, long MatchCount) PeakOf(string measure) => Current.Value.Peaks.GetValueOrDefault(measure);

    public static void LapsCount()
    {
        var counters = Current.Value;
        Log.Error(nameof(MatchAutomaticLapsPlaying));
        Log.Error($"MatchCount: {++counters.Matches}");
        foreach (var (name, read) in Measures)
        {
            long bytes = read();
            // A measure without a peak reads as (0, 0), so its first positive value is stored. A
            // tie keeps the earlier match.
            if (bytes > PeakOf(name).Bytes) counters.Peaks[name] = (bytes, counters.Matches);
            var peak = PeakOf(name);
            Log.Error($"{counters.Matches}. {name}: {bytes / MiB}MB, {name}Peak: {peak.Bytes / MiB}MB, {name}PeakMatchCount: {peak.MatchCount}");
        }
        using var picture = Renderer.Snapshot(World.Current).Encode(SKEncodedImageFormat.Png, 100);
        // Numbers restart with new Counters, and File.Create then overwrites pictures of the same
        // number.
        using var file = File.Create(Path.Combine(Path.GetTempPath(), $"{nameof(MatchAutomaticLapsPlaying)}{counters.Matches}.png"));
        picture.SaveTo(file);
    }

    static long PrivateMemory()
    {
        // A new Process each time, because an existing one keeps its first reading until Refresh.
        using var program = Process.GetCurrentProcess();
        return program.PrivateMemorySize64;
    }

    sealed class Counters
    {
        public readonly Dictionary<string, (long, long)> Peaks = [];
        public long Matches;
    }
}
