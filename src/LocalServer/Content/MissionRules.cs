namespace Quorvin.LocalServer;

public sealed class MissionRules
{
    /// Sheets that are reset regularly.
    public Dictionary<int, Renewal> reset = [];

    /// Conditions that growth sheets count only from their start. For all others, earlier progress counts.
    public MissionType[] sinceOpening = [];

    public static MissionType TypeOf(Model.Master.Mission mission) => EnumNames.Read(mission.type, "Mission::Type::", MissionType.Unknown);
}
