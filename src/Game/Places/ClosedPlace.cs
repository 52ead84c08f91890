namespace Quorvin;

/// Why the player can't go somewhere yet. Doors, menu and links all say the same.
/// <param name="Rank">The school rank that opens it; 0 when it waits for something else.</param>
/// <param name="IsFar">So many ranks are the work of weeks, and their number would only discourage.</param>
public sealed record ClosedPlace(Place Place, int Rank, bool IsFar)
{
    const int FarRanks = 10;

    /// A whole sentence.
    public string Words => Rank == 0 ? Localize.I.Get("DoorClosedNow") : Localize.I.Format("ChapterUnlockConditionYouthRank", Rank);

    /// A word or two that hang at its door.
    public string Tag => Rank == 0 || IsFar ? Localize.I.Get("DoorLater") : Localize.I.Format("DoorRank", Rank);

    /// Null when nothing is in the way.
    public static ClosedPlace? Find(Place place)
    {
        int rank = place.Rank(), reached = Player.User.User?.youthRank ?? 0;
        if (rank > reached) return new(place, rank, rank - reached > FarRanks);
        return place.IsOpen() ? null : new(place, 0, IsFar: false);
    }

    /// In the dialog that the place has for this, or else as the caller says a sentence.
    public void Tell(Action<string> say)
    {
        if (Rank > 0 && Place.RankDialog is var (title, words)) Explain(Localize.I.Get(title), Localize.I.Format(words, Rank));
        else say(Words);
    }

    static void Explain(string title, string words)
    {
        DialogUtil.ShowRefusal(title, words);
    }
}
