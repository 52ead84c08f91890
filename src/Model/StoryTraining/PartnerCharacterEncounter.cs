using Quorvin.Model.Master;

namespace Quorvin.Model;

/// When a partner joins a training run.
public class PartnerCharacterEncounter
{
    public int index;
    public int id; // her row in the table of levels
    public int monthId;
    public int startTurn;
    public int duration;
    public int characterProfileId;
    public int planningCardGroup;
    public int? tagId;

    // The goals of her levels in this run, even if the tables have changed since.
    List<CardGameRules.PartnerLevel> goals = [];

    IReadOnlyList<SuccessPartnerCharacterLevel> Levels => Manager.Master.SuccessPartnerCharacterLevel.GetByCharacterId(id);

    public string Name => Manager.Master.CharacterProfile.Get(characterProfileId)?.FullName ?? "";
    public int MaxLevel => goals.Count;

    /// Has to be called before her goals are used.
    public void Follow(CardGameRules rules) => goals = rules.partnerLevels.FindAll(row => row.partnerCharacterId == id);

    // Above the highest level, the goals stay the same.
    SuccessPartnerCharacterLevel? GetLevel(int level) => Levels.FirstOrDefault(row => row.level == Math.Min(level, MaxLevel));
    CardGameRules.PartnerLevel? GoalOf(int level) => goals.Find(row => row.level == Math.Min(level, MaxLevel));

    public string GetTitle(int level) => GetLevel(level)?.title ?? "";
    public string GetDescription(int level) => GetLevel(level)?.description ?? "";
    public int PointPower(int level) => GoalOf(level)?.targetPointPower ?? 0;
    public int PointTechnique(int level) => GoalOf(level)?.targetPointTechnique ?? 0;
    public int PointSpeed(int level) => GoalOf(level)?.targetPointSpeed ?? 0;
    public int WinEpisodeId(int level) => GoalOf(level)?.winEpisodeId ?? 0;
    public int RequireIntimacy(int level) => GoalOf(level)?.requireIntimacy ?? 0;
    public int ImageId(int level) => GetLevel(level)?.imageId ?? 0;

    public IEnumerable<int> GetAllLevelImageId() => Levels.Select(level => level.imageId).Where(id => id != 0);

    /// Another girl who accompanies her.
    public int? TryGetTagPartnerProfileId() => tagId % 100;
}
