using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// A school that the player meets. The line-up names position, card and level in batting order, the bench card, level and role.
[ServerTable("server/schools.csv")]
public sealed class School : MasterRecord
{
    public string name = "";
    public int suffix;
    public int localId;
    public string palette = "";     // of its uniform, in the kit of the people
    public string badge = "";
    public int captain;
    public int strength; // of its members alone, for the tools that balance the game
    public string lineup = "";
    public string bench = "";

    int points;

    public Uniform Uniform => field ??= new(palette, badge);
    public Squad Squad => field ??= Squad.Read(captain, lineup, bench) with { Uniform = Uniform };

    internal int LevelOf(int card) => Squad.Members.FirstOrDefault(member => member.Card == card) is { Level: > 0 and var level } ? level : 1;

    /// The strength that players see, with what its members earn together.
    internal int PointsBy(GameContent content) => points != 0 ? points : points = Orders.Of(content, this).teamGradeScore;
}
