/*
 * Sets the sound on a ButtonSound, which needs a Button beside it.
 */
namespace Quorvin.GUI;

public static class ButtonSoundExtensions
{
    public static void SetButtonSound(this SceneObject button, Sound sound) => button.GetOrAdd<ButtonSound>().SetSe(sound);
}
