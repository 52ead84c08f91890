/*
 * Shows the figure and names of one companion, and closes with true whether the player presses OK
 * or goes back.
 */
using Quorvin.Characters;

namespace Quorvin.Dialog;

/// Announces a new companion.
public sealed class AdventureCompanionDialog : DialogBase<AdventureCompanionDialog, Character, bool>
{
    [Layout] readonly SmallFigure girl = null!;
    [Layout] readonly Text words = null!;
    [Layout] readonly Button okButton = null!;

    protected override void OnCreated() => okButton.OnOneClick(OnBackEvent);

    protected override void OnBackEvent() => Close(true);

    public override void Show(Character companion)
    {
        girl.Person = PersonIds.Of(companion);
        // Without master data the names are passed as null, so the lookup itself does not throw.
        words.Value = Localize.I.Format("OrivelleAdventureScoutSuccessDescription", companion.CharacterMaster?.asKnownAs, companion.ProfileMaster?.FullName);
    }
}
