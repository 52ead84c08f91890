namespace Quorvin.Scene;

/// How much a girl trusts the player.
public sealed class TrustMark : Component
{
    [Layout] readonly Text trustRankText = null!, trustLevelText = null!;

    public void Set(ICharacter character)
    {
        Object.Active = character.CharacterMaster?.IsMaterial() == false;
        var profile = character.GetPlayerCharacterProfile();
        (trustRankText.Value, trustLevelText.Value) = ($"{profile?.trustRank ?? 1}", $"Lv.{profile?.trustLevel ?? 1}");
    }
}
