/*
 * Loads the scarecrow events and hands the answer to Player.Scarecrow.
 */
using Quorvin.Model;

namespace Quorvin.Network;

public class ScarecrowsTask() : ApiTask<Scarecrows>(Get, "/scarecrows")
{
    protected override void UpdateModel() => Player.Scarecrow.Set(Answer);
}
