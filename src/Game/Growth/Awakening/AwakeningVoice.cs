namespace Quorvin.Scene;

/// What she says as she awakens, as voice and text.
public sealed class AwakeningVoice : Component
{
    const string AwakenedVoice = "voice_003";

    [Layout] readonly Text line = null!;
    [Layout] readonly SceneObject balloon = null!;

    /// The text is empty until she has spoken.
    public Character? Character
    {
        private get;
        set
        {
            field = value;
            balloon.Active = false;
        }
    }

    /// Called by the animations at the right moment. At SSR there is no line.
    public void PlayAwakeningVoice()
    {
        if (Character?.CharacterMaster is not { } card || card.Rarity == RarityEnum.SSR) return;
        AudioManager.I.PlayVoiceCard(card.soundId, AwakenedVoice);
        line.Value = AudioManager.I.CardLine(card.soundId, AwakenedVoice)?.Text ?? "";
        balloon.Active = line.Value != "";
    }
}
