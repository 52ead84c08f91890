using Quorvin.Characters;
using CharacterProfile = Quorvin.Model.Master.CharacterProfile;

namespace Quorvin.Scene;

/// A girl, framed by how far her trust has come.
public sealed class CharacterTrustListItem : Component
{
    [Layout] readonly Portrait faceImage = null!;
    [Layout] readonly Text characterName = null!, rankText = null!, progressText = null!, trustPointText = null!;
    [Layout] readonly Button itemButton = null!;

    CharacterProfile profileMaster = null!;

    protected override void OnCreated() => itemButton.OnOneClick(() => CharacterTrustDetailScene.ChangeScene(new(profileMaster.id), SceneOption.Additive));

    public void Set(CharacterProfile profile)
    {
        profileMaster = profile;
        var trust = Player.CharacterProfiles.GetOrCreateByProfileId(profile.id);
        faceImage.Person = PersonIds.Of(profile.id);
        characterName.Value = profile.CardName;
        Get<MemberCard>()!.Rarity = (RarityEnum)(trust.trustRank - 1);
        (rankText.Value, progressText.Value) = ($"{trust.trustRank}", trust.Progress);
        trustPointText.Value = $"{trust.trustPoint:N0}";
    }
}
