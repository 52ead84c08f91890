namespace Quorvin.Scene;

/// How much a girl trusts the player.
public sealed class TrustMark : Component
{
    [Layout] readonly Text trustRankText = null!, trustLevelText = null!;

    public void Set(ICharacter character)
    {
        Object.Active = character.CharacterMaster?.IsMaterial() == false;
        // Of another school's girl nobody here knows whom she trusts.
        var profile = character.GetPlayerCharacterProfile();
        (trustRankText.Value, trustLevelText.Value) = character.NotOwnCharacter
            ? ("–", "")
            : ($"{profile?.trustRank ?? 1}", $"Lv.{profile?.trustLevel ?? 1}");
    }
}
