using Quorvin.Scene.OrderFormation.Data;

namespace Quorvin.Scene;

public static class LineUpParts
{
    extension(Component part)
    {
        /// The one on which it lies. Null elsewhere, and once the screen is gone.
        public ILineUpScreen? LineUpScreen => part.Object.InParents<ILineUpScreen>();

        /// The line-up that is edited there.
        public LineUpDraft Draft => part.LineUpScreen?.Draft ?? throw new InvalidOperationException($"{part.Object} lies on no line-up's screen");
    }
}
