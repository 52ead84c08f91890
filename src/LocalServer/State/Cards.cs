using System.Collections;
using Quorvin.Model;

namespace Quorvin.LocalServer;

/// The cards of one school, each a record of its own. To change one, take it out by its id; the list is for looking.
public sealed class Cards(Documents documents) : IEnumerable<Character>
{
    const string Prefix = "card/";

    public Character? Find(ulong id) => documents.Find<Character>(NameOf(id));

    /// Refuses the request when the school has no such card.
    public Character this[ulong id] => Find(id) ?? throw new Refusal(Reason.UnknownCard);

    /// For looking, like the list.
    public Character? Look(ulong id) => documents.Look<Character>(NameOf(id));

    public void Add(Character card)
    {
        var counters = documents.Get<Counters>("counters");
        if (card.id == 0) card.id = counters.card + 1;
        counters.card = Math.Max(counters.card, card.id);
        documents.Set(NameOf(card.id), card);
    }

    public void Remove(ulong id) => documents.Set(NameOf(id), null);

    public IEnumerator<Character> GetEnumerator() => documents.All<Character>(Prefix).OrderBy(card => card.id).GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    static string NameOf(ulong id) => $"{Prefix}{id}";
}
