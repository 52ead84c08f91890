/*
 * Checks playback by listening to the mixed samples. A test starts cues or spoken lines on a
 * SoundPlayer and pulls stereo audio out of the world's mixer through Hear, which also moves the
 * playing sounds forward, so each call continues where the last one ended. Peak, Power and Jump
 * turn the samples into numbers to compare. Two tests don't pull: one lets frames of the host
 * pass, the other opens a dummy audio device. xUnit builds a new instance for each test, so no
 * sound carries over through host.
 */
namespace Quorvin.Engine;

public class SoundTests
{
    readonly TestHost host = new();
    readonly CueSheet effects = Sheet("se_preinstall");

    static CueSheet Sheet(string name) => new(file => ContentFiles.Read($"sound/{name}/{file}"));

    float[] Hear(float seconds)
    {
        // The buffer interleaves left and right, hence two values for each frame.
        var heard = new float[(int)(seconds * Mixer.Rate) * 2];
        host.World.Sound.Render(heard);
        return heard;
    }

    static float Peak(ReadOnlySpan<float> stereo)
    {
        float peak = 0;
        foreach (float sample in stereo) peak = Math.Max(peak, Math.Abs(sample));
        return peak;
    }

    /// <summary>
    /// This is the root of the mean square, so a constant 0.5 gives 0.5. Average throws on an empty
    /// sequence.
    /// </summary>
    static double Power(IEnumerable<float> stereo) => Math.Sqrt(stereo.Average(sample => (double)sample * sample));

    /// The largest change from one frame to the next, which reveals clicks.
    static float Jump(ReadOnlySpan<float> stereo)
    {
        float jump = 0;
        // The neighbour at i - 1 belongs to the other channel; the same channel's previous value
        // is two places back.
        for (int i = 2; i < stereo.Length; i++) jump = Math.Max(jump, Math.Abs(stereo[i] - stereo[i - 2]));
        return jump;
    }

    [Fact]
    public void Music_repeats_without_gap_or_click()
    {
        var player = new SoundPlayer { Loops = true };
        var playing = player.Play(Sheet("bgm_201"), "bgm_201")!;
        float length = 3456000f / Mixer.Rate;
        // Stopping one second before the end puts the turn exactly in the middle of the next two
        // seconds.
        Hear(length - 1);
        var turn = Hear(2);
        int middle = turn.Length / 2;
        Assert.True(Jump(turn.AsSpan(middle - 100, 200)) < 0.01f, $"{Jump(turn.AsSpan(middle - 100, 200))}");
        Assert.True(Power(turn.Skip(middle).Take(4410)) > 0.01);
        // Time runs on over the turn instead of starting again at 0.
        Assert.Equal((length + 1) * 1000, playing.Time, 2f);
    }

    [Fact]
    public void One_piece_passes_into_the_next_without_a_dip()
    {
        var player = new SoundPlayer { Loops = true, OneAtATime = true };
        var first = player.Play(Sheet("bgm_024"), "bgm_024")!;
        Hear(5);
        player.FadeSeconds = 2;
        var second = player.Play(Sheet("bgm_005"), "bgm_005")!;
        // Eight quarters of a second cover the whole fade of two seconds. A dip would fall below
        // the lower bound, and both pieces at full volume could exceed the upper one.
        for (int part = 0; part < 8; part++) Assert.InRange(Power(Hear(0.25f)), 0.04, 0.25);
        Assert.Equal((SoundState.Stopped, SoundState.Playing), (first.State, second.State));
        long ended = first.Time;
        Hear(0.5f);
        Assert.Equal(ended, first.Time);
    }

    [Fact]
    public void Many_sounds_at_once_neither_distort_nor_allocate()
    {
        var player = new SoundPlayer();
        // All 32 copies start on the same sample and add up, so the mix has to be held below 1 and
        // still be loud.
        for (int i = 0; i < 32; i++) player.Play(effects, "se_001");
        var heard = Hear(0.1f);
        Assert.InRange(Peak(heard), 0.8f, 1);
        // The array from the first Hear is used again, because a new one would itself count as an
        // allocation.
        long before = GC.GetAllocatedBytesForCurrentThread();
        host.World.Sound.Render(heard);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
        Hear(0.5f);
        Assert.Equal(SoundState.Ended, player.State);
    }

    [Fact]
    public void The_least_important_sound_makes_room()
    {
        SoundPlayer voice = new() { Priority = 200 }, crowd = new() { Priority = 80 };
        var line = voice.Speak("v05", "がんばれ！", Mood.Happy)!;
        // A hundred later sounds compete with the one line that began first. The line must
        // survive, and the crowd must still be heard.
        for (int i = 0; i < 100; i++) crowd.Play(effects, "se_001");
        Hear(0.05f);
        Assert.Equal((SoundState.Playing, SoundState.Playing), (line.State, crowd.State));
    }

    [Fact]
    public void Volume_pause_and_stop_act_at_once_without_a_click()
    {
        var player = new SoundPlayer { Loops = true };
        var music = player.Play(Sheet("bgm_010"), "bgm_010")!;
        Hear(3);
        // The music's own largest jump is the measure; a click would stand out from it.
        float usual = Jump(Hear(0.5f));
        // The order matters, since each change starts from the state the previous one left:
        // quieter, paused, resumed, stopped.
        foreach (Action change in new Action[] { () => player.Volume = 0.2f, () => player.Paused = true, () => player.Paused = false, player.Stop })
        {
            change();
            // These 0.04 s take in the transition. After them, silence and a standing clock must
            // go together with being paused or stopped.
            Assert.True(Jump(Hear(0.04f)) < usual * 1.5f);
            long time = music.Time;
            Assert.Equal(player.Paused || !player.IsPlaying, Peak(Hear(0.02f)) == 0);
            Assert.Equal(player.Paused || !player.IsPlaying, music.Time == time);
        }
        Assert.Equal(SoundState.Stopped, player.State);
    }

    [Fact]
    public void Without_loudspeakers_the_time_goes_on()
    {
        SoundPlayer effect = new(), voice = new();
        var sound = effect.Play(effects, "se_001")!;        // 0.48 s
        voice.Speak("v06", "おはよう。", Mood.Calm);
        // Nothing calls Render here, so the frames of the host alone have to move the sounds. The
        // tolerance of 17 ms is one frame at 60 per second.
        host.Seconds(0.25f);
        Assert.Equal(250, sound.Time, 17f);
        Assert.Equal(SoundState.Playing, effect.State);
        host.Seconds(1);
        Assert.Equal((SoundState.Ended, SoundState.Ended), (effect.State, voice.State));
    }

    [Fact]
    public void Music_plays_on_while_the_program_stands_still()
    {
        // SDL reads the driver hint when audio starts, so it has to be set before the loudspeakers
        // open.
        SDL.SDL3.SDL_SetHint(SDL.SDL3.SDL_HINT_AUDIO_DRIVER, "dummy");
        var mixer = host.World.Sound;
        mixer.OpenLoudspeakers();
        try
        {
            var playing = new SoundPlayer { Loops = true }.Play(Sheet("bgm_201"), "bgm_201")!;
            Assert.True(Reaches(500));      // enough has been decoded by then
            long before = playing.Time, during = 0;
            // The time is read inside the callback, while PlayThrough is still running.
            mixer.PlayThrough(() => during = playing.Time);
            Assert.True(during > before + 200, $"Only {during - before} ms would be heard");
            Assert.True(Reaches(during + 100), "Nobody plays it any more");

            // After 20 s this gives up and returns false, so a silent device fails the test
            // instead of hanging it.
            bool Reaches(long time) => SpinWait.SpinUntil(() => playing.Time >= time, TimeSpan.FromSeconds(20));
        }
        finally { mixer.Close(); }
    }

    [Fact]
    public void A_damaged_or_missing_sound_costs_nobody_else_anything()
    {
        byte[] whole = ContentFiles.Read("sound/se_preinstall/se_001.ogg")!, endless = [.. whole];
        // An Ogg page header keeps the end position of its page in the eight bytes at offset 6,
        // and that of the last page tells the total length.
        endless.AsSpan(whole.AsSpan().LastIndexOf("OggS"u8) + 6, 8).Clear();      // clears the length of the file
        var sheet = new CueSheet(new Dictionary<string, byte[]>
        {
            ["cues.json"] =
                """{ "cut": { "file": "cut.ogg" }, "odd": { "file": "odd.ogg" }, "endless": { "file": "endless.ogg" }, "gone": { "file": "gone.ogg" }, "good": { "file": "good.ogg" } }"""u8.ToArray(),
            ["cut.ogg"] = whole[..5000],
            ["odd.ogg"] = "no sound"u8.ToArray(),
            ["endless.ogg"] = endless,
            ["good.ogg"] = whole,
        }.GetValueOrDefault);
        var player = new SoundPlayer();
        // The good sound starts first, so the failures below happen while it plays.
        var good = player.Play(sheet, "good")!;
        Assert.Null(player.Play(sheet, "unknown"));
        Assert.Null(player.Play(sheet, "gone"));
        Assert.Null(player.Play(sheet, "odd"));
        Assert.Null(player.Play(sheet, "endless"));
        player.Play(sheet, "cut");
        Assert.True(Peak(Hear(0.2f)) > 0.1f);
        Assert.Equal(SoundState.Playing, good.State);
        Hear(1);
        // After 1.2 s the cut sound must be over too, or the player would still count as playing.
        Assert.False(player.IsPlaying);
    }

    [Theory]
    [InlineData("打つほうも、まっすぐ行くよ！", "I bat the way I pitch!")]
    [InlineData("……ん。", "Mm.")]
    [InlineData("今日の球、走ってるよ！受けてみる？", "My pitches are fast today! Want to catch one?")]
    public void A_line_sounds_as_long_as_it_is(string japanese, string english)
    {
        foreach (string line in new[] { japanese, english })
        {
            var player = new SoundPlayer();
            player.Speak("v05", line, Mood.Calm);
            // This counts tenths of a second, preparation included. The loop gives up after 100,
            // which then fails the range. For "Mm." the upper bound is 0.5 + 3 * 0.13 = 0.89 s.
            int parts = 0;
            while (player.State is SoundState.Preparing or SoundState.Playing && parts++ < 100) Hear(0.1f);
            Assert.InRange(parts * 0.1f, 0.2f, 0.5f + line.Length * 0.13f);
        }
    }

    [Fact]
    public void A_line_without_a_word_is_over_at_once()
    {
        var player = new SoundPlayer();
        player.Speak("v05", "……。", Mood.Calm);
        Assert.Equal(0, Peak(Hear(0.1f)));
        Assert.Equal(SoundState.Ended, player.State);
    }

    [Theory, InlineData("se_371", 60, 90), InlineData("se_372", 15, 50)]       // a whistle, a siren
    public void The_spectrum_shows_the_pitch(string cue, int from, int to)
    {
        var player = new SoundPlayer { Analyzer = new() };
        player.Play(Sheet("se_download"), cue);
        Hear(0.3f);
        var bands = new float[100];
        player.Analyzer.Read(bands);
        // The index of the loudest band stands for the pitch, so the whistle must land higher than
        // the siren.
        Assert.InRange(Array.IndexOf(bands, bands.Max()), from, to);
    }
}
