/*
 * Shows the gems, and the number of characters beside the capacity, both kept up to date by
 * watches.
 */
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
        // -1 means that the data isn't there yet. ShowAmount leaves on it, which is why it may use
        // User without a check.
        Watch(() => Player.Character.IsValid() && Player.User.User != null ? Player.Character.Characters.Count : -1, ShowAmount);
    }

    void ShowAmount(int count)
    {
        if (count < 0) return;
        int capacity = Player.User.User!.characterCapacity;
        // A club that is exactly full, 30 of 30, still gets the plain text; 31 of 30 gets the
        // warning.
        characterAmount.Value = Localize.I.Format(count > capacity ? "ScoutCharacterAmountWarning" : "ScoutCharacterAmount", count, capacity);
    }
}
