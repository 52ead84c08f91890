namespace Quorvin.Model;

/// A crest that the player owns, and where it lies on the team's board.
public class Emblem
{
    public int groupId;
    public int rank; // the highest one owned
    public int settingRank; // the one on the board; 0 for the highest
    public string position = ""; // a digit for each place of the board, 1 where it lies; empty while it is not placed

    public Emblem() { }

    public Emblem(Emblem other) => (groupId, rank, settingRank, position) = (other.groupId, other.rank, other.settingRank, other.position);

    public Emblem(Master.Emblem master) => (groupId, rank) = (master.groupId, master.rank);

    public int? Position => position == "" ? null : Convert.ToInt32(position, 2);

    public IReadOnlyList<Master.Emblem> EmblemMasters => Manager.Master.Emblem.GetByGroupId(groupId);

    public Master.Emblem? EmblemMaster => Manager.Master.Emblem.Get(groupId, settingRank != 0 ? settingRank : rank);

    public void SetPosition(int positionBinary) =>
        position = Convert.ToString(positionBinary, 2).PadLeft(SharedConstants.I.emblem.positionSlot, '0');
}
