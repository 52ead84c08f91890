/*
 * Keeps a count for one material card and looks up its other data in the master tables by
 * characterId on each access, so no derived value is cached or needs a refresh. A card missing
 * from the tables gives fallbacks such as rarity N and profile 0. What doesn't apply to a stack is
 * implemented explicitly with fixed answers, reachable only through ICharacter.
 * CharacterMaterialParam lowers the amount when materials are used up, and CharacterSellPrices
 * multiplies prices by it.
 */
using System.Text.Json.Serialization;
using Quorvin.Model.Master;
using Quorvin.Scene.Order;

namespace Quorvin.Model;

/// A stack of material cards. It has the interface of a card that can't be raised.
public class CharacterMaterial : ICharacter, ICloneable
{
    // The sort order of materials.
    const int NonCrystalBearSortOrder = -3, SceneCrystalBearSortOrder = -2, UniqueCrystalBearSortOrder = -1;

    public ulong id; // 0 for a stack that the client has created
    /// <summary>
    /// Increment adds to it without a limit, while CharacterMaterialParam.Take stops at 0.
    /// </summary>
    public int amount;
    public int characterId;

    /// <summary>
    /// Not serialized, so it is empty after loading until set. ICharacter.AllSkills returns this
    /// same list, but AvailableSkills and InbornSkills stay empty whatever it holds.
    /// </summary>
    [JsonIgnore] public List<Skill> Skills { get; set; } = [];
    [JsonIgnore] public bool NotOwnCharacter { get; set; }

    public ulong Id => id;
    public int CharacterId => characterId;
    public Master.Character? CharacterMaster => Manager.Master.Character.Get(characterId);
    public int CharacterProfileId => CharacterMaster?.characterProfileId ?? 0;
    public CharacterProfile? ProfileMaster => CharacterMaster?.GetCharacterProfile();
    public Master.Character? SkinCharacter => CharacterMaster;
    public Uniform? Uniform => null;
    public RarityEnum Rarity => CharacterMaster?.Rarity ?? RarityEnum.N;
    public RarityEnum BaseRarity => Rarity;
    public int GrowthType => CharacterMaster?.growthType ?? (int)GrowthTypeEnum.Normal;
    public int Condition => (int)Enum.Condition.Normal;
    public int Level => 1;
    public int SkillSlots => SharedConstants.I.character.skillSlotBase + (int)Rarity;
    /// <summary>
    /// Built anew on each access from level 1 without trust, links or excesses, so keep the result
    /// when reading several values.
    /// </summary>
    public FielderStatus? FielderStatus => FielderStatus.Build(CharacterMaster, Level, isHallOfFame: false, null, null, null, null);
    public FielderStatus? FielderStatusWithoutTrust => FielderStatus;
    /// <summary>
    /// Depends on the card's own data, so it can have a value although ICharacter.IsPitcher answers
    /// false for the stack.
    /// </summary>
    public PitcherStatus? PitcherStatus =>
        CharacterMaster?.IsPitcher() == true ? PitcherStatus.Build(CharacterMaster, Level, isHallOfFame: false, null, null, null, null) : null;
    public PitcherStatus? PitcherStatusWithoutTrust => PitcherStatus;
    public Potential Potential => CharacterMaster?.CharacterPotentialMaster?.ToModel() ?? new();

    int ICharacter.SkinCharacterId => 0;
    bool ICharacter.Favorite => false;
    int ICharacter.AwakedCount => 0;
    bool ICharacter.IsAwaked() => false;
    bool ICharacter.IsAbleToAwake() => false;
    bool ICharacter.IsHallOfFame => false;
    int ICharacter.Exp => 0;
    /// <summary>
    /// A new object on each call, so changes made to it are lost.
    /// </summary>
    Excesses ICharacter.Excesses => new();
    bool ICharacter.CanExcess(ICharacter other) => false;
    bool ICharacter.IsPitcher() => false;
    bool ICharacter.IsPitcherForThumbnail => false;
    StatusEffort? ICharacter.StatusEffort => null;
    TrustEffect? ICharacter.ActiveTrustEffect => null;
    EvaluationRankCalculator? ICharacter.Evaluation => null;
    PlayerCharacterProfile? ICharacter.GetPlayerCharacterProfile() => null;
    List<BreakingBall> ICharacter.BreakingBalls => [];
    BreakingBall? ICharacter.GetBestPitch() => null;
    List<Skill> ICharacter.AllSkills => Skills;
    List<Skill> ICharacter.AvailableSkills => [];
    List<Skill> ICharacter.InbornSkills => [];
    List<Skill> ICharacter.SkillsByLink => [];
    List<Skill> ICharacter.SkillsByTrust => [];
    bool ICharacter.HasSkillInLink(int skillId) => false;
    bool ICharacter.IsLearnableSkillInTermOfSkillTree(Master.Skill skill, bool ignoreUpper) => false;
    Master.Skill? ICharacter.GetHighestLevelSkillInTermOfSkillTree(Master.Skill skill) => null;
    List<Master.Skill> ICharacter.GetLearnableSkills(int? storyId, bool visitor) => [];
    CharacterTacticArt? ICharacter.CharacterTacticArt => null;
    CharacterTideBreak? ICharacter.CharacterTideBreak => null;
    CharacterPitcherMastery? ICharacter.CharacterPitcherMastery => null;
    IEnumerable<MemorialLink> ICharacter.MemorialLinks => [];
    MemorialLink? ICharacter.LinkedMemorialLink => null;
    bool ICharacter.IsMemorialLinked => false;
    bool ICharacter.InDrill => false;

    public int GetMaxLevel() => CharacterMaster?.GetMaxLevel(false) ?? 0;

    /// <summary>
    /// Level is fixed at 1, so this holds for a maximum of 1, and also for a card missing from the
    /// tables, whose maximum counts as 0.
    /// </summary>
    public bool IsMaxLevel() => Level >= GetMaxLevel();

    public int GetTotalExpLevelAt(int level) => Manager.Master.GrowthType.GetTotalExpLevelAt(GrowthType, level);

    public int GetRankingScoreBonusCoefficient(uint rankingId) => Manager.Master.RankingScoreBonus.GetCoefficient(rankingId, characterId, Skills);

    public SuccessPlanningCard? GetSuccessDeckCard() => Manager.Master.SuccessCharacterCard.GetDeckCardByCharacterId(characterId)?.PlanningCard;

    /// <summary>
    /// OfType drops the rows whose PlanningCard is null.
    /// </summary>
    public List<SuccessPlanningCard> GetSuccessShopCards() =>
        [.. Manager.Master.SuccessCharacterCard.GetShopCardsByCharacterId(characterId).Select(card => card.PlanningCard).OfType<SuccessPlanningCard>()];

    public void Increment(int count) => amount += count;

    /// <summary>
    /// The copy counts its own amount but shares the Skills list with this stack.
    /// </summary>
    public object Clone() => MemberwiseClone();

    /// <summary>
    /// The first matching case wins: a missing card or one of another supply kind gets -3 before
    /// the bear checks run, and a bear that passes both checks gets -2, not -1. Other cards of the
    /// Limits kind get 0.
    /// </summary>
    public int GetSortOrder() => CharacterMaster switch
    {
        null or { SupplyKind: not SupplyKind.Limits } => NonCrystalBearSortOrder,
        { } bear when bear.IsDedicatedCrystalBearMax() => SceneCrystalBearSortOrder,
        { IsProfileIdCrystalBearMax: true } => UniqueCrystalBearSortOrder,
        _ => 0,
    };
}
