namespace Quorvin.Model;

/// What the server knows of the ways to things. The rest stands in the tables.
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
