/*
 * Wraps the mission sheets; with a null list, PlayerMissionController.IsValid is false.
 */
namespace Quorvin.Model;

public class PlayerMissionSheet
{
    public List<MissionSheet>? missionSheets;
}
