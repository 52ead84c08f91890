namespace Quorvin.Model.Master;

public class TutorialTip : MasterRecord
{
    public int imageId;
    public string description = "";
}

public class TutorialTipContainer : ArrayContainer<TutorialTip>;
