/*
 * Records a trophy by its id, through which MasterData finds the master row.
 */
namespace Quorvin.Model;

public class Trophy
{
    public uint trophyId;
    public string createdAt = "";

    public Master.Trophy? MasterData => Manager.Master.Trophy.Get((int)trophyId);
}
