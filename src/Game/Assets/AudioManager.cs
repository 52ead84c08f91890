/*
 * Remembers the name of the background music that was requested last, without playing it; an empty
 * name means none.
 */
namespace Quorvin.Manager;

public sealed class AudioManager : PersistentSingleton<AudioManager>
{
    public bool IsPlayingBgm => CurrentBgmName != "";
    public string CurrentBgmName { get; private set; } = "";

    public void PlayBgm(string cueName, bool isLoop = true, bool fade = true) => CurrentBgmName = cueName;
    public void StopBgm() => CurrentBgmName = "";
    public void PlaySe(string cueName) { }
}
