/*
 * Ties the item named by the base class to its star shop routes.
 */
namespace Quorvin.Model;

public class StarShopRouteMapping : ObtainingRouteItem
{
    public List<StarShopRoute> routes = [];
}
