/*
 * Passes the sound commands of the script on to AudioManager. Commands for music, and those that
 * stop sounds, are registered directly and also work during a skip, while AddSound wraps the
 * others so that they do nothing then. Most take their numbers and cues from separate arguments,
 * but "soundPlay" gets everything from one cue name, which PlayNamed takes apart.
 */
namespace Quorvin.Dirarorev;

/// Plays music, effects and voices. While the player skips, only music is played.
public sealed class CommandAudio : DramaCommand
{
    protected override void Register()
    {
        Add("playBgm", arguments =>
        {
            // Set anew by each "playBgm", so music without "sync" ends the synchronization that an
            // earlier command has turned on.
            Manager.IsBgmSynchronizing = arguments.Bool("sync");
            AudioManager.I.PlayBgm(arguments.Int("bgmNo"), loop: true, arguments.Bool("fade"));
        });
        Add("stopBgm", _ => AudioManager.I.StopBgm());
        Add("pauseBgm", _ => AudioManager.I.PauseBgm());
        Add("resumeBgm", _ => AudioManager.I.ResumeBgm());
        Add("stopSe", _ => AudioManager.I.StopSe());
        Add("stopVoice", _ => AudioManager.I.StopVoice());

        AddSound("playSe", arguments =>
        {
            var sound = (Sound)arguments.Int("seNo");
            if (arguments.Bool("loop")) AudioManager.I.PlaySeWithLoopAndFade(sound, fade: true);
            else AudioManager.I.PlaySe(sound);
        });
        AddSound("playVoiceSystem",
            a => AudioManager.I.PlayVoiceSystem(a.Int("characterId"), (AudioManager.SystemVoiceId)a.Int("systemVoiceId"), a.Bool("duck")));
        AddSound("playVoiceProfile", a => AudioManager.I.PlayVoiceProfile(a.Int("characterId"), a.Text("cueName"), a.Bool("duck")));
        AddSound("playVoiceCard", a => AudioManager.I.PlayVoiceCard(a.Int("soundId"), a.Text("cueName")));
        AddSound("playVoiceTutorial", a => AudioManager.I.PlayVoiceTutorial(a.Text("cueName"), withDucking: false, "tutorial_voice.acb"));
        AddSound("playVoiceDirarorev", a => AudioManager.I.PlayVoiceDirarorev(a.Int("eventId"), a.Int("storyNo"), a.Int("no")));
        AddSound("soundPlay", PlayNamed);
    }

    static void AddSound(string name, Action<Arguments> play) => Add(name, arguments =>
    {
        // Tested when the command runs, not when it is registered, so a skip that begins during
        // the drama counts too.
        if (!Manager.SkipAllStatus) play(arguments);
    });

    /// Plays the sound of a movement, or the voice of a text, by the name of its cue.
    static void PlayNamed(Arguments arguments)
    {
        // The effect wins if the script gives both an effect and a voice.
        if (arguments.Has("se"))
        {
            AudioManager.I.PlaySe(arguments.Path("se"));
            return;
        }
        string voice = arguments.Path("voice");
        // Splits into three parts at most, so that underscores within a name survive:
        // "profile_12_a_b" gives the id 12 and the name "a_b". An id that isn't a number throws.
        switch (voice.Split('_', 3))
        {
            case ["profile", var id, var name]: AudioManager.I.PlayVoiceProfile(int.Parse(id), name, withDucking: false); break;
            case ["character", var id, var name]: AudioManager.I.PlayVoiceCard(int.Parse(id), name); break;
            case ["dirarorev", var id, var rest] when rest.Split('_') is [var story, var line]:
                AudioManager.I.PlayVoiceDirarorev(int.Parse(id), int.Parse(story), int.Parse(line));
                break;
            // This call gets the whole cue, prefix included, so the parts serve only to recognize
            // it.
            case ["system", "voice", _]: AudioManager.I.PlayVoiceSystemWithoutFormat(voice, withDucking: false); break;
        }
    }
}
