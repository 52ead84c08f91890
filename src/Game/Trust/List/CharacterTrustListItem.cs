/*
 * Shows one girl in the trust list and opens her board on a tap. Set stores her profile, fills the
 * face, name, rank and marks, and leaves the price to ShowNeed. The same item can be given another
 * girl by calling Set again.
 */
using Quorvin.Characters;
using Quorvin.Scene.CharacterTrustDetail.TrustPanelSection;
using CharacterProfile = Quorvin.Model.Master.CharacterProfile;

namespace Quorvin.Scene;

/// A girl with her trust level as a frame, and the cost of the next step.
public sealed class CharacterTrustListItem : Component
{
    [Layout] readonly Portrait faceImage = null!;
    [Layout] readonly Text characterName = null!, rankText = null!, needText = null!;
    [Layout] readonly Marks steps = null!;
    [Layout] readonly SceneObject heart = null!;
    [Layout] readonly GiftableObjectIcon material = null!;
    [Layout] readonly Button itemButton = null!;

    CharacterProfile profileMaster = null!;

    /// <summary>
    /// Wired once, but the profile is read at the tap, so the board belongs to the girl set last.
    /// </summary>
    protected override void OnCreated() => itemButton.OnOneClick(() => CharacterTrustDetailScene.ChangeScene(new(profileMaster.id), SceneOption.Additive));

    public void Set(CharacterProfile profile)
    {
        // Must come first, as ShowNeed reads this field.
        profileMaster = profile;
        var trust = Player.CharacterProfiles.GetOrCreateByProfileId(profile.id);
        faceImage.Person = PersonIds.Of(profile.id);
        characterName.Value = profile.CardName;
        // Ranks start at 1 and the enum value at 0, so rank 3 becomes the value 2.
        Get<MemberCard>()!.Rarity = (RarityEnum)(trust.trustRank - 1);
        rankText.Value = $"{trust.trustRank}";
        steps.ShowTrust(profile.id, trust.Step);
        ShowNeed(trust);
    }

    /// A new level costs materials, all other steps cost trust points. If several materials are needed, a missing one is shown.
    void ShowNeed(PlayerCharacterProfile trust)
    {
        // The upper bound lies beyond any step, so the first result is the next step, or null when
        // none is left.
        var next = Master.TrustGrowthCurve.GetBetween(profileMaster.id, trust.Step, (int.MaxValue, int.MaxValue)).FirstOrDefault();
        var price = next == null ? null : PanelOpenRequirements.Of(next);
        // Picks the material with the smallest share held: 3 of 10 (0.3) comes before 4 of 5
        // (0.8). The cast keeps the division from rounding down to 0. An empty list gives null,
        // which leads to the heart.
        var thing = price?.MaterialRequirements?.MinBy(thing => (float)HeldOf(thing) / thing.amount);
        (heart.Active, material.Object.Active) = (price != null && thing == null, thing != null);
        if (thing != null) material.SetGiftItem(thing.GiftableType, thing.itemTrustRankMaterialId, 0);
        var (held, needed) = thing != null ? (HeldOf(thing), thing.amount) : (trust.trustPoint, price?.TrustPoint ?? 0);
        // What is held is capped at the need, so 12 of 10 reads 10/10.
        needText.Value = price == null ? "" : $"{Math.Min(held, needed)}/{needed}";
    }

    static int HeldOf(Model.Master.TrustRankMaterialRequirement thing) => GiftableTypeHelper.GetAmount(thing.GiftableType, thing.itemTrustRankMaterialId);
}
