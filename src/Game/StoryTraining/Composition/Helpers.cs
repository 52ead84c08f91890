namespace Quorvin.Success;

/// Captains of other schools who can join a training run.
static class Helpers
{
    /// The list is filled up to this number with strangers.
    const int Enough = 15;

    /// Those who suit the story come first.
    public static List<Supporter> For(UserSuccessStory story)
    {
        var friends = Player.Friendship.AllFriends.ConvertAll(friend => friend.ToSupporter());
        var others = Player.Supporter.Supporters.Where(other => friends.TrueForAll(friend => friend.id != other.id))
            .Take(Math.Max(0, Enough - friends.Count));
        return [.. friends.Concat(others).Where(helper => helper.supportCharacter != null)
            .OrderByDescending(helper => Suits(helper, story))
            .ThenBy(helper => helper.supportCharacter!.CharacterMaster?.element)
            .ThenByDescending(helper => helper.supportCharacter!.Rarity)];
    }

    /// The game's choice.
    public static Supporter? Best(UserSuccessStory story) => For(story).MaxBy(helper => (Suits(helper, story), helper.supportCharacter!.Rarity));

    static bool Suits(Supporter helper, UserSuccessStory story) =>
        helper.supportCharacter!.CharacterMaster is { } card && ((int)story.recommendElements & 1 << card.element) != 0;
}
