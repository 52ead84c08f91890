namespace Quorvin.Manager;

public sealed partial class AudioManager
{
    /// The voice cue with which each girl thanks the player.
    public const string ThanksVoice = "voice_024";

    /// The voice cue with which she starts something new.
    public const string PracticeVoice = "voice_002";

    /// The voice cue with which she gains a level.
    public const string LeapVoice = "voice_020";

    /// The voice cue with which she breaks a limit.
    public const string BeyondVoice = "voice_025";

    /// The voice cue with which she hands over a present.
    public const string GiftVoice = "voice_014";

    /// The voice cue with her current thoughts.
    public const string ChatVoice = "voice_046";

    readonly Dictionary<(int Profile, string Voice), double> heardAt = [];

    /// Picks the voice cue that the player hasn't heard from this girl for the longest time, so that no two screens repeat her words.
    /// <param name="voices">The most suitable one first.</param>
    public string PickVoice(int profileId, params string[] voices)
    {
        string picked = voices.MinBy(voice => heardAt.GetValueOrDefault((profileId, voice), double.NegativeInfinity))!;
        heardAt[(profileId, picked)] = World.RealTime;
        return picked;
    }

    /// The text of a card's voice cue, for a speech balloon.
    public CueText? CardLine(int soundId, string voiceName) => LineOf(GetCardVoiceAcbFile(soundId), CardVoiceCue(soundId, voiceName));

    /// The text of a profile's voice cue.
    public CueText? ProfileLine(int profileId, string voiceName) => LineOf(GetProfileVoiceAcbFile(profileId), ProfileVoiceCue(profileId, voiceName));

    CueText? LineOf(string sheet, string cueName) => AddCueSheet(sheet, true) ? cueSheets[sheet].Line(cueName) : null;
}
