namespace Quorvin.Scene;

/// How much a girl trusts the player.
public sealed class TrustMark : Component
{
    [Layout] readonly Text trustRankText = null!;
    [Layout] readonly Marks steps = null!;

    public void Set(ICharacter character)
    {
        Object.Active = character.CharacterMaster?.IsMaterial() == false;
        // The trust of girls from other schools is unknown.
        var profile = character.NotOwnCharacter ? null : Player.CharacterProfiles.GetOrCreateByProfileId(character.CharacterProfileId);
        trustRankText.Value = profile == null ? "–" : $"{profile.trustRank}";
        steps.Object.Active = profile != null;
        if (profile != null) steps.ShowTrust(profile.characterProfileId, profile.Step);
    }
}
