/*
 * Holds the visiting cards that PlayerVisitorController searches, converts and removes.
 */
namespace Quorvin.Model;

public class PlayerVisitor
{
    public List<Visitor> visitors = [];
}
