/*
 * Holds the list of owned cards and keeps the ids of new ones in the preferences. They are stored
 * as one text with commas, which is parsed anew for each query and replaced as a whole by each
 * change.
 */
namespace Quorvin.Model;

/// The cards that the player owns.
public class PlayerCharacter
{
    /// Cards that were added since the player last opened the list.
    public static readonly New newCharacter = new();

    /// <summary>
    /// Null counts as not loaded, unlike an empty list.
    /// </summary>
    public List<Character>? characters;

    public sealed class New
    {
        const string key = "PlayerCharacter.New.NewCharacterId";

        /// An unreadable entry is skipped.
        public IEnumerable<ulong> CharacterIds()
        {
            foreach (string word in PrefUtil.GetString(key).Split(',', StringSplitOptions.RemoveEmptyEntries))
                if (ulong.TryParse(word, out ulong id)) yield return id;
                else Log.ErrorOnce($"[PlayerCharacter.New] '{key}' holds something that is no id");
        }

        public void SetIds(IEnumerable<ulong> ids) => PrefUtil.SetString(key, string.Join(",", ids));

        /// <summary>
        /// The empty text reads back as no ids, because empty entries are dropped.
        /// </summary>
        public void Reset() => SetIds([]);

        public void Add(Character character) => Add([character.id]);

        public void Add(IEnumerable<Character> characters) => Add(characters.Select(character => character.id));

        /// <summary>
        /// Ids that are already stored are not filtered out.
        /// </summary>
        public void Add(IEnumerable<ulong> ids) => SetIds([.. CharacterIds(), .. ids]);

        public bool Contains(Character? character) => character != null && CharacterIds().Contains(character.id);
    }
}
