/*
 * Holds the four shared players and the calls that start and stop them. Each call turns its
 * argument into a cue name, finds the sheet for it, has AddCueSheet load that sheet and only then
 * reaches Play. OnReady must have run before the volumes are set. CurrentBgmName is shared with
 * the code that handles updates, which keeps the sheet of the current music until this name
 * changes.
 */
namespace Quorvin.Manager;

/// Plays all music, effects and voices of the game.
public sealed partial class AudioManager : PersistentSingleton<AudioManager>
{
    const float BgmFadeTime = 2, SeFadeTime = 1;

    readonly SoundPlayer
        se = new() { Priority = 80, Volume = GameDefine.DefaultVolumeSe },
        seWithLoopAndFade = new() { Priority = 120, Volume = GameDefine.DefaultVolumeSe, Loops = true, OneAtATime = true },
        bgm = new() { Priority = 160, Volume = GameDefine.DefaultVolumeBgm, Loops = true, OneAtATime = true },
        voice = new() { Priority = VoicePriorityVoice };

    static AudioManager() => AssetBundleManager.OnAssetBundleUpdated += () => I.OnAssetBundleUpdatedListener();

    DuckingController duckingController = null!;
    Playback? bgmPlayback;
    /// <summary>
    /// The volume that was set for the music, kept apart from the player's own because a voice can
    /// lower that for a while.
    /// </summary>
    float bgmMasterVolume;

    /// The latest music; empty when it was stopped.
    public string CurrentBgmName { get; private set; } = "";

    public bool IsPlayingBgm => bgm.IsPlaying;

    public float BgmVolume
    {
        get => bgmMasterVolume;
        set => duckingController.SetVolume(bgm, bgmMasterVolume = value);
    }

    public float SeVolume { set => se.Volume = seWithLoopAndFade.Volume = value; }
    public float VoiceVolume { set => voice.Volume = value; }

    protected override void OnReady()
    {
        // Must come first, because the setter of BgmVolume below uses the controller.
        duckingController = Object.Add<DuckingController>();
        RegisterPreInstalled();
        SeVolume = SettingManager.SeValue;
        BgmVolume = SettingManager.BgmValue;
        VoiceVolume = SettingManager.VoiceValue;
        World.Paused += Pause;
    }

    protected override void OnDestroyed()
    {
        // Without this the event would go on calling a destroyed manager.
        World.Paused -= Pause;
        foreach (var player in new[] { se, seWithLoopAndFade, bgm, voice }) player.Stop();
    }

    void Pause(bool paused) => World.Sound.Paused = paused;

    /// <summary>
    /// Id 5 becomes the music prefix followed by "005".
    /// </summary>
    public void PlayBgm(int id, bool loop = true, bool fade = false) => PlayBgm($"{GameDefine.BgmPrefix}{id:d3}", loop, fade);

    /// The same music simply continues. If the new music can't be loaded, the old one continues.
    public void PlayBgm(string cueName, bool isLoop = true, bool fade = false)
    {
        // Music of the same name that has ended isn't playing any more, so it starts again.
        if (cueName == CurrentBgmName && IsPlayingBgm) return;
        // Loading comes before StopBgm, so a failure leaves the old music untouched.
        if (!AddCueSheet(GetBgmAcbFileByCueName(cueName), true, nameof(PlayBgm))) return;
        bgm.FadeSeconds = fade ? BgmFadeTime : 0;
        // With a fade the old music is left to the player, which has just received the fade time.
        if (!fade) StopBgm();
        bgm.Loops = isLoop;
        bgmPlayback = Play(bgm, GetBgmAcbFileByCueName(cueName), cueName);
        // Set last, because StopBgm empties the name.
        CurrentBgmName = cueName;
    }

    public void StopBgm()
    {
        // The empty name also lets an update release the sheet of this music.
        CurrentBgmName = "";
        bgm.Stop();
    }

    public void PauseBgm() => bgm.Paused = true;
    public void ResumeBgm() => bgm.Paused = false;

    /// The position of the music in milliseconds, synchronized with the output.
    public long GetBgmTime() => bgmPlayback?.Time ?? 0;

    /// For displays that analyze the music.
    public SoundPlayer GetBgmPlayer() => bgm;

    /// Uses a separate player, which the film controls.
    public SoundPlayer? PlayFilmMusic(string cueName)
    {
        // Null when the music can't be loaded. The caller must stop the player it gets, since
        // OnDestroyed only stops the four shared ones.
        if (!AddCueSheet(GetBgmAcbFileByCueName(cueName), true)) return null;
        var player = new SoundPlayer { Priority = 160, Volume = bgmMasterVolume, Loops = true };
        Play(player, GetBgmAcbFileByCueName(cueName), cueName);
        return player;
    }

    public void PlaySe(Sound sound) => PlaySe(CueOf(sound));

    public void PlaySe(string? cueName)
    {
        // Sound.None arrives here as null and stays silent.
        if (string.IsNullOrEmpty(cueName)) return;
        // A cue that isn't among the included effects is looked for in the downloaded sheet.
        string sheet = GetSeAcbFileByCueName(cueName);
        if (AddCueSheet(sheet, true, nameof(PlaySe))) Play(se, sheet, cueName);
    }

    /// Plays until <see cref="StopLoopAndFadeSe"/> or <see cref="StopSe"/>.
    public void PlaySeWithLoopAndFade(Sound sound, bool fade = false)
    {
        if (CueOf(sound) is not { } cueName) return;
        string sheet = GetSeAcbFileByCueName(cueName);
        if (!AddCueSheet(sheet, true, nameof(PlaySeWithLoopAndFade))) return;
        // Set before each start, because the shared player would otherwise keep the fade of the
        // previous sound.
        seWithLoopAndFade.FadeSeconds = fade ? SeFadeTime : 0;
        Play(seWithLoopAndFade, sheet, cueName);
    }

    public void StopSe()
    {
        se.Stop();
        StopLoopAndFadeSe();
    }

    public void StopLoopAndFadeSe() => seWithLoopAndFade.Stop();

    /// <summary>
    /// A sound with the value 7 gives "se_007".
    /// </summary>
    static string? CueOf(Sound sound) => sound == Sound.None ? null : $"se_{(int)sound:d3}";

    /// <summary>
    /// Throws for a sheet that isn't loaded, so AddCueSheet must have returned true before.
    /// </summary>
    Playback? Play(SoundPlayer player, string sheet, string cueName) => player.Play(cueSheets[sheet], cueName);
}
