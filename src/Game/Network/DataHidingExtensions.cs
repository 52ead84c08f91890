using System.Collections;

namespace Quorvin;

public static class DataHidingExtensions
{
    extension(DataHidingManager)
    {
        /// Runs the callback once the list is loaded and current. Until then <paramref name="content"/> is hidden.
        public static void CheckUpdateModel(Action callBack, SceneObject? content = null)
        {
            if (DataHidingManager.IsCurrent())
            {
                callBack();
                return;
            }
            content?.Active = false;
            NetworkManager.I.Connect(new(new DataHidingTask())
            {
                OnSuccess = () =>
                {
                    Show();
                    DataHidingManager.NotifyUpdate();
                },
                // Falls back to the previous list.
                OnError = error =>
                {
                    Log.Error($"The request failed: {error.Code}");
                    Show();
                },
            });

            void Show()
            {
                content?.Active = true;
                callBack();
            }
        }

        /// The same as a coroutine.
        public static IEnumerator CheckUpdateModelAsEnumerator()
        {
            yield return Wait.For(done => DataHidingManager.CheckUpdateModel(done));
        }
    }
}
