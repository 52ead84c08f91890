using Quorvin.Utility;

namespace Quorvin.Scene;

/// Who has come with a draw, until the player has seen them. Whoever closes the game during the show meets them at home.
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

    /// Leads to them. False when nobody waits.
    public static bool Open()
    {
        if (Unseen.Take<Content>(Key) is not { } unseen) return false;
        List<Character> cards = [.. Player.Character.GetCharacterByIdKeepOrder(unseen.cards).OfType<Character>()];
        if (cards.Count == 0) return false;
        GachaResultScene.ChangeScene(new() { characters = cards, freebies = unseen.freebies, isShowOver = true });
        return true;
    }
}
