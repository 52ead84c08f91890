using System.Text.Json.Serialization;
using Quorvin.Model.Master;
using Quorvin.Scene.Order;

namespace Quorvin.Model;

/// A card as stored on the server for its owner. Derived values are calculated on first use and cached: after a
/// change to the card, or to anything that affects it, call <see cref="RefreshStatus"/>.
public partial class Character : ICharacter
{
    public const int MostBreakingBalls = 4;
    public const int DefaultCharacterProfileId = 1;
    public const int DefaultCharacterId = 1;

    /// A group that always starts at the lowest rarity, whatever its cards say.
    const int GroupFromTheStart = 138000;

    public ulong id; // 0 for a card without an owner
    public int level;
    public int characterId;
    public bool favorite;
    public int condition;
    public int exp;
    public bool isNew;
    public int skinCharacterId; // the card whose picture she shows; 0 for her own
    public Potential? potential;
    public int awakedCount;
    public List<Skill>? skills;
    public List<BreakingBall>? breakingBalls;
    public Excesses? excesses;
    public StatusEffort? statusEffort;
    public bool isHallOfFame;

    /// Set for girls who play for another school.
    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)] public Uniform? uniform;

    /// Cards of other players include their links.
    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)] public List<DummyMemorialLink>? memorialLinks;

    EvaluationRankCalculator? evaluationCache;

    public ulong Id => id;
    public int Level => level;
    public int Exp => exp;
    public int Condition => condition;

    /// The effect of her form on her abilities in a match.
    public float FormInMatch => condition is 0 ? 1 : 1 + 0.04f * (condition - (int)Enum.Condition.Normal);
    public bool Favorite => favorite;
    public int CharacterId => characterId;
    public int SkinCharacterId => skinCharacterId;
    public bool IsHallOfFame => isHallOfFame;
    public Uniform? Uniform => uniform;
    public StatusEffort? StatusEffort => statusEffort;
    public Excesses Excesses => excesses ??= new();
    public List<BreakingBall> BreakingBalls => breakingBalls ??= [];
    public Potential Potential => potential ??= CharacterMaster?.CharacterPotentialMaster?.ToModel() ?? new();

    /// She belongs to another player, so the links of this player don't apply.
    [JsonIgnore] public bool NotOwnCharacter { get; set; }

    public Master.Character? CharacterMaster => Manager.Master.Character.Get(characterId);

    /// A girl of another school has the values of one of the club's cards, but her own identity.
    public int CharacterProfileId => SkinCharacter?.characterProfileId ?? 0;
    public CharacterProfile? ProfileMaster => Manager.Master.CharacterProfile.Get(CharacterProfileId);
    public Master.Character? SkinCharacter => skinCharacterId >= 1 ? Manager.Master.Character.Get(skinCharacterId) : CharacterMaster;
    public RarityEnum Rarity => CharacterMaster?.Rarity ?? RarityEnum.N;
    public GrowthTypeEnum GrowthType => (GrowthTypeEnum?)CharacterMaster?.growthType ?? GrowthTypeEnum.Normal;

    public int AwakedCount => CharacterMaster is { groupId: GroupFromTheStart } card
        ? card.Rarity switch
        {
            RarityEnum.UR => 1,
            RarityEnum.SSR when card.CanBeUR => 0,
            _ => awakedCount,
        }
        : awakedCount;

    /// Her rarity before any awakening.
    public RarityEnum BaseRarity =>
        CharacterMaster is null or { groupId: GroupFromTheStart } ? RarityEnum.N : (RarityEnum)Math.Max(0, (int)Rarity - awakedCount);

    public CharacterTacticArt? CharacterTacticArt => Manager.Master.CharacterTacticArt.GetByCharacterId(characterId);
    public CharacterTideBreak? CharacterTideBreak => Manager.Master.CharacterTideBreak.GetByCharacterId(characterId);
    public CharacterPitcherMastery? CharacterPitcherMastery => Manager.Master.CharacterPitcherMastery.GetByCharacterId(characterId);

    public EvaluationRankCalculator Evaluation => evaluationCache ??= new(this);

    /// This player's trust only affects her own cards.
    public TrustEffect? ActiveTrustEffect =>
        id != 0 && !NotOwnCharacter && (Player.Character.GetCharacterById(id) ?? Player.Warehouses.GetCharacterById(id)) != null
            ? Player.CharacterProfiles.GetTrustEffectByProfileId(CharacterProfileId)
            : null;

    public IEnumerable<MemorialLink> MemorialLinks => DummyMemorialLinks ?? Player.MemorialLink.GetMemorialLinkByCharacterId(id);

    public List<DummyMemorialLink>? DummyMemorialLinks
    {
        get
        {
            foreach (var link in memorialLinks ?? [])
                if (link.BaseCharacter == null) link.SetBaseCharacter(this);
            return memorialLinks;
        }
    }

    /// The link through which she supports another card.
    public MemorialLink? LinkedMemorialLink => Player.MemorialLink.GetByLinkCharacterId(id);
    public bool IsMemorialLinked => LinkedMemorialLink != null;

    public bool InDrill => Player.Drill.IsInDrillCharacters(id);

    /// How tired a pitcher is from a tournament.
    public int TirednessStage => IsPitcher()
        ? Player.CompetitionPitcherStatus.Data?.PitcherStatuses.Find(status => status.UserCharacterId == id)?.TirednessStage ?? 0
        : 0;

    public bool IsAwaked() => AwakedCount > 0;

    public PlayerCharacterProfile? GetPlayerCharacterProfile() => Player.CharacterProfiles.GetByProfileId(CharacterProfileId);

    public BreakingBall? GetBestPitch() => breakingBalls?.Find(ball => ball.skilled);

    public bool IsInTeamOrder() => Player.Team.GetTeamCharacters().Exists(cell => cell.id == id);

    public bool IsInSuccessOrder() => Player.SuccessOrder.Data?.Orders.Exists(order => order.Characters.Exists(cell => cell.id == id)) == true;

    public bool IsInTrustNode() => Player.CharacterProfiles.IsTrustNodeTarget(id);

    public bool IsInPractice() => Player.Participation.IsInPracticeCharacter(id);

    public bool IsTrustCharacter() => Player.Mypage.Data?.mypage?.playerTrustedCharacterId == id;

    public Character OfAnotherPlayer()
    {
        NotOwnCharacter = true;
        return this;
    }

    /// A shallow copy.
    public Character Copy() => (Character)MemberwiseClone();

    /// A copy without the effects of links.
    public Character WithoutBonds()
    {
        var alone = Copy();
        alone.memorialLinks = [];
        alone.Renew();
        return alone;
    }

    /// A copy with its own values; the skills and pitches in the lists are shared.
    public Character DeepCopy() => new()
    {
        id = id,
        level = level,
        characterId = characterId,
        favorite = favorite,
        condition = condition,
        exp = exp,
        isNew = isNew,
        skinCharacterId = skinCharacterId,
        awakedCount = awakedCount,
        isHallOfFame = isHallOfFame,
        potential = potential?.Clone() ?? new(),
        skills = [.. skills ?? []],
        breakingBalls = [.. breakingBalls ?? []],
        excesses = new(excesses),
        statusEffort = statusEffort?.Clone() ?? new(),
        fielderStatus = fielderStatus?.Clone(),
        fielderStatusWithoutTrust = fielderStatusWithoutTrust?.Clone(),
        pitcherStatus = pitcherStatus?.Clone(),
        pitcherStatusWithoutTrust = pitcherStatusWithoutTrust?.Clone(),
    };
}
