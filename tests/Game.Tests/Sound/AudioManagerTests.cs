/*
 * Plays music, voices and effects through the shared `AudioManager` while a `TestHost` moves the
 * time, then reads back volumes, positions and loaded cue sheets. Most sounds need time to pass
 * before a check makes sense, so the tests call `host.Seconds`, `Step` or `Until` between an order
 * and its result. A second group of checks leaves playback aside and builds cue sheets straight
 * from `VoiceSheets`, to look at moods and at cues.
 */
using Quorvin.Asset;

namespace Quorvin;

public class AudioManagerTests
{
    /// <summary>
    /// Initializers run from top to bottom, so a fresh host exists before the audio manager is
    /// taken. xUnit creates the class anew for each test.
    /// </summary>
    readonly TestHost host = new();
    readonly AudioManager audio = AudioManager.I;

    float Music => audio.GetBgmPlayer().Volume;

    [Fact]
    public void The_same_music_goes_on_and_a_missing_or_damaged_one_leaves_it_alone()
    {
        // 998 has a cue file with broken JSON, while 999 gets none here. Neither request may
        // disturb the music that plays.
        using var content = new MemoryContent { ["sound/bgm_998/cues.json"] = "{" };
        audio.PlayBgm(24);
        host.Seconds(2);
        audio.PlayBgm("bgm_024", true, false);
        audio.PlayBgm(998);
        audio.PlayBgm(999);
        Assert.Equal("bgm_024", audio.CurrentBgmName);
        // Two seconds have passed since the first call, so about 2000 ms shows that asking for the
        // same music by its name didn't start it again.
        Assert.Equal(2000, audio.GetBgmTime(), 20f);
        audio.PlayBgm(5, true, fade: true);
        host.Step();
        Assert.Equal("bgm_005", audio.CurrentBgmName);
        // One step after the change the time is small but not zero: the new music has begun at its
        // start and is running.
        Assert.InRange(audio.GetBgmTime(), 1, 40);
        audio.StopBgm();
        Assert.False(audio.IsPlayingBgm);
    }

    [Fact]
    public void Music_sinks_under_voices_to_the_volume_that_is_set_by_then()
    {
        audio.BgmVolume = 0.5f;
        audio.PlayBgm(24);
        audio.PlayVoiceProfile(1, "voice_012", withDucking: true);
        host.Seconds(0.4f);
        // Under a voice the music has a fifth of the set volume: 0.5 gives 0.1. A change during
        // the voice counts at once, so 1 gives 0.2 below.
        Assert.Equal(0.1f, Music, 0.001f);
        audio.BgmVolume = 1;
        Assert.Equal(0.2f, Music, 0.001f);

        // The next line begins while the music returns to its volume.
        host.Until(() => !audio.IsAnyVoicePlaying());
        host.Seconds(0.5f);
        // Half a second after the voice the music is between 0.2 and 1. The wide range only proves
        // that it is still on its way when the next voice begins.
        Assert.InRange(Music, 0.4f, 0.9f);
        audio.PlayVoiceProfile(2, "voice_012", withDucking: true);
        host.Seconds(0.4f);
        Assert.Equal(0.2f, Music, 0.001f);
        // Set while the music is lowered. The return has to end at this 0 and not at the volume
        // from before the voice.
        audio.BgmVolume = 0;
        host.Until(() => !audio.IsAnyVoicePlaying());
        host.Seconds(1.2f);
        Assert.Equal(0, Music);
    }

    [Fact]
    public void Twenty_cue_sheets_stay_and_the_music_that_plays_is_one_of_them()
    {
        // The music comes first and is thus the oldest sheet when 21 voices follow. Sheets 1 and 2
        // go in its stead: voices 3 to 21 are 19, and with bgm_002 they make twenty. The
        // preinstalled effects stay besides.
        audio.PlayBgm(2);
        foreach (int id in Enumerable.Range(1, 21)) audio.AddCueSheet($"voice_profile_{id:d3}", true);
        Assert.True(audio.HasCueSheet("bgm_002"));
        Assert.Equal([false, false, true], new[] { 1, 2, 3 }.Select(id => audio.HasCueSheet($"voice_profile_{id:d3}")));
        Assert.True(audio.HasCueSheet("se_preinstall"));
    }

    [Fact]
    public void New_assets_replace_a_sheet_when_nothing_plays_from_it()
    {
        audio.PlayBgm(2);
        audio.PlaySe(Sound.Bunt);
        audio.PlayVoiceCard(3, "voice_005");
        // Loaded but not played, so this sheet can go at once on the notice. The other three are
        // in use and must stay until their sounds have ended.
        audio.AddCueSheet("bgm_006", true);
        AssetBundleManager.NotifyAssetBundleUpdated();
        Assert.Equal([true, true, true, false], Loaded("bgm_002", "se_download", "voice_character_000003", "bgm_006"));
        host.Until(() => !audio.IsAnyVoicePlaying());
        // The effect has ended by now as well as the voice. The music still plays, so its sheet
        // stays until other music takes over.
        host.Step(2);
        Assert.Equal([true, false, false], Loaded("bgm_002", "se_download", "voice_character_000003"));
        audio.PlayBgm(6);
        host.Step(2);
        Assert.Equal([false, true], Loaded("bgm_002", "bgm_006"));
    }

    bool[] Loaded(params string[] sheets) => [.. sheets.Select(audio.HasCueSheet)];

    [Fact]
    public void A_downloaded_sheet_wins_and_a_damaged_one_gives_way()
    {
        string folder = Path.Combine(AssetBundleRuntimeSettings.AssetSavePath, "sound");
        Directory.CreateDirectory(folder);
        // A damaged file in the download folder. The effect must then come from the sheet that the
        // game brings along, which the cue se_001 below proves.
        File.WriteAllText(Path.Combine(folder, "se_preinstall.acb"), "damaged");
        audio.PlaySe(Sound.Confirm);
        host.Step();
        Assert.True(audio.HasCueSheet("se_preinstall"));
        Assert.Contains("se_001", audio.AcbCueList("se_preinstall.acb"));
    }

    [Fact]
    public void Every_effect_has_a_name()
    {
        audio.PlaySe(Sound.Bunt);       // loads the other sheet
        // Compares both ways: a value of `Sound` without a cue fails, and so does a cue without a
        // value. `None` is left out because it has no sound.
        Assert.Equal(
            Enum.GetValues<Sound>().Except([Sound.None]).Select(sound => $"se_{(int)sound:d3}").Order(),
            audio.AcbCueList("se_preinstall").Concat(audio.AcbCueList("se_download")).Order());
    }

    [Fact]
    public void Lines_in_a_queue_follow_each_other_until_one_is_missing()
    {
        var queue = new Queue<AudioManager.VoiceProfileQueue>([new(1, "voice_031"), new(3, "voice_032"), new(3, "voice_999"), new(1, "voice_031")]);
        var playing = host.World.Sequences.Run(audio.PlayVoiceProfileQueue(queue, 0.5f));
        host.Until(() => playing.Done, 1200);
        // The first two lines have left the queue. voice_999 ends the run, so it and the line
        // behind it remain.
        Assert.Equal(2, queue.Count);
    }

    [Theory]
    [InlineData(12, "voice_012", Mood.Happy)]
    [InlineData(9, "voice_012", Mood.Calm)]        // she hands out the same stamps in a calm voice
    [InlineData(7, "voice_012", Mood.Shy)]
    [InlineData(18, "voice_045", Mood.Happy)]      // a girl who laughs in the evening isn't calm
    [InlineData(4, "voice_045", Mood.Sad)]
    public void Her_face_follows_her_words(int girl, string line, Mood mood)
    {
        // The mood must be the same in both languages, though the sheets are built from different
        // words.
        foreach (string language in new[] { "ja", "en" })
        {
            var sheets = new VoiceSheets(path => Csv.Read(ContentFiles.Open(path)!), language);
            var sheet = new CueSheet(_ => sheets.Write($"voice_profile_{girl:d3}"));
            Assert.Equal(mood, sheet.Line($"profile_{girl:d3}_{line}")!.Mood);
        }
    }

    [Fact]
    public void From_one_screen_to_the_next_a_girl_finds_other_words()
    {
        const int Girl = 47, Other = 1;
        List<string> heard = [];
        foreach (int girl in new[] { Girl, Girl, Other, Girl })
        {
            heard.Add(audio.PickVoice(girl, AudioManager.ThanksVoice, AudioManager.GiftVoice));
            host.Seconds(1);
        }
        // Girl 47 gets the second line on her second turn. Girl 1 begins with the first line, so
        // the choice isn't shared between girls, and 47 then goes from the gift line back to the
        // thanks line.
        Assert.Equal([AudioManager.ThanksVoice, AudioManager.GiftVoice, AudioManager.ThanksVoice, AudioManager.ThanksVoice], heard);
    }

    [Fact]
    public void Everybody_has_all_her_lines()
    {
        var sheets = new VoiceSheets(path => Csv.Read(ContentFiles.Open(path)!), "en");
        foreach (string name in sheets.Names)
        {
            var sheet = new CueSheet(_ => sheets.Write(name));
            Assert.NotEmpty(sheet.Cues);
        }
        Assert.Equal(["character_000921_voice_019"], new CueSheet(_ => sheets.Write("voice_character_000921")).Cues); // a rival
    }
}
