namespace Quorvin;

/// Why the player can't go to a place yet. Buttons, menu and links all use the same text.
/// <param name="Rank">The school rank that unlocks it; 0 when there is another condition.</param>
/// <param name="IsFar">The rank is weeks away, so the number is hidden, because it would only discourage the player.</param>
public sealed record ClosedPlace(Place Place, int Rank, bool IsFar)
{
    const int FarRanks = 10;

    /// The reason as a whole sentence.
    public string Words => Rank == 0 ? Localize.I.Get("DoorClosedNow") : Localize.I.Format("ChapterUnlockConditionYouthRank", Rank);

    /// The reason in one or two words, for the sign at the button.
    public string Tag => Rank == 0 || IsFar ? Localize.I.Get("DoorLater") : Localize.I.Format("DoorRank", Rank);

    /// Null when the place is open.
    public static ClosedPlace? Find(Place place)
    {
        int rank = place.Rank(), reached = Player.User.User?.youthRank ?? 0;
        if (rank > reached) return new(place, rank, rank - reached > FarRanks);
        return place.IsOpen() ? null : new(place, 0, IsFar: false);
    }

    /// Shows the place's own dialog, or else passes the sentence to the caller.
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
