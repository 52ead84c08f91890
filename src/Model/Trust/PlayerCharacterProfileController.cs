using Quorvin.Model.Master;
using Quorvin.Scene.CharacterTrustDetail.TrustPanelSection;
using R3;

namespace Quorvin.Model;

public class PlayerCharacterProfileController : PlayerModelController<PlayerCharacterProfiles>
{
    /// As a fraction of the team's strength. Smaller gains are ignored, because every match brings some points.
    const double LeastGain = 0.002;

    readonly PerWorld<Subject<int>> onUpdate = new(() => new());

    public List<PlayerCharacterProfile> Profiles => Data?.characterProfiles ?? [];

    public override bool IsValid() => Data?.characterProfiles != null;

    /// Emits the ids of girls whose data has changed.
    public Observable<int> OnUpdateAsObservable() => onUpdate.Value;

    public void DescribeOnUpdate(int profileId) => onUpdate.Value.OnNext(profileId);

    public PlayerCharacterProfile? GetByProfileId(int id)
    {
        foreach (var profile in Profiles)
            if (profile.characterProfileId == id) return profile;
        return null;
    }

    /// Unknown girls start with a new record.
    public PlayerCharacterProfile GetOrCreateByProfileId(int id) => GetByProfileId(id) ?? New(id, 0);

    public TrustEffect? GetTrustEffectByProfileId(int id) => Manager.Master.TrustEffect.GetByProfile(GetByProfileId(id));

    /// The player can pay for the next level of the girl's rank. A new rank doesn't count.
    public bool CanLevelUp(int id) => HighestPaidLevel(id) != null;

    /// The highest level within her rank that the player can pay for. Null when the points aren't enough for the next one.
    public TrustGrowthCurve? HighestPaidLevel(int id) => HighestPaidStep(id, null);

    /// How far each girl's trust can rise now. Materials for new ranks go to the team: first to the
    /// captain, whose skill depends on trust, then to the others in order.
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

    /// The same as <see cref="GainByDeepening"/>, or 0 when the gain is too small to be mentioned.
    public int ToldGainByDeepening => GainByDeepening is var gain && gain > Player.Team.StrengthWith() * LeastGain ? gain : 0;

    /// The team's gain from these steps, and from the supporters and skills that they bring.
    public int GainByDeepening => new TrustOutlook(PaidSteps.ToDictionary()).Gain;

    /// The trust of the girls in the team, in its order.
    public IEnumerable<PlayerCharacterProfile> OfTeam =>
        Player.Team.GetCharactersInOrder().Select(card => card.CharacterProfileId).Distinct().Select(GetOrCreateByProfileId);

    /// Girls in the team who can learn a skill on their boards, in its order.
    public IEnumerable<int> Learners => OfTeam.Where(girl => girl.CanLearn).Select(girl => girl.characterProfileId);

    /// <param name="spent">The materials for other girls, to which hers are added. Null limits her to her current rank.</param>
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

    /// Applies a girl's record from an answer of the server. Her trust affects all her cards.
    public void UpdateCharacterProfile(PlayerCharacterProfile profile)
    {
        int id = profile.characterProfileId;
        if (Profiles.RemoveAll(held => held.characterProfileId == id) == 0) return;
        Profiles.Add(profile);
        foreach (var card in Player.Character.GetCharactersByProfileId(id).Concat(Player.Warehouses.GetCharactersByProfileId(id)))
            card.UpdateFielderAndPitcherStatus();
    }

    public List<ulong> GetAllSupporterIds() => [.. Data?.Supporters() ?? []];

    /// The player has made her a supporter. Those chosen by the game don't count.
    public bool IsTrustNodeTarget(ulong userCharacterId) => Data?.IsChosenSupporter(userCharacterId) == true;

    /// When a supporter leaves, the points from her are lost.
    public void Vacate(ulong userCharacterId)
    {
        if (Data?.Vacate(userCharacterId) is { } profile) UpdateCharacterProfile(profile);
    }

    /// The places of this girl's cards that the game has chosen. The player's own choice replaces them.
    public void GiveWayTo(ulong userCharacterId)
    {
        int? character = CharacterOf(userCharacterId);
        foreach (ulong same in (Data?.Supporters(byGame: true) ?? []).Where(other => CharacterOf(other) == character).ToList()) Vacate(same);

        static int? CharacterOf(ulong id) => (Player.Character.GetCharacterById(id) ?? Player.Warehouses.GetCharacterById(id))?.characterId;
    }

    public PlayerCharacterTrustNode? GetTrustNode(TrustNode master) =>
        GetByProfileId(master.characterProfileId)?.TrustNodes.Find(node => node.trustNodeId == master.id);

    /// Supporters who are in the reserve.
    public IEnumerable<ulong> GetWarehouseSupporters() => GetAllSupporterIds().Where(id => Player.Character.GetCharacterById(id) == null);

    static PlayerCharacterProfile New(int id, int point) => new() { characterProfileId = id, trustPoint = point, trustLevel = 1, trustRank = 1 };
}
