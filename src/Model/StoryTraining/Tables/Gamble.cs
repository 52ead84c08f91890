namespace Quorvin.Model.Master;

public class Gamble : MasterRecord
{
    public string title = "";
    public int scheduleId;
    public int itemMedalId;
    public int rematchLimit;
    public int shopCategoryId;
}

public class GambleContainer : ArrayContainer<Gamble>;
