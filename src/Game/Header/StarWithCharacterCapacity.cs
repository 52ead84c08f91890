namespace Quorvin.GUI;

/// Gems, and how many more players the club can take.
public sealed class StarWithCharacterCapacity : Component
{
    [Layout] readonly Text characterAmount = null!, star = null!;
    [Layout] readonly Text? starPiece;
    [Layout] readonly Button starButton = null!;

    protected override void OnCreated()
    {
        starButton.OnSeenClick(StarTexts.Buy);
        Watch(() => Player.User.User, user => StarTexts.Show(user, star, starPiece));
        Watch(() => Player.Character.IsValid() ? (Player.Character.Characters.Count, Player.User.User?.characterCapacity) : default, ShowAmount);
    }

    void ShowAmount((int Count, int? Capacity) roster)
    {
        if (roster.Capacity is { } capacity) characterAmount.Value = AmountText(roster.Count, capacity);
    }

    /// A full roster is red: it blocks matches and trainings that bring new members.
    public static string AmountText(int count, int capacity) =>
        Localize.I.Format(count >= capacity ? "ScoutCharacterAmountWarning" : "ScoutCharacterAmount", count, capacity);
}
