using System.Globalization;

namespace Quorvin.Model;

/// A crest of the player, with its place on the team's board.
public class Emblem
{
    public int groupId;
    public int rank; // the highest rank that the player has
    public int settingRank; // the rank on the board; 0 for the highest
    public string position = ""; // one digit for each place of the board, 1 where it lies; empty when it isn't placed

    public Emblem() { }

    public Emblem(Emblem other) => (groupId, rank, settingRank, position) = (other.groupId, other.rank, other.settingRank, other.position);

    public Emblem(Master.Emblem master) => (groupId, rank) = (master.groupId, master.rank);

    /// Also 0 when the text is invalid.
    public int? Position => int.TryParse(position, NumberStyles.AllowBinarySpecifier, CultureInfo.InvariantCulture, out int places) ? places : null;

    public IReadOnlyList<Master.Emblem> EmblemMasters => Manager.Master.Emblem.GetByGroupId(groupId);

    public Master.Emblem? EmblemMaster => Manager.Master.Emblem.Get(groupId, settingRank != 0 ? settingRank : rank);

    public void SetPosition(int positionBinary) =>
        position = Convert.ToString(positionBinary, 2).PadLeft(SharedConstants.I.emblem.positionSlot, '0');
}
