using Quorvin.Model.Master;

namespace Quorvin.Model;

[MasterTable("success_point_exchanges")]
public class MasterSuccessPointExchangeController : SOTableController<SuccessPointExchange, SuccessPointExchangeContainer>
{
    RowIndex<int, SuccessPointExchange> Stories => field ??= new(this, row => row.storyId);

    public IReadOnlyList<SuccessPointExchange> GetByStoryId(int storyId) => Stories.All(storyId);
}
