/*
 * Turns ids into the names of a cue sheet and a cue, and plays them. Nearly everything ends in
 * PlayVoice, which loads the sheet, starts the cue on the shared voice player and lowers the music
 * if asked. StopVoice and IsAnyVoicePlaying concern that shared player alone. A line that must
 * outlast a change of screen gets a player of its own instead.
 */
using System.Collections;
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using Quorvin.Characters;

namespace Quorvin.Manager;

/// Plays voices by the names of their cue sheets and cues.
public sealed partial class AudioManager
{
    const int VoicePriorityVoice = 200;
    const string TutorialMovieVoiceFile = "tutorial_movie_voice";

    /// <summary>
    /// Ids are padded with zeros to a fixed width: character 15 gives "015" here, while a card's
    /// sound id 123 gives "000123".
    /// </summary>
    public static string GetSystemVoiceAcbFile(int characterId) => $"{GameDefine.SystemVoiceFilePrefix}{characterId:d3}";
    public static string GetProfileVoiceAcbFile(int characterId) => $"{GameDefine.ProfileVoicePrefix}{characterId:d3}";
    public static string GetCardVoiceAcbFile(int soundId) => $"{GameDefine.CardVoicePrefix}{soundId:d6}";
    public static string GetDirarorevVoiceAcbFile(int eventId, int storyNo) => $"{GameDefine.DirarorevVoicePrefix}{eventId:d5}_{storyNo:d3}";

    /// <summary>
    /// Character 15 with voice id 2 plays the cue "system_voice_015_002".
    /// </summary>
    public void PlayVoiceSystem(int characterId, SystemVoiceId systemVoiceId, bool withDucking) =>
        PlayVoice(GetSystemVoiceAcbFile(characterId), $"system_voice_{characterId:000}_{(int)systemVoiceId:000}", withDucking);

    /// Takes the full name of a system cue, such as "system_voice_015_002".
    public void PlayVoiceSystemWithoutFormat(string voiceName, bool withDucking) =>
        PlayVoice(GameDefine.SystemVoiceFilePrefix + SystemVoice().Match(voiceName).Groups[1].Value, voiceName, withDucking);

    public void PlayVoiceProfile(int profileId, string voiceName, bool withDucking)
    {
        // From FirstSilent upwards nothing is loaded or played.
        if (profileId < PersonIds.FirstSilent) PlayVoice(GetProfileVoiceAcbFile(profileId), ProfileVoiceCue(profileId, voiceName), withDucking);
    }

    /// Rivals only have the lines that are written for their cards, and are otherwise silent.
    /// <param name="soundId">0 for people without a voice.</param>
    public void PlayVoiceCard(int soundId, string voiceName)
    {
        // The order of the tests matters: 0 must not load a sheet, and cueSheets can only be
        // indexed once AddCueSheet has succeeded. The last test skips lines that the sheet doesn't
        // have.
        string sheet = GetCardVoiceAcbFile(soundId), cue = CardVoiceCue(soundId, voiceName);
        if (soundId != 0 && AddCueSheet(sheet, true) && cueSheets[sheet].Cues.Contains(cue)) PlayVoice(sheet, cue, withDucking: false);
    }

    public void PlayVoiceDirarorev(int eventId, int storyNo, int no) =>
        PlayVoice(GetDirarorevVoiceAcbFile(eventId, storyNo), $"dirarorev_{eventId:d5}_{storyNo:d3}_{no:d3}", withDucking: false);

    /// <summary>
    /// The sheet is named without its extension, as the keys of cueSheets are.
    /// </summary>
    public void PlayVoiceTutorial(string cueName, bool withDucking, string acbFile) => PlayVoice(acbFile.Replace(".acb", ""), cueName, withDucking);

    public void PlayVoiceTutorialMovie(int voiceId, bool withDucking) => PlayVoiceTutorialMovie($"{TutorialMovieVoiceFile}_{voiceId:d3}", withDucking);

    public void PlayVoiceTutorialMovie(string cueName, bool withDucking) => PlayVoiceTutorial(cueName, withDucking, TutorialMovieVoiceFile);

    static string CardVoiceCue(int soundId, string voiceName) => $"character_{soundId:d6}_{voiceName}";
    static string ProfileVoiceCue(int profileId, string voiceName) => $"profile_{profileId:d3}_{voiceName}";

    /// <summary>
    /// Returns null when the sheet can't be loaded or the cue doesn't start. The caller's name is
    /// passed on so that the log names the public method and not this one.
    /// </summary>
    Playback? PlayVoice(string sheet, string cueName, bool withDucking, [CallerMemberName] string callerMemberName = "")
    {
        if (!AddCueSheet(sheet, true, callerMemberName)) return null;
        var playing = Play(voice, sheet, cueName);
        // Only a voice that really started may lower the music.
        if (playing != null && withDucking) duckingController.Execute(voice, bgm, bgmMasterVolume);
        return playing;
    }

    public void StopVoice() => voice.Stop();

    public bool IsAnyVoicePlaying() => voice.IsPlaying;

    /// <summary>
    /// Answers without loading anything. An included sheet counts without a look at the disk.
    /// </summary>
    public bool CanPlayVoiceSystem(int characterId) =>
        IsPreinstallAcb(GetSystemVoiceAcbFile(characterId)) || File.Exists(AssetBundlePath(GetSystemVoiceAcbFile(characterId)));

    /// Plays lines one after another. Stops at a line that can't be played, which stays in the queue.
    public IEnumerator PlayVoiceProfileQueue(Queue<VoiceProfileQueue>? queue, float intervalSecond)
    {
        while (queue is { Count: > 0 })
        {
            // The line is only looked at here and removed once it has ended, so an interrupted
            // line is the first to play next time.
            var (profileId, voiceId) = queue.Peek();
            var line = PlayVoice(GetProfileVoiceAcbFile(profileId), ProfileVoiceCue(profileId, voiceId), withDucking: false);
            while (line?.State is SoundState.Preparing or SoundState.Playing) yield return null;
            // Also leaves when line is null, because the sheet or cue wasn't found.
            if (line?.State != SoundState.Ended) yield break;
            queue.Dequeue();
            // The pause falls between two lines, not after the last.
            if (intervalSecond > 0 && queue.Count > 0) yield return Wait.Seconds(intervalSecond);
        }
    }

    /// For a line that continues during a change of screen. It can't be stopped.
    public void PlayVoiceProfileOnInstancePlayer(int profileId, string voiceName)
    {
        string sheet = GetProfileVoiceAcbFile(profileId);
        if (!AddCueSheet(sheet, true)) return;
        // The volume is read once, so a later change of VoiceVolume doesn't reach this line.
        var player = new SoundPlayer { Priority = VoicePriorityVoice, Volume = SettingManager.VoiceValue };
        Play(player, sheet, ProfileVoiceCue(profileId, voiceName));
    }

    /// <summary>
    /// Group 1 is the character: "system_voice_015_002" gives "015".
    /// </summary>
    [GeneratedRegex(@"system_voice_(\d{3})_\d{3}")]
    private static partial Regex SystemVoice();
}
