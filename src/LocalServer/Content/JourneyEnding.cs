using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// What an ending asks of those who arrive.
[ServerTable("server/journey-endings.csv")]
public sealed class JourneyEnding : MasterRecord
{
    public enum Condition { None, Few, Haruka, Unbeaten, AllOthers }

    public string condition = "";

    internal Condition Needs => EnumNames.Read(condition, Condition.None);
}
