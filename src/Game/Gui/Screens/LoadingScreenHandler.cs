using System.Collections;

namespace Quorvin.GUI;

public sealed partial class LoadingScreen
{
    /// One hold on the loading screen. Use it with "using": it blocks all input until it is disposed.
    public sealed class Handler(LoadingScreen? screen) : IDisposable
    {
        LoadingScreen? screen = screen;

        LoadingScreen? Screen => screen.Alive() ? screen : null;

        // Without a loading screen, every state counts as reached, so that nothing waits forever.
        public bool Showing => Screen is not { currentSequence: Sequence.Hidden };
        public bool Hiding => !Showing;
        public bool Shown => Screen is null or { currentSequence: Sequence.Shown };
        public bool Hidden => Screen is null or { currentSequence: Sequence.Hidden };
        public ScreenType CurrentScreenType => Screen?.currentScreenType ?? ScreenType.None;

        public void Show(ScreenType type) => Screen?.Retain(this, type);
        public void Hide() => Screen?.Release(this);

        public void Dispose()
        {
            Hide();
            screen = null;
        }

        public IEnumerator WaitForShown()
        {
            while (!Shown) yield return null;
        }

        /// Waits until the player had time to read a tip that has just appeared.
        public IEnumerator WaitForReader()
        {
            while (Screen is { HasFreshTip: true }) yield return null;
        }

        public IEnumerator WaitForHidden()
        {
            while (!Hidden) yield return null;
        }
    }
}
