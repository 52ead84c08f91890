/*
 * Holds an ending's requirement as text from its table, and Needs turns it into a Condition,
 * passing None as default.
 */
using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// The conditions for reaching an ending.
[ServerTable("server/journey-endings.csv")]
public sealed class JourneyEnding : MasterRecord
{
    public enum Condition { None, Few, Haruka, Unbeaten, AllOthers }

    public string condition = "";

    internal Condition Needs => EnumNames.Read(condition, Condition.None);
}
