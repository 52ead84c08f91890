namespace Quorvin.Scene;

/// Something that is needed, with what there is and what it takes.
public sealed class GiftableObjectIconWithObtainingRouteAndAmount : Component
{
    /// Nobody counts more things than that. Money is shown in full.
    const int MostThings = 9999;

    [Layout] readonly GiftableObjectIconWithObtainingRoute thing = null!;
    [Layout] readonly Text amountText = null!;

    public void Show(string giftableType, int giftableId, int consumeAmount)
    {
        Object.Active = true;
        int possession = GiftableTypeHelper.GetAmount(giftableType, giftableId);
        thing.Set(giftableType, giftableId, possession < consumeAmount);
        int most = Item.GetGiftableType(giftableType) == GiftableType.PointResource ? int.MaxValue : MostThings;
        amountText.Value = Written(possession, consumeAmount, most);
    }

    static string Written(int possession, int consumeAmount, int most)
    {
        var colour = TextSetting.I.GetFontColorSetting(possession < consumeAmount ? TextSetting.FontColor.Red : TextSetting.FontColor.Gray2)!.color;
        string owned = possession > Math.Max(most, consumeAmount) ? $"{most:N0}+" : $"{possession:N0}";
        return $"<color={CommonUtil.ConvertToColorCode(colour)}>{owned}</color>/{consumeAmount:N0}";
    }
}
