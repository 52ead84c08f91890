using Quorvin.Model;

namespace Quorvin.Network;

/// The girls of other schools who practise here.
public class VisitorTask() : ApiTask<PlayerVisitor>(Get, "/user/practice_visitors")
{
    protected override void UpdateModel() => Player.Visitor.Set(Answer);
}
