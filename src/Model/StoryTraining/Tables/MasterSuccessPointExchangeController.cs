/*
 * Finds the exchange rows of a story, through an index by storyId that is created on first use.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterSuccessPointExchangeController : Table<SuccessPointExchange>
{
    RowIndex<int, SuccessPointExchange> Stories => field ??= new(this, row => row.storyId);

    public IReadOnlyList<SuccessPointExchange> GetByStoryId(int storyId) => Stories.All(storyId);
}
