using System.Text;

namespace Quorvin.LocalServer;

/// A collection of cards, each of which is a separate record. If one is damaged, only that card is lost.
public sealed class Cards
{
    readonly Documents documents;
    readonly string prefix;

    internal Cards(Documents documents, string prefix)
    {
        (this.documents, this.prefix) = (documents, prefix);
        documents.LeaveOutDamaged<Character>(prefix);
    }

    public int Count => documents.Count(prefix);

    /// Returns the card for changes. Refuses the request when the school doesn't have it.
    public Character this[ulong id] => documents.Find<Character>(NameOf(id)) ?? throw new Refusal(Reason.UnknownCard);

    /// Read-only.
    public Character? Look(ulong id) => documents.Look<Character>(NameOf(id));

    /// Returns the id, or 0 when there is no such card.
    public ulong Owned(ulong id) => Look(id) != null ? id : throw new Refusal(Reason.UnknownCard);

    public void Add(Character card)
    {
        var counters = documents.Get<Counters>("counters");
        if (card.id == 0) card.id = counters.card + 1;
        counters.card = Math.Max(counters.card, card.id);
        documents.Set(NameOf(card.id), card);
    }

    public void Remove(ulong id) => documents.Set(NameOf(id), null);

    public void Move(ulong id, Cards place)
    {
        var card = this[id];
        Remove(id);
        place.Add(card);
    }

    /// All cards, read-only.
    public IEnumerable<Character> All => documents.All<Character>(prefix);

    /// The list in the game's format. There may be hundreds of cards, so their stored texts are joined without parsing.
    public byte[] ToJson() => Encoding.UTF8.GetBytes($"{{\"characters\":[{string.Join(',', documents.Texts(prefix))}]}}");

    // With a fixed length, so that they are sorted correctly.
    string NameOf(ulong id) => $"{prefix}{id:D10}";
}
