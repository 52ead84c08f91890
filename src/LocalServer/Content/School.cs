using System.Globalization;
using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// A school that the player meets. The line-up names position, card and level in batting order, the bench card, level and role.
[ServerTable("server/schools.csv")]
public sealed class School : MasterRecord
{
    public string name = "";
    public int suffix;
    public int localId;
    public string colour1 = "";
    public string colour2 = "";
    public int captain;
    public int strength; // of its members alone, for the tools that balance the game
    public string lineup = "";
    public string bench = "";

    /// Of one of its nine.
    internal int LevelOf(int card) => lineup.Split(' ').Select(member => member.Split(':')).Where(member => member[1] == $"{card}")
        .Select(member => int.Parse(member[2], CultureInfo.InvariantCulture)).FirstOrDefault(1);

    int points;

    /// The strength that players see, with what its members earn together.
    internal int PointsBy(GameContent content) => points != 0 ? points : points = Orders.Of(content, this).teamGradeScore;
}
