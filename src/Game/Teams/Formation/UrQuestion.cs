using Quorvin.Scene.OrderFormation.Data;
using R3;

namespace Quorvin.Scene.OrderFormation.UI;

public static class UrQuestion
{
    extension(Context)
    {
        /// Asks whether somebody may be driven out of the team.
        public static Observable<bool> CheckUrAssign() => OkCancelDialog.ShowYesNoDialog(
            Localize.I.Get("OrderReplaceUrCharacterSelectedDialogTitle"), Localize.I.Get("OrderReplaceUrCharacterSelectedDialogDescription"));
    }
}
