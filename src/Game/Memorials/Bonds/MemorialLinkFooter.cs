namespace Quorvin.Scene;

/// The signs of a card's bonds, which lead to them.
public sealed class MemorialLinkFooter : MemorialLinkIconList
{
    [Layout] readonly Button memorialLinkButton = null!;

    protected override void OnCreated()
    {
        base.OnCreated();
        memorialLinkButton.OnOneClick(() => SceneManager.I.CurrentScene!.Leave(() => MemorialLinkScene.ChangeScene(Model as Character)));
    }
}
