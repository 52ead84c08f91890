using Quorvin.Scene.OrderFormation.Data;

namespace Quorvin.Scene;

public static class LineUpParts
{
    extension(Component part)
    {
        /// The line-up screen that contains the component. Null elsewhere, and after the screen was closed.
        public ILineUpScreen? LineUpScreen => part.Object.InParents<ILineUpScreen>();

        /// The line-up that is edited on that screen.
        public LineUpDraft Draft => part.LineUpScreen?.Draft ?? throw new InvalidOperationException($"{part.Object} lies on no line-up's screen");
    }
}
