using Quorvin.Scene.OrderFormation.Data;

namespace Quorvin.Scene;

/// A minimal line-up screen for testing a single view: a draft of the school's team.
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
