using Quorvin.Model.Master;
using Quorvin.Scene.CharacterTrustDetail.TrustPanelSection;
using R3;

namespace Quorvin.Model;

public class PlayerCharacterProfileController : PlayerModelController<PlayerCharacterProfiles>
{
    /// Of the team's strength. Some points come with every match.
    const double LeastGain = 0.002;

    readonly PerWorld<Subject<int>> onUpdate = new(() => new());

    public List<PlayerCharacterProfile> Profiles => Data?.characterProfiles ?? [];

    public override bool IsValid() => Data?.characterProfiles != null;

    /// The ids of girls about whom something has changed.
    public Observable<int> OnUpdateAsObservable() => onUpdate.Value;

    public void DescribeOnUpdate(int profileId) => onUpdate.Value.OnNext(profileId);

    public PlayerCharacterProfile? GetByProfileId(int id)
    {
        foreach (var profile in Profiles)
            if (profile.characterProfileId == id) return profile;
        return null;
    }

    /// A girl whom the player doesn't know yet stands at the beginning.
    public PlayerCharacterProfile GetOrCreateByProfileId(int id) => GetByProfileId(id) ?? New(id, 0);

    public TrustEffect? GetTrustEffectByProfileId(int id) => Manager.Master.TrustEffect.GetByProfile(GetByProfileId(id));

    /// The next level of her rank can be paid. A new rank doesn't count.
    public bool CanLevelUp(int id) => HighestPaidLevel(id) != null;

    /// How far her points reach within her rank. Null when they don't pay for the next level.
    public TrustGrowthCurve? HighestPaidLevel(int id) => HighestPaidStep(id, null);

    /// How far trust can be deepened now with all that the player has. What new ranks take goes to the team: first to the captain, whose skill grows
    /// with it, then in its order.
    public List<(int Girl, TrustGrowthCurve Step)> PaidSteps
    {
        get
        {
            List<(int, TrustGrowthCurve)> paid = [];
            Dictionary<int, int> spent = [];
            int? captain = Player.Team.Data?.order?.Captain?.CharacterProfileId;
            int[] team = [.. Player.Team.GetCharactersInOrder().Select(card => card.CharacterProfileId).Distinct().OrderByDescending(girl => girl == captain)];
            foreach (int girl in team.Union(Manager.Master.CharacterProfile.PlayableCharacterProfiles.Select(girl => girl.id)))
                if (HighestPaidStep(girl, team.Contains(girl) ? spent : null) is { } step) paid.Add((girl, step));
            return paid;
        }
    }

    /// As <see cref="GainByDeepening"/>, or 0 where it is too small to be a reason for anything.
    public int ToldGainByDeepening => GainByDeepening is var gain && gain > Player.Team.StrengthWith() * LeastGain ? gain : 0;

    /// How much stronger the team would be by them, and by the supporters and skills that follow.
    public int GainByDeepening => new TrustOutlook(PaidSteps.ToDictionary()).Gain;

    /// What the girls of the team think of the player, in its order.
    public IEnumerable<PlayerCharacterProfile> OfTeam =>
        Player.Team.GetCharactersInOrder().Select(card => card.CharacterProfileId).Distinct().Select(GetOrCreateByProfileId);

    /// Those of the team who can learn a skill on their boards, in its order.
    public IEnumerable<int> Learners => OfTeam.Where(girl => girl.CanLearn).Select(girl => girl.characterProfileId);

    /// <param name="spent">The materials that others have had, to which hers are added. Without it she stays within her rank.</param>
    TrustGrowthCurve? HighestPaidStep(int id, Dictionary<int, int>? spent)
    {
        var profile = GetOrCreateByProfileId(id);
        int points = profile.trustPoint;
        TrustGrowthCurve? reached = null;
        foreach (var step in Manager.Master.TrustGrowthCurve.GetBetween(id, profile.Step, (spent == null ? profile.trustRank : int.MaxValue, int.MaxValue)))
        {
            var price = PanelOpenRequirements.Of(step);
            var materials = price.MaterialRequirements ?? [];
            if ((points -= price.TrustPoint) < 0 || !materials.TrueForAll(thing =>
                GiftableTypeHelper.GetAmount(thing.GiftableType, thing.itemTrustRankMaterialId)
                    - spent!.GetValueOrDefault(thing.itemTrustRankMaterialId) >= thing.amount)) break;
            foreach (var thing in materials) spent![thing.itemTrustRankMaterialId] = spent.GetValueOrDefault(thing.itemTrustRankMaterialId) + thing.amount;
            reached = step;
        }
        return reached;
    }

    public bool HasTrustPoint(int profileId) => GetByProfileId(profileId) != null;

    public void SetTrustPoint(int id, int point)
    {
        if (GetByProfileId(id) is { } profile) profile.trustPoint = point;
    }

    public void Insert(int id, int point)
    {
        if (IsValid()) Profiles.Add(New(id, point));
    }

    /// Takes over one girl from an answer of the server. Her trust counts for all her cards.
    public void UpdateCharacterProfile(PlayerCharacterProfile profile)
    {
        int id = profile.characterProfileId;
        if (Profiles.RemoveAll(held => held.characterProfileId == id) == 0) return;
        Profiles.Add(profile);
        foreach (var card in Player.Character.GetCharactersByProfileId(id).Concat(Player.Warehouses.GetCharactersByProfileId(id)))
            card.UpdateFielderAndPitcherStatus();
    }

    public List<ulong> GetAllSupporterIds() => [.. Data?.Supporters() ?? []];

    /// Chosen by the player. Whom the game has chosen may go.
    public bool IsTrustNodeTarget(ulong userCharacterId) => Data?.IsChosenSupporter(userCharacterId) == true;

    /// A card that goes takes along what she has brought as a supporter.
    public void Vacate(ulong userCharacterId)
    {
        if (Data?.Vacate(userCharacterId) is { } profile) UpdateCharacterProfile(profile);
    }

    /// Where the game has placed her, or another card of the same character, before the player has chosen her.
    public void GiveWayTo(ulong userCharacterId)
    {
        int? character = CharacterOf(userCharacterId);
        foreach (ulong same in (Data?.Supporters(byGame: true) ?? []).Where(other => CharacterOf(other) == character).ToList()) Vacate(same);

        static int? CharacterOf(ulong id) => (Player.Character.GetCharacterById(id) ?? Player.Warehouses.GetCharacterById(id))?.characterId;
    }

    public PlayerCharacterTrustNode? GetTrustNode(TrustNode master) =>
        GetByProfileId(master.characterProfileId)?.TrustNodes.Find(node => node.trustNodeId == master.id);

    /// Supporters who are not among the cards at hand.
    public IEnumerable<ulong> GetWarehouseSupporters() => GetAllSupporterIds().Where(id => Player.Character.GetCharacterById(id) == null);

    static PlayerCharacterProfile New(int id, int point) => new() { characterProfileId = id, trustPoint = point, trustLevel = 1, trustRank = 1 };
}
