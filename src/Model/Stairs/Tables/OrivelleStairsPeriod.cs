namespace Quorvin.Model.Master;

public class OrivelleStairsPeriod : MasterRecord
{
    public string period = "";
    public int seriesId;
}

public class OrivelleStairsPeriodContainer : ArrayContainer<OrivelleStairsPeriod>;
