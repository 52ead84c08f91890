using Quorvin.Model.Master;
using Quorvin.Scene.Order;
using SuccessPlanningCard = Quorvin.Model.SuccessPlanningCard;

namespace Quorvin.Match.Data;

/// A card in the running match, with the condition and the look that the simulator gives it.
public sealed class CharacterMatchDump : ICharacter
{
    // Shares the original model, so that copies of copies don't form a chain.
    public CharacterMatchDump(NeoLogic.LuaData.Character luaModel, ICharacter originModel) => (LuaModel, OriginModel) =
        (luaModel, originModel is CharacterMatchDump dump && LuaHelper.LuaEquals(dump.LuaModel, luaModel) ? dump.OriginModel : originModel);

    public NeoLogic.LuaData.Character LuaModel { get; }
    public ICharacter OriginModel { get; }

    public int SkinCharacterId => LuaModel.skinCharacterId is not 0 and var skin ? skin : OriginModel.SkinCharacterId;
    public Model.Master.Character? SkinCharacter => SkinCharacterId is > 0 and var skin ? Manager.Master.Character.Get(skin) : OriginModel.CharacterMaster;
    public Uniform? Uniform => OriginModel.Uniform;
    public int Condition => LuaModel.condition.value;

    public ulong Id => OriginModel.Id;
    public int CharacterId => OriginModel.CharacterId;
    public int CharacterProfileId => OriginModel.CharacterProfileId;
    public Model.Master.Character? CharacterMaster => OriginModel.CharacterMaster;
    public CharacterProfile? ProfileMaster => OriginModel.ProfileMaster;
    public bool Favorite => OriginModel.Favorite;
    public bool NotOwnCharacter { get => OriginModel.NotOwnCharacter; set => OriginModel.NotOwnCharacter = value; }

    public RarityEnum Rarity => OriginModel.Rarity;
    public RarityEnum BaseRarity => OriginModel.BaseRarity;
    public int AwakedCount => OriginModel.AwakedCount;
    public bool IsAwaked() => OriginModel.IsAwaked();
    public bool IsAbleToAwake() => OriginModel.IsAbleToAwake();
    public bool IsHallOfFame => OriginModel.IsHallOfFame;

    public int Level => OriginModel.Level;
    public int Exp => OriginModel.Exp;
    public int GetMaxLevel() => OriginModel.GetMaxLevel();
    public bool IsMaxLevel() => OriginModel.IsMaxLevel();
    public int GetTotalExpLevelAt(int level) => OriginModel.GetTotalExpLevelAt(level);
    public Excesses Excesses => OriginModel.Excesses;
    public bool CanExcess(ICharacter other) => OriginModel.CanExcess(other);

    public bool IsPitcher() => OriginModel.IsPitcher();
    public bool IsPitcherForThumbnail => OriginModel.IsPitcherForThumbnail;
    public FielderStatus? FielderStatus => OriginModel.FielderStatus;
    public FielderStatus? FielderStatusWithoutTrust => OriginModel.FielderStatusWithoutTrust;
    public PitcherStatus? PitcherStatus => OriginModel.PitcherStatus;
    public PitcherStatus? PitcherStatusWithoutTrust => OriginModel.PitcherStatusWithoutTrust;
    public Potential Potential => OriginModel.Potential;
    public StatusEffort? StatusEffort => OriginModel.StatusEffort;
    public TrustEffect? ActiveTrustEffect => OriginModel.ActiveTrustEffect;
    public EvaluationRankCalculator? Evaluation => OriginModel.Evaluation;
    public PlayerCharacterProfile? GetPlayerCharacterProfile() => OriginModel.GetPlayerCharacterProfile();

    public List<Model.BreakingBall> BreakingBalls => OriginModel.BreakingBalls;
    public Model.BreakingBall? GetBestPitch() => OriginModel.GetBestPitch();

    public List<Model.Skill> Skills { get => OriginModel.Skills; set => OriginModel.Skills = value; }
    public List<Model.Skill> AllSkills => OriginModel.AllSkills;
    public List<Model.Skill> AvailableSkills => OriginModel.AvailableSkills;
    public List<Model.Skill> InbornSkills => OriginModel.InbornSkills;
    public List<Model.Skill> SkillsByLink => OriginModel.SkillsByLink;
    public List<Model.Skill> SkillsByTrust => OriginModel.SkillsByTrust;
    public int SkillSlots => OriginModel.SkillSlots;
    public bool HasSkillInLink(int skillId) => OriginModel.HasSkillInLink(skillId);
    public bool IsLearnableSkillInTermOfSkillTree(Model.Master.Skill skill, bool ignoreUpper) =>
        OriginModel.IsLearnableSkillInTermOfSkillTree(skill, ignoreUpper);
    public Model.Master.Skill? GetHighestLevelSkillInTermOfSkillTree(Model.Master.Skill skill) => OriginModel.GetHighestLevelSkillInTermOfSkillTree(skill);
    public List<Model.Master.Skill> GetLearnableSkills(int? storyId = null, bool visitor = false) => OriginModel.GetLearnableSkills(storyId, visitor);
    public CharacterTacticArt? CharacterTacticArt => OriginModel.CharacterTacticArt;
    public CharacterTideBreak? CharacterTideBreak => OriginModel.CharacterTideBreak;
    public CharacterPitcherMastery? CharacterPitcherMastery => OriginModel.CharacterPitcherMastery;

    public IEnumerable<Model.MemorialLink> MemorialLinks => OriginModel.MemorialLinks;
    public Model.MemorialLink? LinkedMemorialLink => OriginModel.LinkedMemorialLink;
    public bool IsMemorialLinked => OriginModel.IsMemorialLinked;
    public bool InDrill => OriginModel.InDrill;

    public int GetRankingScoreBonusCoefficient(uint rankingId) => OriginModel.GetRankingScoreBonusCoefficient(rankingId);
    public SuccessPlanningCard? GetSuccessDeckCard() => OriginModel.GetSuccessDeckCard();
    public List<SuccessPlanningCard> GetSuccessShopCards() => OriginModel.GetSuccessShopCards();
}
