using Quorvin.Model;

namespace Quorvin.Network;

/// Begins an offer for this player alone, if her team is strong enough for one.
public class IndividualTimingSaleTask(int[] ids, int teamGradeScore) : ApiTask<IndividualTimingSale>(Post, "/individual_sales")
{
    protected override void PrepareRequest()
    {
        AddRequestBody("individual_sale_ids", ids);
        AddRequestBody("team_grade_score", teamGradeScore);
    }
}
