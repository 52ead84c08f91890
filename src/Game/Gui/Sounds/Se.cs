/*
 * Hands the given sound straight to the shared AudioManager.
 */
namespace Quorvin.GUI;

public static class Se
{
    public static void SwitchTab(Sound sound) => AudioManager.I.PlaySe(sound);
}
