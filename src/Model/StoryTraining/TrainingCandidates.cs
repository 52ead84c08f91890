using Quorvin.Model;

namespace Quorvin.Success;

/// The candidates for each place in the line-up for a training story.
public static class TrainingCandidates
{
    /// Other cards of the current girl come last.
    public static List<Character> For(SuccessOrder order, TeamCharacter place)
    {
        var cards = Player.Character.Trainable;
        var present = place.Character;
        return
        [
            .. cards.Where(card => Fits(card, place) && !order.InOrder(card)),
            .. cards.Where(card => present != null && card.id != present.id && IsSame(card, present) && Fits(card, place)),
        ];
    }

    /// Adds her in her own position, or in an empty place. False when the player has to choose whom she replaces.
    public static bool Place(SuccessMyOrder order, Character girl)
    {
        var places = order.GetStartingMemberList();
        var own = places.Find(place => IsSame(place.Character, girl));
        if (own?.Character is { } other && other.IsPitcher() != girl.IsPitcher()) return false;
        if ((own ?? places.Find(place => place.id == 0 && IsPitchersPlace(place) == girl.IsPitcher())) is not { } chosen) return false;
        order.SetOrderCharacter(chosen.battingOrder, girl.id);
        return true;
    }

    public static bool MayReplace(Character girl, TeamCharacter place) => place.Character != null && Fits(girl, place);

    /// If another card of the same girl is in the line-up, its place becomes empty.
    public static void Replace(SuccessMyOrder order, Character girl, TeamCharacter place)
    {
        foreach (var other in order.GetStartingMemberList().Where(other => IsSame(other.Character, girl))) other.id = 0;
        order.SetOrderCharacter(place.battingOrder, girl.id);
    }

    // Only UR pitchers can play in all positions.
    static bool Fits(Character card, TeamCharacter place) => card.IsPitcher() == IsPitchersPlace(place) || card.Rarity > RarityEnum.SSR;

    static bool IsPitchersPlace(TeamCharacter place) => place.Position == Position.Index.Pitcher;
    static bool IsSame(Character? one, Character other) => one?.CharacterMaster?.IsSameGroup(other.CharacterMaster!) == true;
}
