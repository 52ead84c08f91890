/*
 * Plays an awakening in the tutorial by changing only the local player data. TutorialAwake points
 * a finger at the button, and the response runs Simulate, which builds the result, opens its free
 * links, pays the budget and then joins the normal path at GiveMaterials. TakeSimulated puts the
 * awakened girl in the place of the old one.
 */
using Quorvin.Tutorial;
using R3;

namespace Quorvin.Scene;

// In the tutorial nothing is asked of the server, and everything is there.
public sealed partial class AwakeningView
{
    void TutorialAwake()
    {
        if (awakening == null) return;
        TutorialGuideFingerDialog.OpenAsObservable(new() { target = start, words = "awakening1", inSight = [contents], direction = GuideFingerData.Direction.Down })
            .Subscribe(_ => Simulate());
    }

    void Simulate()
    {
        AudioManager.I.PauseBgm();
        // This stands in for the server's reply; the animations and the result read
        // resultCharacter later.
        resultCharacter = character!.Awakened(ResultCard!);
        Player.MemorialLink.Set(new() { memorialLinks = [.. OpenLinks(resultCharacter.characterId)] }, forceNotify: false);
        PlayVoice(character);
        Object.Active = false;
        // Works on a copy and hands it to Set, rather than altering the stored user directly.
        if (Player.User.User?.Copy() is { } user)
        {
            // Math.Min keeps the unsigned budget from wrapping round: with 300 in hand and a price
            // of 500, it takes 300 and leaves 0.
            user.clubBudget -= Math.Min(user.clubBudget, (ulong)awakening!.clubBudgetRequirement);
            Player.User.Set(new() { user = user }, forceNotify: false);
        }
        DownloadAssetBundle(resultCharacter, GiveMaterials);
    }

    /// Those that cost nothing are open from the start.
    static IEnumerable<MemorialLink> OpenLinks(int characterId) => Manager.Master.CharacterMemorialLink.GetByCharacterId(characterId)
        .Where(link => link.MemorialLinkMaster is { } bond
            && Manager.Master.MemorialLinkRequireMaterial.GetItemByGroupId(bond.memorialLinkRequireMaterialGroupId, 1).Count == 0)
        .Select(link => new MemorialLink
        {
            userCharacterId = CharacterTrainingScene.TutorialCharacterId,
            level = 1,
            levelAffectedLinkCharaExcessCount = 1,
            characterMemorialLinkId = link.id,
        });

    void TakeSimulated()
    {
        Player.Character.Remove(character!.id);
        Player.Character.Characters.Add(resultCharacter!);
    }
}
