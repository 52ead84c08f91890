namespace Quorvin.GUI;

/// Gems, and how many players the club still takes.
public sealed class StarWithCharacterCapacity : Component
{
    [Layout] readonly Text characterAmount = null!, star = null!;
    [Layout] readonly Text? starPiece;
    [Layout] readonly Button starButton = null!;

    protected override void OnCreated()
    {
        starButton.OnOneClick(StarTexts.Buy);
        Watch(() => Player.User.User, user => StarTexts.Show(user, star, starPiece));
        Watch(() => Player.Character.IsValid() ? (Player.Character.Characters.Count, Player.User.User?.characterCapacity) : default, ShowAmount);
    }

    void ShowAmount((int Count, int? Capacity) roster)
    {
        if (roster.Capacity is { } capacity)
            characterAmount.Value = Localize.I.Format(roster.Count > capacity ? "ScoutCharacterAmountWarning" : "ScoutCharacterAmount", roster.Count, capacity);
    }
}
