using Quorvin.Scene;
using Quorvin.TownMap;

namespace Quorvin.Model.Master;

/// A step of an errand: a girl waits at a place in town, and something happens there.
[MasterTable("quest_steps")]
public class QuestStep : MasterRecord
{
    public enum QuestEventType { Skit, Dirarorev, Match, MiniGame }

    const int JizoProfileId = 1000;

    public int questId;
    public int requireFlagGroup;
    public int operationFlagGroup;
    public int keyCharacterProfileId;
    public int location;
    public int positionId;
    public int costumeId;
    public int facial;
    public int motion;
    public int timePeriod;
    public bool worldTimeControl;
    public int questEventType;
    public int questEventId;
    public int requireAct;
    public int rewardGroupId;

    public IReadOnlyList<QuestFlag> RequireFlags => Manager.Master.QuestFlag.GetByGroupId(requireFlagGroup);
    public IReadOnlyList<QuestFlag> OperationFlags => Manager.Master.QuestFlag.GetByGroupId(operationFlagGroup);
    public bool StartStep => RequireFlags.Any(flag => flag.StartFlag);
    public bool FinishStep => OperationFlags.Any(flag => flag.FinishFlag);
    public bool LoopStep => OperationFlags.Any(flag => flag.LoopFinish);
    public bool SingleStep => StartStep && FinishStep;
    public bool SecretStep => RequireFlags.Any(flag => flag.SecretFlag);
    public bool HighlightStep => RequireFlags.Any(flag => flag.HighlightFlag);

    /// Only the stone figure is there.
    public bool JizoStep => keyCharacterProfileId == JizoProfileId;

    /// The step is available.
    public bool Valid => RequireFlags.All(flag => flag.Valid);

    /// Ignores the time of day, which may have changed during the step.
    public bool IsMetBy(IErrandRunner school) => RequireFlags.All(flag => flag.IsMetBy(school));

    /// The step is visible on the map, for example to players with a certain item.
    public bool IsAppearing => Valid || ItemToAppearanceFlags.Any(flag => flag.AppearanceItem is { } item && Player.Item.Has(item));

    public IEnumerable<QuestFlag> ItemToAppearanceFlags => RequireFlags.Where(flag => flag.ItemToAppearanceFlag);
    public List<Item> RequireItems => [.. OperationFlags.Select(flag => flag.RequireItem).OfType<Item>()];
    public List<QuestReward> Rewards => [.. Manager.Master.QuestReward.GetRewardsByGroup(rewardGroupId).Select(reward => reward.LoadStoryStageReward())];
    public bool HasReward => Manager.Master.QuestReward.GetRewardsByGroup(rewardGroupId).Count > 0;
    public IReadOnlyList<QuestCharacterConditionBonus> ConditionBonuses => Manager.Master.QuestCharacterConditionBonus.GetByQuestStepId(id);
    /// The girls who took part feel better, if they are in the club. Otherwise other girls do.
    public List<QuestCharacterConditionBonus> BonusesFor(IEnumerable<ICharacter> club)
    {
        var there = ConditionBonuses.Where(bonus => bonus.profileId > 0
            && club.Any(girl => bonus.Target(girl) && girl.Condition < SharedConstants.I.condition.levelMax)).ToList();
        return there.Count > 0 ? there : [.. ConditionBonuses.Where(bonus => bonus.profileId < 1)];
    }

    public QuestStepDetail? Detail => Manager.Master.QuestStepDetail.GetByQuestStepId(id);
    public bool DetailExist => Detail != null;

    /// A conversation begins at once. A step with a price or a game needs a confirmation.
    public bool IsAgreedOnFirst => Detail is { beforeEvent: true } && (requireAct > 0 || RequireItems.Count > 0 || EventType == QuestEventType.MiniGame);

    /// The step fixes the time of day in town.
    public bool TimeFixed => timePeriod == (int)CharacterAllocator.CurrentTimePeriod;
    public CharacterProfile? CharacterProfile => Manager.Master.CharacterProfile.Get(keyCharacterProfileId);
    public bool EnoughAct => Player.User.Data?.user?.CurrentAct >= requireAct;
    public QuestEventType EventType => (QuestEventType)questEventType;
    public TownMapSpotData? SpotData => TownMapSpotLibrary.GetById(location);

    /// Applies the effects of the step. The caller has to end the errand.
    public void OperateFlag()
    {
        foreach (var flag in OperationFlags)
            if (flag.CustomFlag) Player.QuestFlag.OperateFlag(flag);
            else if (flag.RequireItem is { } item) Player.Item.ConsumeItem(item);
    }
}

public class MasterQuestStepController : Table<QuestStep>
{
    RowIndex<int, QuestStep> Quests => field ??= new(this, step => step.questId);

    public List<QuestStep> GetStartStep(int questId) => [.. GetAllStepByQuestId(questId).Where(step => step.StartStep)];

    public IReadOnlyList<QuestStep> GetAllStepByQuestId(int questId) => Quests.All(questId);
}
