using System.Globalization;

namespace Quorvin;

/// The addresses of the game's servers.
public static class EnvironmentSetting
{
    public enum PresetType { Production, Staging, Sandbox, SandNext, Dev, Feature, PreRelease, Local, Override, Jizo, Test }

    public record struct EnvironmentSet(
        PresetType preset, string gameServerUrl, string assetServerUrl, string webServerUrl, string contactUrl, int signaturePort);

    static readonly EnvironmentSet[] Environments =
    [
        Built(PresetType.Production, BuildSettings.Get("GameServer")),
        Built(PresetType.PreRelease, BuildSettings.Get("PrereleaseGameServer")),
    ];

    static EnvironmentSetting() => SetPreset(PresetType.Production);

    public static EnvironmentSet Environment { get; set; }

    /// An unknown preset is treated as the production environment.
    public static void SetPreset(PresetType preset)
    {
        int found = Array.FindIndex(Environments, e => e.preset == preset);
        Environment = Environments[Math.Max(found, 0)];
    }

    /// Replaces the production servers by the local one, so that the account is still a production account.
    public static void UseLocalServer(string address)
    {
        Environments[0] = Environments[0] with
        {
            gameServerUrl = address, assetServerUrl = address, webServerUrl = address, contactUrl = $"{address}/contact/",
        };
        SetPreset(PresetType.Production);
    }

    static EnvironmentSet Built(PresetType preset, string gameServer) => new(
        preset, gameServer, BuildSettings.Get("AssetServer"), BuildSettings.Get("WebServer"), BuildSettings.Get("ContactForm"),
        int.Parse(BuildSettings.Get("SignaturePort"), CultureInfo.InvariantCulture));
}
