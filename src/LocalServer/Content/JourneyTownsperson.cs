using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// Somebody who helps out where the company has nobody.
[ServerTable("server/journey-town.csv")]
public sealed class JourneyTownsperson : MasterRecord
{
    public int characterId;
    public int position;
}
