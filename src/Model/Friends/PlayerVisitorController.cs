namespace Quorvin.Model;

public class PlayerVisitorController : PlayerModelController<PlayerVisitor>
{
    List<Visitor> Visitors => Data?.visitors ?? [];

    /// Their cards are reckoned without this player's bonds.
    public override void Set(PlayerVisitor? data, bool forceNotify = false)
    {
        base.Set(data, forceNotify);
        foreach (var card in Visitors.Select(visitor => visitor.userCharacter).OfType<Character>()) card.NotOwnCharacter = true;
    }

    public List<Supporter> ToSupporterList() => Visitors.FindAll(visitor => visitor.practice != null).ConvertAll(visitor => visitor.ToSupporter());

    public Visitor? GetById(ulong id) => Visitors.Find(visitor => visitor.user?.id == id);

    public void Remove(ulong visitorId, ulong characterId) =>
        Visitors.RemoveAll(visitor => visitor.user?.id == visitorId && visitor.userCharacter?.id == characterId);
}
