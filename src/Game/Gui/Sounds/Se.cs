namespace Quorvin.GUI;

public static class Se
{
    public static void SwitchTab(string seId) => AudioManager.I.PlaySe(seId);
}
