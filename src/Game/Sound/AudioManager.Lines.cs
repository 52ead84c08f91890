namespace Quorvin.Manager;

public sealed partial class AudioManager
{
    /// The voice cue with which each girl thanks the player.
    public const string ThanksVoice = "voice_024";

    /// The voice cue with which she starts something new.
    public const string PracticeVoice = "voice_002";

    /// The voice cue with her current thoughts.
    public const string ChatVoice = "voice_046";

    /// The text of a card's voice cue, for a speech balloon.
    public CueText? CardLine(int soundId, string voiceName) => LineOf(GetCardVoiceAcbFile(soundId), CardVoiceCue(soundId, voiceName));

    /// The text of a profile's voice cue.
    public CueText? ProfileLine(int profileId, string voiceName) => LineOf(GetProfileVoiceAcbFile(profileId), ProfileVoiceCue(profileId, voiceName));

    CueText? LineOf(string sheet, string cueName) => AddCueSheet(sheet, true) ? cueSheets[sheet].Line(cueName) : null;
}
