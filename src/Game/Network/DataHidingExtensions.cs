using System.Collections;

namespace Quorvin;

public static class DataHidingExtensions
{
    extension(DataHidingManager)
    {
        /// Runs the callback once the list is there and current. Until then <paramref name="content"/> is not shown.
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
                // What was hidden before will do.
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

        /// The same for a step sequence that waits for it.
        public static IEnumerator CheckUpdateModelAsEnumerator()
        {
            yield return Wait.For(done => DataHidingManager.CheckUpdateModel(done));
        }
    }
}
