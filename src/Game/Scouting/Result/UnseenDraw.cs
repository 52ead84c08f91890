using Quorvin.Utility;

namespace Quorvin.Scene;

/// Remembers the cards of a draw until the player has seen them. If she closes the game during the animation, the home screen shows them.
public static class UnseenDraw
{
    const string Key = "ScoutUnseenDraw";

    sealed class Content : Unseen
    {
        public List<ulong> cards = [];
        public List<ScoutFreebie> freebies = [];
    }

    public static void Keep(GachaResultScene.Argument draw) => Unseen.Keep(new Content
    {
        cards = draw.characters.ConvertAll(card => card.id), freebies = draw.freebies,
    }, Key);

    public static void Forget() => CryptedStoryStore.DeleteBackup(Key);

    /// Shows the unseen cards. False when there are none.
    public static bool Open()
    {
        if (Unseen.Take<Content>(Key) is not { } unseen) return false;
        List<Character> cards = [.. Player.Character.GetCharacterByIdKeepOrder(unseen.cards).OfType<Character>()];
        if (cards.Count == 0) return false;
        GachaResultScene.ChangeScene(new() { characters = cards, freebies = unseen.freebies, isShowOver = true });
        return true;
    }
}
