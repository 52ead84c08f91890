using Quorvin.Model;
using Quorvin.Scene.OrderFormation.Data;
using Quorvin.Scene.OrderFormation.Logic;
using R3;

namespace Quorvin.Scene.OrderFormation.UI;

public static class UrQuestion
{
    extension(Context)
    {
        /// Goes on when the player agrees to everybody leaving whom a newcomer drives out.
        public static void MakeRoomFor(TeamCharacter newcomer, Action next)
        {
            if (OrderManipulationLogic.SameUniqCharacterInOrderExist(newcomer)) CheckUrAssign().Where(agreed => agreed).Subscribe(_ => next());
            else next();
        }

        public static Observable<bool> CheckUrAssign() => OkCancelDialog.ShowYesNoDialog(
            Localize.I.Get("OrderReplaceUrCharacterSelectedDialogTitle"), Localize.I.Get("OrderReplaceUrCharacterSelectedDialogDescription"));
    }
}
