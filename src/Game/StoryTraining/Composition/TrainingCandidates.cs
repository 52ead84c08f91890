using Quorvin.Model.Enum;

namespace Quorvin.Success;

/// Who can take which place in the line-up for a training story.
public static class TrainingCandidates
{
    /// Other cards of the girl who stands there come last.
    public static List<Character> For(SuccessOrder order, TeamCharacter place)
    {
        var cards = Player.Character.Characters.Where(card => card.CharacterMaster?.IsMaterial() == false && !card.IsInPractice()).ToList();
        var present = place.Character;
        return
        [
            .. cards.Where(card => Fits(card, place) && !order.InOrder(card)),
            .. cards.Where(card => present != null && card.id != present.id && card.CharacterMaster!.IsSameGroup(present.CharacterMaster!) && Fits(card, place)),
        ];
    }

    /// Puts her where she fits best: her own place, an empty one, or that of somebody with her job.
    public static void Place(SuccessMyOrder order, Character girl)
    {
        var places = order.GetStartingMemberList();
        var own = places.Find(place => place.Character?.CharacterMaster?.IsSameGroup(girl.CharacterMaster!) == true);
        if (own != null && !Fits(girl, own)) own.id = 0;
        var chosen = own != null && Fits(girl, own) ? own : places.Find(place => place.id == 0 && Fits(girl, place)) ?? places.Find(place => Fits(girl, place));
        if (chosen != null) order.SetOrderCharacter(chosen.battingOrder, girl.id);
    }

    // Only the best can do both.
    static bool Fits(Character card, TeamCharacter place) => card.IsPitcher() == (place.Position == Position.Index.Pitcher) || card.Rarity > RarityEnum.SSR;
}
