/*
 * Maps a row of the locals table, which User.Local finds by localId.
 */
namespace Quorvin.Model.Master;

[MasterTable("locals")]
public class Local : MasterRecord
{
    public string title = "";
}
