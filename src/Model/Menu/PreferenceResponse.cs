namespace Quorvin.Model;

/// How the player has arranged something.
public sealed class PreferenceResponse
{
    public string preference = ""; // Base64 of JSON
}
