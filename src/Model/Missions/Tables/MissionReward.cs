namespace Quorvin.Model.Master;

[MasterTable("mission_rewards")]
public class MissionReward : MasterRecord
{
    public int missionId;
    public int giftableId;
    public string giftableType = "";
    public int amount;

    public PointResourceType PointResourceType() => PointResource.GetPointResourceType(giftableType, giftableId);
    public bool IsStar() => GiftableTypeHelper.IsStar(giftableType, giftableId);
    public bool IsStarPiece() => GiftableTypeHelper.IsStarPiece(giftableType, giftableId);
}

public class MasterMissionRewardController : Table<MissionReward>
{
    RowIndex<int, MissionReward> Missions => field ??= new(this, reward => reward.missionId);

    public IReadOnlyList<MissionReward> GetRewardsByMissionId(int missionId) => Missions.All(missionId);
}
