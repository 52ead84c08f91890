namespace Quorvin.Model;

/// Something that players look for.
public class ObtainingRouteItem
{
    public string giftableType = "";
    public int giftableId;

    public bool Is(string type, int id) => giftableType == type && giftableId == id;
}
