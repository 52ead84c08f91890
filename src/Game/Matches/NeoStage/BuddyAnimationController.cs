namespace Quorvin.Match.Animation.NeoStage;

using Quorvin.Model;
using Quorvin.Model.Master;

/// Two who know each other well: one calls when the scene begins, the other answers when it is over.
public sealed class BuddyAnimationController : CharacterAnimationController
{
    public BuddyCheerVoice? BuddyCheerVoice { get; set; }

    /// <param name="characters">Who has the ball or the bat, and her friend.</param>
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
