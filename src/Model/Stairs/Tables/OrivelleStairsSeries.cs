namespace Quorvin.Model.Master;

public class OrivelleStairsSeries : MasterRecord
{
    public string name = "";
}

public class OrivelleStairsSeriesContainer : ArrayContainer<OrivelleStairsSeries>;
