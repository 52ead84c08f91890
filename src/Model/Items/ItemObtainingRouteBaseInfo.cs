namespace Quorvin.Model;

/// The server's data about where to get items. The rest is in the tables.
public class ItemObtainingRouteBaseInfo
{
    public List<ObtainingRouteItem> items = [];
    public List<ChapterState> chapters = [];
    public List<GameStageDropRouteMapping> gameStageDropRouteMappings = [];
    public RankingState? ranking;
    public List<ShopProduct> shopProducts = [];
    public List<StarShopRouteMapping> starShopRouteMappings = [];
    public int cacheExpireAt; // Unix seconds
}
