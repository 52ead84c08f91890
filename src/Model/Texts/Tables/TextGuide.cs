namespace Quorvin.Model.Master;

public class TextGuide : MasterRecord
{
    public string word = "";
    public string description = "";
}

public class TextGuideContainer : ArrayContainer<TextGuide>;
