namespace Quorvin;

/// Why the player can't go somewhere yet. Doors, menu and links all say the same.
/// <param name="Words">A whole sentence.</param>
/// <param name="Tag">A word or two that hang at its door.</param>
/// <param name="Rank">The school rank that opens it; 0 when it waits for something else.</param>
public sealed record ClosedPlace(string Words, string Tag, int Rank = 0)
{
    Action? explain;

    /// Null when nothing is in the way.
    public static ClosedPlace? Find(Place place)
    {
        int rank = place.Rank();
        if (rank <= (Player.User.User?.youthRank ?? 0)) return place.IsOpen() ? null : new(Localize.I.Get("DoorClosedNow"), Localize.I.Get("DoorLater"));
        return new(Localize.I.Format("ChapterUnlockConditionYouthRank", rank), Localize.I.Format("DoorRank", rank), rank)
        {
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
