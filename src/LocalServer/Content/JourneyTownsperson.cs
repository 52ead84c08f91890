using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// A helper for positions that no companion fills.
[ServerTable("server/journey-town.csv")]
public sealed class JourneyTownsperson : MasterRecord
{
    public int characterId;
    public int position;
}
