/*
 * Lists the stages that drop one item, which the builder finds by type and id.
 */
namespace Quorvin.Model;

public class GameStageDropRouteMapping : ObtainingRouteItem
{
    public List<GameStageDropInfo> routes = [];
}
