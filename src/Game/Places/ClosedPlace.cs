namespace Quorvin;

/// Why the player can't go somewhere yet. Doors, menu and links all say the same.
/// <param name="Words">A whole sentence.</param>
/// <param name="Tag">A word or two that hang at its door.</param>
/// <param name="Rank">The school rank that opens it; 0 when it waits for something else.</param>
public sealed record ClosedPlace(string Words, string Tag, int Rank = 0)
{
    /// So many ranks are the work of weeks, and their number would only discourage.
    const int FarRanks = 10;

    Action? explain;

    public bool IsFar { get; private init; }

    /// Null when nothing is in the way.
    public static ClosedPlace? Find(Place place)
    {
        int rank = place.Rank(), reached = Player.User.User?.youthRank ?? 0;
        if (rank <= reached) return place.IsOpen() ? null : new(Localize.I.Get("DoorClosedNow"), Localize.I.Get("DoorLater"));
        bool isFar = rank - reached > FarRanks;
        return new(Localize.I.Format("ChapterUnlockConditionYouthRank", rank), isFar ? Localize.I.Get("DoorLater") : Localize.I.Format("DoorRank", rank), rank)
        {
            IsFar = isFar,
            explain = place.RankDialog is var (title, words) ? () => Explain(Localize.I.Get(title), Localize.I.Format(words, rank)) : null,
        };
    }

    /// In the dialog that the place has for this, or else as the caller says a sentence.
    public void Tell(Action<string> say)
    {
        if (explain != null) explain();
        else say(Words);
    }

    static void Explain(string title, string words)
    {
        AudioManager.I.PlaySe(Sound.Refusal);
        DialogUtil.showOkDialog(title, words);
    }
}
