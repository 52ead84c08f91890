using System.Collections;
using Quorvin.Scene.Order;
using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.GUI;

/// Tells how much stronger the team would be with the line-up that the game puts together. Who has just joined plays nowhere
/// until somebody lets her.
public sealed class StrongerLineUpTag : Component
{
    /// Of the team's strength. Less isn't worth a word.
    const double LeastGain = 0.01;

    [Layout] readonly Text gain = null!;

    /// Steps that end with the tag where it belongs.
    /// <param name="newcomers">Given them, it tells only of a line-up in which one of them plays.</param>
    public IEnumerator Compare(IReadOnlyCollection<Character>? newcomers = null)
    {
        List<TeamCharacter> best = [];
        yield return AutoFormation.CalculateRecommendedOrder(OrderRecommendEnum.Balance, cells => best = cells);
        int now = StrengthOf(Player.Team.GetTeamCharacters()), more = StrengthOf(best) - now;
        if (Destroyed) yield break;
        Object.Active = more > now * LeastGain && newcomers?.Any(girl => best.Exists(cell => cell.id == girl.id)) != false;
        gain.Value = Localize.I.Format("LineUpAutoGain", more);
    }

    public static int StrengthOf(List<TeamCharacter> cells) => TeamStrength.Of(cells, Player.Team.Data?.order?.GetCaptainSkills()).Score.TotalScore;
}
