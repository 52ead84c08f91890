namespace Quorvin.GUI;

public static class ButtonSoundExtension
{
    public static void SetButtonSound(this SceneObject button, string seName) => button.GetOrAdd<ButtonSound>().SetSe(seName);
}
