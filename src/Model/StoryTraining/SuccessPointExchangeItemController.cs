/*
 * Answers questions about the player's exchange counts. Without data, IsValid is false, nothing is
 * expired and the lists are empty.
 */
namespace Quorvin.Model;

public partial class SuccessPointExchangeItemController : PlayerModelController<SuccessPointExchangeItemModel>
{
    public override bool IsValid() => Data?.exchangeableItems != null;

    /// <summary>
    /// One expired item is enough.
    /// </summary>
    public bool IsExpired => Data?.exchangeableItems?.Exists(item => item.IsExpired) == true;

    public List<SuccessPointExchangeItem> GetByStoryId(int storyId) => Data?.exchangeableItems?.FindAll(item => item.MasterData?.storyId == storyId) ?? [];
}
