/*
 * Shows one trophy and passes it on through OnSelect when pressed.
 */
namespace Quorvin.Scene;

/// A trophy in its place on the shelf.
public sealed class TrophyImage : Component
{
    Trophy trophyRecord = new();

    [Layout] readonly Image imageTrophy = null!;
    [Layout] readonly Text textTitle = null!;

    public event Action<Trophy>? OnSelect;

    protected override void OnCreated() => Get<Button>().OnOneClick(() => OnSelect?.Invoke(trophyRecord));

    public void SetTrophy(Trophy trophy)
    {
        trophyRecord = trophy;
        // Without master data the title is empty and the picture is sought as trophy_0000000.
        imageTrophy.Picture = TrophyCommon.GetTrophySprite(trophy.MasterData?.imageId ?? 0);
        textTitle.Value = trophy.MasterData?.title ?? "";
    }
}
