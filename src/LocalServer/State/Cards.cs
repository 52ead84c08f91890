using System.Text;

namespace Quorvin.LocalServer;

/// A place where a school has cards, each a record of its own. A damaged one costs only that card.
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

    /// To change the card. Refuses the request when the school has no such card.
    public Character this[ulong id] => documents.Find<Character>(NameOf(id)) ?? throw new Refusal(Reason.UnknownCard);

    /// For looking only.
    public Character? Look(ulong id) => documents.Look<Character>(NameOf(id));

    /// The same id, unless there is no such card.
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

    /// All cards, for looking only.
    public IEnumerable<Character> All => documents.All<Character>(prefix);

    /// The list as the game asks for it. There may be hundreds, so their stored texts are put together.
    public byte[] ToJson() => Encoding.UTF8.GetBytes($"{{\"characters\":[{string.Join(',', documents.Texts(prefix))}]}}");

    // Of one length, so that they come in order.
    string NameOf(ulong id) => $"{prefix}{id:D10}";
}
