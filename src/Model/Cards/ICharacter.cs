/*
 * Declares what can be read from an entry in a card list, from identity, rarity and level to
 * values, skills and links. It is almost entirely read-only: just NotOwnCharacter and Skills can
 * be set through it. Master rows, status values and several others are nullable, so code that
 * works on the interface must cope with entries that lack them.
 */
using Quorvin.Model.Master;
using Quorvin.Scene.Order;

namespace Quorvin.Model;

/// The common interface of cards and stacks of materials, so that lists can show both.
public interface ICharacter
{
    ulong Id { get; }
    int CharacterId { get; }
    int CharacterProfileId { get; }
    Master.Character? CharacterMaster { get; }
    CharacterProfile? ProfileMaster { get; }
    int SkinCharacterId { get; }
    Master.Character? SkinCharacter { get; }
    Uniform? Uniform { get; }
    bool Favorite { get; }
    bool NotOwnCharacter { get; set; }

    RarityEnum Rarity { get; }
    RarityEnum BaseRarity { get; }
    int AwakedCount { get; }
    bool IsAwaked();
    bool IsAbleToAwake();
    bool IsHallOfFame { get; }
    int Condition { get; }

    int Level { get; }
    int Exp { get; }
    int GetMaxLevel();
    bool IsMaxLevel();
    int GetTotalExpLevelAt(int level);
    /// <summary>
    /// Not nullable, unlike the status values below.
    /// </summary>
    Excesses Excesses { get; }
    /// <summary>
    /// The receiver is the card to be raised and the argument the duplicate, as in
    /// PlayerCharacterController.BreakersOf.
    /// </summary>
    bool CanExcess(ICharacter other);

    bool IsPitcher();
    bool IsPitcherForThumbnail { get; }
    /// <summary>
    /// Null has to be expected, as from FielderStatus.Build.
    /// </summary>
    FielderStatus? FielderStatus { get; }
    FielderStatus? FielderStatusWithoutTrust { get; }
    PitcherStatus? PitcherStatus { get; }
    PitcherStatus? PitcherStatusWithoutTrust { get; }
    Potential Potential { get; }
    StatusEffort? StatusEffort { get; }
    TrustEffect? ActiveTrustEffect { get; }
    EvaluationRankCalculator? Evaluation { get; }
    PlayerCharacterProfile? GetPlayerCharacterProfile();

    List<BreakingBall> BreakingBalls { get; }
    BreakingBall? GetBestPitch();

    /// <summary>
    /// The filter conditions treat these as the equipped skills, and AllSkills as the acquired
    /// ones.
    /// </summary>
    List<Skill> Skills { get; set; }
    List<Skill> AllSkills { get; }
    List<Skill> AvailableSkills { get; }
    List<Skill> InbornSkills { get; }
    List<Skill> SkillsByLink { get; }
    List<Skill> SkillsByTrust { get; }
    int SkillSlots { get; }
    bool HasSkillInLink(int skillId);
    bool IsLearnableSkillInTermOfSkillTree(Master.Skill skill, bool ignoreUpper);
    Master.Skill? GetHighestLevelSkillInTermOfSkillTree(Master.Skill skill);
    List<Master.Skill> GetLearnableSkills(int? storyId = null, bool visitor = false);
    CharacterTacticArt? CharacterTacticArt { get; }
    CharacterTideBreak? CharacterTideBreak { get; }
    CharacterPitcherMastery? CharacterPitcherMastery { get; }

    IEnumerable<MemorialLink> MemorialLinks { get; }
    MemorialLink? LinkedMemorialLink { get; }
    bool IsMemorialLinked { get; }
    bool InDrill { get; }

    int GetRankingScoreBonusCoefficient(uint rankingId);
    SuccessPlanningCard? GetSuccessDeckCard();
    List<SuccessPlanningCard> GetSuccessShopCards();
}
