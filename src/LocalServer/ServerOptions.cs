using System.Globalization;

namespace Quorvin.LocalServer;

/// The server's data folder and its content.
public sealed record ServerOptions(string DataFolder)
{
    /// "ja" or "en": the language of texts and assets.
    public string Language { get; init; } = CultureInfo.CurrentUICulture.TwoLetterISOLanguageName == "ja" ? "ja" : "en";

    /// The packed content. By default it is found beside the program or in the project.
    public string? Assets { get; init; }

    /// The loaded content, which several servers in one program can share.
    public GameContent? Content { get; init; }

    public TimeProvider Clock { get; init; } = TimeProvider.System;

    /// The random numbers. Tests use a fixed seed.
    public Random Random { get; init; } = Random.Shared;
}
