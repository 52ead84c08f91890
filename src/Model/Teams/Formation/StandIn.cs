using Quorvin.Model;

namespace Quorvin.Scene.OrderFormation.Logic;

/// Somebody from outside the team for one place in it.
public static class StandIn
{
    /// The best who makes nobody else leave, or null.
    public static Character? For(TeamCharacter place, List<TeamCharacter> team)
    {
        var position = place.TargetPosition;
        bool pitches = Position.IsPositionRelatePitcher(position);
        return Player.Character.Characters.FindAll(girl => girl.CharacterMaster?.IsMaterial() == false && !girl.IsInPractice() && place.IsOpenTo(girl)
                && team.TrueForAll(cell => cell.Character?.CharacterProfileId != girl.CharacterProfileId && cell.CanCoexistWith(girl)))
            .MaxBy(girl => girl.GetAutoCompositionScore(pitches, position, OrderRecommendEnum.Balance));
    }
}
