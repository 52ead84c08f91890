namespace Quorvin.Model;

/// The marks on the home screen.
public class MypageIcon
{
    public enum ShopSaleIconState { None, Star, Exchange, Both }

    public int displayShopSaleIcon;
    public bool displayGachaNewIcon;
    public bool displayFreeGachaIcon;
    public int scoutTickets; // enough for a draw
    public int unreceivedGiftCount;
    public int unreadCharacterStories;
    public bool hasAssortmentOrder;
    public int freeWishes; // girls of the dream nine who can still be invited
    public bool hasIndividualSale;
    public bool isReceivedLeagueMatchDailyReward;
    public MypageRanking? ranking;
    public MypageFestival? festival;

    public bool KeepsakeWaits => hasIndividualSale || (ShopSaleIconState)displayShopSaleIcon is ShopSaleIconState.Star or ShopSaleIconState.Both;
    public bool ExchangeIsCheaper => (ShopSaleIconState)displayShopSaleIcon is ShopSaleIconState.Exchange or ShopSaleIconState.Both;
}
