using System.Collections.Concurrent;

namespace Quorvin.Model;

/// A list of cards with fast access by id. It can be read on worker threads while it changes.
sealed class CardList
{
    readonly ConcurrentDictionary<ulong, int> places = [];

    public Character? Find(List<Character> cards, ulong id)
    {
        if (places.TryGetValue(id, out int at) && at < cards.Count && cards[at].id == id) return cards[at];
        for (at = 0; at < cards.Count; at++)
        {
            if (cards[at].id != id) continue;
            places[id] = at;
            return cards[at];
        }
        return null;
    }
}
