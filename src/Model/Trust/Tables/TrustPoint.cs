namespace Quorvin.Model.Master;

public class TrustPoint : MasterRecord
{
    public string title = "";
    public int characterProfileId;
    public int imageId;
    public int point;
}

public class TrustPointContainer : ArrayContainer<TrustPoint>;
