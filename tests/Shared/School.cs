/*
 * Fills the static Player, SharedConstants and match modes from content files, without starting a
 * game or server. Open comes first, because it clears Player and sets the records that the other
 * methods build on. After that Own adds cards to the player's list, and With swaps the rows of a
 * master table.
 */
using System.Text;

namespace Quorvin.Model;

/// A new school: the server's constants, the real tables, and the first team.
static class School
{
    public static TestHost Open()
    {
        var host = new TestHost();
        Modes.Enter();
        Player.Clear();
        SharedConstants.I = GameJson.ReadFields<Constants.Constants>(Content("server/constants.json"))!;
        var player = GameJson.Read<NewPlayer>(Content("server/newplayer.json"))!;
        Player.Character.Set(new() { characters = player.characters });
        Player.CharacterProfiles.Set(new() { characterProfiles = player.characterProfiles });
        Player.Team.Set(new() { order = player.order });
        Player.User.Set(new() { user = player.user });
        Player.Item.Set(new() { items = player.items });
        return host;
    }

    /// The cards of all girls.
    public static IEnumerable<Master.Character> Girls => Manager.Master.Character.Where(card => !card.IsMaterial());

    /// Gives the player a card of any kind.
    public static Character Own(int characterId, int level = 1, ulong? id = null)
    {
        var card = Manager.Master.Character.CreateCharacterByCharacterId(characterId, level)!;
        // Counts up with the list: with 12 cards owned the next gets 1012. A test that passes its
        // own ids should keep clear of this range, and removing a card lets a number come up
        // again.
        card.id = id ?? 1000 + (ulong)Player.Character.Characters.Count;
        Player.Character.Characters.Add(card);
        return card;
    }

    public static void Own(IEnumerable<Master.Character> cards, int level)
    {
        foreach (var card in cards) Own(card.id, level);
    }

    /// Replaces the rows of a table until the end of the test.
    public static IDisposable With<T>(Table<T> table, params List<T> rows) where T : class, Master.IMasterRecordKey, new()
    {
        // The former list isn't kept. Disposing the result calls table.Clear, so hold on to it for
        // as long as the rows are needed.
        table.ObjectList = rows;
        return R3.Disposable.Create(table.Clear);
    }

    static string Content(string path) => Encoding.UTF8.GetString(ContentFiles.Read(path)!);

    class NewPlayer
    {
        public User user = new();
        public List<Character> characters = [];
        public Team order = new();
        public List<Item> items = [];
        public List<PlayerCharacterProfile> characterProfiles = [];
    }
}
