using System.Globalization;

namespace Quorvin.LocalServer;

/// Where the server keeps the state, and what it serves.
public sealed record ServerOptions(string DataFolder)
{
    /// "ja" or "en": the language of the texts and assets that it hands out.
    public string Language { get; init; } = CultureInfo.CurrentUICulture.TwoLetterISOLanguageName == "ja" ? "ja" : "en";

    /// The packed content. Found beside the program, or in the project, when nobody names it.
    public string? Assets { get; init; }

    /// The same once it has been read, for servers that follow each other in one program.
    public GameContent? Content { get; init; }

    public TimeProvider Clock { get; init; } = TimeProvider.System;

    /// For what chance decides. A test names a seed.
    public Random Random { get; init; } = Random.Shared;
}
