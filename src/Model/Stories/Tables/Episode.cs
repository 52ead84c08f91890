namespace Quorvin.Model.Master;

[MasterTable("episodes")]
public class Episode : MasterRecord
{
    public string episodeCategory = "";
    public string title = "";
    public string description = "";
    public string scriptName = "";
    public string startLabel = "";
}
