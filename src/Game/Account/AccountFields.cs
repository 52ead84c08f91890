using R3;

namespace Quorvin.Scene;

static class AccountFields
{
    /// Plays a sound when the field is chosen.
    public static void SoundWhenPressed(this TextInput field) =>
        field.Own(field.Object.GetOrAdd<PressStreams>().Pressed.Subscribe(_ => AudioManager.I.PlaySe(Sound.Press)));

    /// Runs when the player leaves the field, with the text in it.
    public static void OnEndEdit(this TextInput field, Action ended)
    {
        field.SoundWhenPressed();
        field.Own(field.Submits.Subscribe(_ => ended()));
    }

    /// Removes characters that a password may not contain, and returns the rest.
    public static string Normalize(this TextInput field) => field.Value = field.Value.NormalizePassword();
}
