using R3;

namespace Quorvin.Scene;

static class AccountFields
{
    /// Sounds when it is chosen.
    public static void SoundWhenPressed(this TextInput field) =>
        field.Own(field.Object.GetOrAdd<PressStreams>().Pressed.Subscribe(_ => AudioManager.I.PlaySe(Sound.Press)));

    /// Tells what has been written when the player leaves the field.
    public static void OnEndEdit(this TextInput field, Action ended)
    {
        field.SoundWhenPressed();
        field.Own(field.Submits.Subscribe(_ => ended()));
    }

    /// Takes away what no password may hold, and returns the rest.
    public static string Normalize(this TextInput field) => field.Value = field.Value.NormalizePassword();
}
