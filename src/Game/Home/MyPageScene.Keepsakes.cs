using System.Collections;

namespace Quorvin.Scene;

/// What home has to do with the keepsake corner.
public sealed partial class MyPageScene
{
    /// A team that has become strong finds something there. Nothing opens by itself for it: who comes home is on her way to something else.
    IEnumerator IndividualTimingSale()
    {
        if (!FromSecondDay.HasCome || Player.IndividualTimingSaleHeld.Data is not { } held
            || Player.Team.GradePoint is not { } strength) yield break;
        int[] due = [.. Master.ShopIndividualSale.GetExceptSpecified(held).Where(sale => sale.threshold <= strength).Select(sale => sale.id)];
        if (due.Length == 0) yield break;
        var request = new IndividualTimingSaleTask(due, strength);
        yield return RequestParallel([request]);
        if (request.Answer is not { IsOnSale: true } offer) yield break;
        held.IndividualIds.Add(offer.Id);
        Player.Mypage.Data!.mypage!.icon.hasIndividualSale = true;
        ShopTopScene.Offer = offer;
    }
}
