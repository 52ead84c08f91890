namespace Quorvin.Scene.Stair;

/// Blocks taps and the back key on the steps until it is disposed.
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
