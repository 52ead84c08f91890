namespace Quorvin.Manager;

public sealed partial class AudioManager
{
    /// The voice in which each girl thanks the player.
    public const string ThanksVoice = "voice_024";

    /// How she goes about something new.
    public const string PracticeVoice = "voice_002";

    /// What is on her mind.
    public const string ChatVoice = "voice_046";

    /// What a girl says with a cue of her card, for a balloon.
    public CueText? CardLine(int soundId, string voiceName) => LineOf(GetCardVoiceAcbFile(soundId), CardVoiceCue(soundId, voiceName));

    /// The same for a cue of her profile.
    public CueText? ProfileLine(int profileId, string voiceName) => LineOf(GetProfileVoiceAcbFile(profileId), ProfileVoiceCue(profileId, voiceName));

    CueText? LineOf(string sheet, string cueName) => AddCueSheet(sheet, true) ? cueSheets[sheet].Line(cueName) : null;
}
