using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// A school that the player meets. The line-up names position, card and level in batting order, the bench card, level and role.
/// Those cards say how its girls play. Who they are, its <see cref="Roster"/> says.
[ServerTable("server/schools.csv")]
public sealed class School : MasterRecord
{
    public string name = "";
    public int suffix;
    public int localId;
    public string palette = "";     // of its uniform, in the kit of the people
    public string badge = "";
    public int captain; // her profile
    public int strength; // of its members alone, for the tools that balance the game
    public string lineup = "";
    public string bench = "";
    public string girls = ""; // their profiles: the nine by their positions, then the bench

    int points;

    public Squad Squad => field ??= Squad.Read(captain, lineup, bench, Uniform) is var squad && Roster is { } school ? squad.PlayedBy(school) : squad;

    /// Nothing where girls of the club play.
    public Roster? Roster => girls == "" ? null : field ??= new(captain, NumberList.Read(girls), Uniform);

    public Uniform Uniform => field ??= new(palette, badge);

    /// The strength that players see, with what its members earn together.
    internal int PointsBy(GameContent content) => points != 0 ? points : points = Orders.Of(content, this).teamGradeScore;
}
