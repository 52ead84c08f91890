using Quorvin.Model;

namespace Quorvin.Network;

/// The skills that cards can learn at the moment.
public class CharacterSkillAcquisitionListTask() : ApiTask<CharacterSkillAcquisitionList>(Get, "/skill_exchanges")
{
    public override bool Available => Player.CharacterSkillAcquisitionList.Data is null or { IsExpired: true };

    protected override void UpdateModel() => Player.CharacterSkillAcquisitionList.Set(Answer);
}
