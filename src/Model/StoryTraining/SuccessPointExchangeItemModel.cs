/*
 * Carries the exchange counts; while the list is null, the controller isn't valid.
 */
namespace Quorvin.Model;

public class SuccessPointExchangeItemModel
{
    public List<SuccessPointExchangeItem>? exchangeableItems;
}
