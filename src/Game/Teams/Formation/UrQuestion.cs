/*
 * Puts a girl into the edited line-up and handles the questions and notes around it. Appoint asks
 * first if the draft reports a conflict, and Take then makes the change and shows one note at
 * most. TellParting only informs, so its dialog has no cancel button.
 */
using Quorvin.Scene.OrderFormation.Logic;
using R3;

namespace Quorvin.Scene.OrderFormation.UI;

public static class UrQuestion
{
    extension(ILineUpScreen screen)
    {
        /// Adds a girl to a place. If other girls have to leave for her, the player has to confirm it.
        public void Appoint(TeamCharacter newcomer, TeamCharacter place)
        {
            // A refusal is filtered out, so the line-up stays as it is. Without a conflict Take
            // runs at once.
            if (screen.Draft.SameUniqCharacterInOrderExist(newcomer, place)) CheckUrAssign().Where(agreed => agreed).Subscribe(_ => Take());
            else Take();

            void Take()
            {
                // Read before AppointAsMember changes the draft; afterwards there would be nothing
                // to compare with.
                var (before, captain) = (screen.Draft.EditingStrength.Score, screen.Draft.EditingCaptainId);
                // If the draft declines, the comparison stays open and no note appears.
                if (!screen.Draft.AppointAsMember(place, newcomer)) return;
                screen.GetView(ViewType.ReplaceCompare)?.Exit();
                var now = screen.Draft.EditingStrength.Score;
                // The note about the bench goes first; a new captain is mentioned only without it.
                if (now.IsLoweredByBench(before))
                    PassingNote.Show(Localize.I.Format("LineUpBenchFilled", newcomer.Character?.ProfileMaster?.firstName), "InfoToast");
                else if (screen.Draft.NewCaptainSince(captain) is { } words) PassingNote.Show(words, "InfoToast");
            }
        }

        public static Observable<bool> CheckUrAssign() => OkCancelDialog.ShowYesNoDialog(
            Localize.I.Get("OrderReplaceUrCharacterSelectedDialogTitle"), Localize.I.Get("OrderReplaceUrCharacterSelectedDialogDescription"));
    }

    /// Some members of a saved line-up are no longer compatible, and are removed.
    public static Observable<bool> TellParting() => OkCancelDialog.OpenAsObservable(new()
    {
        title = Localize.I.Get("UrConstraintInOrderTitle"),
        description = Localize.I.Get("UrConstraintInOrderDescription"),
        okButton = new() { text = Localize.I.Get("Ok"), se = Sound.Cancel },
        cancelButton = null,
    });
}
