namespace Quorvin.Scene.Stair;

/// Neither taps nor the back key reach the steps while somebody holds this.
public sealed class PreventInputScene : IDisposable
{
    OrivelleStairTopScene? scene;

    public PreventInputScene(OrivelleStairTopScene scene)
    {
        this.scene = scene;
        scene.TouchHolds++;
    }

    public void Dispose()
    {
        if (scene != null) scene.TouchHolds--;
        scene = null;
    }
}
