namespace Quorvin.Match.Animation.NeoStage;

using Quorvin.Model;
using Quorvin.Model.Master;

/// Two friends: one calls out at the beginning of the scene, the other answers at its end.
public sealed class BuddyAnimationController : CharacterAnimationController
{
    public BuddyCheerVoice? BuddyCheerVoice { get; set; }

    /// <param name="characters">The pitcher or batter, and her friend.</param>
    public void SetBuddyCharacters(List<ICharacter> characters, bool atBat)
    {
        SetPlayerCharacters(characters);
        BuddyCheerVoice = Master.BuddyCheerVoice.GetById(characters[^1].CharacterProfileId, characters[0].CharacterProfileId, atBat);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (BuddyCheerVoice is { } cheer) AudioManager.I.PlayVoiceProfile(cheer.primaryProfileId, cheer.primaryCallVoiceId, withDucking: true);
    }

    protected override void OnSceneOver()
    {
        if (BuddyCheerVoice is { } cheer) AudioManager.I.PlayVoiceProfile(cheer.secondaryProfileId, cheer.secondaryResponseVoiceId, withDucking: true);
    }
}
