namespace Quorvin.Scene;

/// What she says as she awakens. It can be read, too.
public sealed class AwakeningVoice : Component
{
    const string AwakenedVoice = "voice_003";

    [Layout] readonly Text line = null!;
    [Layout] readonly SceneObject balloon = null!;

    /// Before she has spoken nothing is to be read.
    public Character? Character
    {
        private get;
        set
        {
            field = value;
            balloon.Active = false;
        }
    }

    /// The animations call it when the moment has come. At SSR the picture speaks for itself.
    public void PlayAwakeningVoice()
    {
        if (Character?.CharacterMaster is not { } card || card.Rarity == RarityEnum.SSR) return;
        AudioManager.I.PlayVoiceCard(card.soundId, AwakenedVoice);
        line.Value = AudioManager.I.CardLine(card.soundId, AwakenedVoice)?.Text ?? "";
        balloon.Active = line.Value != "";
    }
}
