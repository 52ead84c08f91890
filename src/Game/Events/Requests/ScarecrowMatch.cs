using Quorvin.Model;
using Quorvin.Scene;

namespace Quorvin.Network;

/// The opponent of a scarecrow event.
public sealed class ScarecrowMatch
{
    public MatchDetailOrder? order;
    public string schoolName = "";
    public int schoolSuffix;
    public bool batFirst; // the player's team bats first
    public int stadiumId;
    public int weather;

    public MatchConfirmationUser GetOpponentMatchConfirmationUser() => MatchConfirmationUser.Opponent(schoolName, schoolSuffix, batFirst, order);
}
