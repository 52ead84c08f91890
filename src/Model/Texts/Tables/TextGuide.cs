namespace Quorvin.Model.Master;

[MasterTable("text_guides")]
public class TextGuide : MasterRecord
{
    public string word = "";
    public string description = "";
}
