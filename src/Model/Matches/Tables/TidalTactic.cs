namespace Quorvin.Model.Master;

[MasterTable("tidal_tactics")]
public class TidalTactic : MasterRecord
{
    public int tacticId;
    public string description = "";
    public string effectDescription = "";
}
