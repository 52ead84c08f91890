/*
 * Searches the held visitors, removes them, and offers those with a practice as supporters.
 */
namespace Quorvin.Model;

public class PlayerVisitorController : PlayerModelController<PlayerVisitor>
{
    /// <summary>
    /// Without Data this is a new empty list, so Remove has no effect.
    /// </summary>
    List<Visitor> Visitors => Data?.visitors ?? [];

    public List<Supporter> ToSupporterList() => Visitors.FindAll(visitor => visitor.practice != null).ConvertAll(visitor => visitor.ToSupporter());

    public Visitor? GetById(ulong id) => Visitors.Find(visitor => visitor.user?.id == id);

    public void Remove(ulong visitorId, ulong characterId) =>
        Visitors.RemoveAll(visitor => visitor.user?.id == visitorId && visitor.userCharacter?.id == characterId);
}
