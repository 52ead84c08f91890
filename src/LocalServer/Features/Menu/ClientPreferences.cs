using System.Text;

namespace Quorvin.LocalServer;

/// Settings of the game that are saved on the server: one text of each kind per school.
sealed class ClientPreferences : Feature
{
    const int Longest = 8 * 1024;

    public ClientPreferences()
    {
        Get("/user/client_preferences", c => new PreferenceResponse { preference = c.Save.Preferences.GetValueOrDefault(c.Read("preferenceType", ""), "") });
        Put("/user/client_preferences", c =>
        {
            var (kind, text) = (c.Text("preferenceType"), c.Text("preference"));
            Refusal.Unless(Encoding.UTF8.GetByteCount(kind + text) <= Longest, Reason.NotPossible);
            c.Save.Preferences[kind] = text;
        });
    }
}
