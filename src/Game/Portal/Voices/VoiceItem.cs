/*
 * Shows one voice line as a row, plays it on tap and marks the row while it sounds. Play records
 * the row's argument as the playing one, shared by all rows of a world, and each row's watch
 * compares its own argument with it. Rows can therefore be reused for other lines without losing
 * the mark.
 */
using static Quorvin.Manager.AudioManager;

namespace Quorvin.Scene.CharacterPortalDetail;

/// A voice line. Only one plays at a time, and its row is marked.
public sealed class VoiceItem : Component
{
    /// <param name="SoundId">The girl's profile id, or the sound set of her card.</param>
    public sealed record Argument(VoiceCategory Category, string Title, int SoundId, int VoiceId)
    {
        /// <summary>
        /// Voice 7 gives "voice_007".
        /// </summary>
        public string VoiceName => $"voice_{VoiceId:D3}";
    }

    static readonly PerWorld<Argument?> playingVoiceItem = new(() => null);

    [Layout] readonly Text title = null!;
    [Layout] readonly Button playButton = null!;
    [Layout] readonly SceneObject playIcon = null!;

    Argument? argument;

    /// Also shows the text here.
    public CharacterVoiceText? Balloon { get; set; }

    protected override void OnCreated()
    {
        playButton.OnClick(Play);
        // Arguments are records and compare by value, so a row given an equal argument later is
        // marked as well.
        Watch(() => AudioManager.I.IsAnyVoicePlaying() && argument != null && argument == playingVoiceItem.Value, playing => playIcon.Active = playing);
    }

    public void Set(Argument argument)
    {
        this.argument = argument;
        title.Value = argument.Title;
    }

    public void Play()
    {
        playingVoiceItem.Value = argument;
        var (category, id, name) = (argument!.Category, argument.SoundId, argument.VoiceName);
        // Stops the previous line first, so that two don't overlap.
        AudioManager.I.StopVoice();
        // The category decides how SoundId is read and whether text appears: system lines have
        // none. A new category needs a case here, or Play throws.
        switch (category)
        {
            case VoiceCategory.System:
                AudioManager.I.PlayVoiceSystem(id, (SystemVoiceId)argument.VoiceId, withDucking: false);
                break;
            case VoiceCategory.Profile:
                Balloon?.ContainsAndShowProfileVoiceText(id, name);
                AudioManager.I.PlayVoiceProfile(id, name, withDucking: false);
                break;
            case VoiceCategory.Scene:
                Balloon?.ContainsAndShowCardVoiceText(id, name);
                AudioManager.I.PlayVoiceCard(id, name);
                break;
            default: throw new ArgumentOutOfRangeException(nameof(argument), category, null);
        }
    }

    protected override void OnDestroyed() => playingVoiceItem.Value = null;
}
