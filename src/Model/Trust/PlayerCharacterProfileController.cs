using Quorvin.Model.Master;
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
    public TrustGrowthCurve? HighestPaidLevel(int id)
    {
        var profile = GetOrCreateByProfileId(id);
        int left = profile.trustPoint;
        return Manager.Master.TrustGrowthCurve.GetBetween(id, profile.Step, (profile.trustRank, int.MaxValue))
            .TakeWhile(step => (left -= step.requirePoint) >= 0).LastOrDefault();
    }

    /// How far each girl's trust can be deepened with her points alone. New ranks take materials.
    public List<(int Girl, TrustGrowthCurve Step)> PaidLevels =>
    [
        .. from girl in Manager.Master.CharacterProfile.PlayableCharacterProfiles
            let step = HighestPaidLevel(girl.id)
            where step != null
            select (girl.id, step),
    ];

    /// The points that they take from all girls together.
    public int PriceOfPaidLevels => PaidLevels.Sum(paid => Manager.Master.TrustGrowthCurve
        .GetBetween(paid.Girl, GetOrCreateByProfileId(paid.Girl).Step, (paid.Step.rank, paid.Step.level)).Sum(step => step.requirePoint));

    /// They make the team so much stronger that there is reason to tell of them.
    public bool AreLevelsWaiting => GainByPaidLevels > Player.Team.StrengthWith() * LeastGain;

    /// How much stronger the team would be by them.
    public int GainByPaidLevels => Player.Team.GainBy(
    [
        .. from girl in Player.Team.GetCharactersInOrder()
            let step = HighestPaidLevel(girl.CharacterProfileId)
            where step != null
            select girl.Trusting(step),
    ]);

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

    public List<ulong> GetAllSupporterIds() =>
        [.. Profiles.SelectMany(profile => profile.TrustNodes).Where(node => !node.IsEmpty).Select(node => node.userCharacterId)];

    public bool IsTrustNodeTarget(ulong userCharacterId) => GetAllSupporterIds().Contains(userCharacterId);

    public PlayerCharacterTrustNode? GetTrustNode(TrustNode master) =>
        GetByProfileId(master.characterProfileId)?.TrustNodes.Find(node => node.trustNodeId == master.id);

    /// Supporters who are not among the cards at hand.
    public IEnumerable<ulong> GetWarehouseSupporters() => GetAllSupporterIds().Where(id => Player.Character.GetCharacterById(id) == null);

    static PlayerCharacterProfile New(int id, int point) => new() { characterProfileId = id, trustPoint = point, trustLevel = 1, trustRank = 1 };
}
