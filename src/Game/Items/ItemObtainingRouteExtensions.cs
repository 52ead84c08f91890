/*
 * Runs the callback at once while the loaded routes are valid; otherwise requests them first, and
 * a failed request goes to TellRefusal without running the callback.
 */
namespace Quorvin;

public static class ItemObtainingRouteExtensions
{
    extension(ItemObtainingRouteController controller)
    {
        /// Loads the data again when it is too old.
        public void CheckUpdateModel(Action callBack)
        {
            if (controller.IsValid()) callBack();
            else NetworkManager.I.Connect(new TaskListInfo(new ItemObtainingRouteTask())
            {
                OnSuccess = callBack, OnError = NetworkManager.TellRefusal,
            });
        }
    }
}
