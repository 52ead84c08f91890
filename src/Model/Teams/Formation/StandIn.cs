using Quorvin.Model;
using Quorvin.Scene.OrderFormation.Data;

namespace Quorvin.Scene.OrderFormation.Logic;

/// Finds a replacement for a girl who leaves the team.
public static class StandIn
{
    /// The best replacement in the school's team. Null when the player has to choose.
    /// <param name="leavingId">The girl who leaves.</param>
    /// <param name="lineUp">The team afterwards.</param>
    public static Character? For(ulong leavingId, out LineUpDraft lineUp)
    {
        lineUp = new();
        if (Player.Team.Data?.order is not { } order) return null;
        lineUp.OpenBench = LineUpRules.OpenBench(order.AvailableBench);
        lineUp.ReplaceNewOrder(Player.Team.GetTeamCharacters(), order.CaptainId);
        return lineUp.EditingOrder.Find(cell => cell.id == leavingId) is { } leaving ? lineUp.Relieve(leaving) : null;
    }

    /// A girl from the bench is preferred if she is better in that place than anybody else, and a new girl
    /// takes her seat. No other girl is removed. Null when the player has to choose.
    public static Character? Relieve(this LineUpDraft draft, TeamCharacter leaving)
    {
        ulong id = leaving.id;
        var newcomer = From(Outside(leaving, draft.EditingOrder), leaving);
        var substitute = leaving.IsBenchMember ? null : From(draft.EditingOrder.FindAll(cell => cell is { IsBenchMember: true, pitcherTurn: 0, id: not 0 })
            .ConvertAll(cell => cell.Character!).Where(leaving.IsOpenTo), leaving);
        if (substitute != null && (newcomer == null || ScoreOf(substitute, leaving) > ScoreOf(newcomer, leaving))
            && draft.SwapPositionAndBattingOrder(leaving, draft.EditingOrder.Find(cell => cell.id == substitute.id)!))
        {
            leaving = draft.EditingOrder.Find(cell => cell.id == id)!;
            newcomer = From(Outside(leaving, draft.EditingOrder), leaving);
        }
        else substitute = null;
        return newcomer != null && draft.AppointAsMember(leaving, new(newcomer)) ? substitute ?? newcomer : null;
    }

    /// The team's gain with the best candidate on a free seat. Null when there is none.
    public static int? GainByFilling(this LineUpDraft draft, TeamCharacter seat) => From(Outside(seat, draft.EditingOrder), seat) is { } girl
        ? draft.StrengthWith(new(girl), seat).Score.TotalScore - draft.EditingStrength.Score.TotalScore : null;

    static IEnumerable<Character> Outside(TeamCharacter place, List<TeamCharacter> team) =>
        Player.Character.Characters.Where(girl => girl.CharacterMaster?.IsMaterial() == false && !girl.IsInPractice()
            && place.IsOpenTo(girl) && girl.GoesWith(team));

    /// She is compatible with everybody in the team.
    internal static bool GoesWith(this Character girl, List<TeamCharacter> team) =>
        team.TrueForAll(cell => cell.Character?.CharacterProfileId != girl.CharacterProfileId && cell.CanCoexistWith(girl));

    static Character? From(IEnumerable<Character> girls, TeamCharacter place) => girls.MaxBy(girl => ScoreOf(girl, place));

    static int ScoreOf(Character girl, TeamCharacter place) =>
        girl.GetAutoCompositionScore(Position.IsPositionRelatePitcher(place.TargetPosition), place.TargetPosition, OrderRecommendEnum.Balance);
}
