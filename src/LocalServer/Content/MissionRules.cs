namespace Quorvin.LocalServer;

public sealed class MissionRules
{
    /// Sheets that begin anew.
    public Dictionary<int, Renewal> reset = [];

    /// What growth sheets count only from the moment they open. Of everything else, what was done before counts.
    public MissionType[] sinceOpening = [];

    public static MissionType TypeOf(Model.Master.Mission mission) => EnumNames.Read(mission.type, "Mission::Type::", MissionType.Unknown);
}
