namespace Quorvin.Scene;

/// Something that is needed, with what there is and what it takes.
public sealed class GiftableObjectIconWithObtainingRouteAndAmount : Component
{
    public const int DefaultPossessionViewLimit = 9999;

    [Layout] readonly GiftableObjectIconWithObtainingRoute thing = null!;
    [Layout] readonly Text amountText = null!;

    /// <param name="viewLimit">The most that is shown of what there is, unless more is needed; 0 for everything.</param>
    public void Show(string giftableType, int giftableId, int consumeAmount, int viewLimit = DefaultPossessionViewLimit)
    {
        Object.Active = true;
        int possession = GiftableTypeHelper.GetAmount(giftableType, giftableId);
        thing.Set(giftableType, giftableId, possession < consumeAmount);
        amountText.Value = Written(possession, consumeAmount, viewLimit);
    }

    public static string Written(int possession, int consumeAmount, int viewLimit)
    {
        var colour = TextSetting.I.GetFontColorSetting(possession < consumeAmount ? TextSetting.FontColor.Red : TextSetting.FontColor.Gray2)!.color;
        string owned = viewLimit >= consumeAmount && viewLimit < possession ? $"{viewLimit}+" : $"{possession}";
        return $"<color={CommonUtil.ConvertToColorCode(colour)}>{owned}</color>/{consumeAmount}";
    }
}
