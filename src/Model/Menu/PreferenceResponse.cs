namespace Quorvin.Model;

/// A saved setting of the player.
public sealed class PreferenceResponse
{
    public string preference = ""; // Base64 of JSON
}
