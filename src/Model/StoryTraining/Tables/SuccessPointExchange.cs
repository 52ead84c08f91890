/*
 * Prices a skill in one training story, as points and bonds evidence that RequireResource joins
 * into a single ExchangeResource. The controller indexes the same rows twice, by story and by
 * skill, so that a lookup can start from either side, and Find narrows a story's rows down to one
 * skill.
 */
using Quorvin.Success;
using Quorvin.SuccessCardGame;

namespace Quorvin.Model.Master;

/// The price of a skill in a training story.
[MasterTable("success_point_exchanges")]
public class SuccessPointExchange : MasterRecord
{
    public int storyId;
    public int skillId;
    public bool recommended;
    public bool locked;
    public int requirePointPower;
    public int requirePointTechnique;
    public int requirePointSpeed;
    public int requireBondsEvidencePower;
    public int requireBondsEvidenceTechnique;
    public int requireBondsEvidenceSpeed;

    public Skill? SkillMaster => Manager.Master.Skill.Get(skillId);
    /// <summary>
    /// The constructor takes speed before technique, but the fields are declared the other way
    /// round. All are int, so swapped arguments would compile and give a wrong price.
    /// </summary>
    public SuccessCardScore RequireCardScore => new(requirePointPower, requirePointSpeed, requirePointTechnique);
    public SuccessBondsEvidence RequireBondsEvidence => new(requireBondsEvidencePower, requireBondsEvidenceSpeed, requireBondsEvidenceTechnique);
    public ExchangeResource RequireResource => new(RequireCardScore, RequireBondsEvidence);
}

public class MasterSuccessPointExchangeController() : SkillTable<SuccessPointExchange>(row => row.skillId)
{
    RowIndex<int, SuccessPointExchange> Stories => field ??= new(this, row => row.storyId);
    RowIndex<int, SuccessPointExchange> Skills => field ??= new(this, row => row.skillId);

    public IReadOnlyList<SuccessPointExchange> GetByStoryId(int storyId) => Stories.All(storyId);
    /// <summary>
    /// Scans the rows of the story and takes the first match, so a second row for the same pair is
    /// ignored. Null when the story has no row for the skill.
    /// </summary>
    public SuccessPointExchange? Find(int storyId, int skillId) => GetByStoryId(storyId).FirstOrDefault(row => row.skillId == skillId);
    public IReadOnlyList<SuccessPointExchange> GetBySkillId(int skillId) => Skills.All(skillId);
}
