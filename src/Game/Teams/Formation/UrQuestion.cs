using Quorvin.Scene.OrderFormation.Data;
using Quorvin.Scene.OrderFormation.Logic;
using R3;

namespace Quorvin.Scene.OrderFormation.UI;

public static class UrQuestion
{
    extension(Context)
    {
        /// Lets a newcomer take a place. When she drives out others, the player has to agree.
        public static void Appoint(TeamCharacter newcomer, TeamCharacter place)
        {
            if (OrderManipulationLogic.SameUniqCharacterInOrderExist(newcomer, place)) CheckUrAssign().Where(agreed => agreed).Subscribe(_ => Take());
            else Take();

            void Take()
            {
                if (OrderManipulationLogic.AppointAsMember(place, newcomer)) OrderFormationScene.CurrentInstance?.GetView(ViewType.ReplaceCompare)?.Exit();
            }
        }

        public static Observable<bool> CheckUrAssign() => OkCancelDialog.ShowYesNoDialog(
            Localize.I.Get("OrderReplaceUrCharacterSelectedDialogTitle"), Localize.I.Get("OrderReplaceUrCharacterSelectedDialogDescription"));
    }
}
