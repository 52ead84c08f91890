namespace Quorvin.Model;

/// An item that the player is searching for.
public class ObtainingRouteItem
{
    public string giftableType = "";
    public int giftableId;

    public bool Is(string type, int id) => giftableType == type && giftableId == id;
}
