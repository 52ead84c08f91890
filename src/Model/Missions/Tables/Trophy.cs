namespace Quorvin.Model.Master;

public class Trophy : MasterRecord
{
    public string title = "";
    public int imageId;
    public string tournamentTitle = "";
    public int rarity;
    public string description = "";
}

public class TrophyContainer : ArrayContainer<Trophy>;
