/*
 * Looks up the bonuses of a girl's trust, either for an exact step or for the highest one in the
 * table. One index has profile, rank and level as its key, the other only the profile, for the
 * searches for a maximum. A row is then turned into a status for fielders or pitchers, each with
 * only its own values.
 */
namespace Quorvin.Model.Master;

/// The bonuses that a girl's trust adds to all her cards.
[MasterTable("trust_effects")]
public class TrustEffect : MasterRecord
{
    public int characterProfileId;
    public int rank;
    public int level;
    public int meet;
    public int power;
    public int agility;
    public int defence;
    public int ballSpeed;
    public int accuracy;
    public int stamina;

    public FielderStatus ToFielderStatus() => new() { meet = meet, power = power, agility = agility, defence = defence };

    public PitcherStatus ToPitcherStatus() => new() { ballSpeed = ballSpeed, accuracy = accuracy, stamina = stamina };
}

public class MasterTrustEffectController : Table<TrustEffect>
{
    RowIndex<(int, int, int), TrustEffect> Steps => field ??= new(this, row => (row.characterProfileId, row.rank, row.level));
    RowIndex<int, TrustEffect> Profiles => field ??= new(this, row => row.characterProfileId);

    public TrustEffect? Get(int characterProfileId, int rank, int level) => Steps.First((characterProfileId, rank, level));

    /// The current bonuses.
    public TrustEffect? GetByProfile(PlayerCharacterProfile? profile) =>
        profile == null ? null : Get(profile.characterProfileId, profile.trustRank, profile.trustLevel);

    /// <summary>
    /// Tuples compare the rank first, so rank 3 at level 1 beats rank 2 at level 10.
    /// </summary>
    public TrustEffect? GetMaximumEffect(int characterProfileId) => Profiles.All(characterProfileId).MaxBy(effect => (effect.rank, effect.level));

    /// <summary>
    /// The top step within one rank, or null if the girl has no row for it.
    /// </summary>
    public TrustEffect? GetMaxLevelByRank(int profileId, int rank) =>
        Profiles.All(profileId).Where(effect => effect.rank == rank).MaxBy(effect => effect.level);
}
