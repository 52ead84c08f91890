using System.Collections;

namespace Quorvin.Scene;

/// The home screen's part of the keepsake corner.
public sealed partial class MyPageScene
{
    /// A stronger team unlocks keepsakes there. No dialog announces them, because the player is usually on her way to another screen.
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
