using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// A school that only has the name of its region. Its id is that of the region followed by two digits for its type.
[ServerTable("server/namesakes.csv")]
public sealed class Namesake : MasterRecord
{
    const int IdsOfRegion = 100;

    public string palette = "";
    public string badge = "";
    public int captain;
    public string girls = "";

    public static Namesake Of(GameContent content, int region, int suffix) => content.Table<Namesake>().Get(region * IdsOfRegion + suffix)!;

    public Roster Roster => field ??= new(captain, NumberList.Read(girls), new(palette, badge));
}
