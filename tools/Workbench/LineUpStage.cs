/*
 * Builds a canvas with a sky behind it and adds this component with an initialized draft, so that
 * views of the line-up can be placed there.
 */
using Quorvin.Engine;
using Quorvin.Scene;
using Quorvin.Scene.OrderFormation.Data;

namespace Quorvin.Workbench;

/// A screen for single views of the line-up.
sealed class LineUpStage : Component, ILineUpScreen
{
    public LineUpDraft Draft { get; } = new();

    public static SceneObject Open()
    {
        var canvas = Layouts.Parse("""<Canvas><Image picture="ui/backgrounds/sky" mode="cover" fillsWindow="true" /></Canvas>""").Copy();
        canvas.Add<LineUpStage>().Draft.Init();
        return canvas;
    }
}
