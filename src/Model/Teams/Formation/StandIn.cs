using Quorvin.Model;
using Quorvin.Scene.OrderFormation.Data;

namespace Quorvin.Scene.OrderFormation.Logic;

/// Who takes the place of a girl that leaves the team.
public static class StandIn
{
    /// Somebody from the bench moves up if she is better there than anybody from outside, who then sits down in her place. Nobody else leaves.
    /// False when the player has to choose.
    public static bool Relieve(this LineUpDraft draft, TeamCharacter leaving)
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
        return newcomer != null && draft.AppointAsMember(leaving, new(newcomer));
    }

    static IEnumerable<Character> Outside(TeamCharacter place, List<TeamCharacter> team) =>
        Player.Character.Characters.Where(girl => girl.CharacterMaster?.IsMaterial() == false && !girl.IsInPractice() && place.IsOpenTo(girl)
            && team.TrueForAll(cell => cell.Character?.CharacterProfileId != girl.CharacterProfileId && cell.CanCoexistWith(girl)));

    static Character? From(IEnumerable<Character> girls, TeamCharacter place) => girls.MaxBy(girl => ScoreOf(girl, place));

    static int ScoreOf(Character girl, TeamCharacter place) =>
        girl.GetAutoCompositionScore(Position.IsPositionRelatePitcher(place.TargetPosition), place.TargetPosition, OrderRecommendEnum.Balance);
}
