using Quorvin.Scene.OrderFormation.Data;

namespace Quorvin.Scene;

/// The least of a line-up's screen: a draft of the school's team, for a single view.
sealed class LineUpStage : Component, ILineUpScreen
{
    public LineUpDraft Draft { get; } = new();

    public static SceneObject Show(TestHost host, string xml)
    {
        var stage = host.Show("<Object />").Add<LineUpStage>();
        stage.Draft.Init();
        var shown = Layouts.Parse(xml).Copy(stage.Object);
        host.Step();
        return shown;
    }
}
