namespace Quorvin.Video;

/// The music of a film. The music of the game is paused in the meantime.
public sealed class FilmSound : Component
{
    [Layout] readonly string cue = "";

    SoundPlayer? player;
    FilmPlayer? film;

    protected override void OnEnabled()
    {
        AudioManager.I.PauseBgm();
        player = AudioManager.I.PlayFilmMusic(cue);
        film = Object.InParents<FilmPlayer>();
    }

    protected override void OnFrame()
    {
        if (player == null) return;
        player.Volume = SettingManager.BgmValue;
        player.Paused = film is { IsPlaying: false };
    }

    protected override void OnDisabled()
    {
        player?.Stop();
        AudioManager.I.ResumeBgm();
    }
}
