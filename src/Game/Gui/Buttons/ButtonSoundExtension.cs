/*
 * Sets an object's click sound, adding the ButtonSound if it is missing.
 */
namespace Quorvin.GUI;

public static class ButtonSoundExtension
{
    public static void SetButtonSound(this SceneObject button, Sound sound) => button.GetOrAdd<ButtonSound>().SetSe(sound);
}
