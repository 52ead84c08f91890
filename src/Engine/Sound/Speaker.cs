/*
 * Builds a spoken line by laying a speaker's recorded syllables over each other at the times and
 * pitches that Speech computes. The work is put off in stages: the first Get reads the voices, the
 * first line with a syllable opens that voice's files, and Say itself only plans the line.
 * Syllables are decoded and mixed when the returned recording is decoded.
 */
using System.Text.Json;

namespace Quorvin.Engine;

/// A voice without words: ten syllables, from which every line is made.
sealed class Speaker
{
    const string Folder = "sound/speakers/";

    static readonly Lazy<Dictionary<string, Speaker>> All = new(() =>
        JsonSerializer.Deserialize(ContentFiles.Read(Folder + "cues.json"), SoundJson.Default.DictionaryStringVoice)!
            .ToDictionary(voice => voice.Key, voice => new Speaker(voice.Value)));

    readonly Voice voice;
    readonly Lazy<Recording[]> syllables;

    Speaker(Voice voice)
    {
        this.voice = voice;
        syllables = new(() => Array.ConvertAll(voice.Files, Open));
    }

    public static Speaker Get(string name) => All.Value.GetValueOrDefault(name) ?? throw new KeyNotFoundException($"there is no speaker '{name}'");

    static Recording Open(string name) => Ogg.Load(ContentFiles.Read(Folder + name) ?? throw new FileNotFoundException($"{name} is missing"));

    /// Returns a line as one sound.
    public Recording Say(string line, Mood mood, float pitch)
    {
        var (height, pace) = mood switch
        {
            Mood.Happy => (1.1f, 1.12f),
            Mood.Sad => (0.9f, 0.78f),
            Mood.Serious => (0.94f, 0.95f),
            Mood.Surprised => (1.2f, 1.25f),
            Mood.Shy => (1.04f, 0.88f),
            _ => (1f, 1f),
        };
        // Frames per step: a step of 0.1 seconds at the Happy pace gives 0.1 / 1.12 * 44100 =
        // 3937.
        float step = voice.Step / pace * Mixer.Rate;
        // The remainder maps any letter value to one of the voice's files.
        var spoken = Speech.Syllables(line)
            .Select(s => (Sound: syllables.Value[s.Sound % syllables.Value.Length], Start: (int)(s.Time * step), Pitch: pitch * height * s.Pitch)).ToList();
        // The nullable maximum makes a line without syllables 0 frames long instead of throwing.
        int frames = spoken.Max(s => (int?)(s.Start + s.Sound.Frames / s.Pitch)) ?? 0;
        return new(frames, () =>
        {
            var stereo = new float[frames * 2];
            foreach (var (sound, start, pitched) in spoken) Add(sound.Decode(), stereo.AsSpan(start * 2), pitched);
            return Recording.Pack(stereo);
        });
    }

    void Add(short[] packed, Span<float> line, float pitch)
    {
        var syllable = new float[packed.Length];
        Recording.Unpack(packed, syllable);
        int last = syllable.Length / 2 - 1;
        // Ends before the last frame, since interpolation also reads the frame after.
        for (int i = 0; i * pitch < last && i * 2 < line.Length; i++)
        {
            int before = (int)(i * pitch);
            // At i = 3 and pitch 1.5, this is halfway between frames 4 and 5, from the left
            // channel only.
            float sample = voice.Volume * float.Lerp(syllable[before * 2], syllable[before * 2 + 2], i * pitch - before);
            line[i * 2] += sample;
            line[i * 2 + 1] += sample;
        }
    }

    internal sealed record Voice(string[] Files, float Step, float Volume);
}
