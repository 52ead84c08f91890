using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// An opposing school. The line-up lists position, card and level in batting order, the bench lists card, level and
/// role. The cards define how the girls play. Their identities are in the <see cref="Roster"/>.
[ServerTable("server/schools.csv")]
public sealed class School : MasterRecord
{
    public string name = "";
    public int suffix;
    public int localId;
    public string palette = "";     // of its uniform, as in the art kit
    public string badge = "";
    public int captain; // her profile id
    public int strength; // without team bonuses; used by the tools that balance the game
    public string lineup = "";
    public string bench = "";
    public string girls = ""; // profile ids: the nine by their positions, then the bench

    int points;

    public Squad Squad => field ??= Squad.Read(captain, lineup, bench, Uniform) is var squad && Roster is { } school ? squad.PlayedBy(school) : squad;

    /// Null if the school has girls of the player's club.
    public Roster? Roster => girls == "" ? null : field ??= new(captain, NumberList.Read(girls), Uniform);

    public Uniform Uniform => field ??= new(palette, badge);

    /// The strength that players see, including the team bonuses.
    internal int PointsBy(GameContent content) => points != 0 ? points : points = Orders.Of(content, this).teamGradeScore;
}
