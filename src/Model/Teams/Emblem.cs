using System.Globalization;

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

    /// None also when it can't be read.
    public int? Position => int.TryParse(position, NumberStyles.AllowBinarySpecifier, CultureInfo.InvariantCulture, out int places) ? places : null;

    public IReadOnlyList<Master.Emblem> EmblemMasters => Manager.Master.Emblem.GetByGroupId(groupId);

    public Master.Emblem? EmblemMaster => Manager.Master.Emblem.Get(groupId, settingRank != 0 ? settingRank : rank);

    public void SetPosition(int positionBinary) =>
        position = Convert.ToString(positionBinary, 2).PadLeft(SharedConstants.I.emblem.positionSlot, '0');
}
