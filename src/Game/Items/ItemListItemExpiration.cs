/*
 * Writes a Unix time as the end date, using a date format from the localized texts.
 */
namespace Quorvin.Scene;

public sealed class ItemListItemExpiration : ItemListItem
{
    [Layout] readonly TextObject expirationDate = null!;

    public void SetExpirationDate(long expireAt) => expirationDate.Text = TimeUtil.FromUnixTime(expireAt).ToString(Localize.I.Get("ShopItemIconTimeLimitFormat"));
}
