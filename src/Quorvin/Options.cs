/*
 * Parses the arguments recursively: each option takes its own words, has the rest parsed, and
 * copies that result with its value added. One unknown word therefore makes the whole result null,
 * and the first of two equal options wins: "--seconds 5 --seconds 9" gives 5.
 */
using System.Globalization;
using Quorvin.Engine;

namespace Quorvin;

/// What the program was asked for.
sealed record Options
{
    /// <summary>
    /// Built once, so it keeps the root of that moment even if the folder changes later.
    /// </summary>
    public static string Usage { get; } = $"""
        Quorvin [OPTION...]

          --data FOLDER    keeps the player's data there instead of {DataFolder.Root}
          --new-player     begins as on a new machine, with data that are thrown away afterwards
          --ready          begins at home behind the tutorial, with data that are thrown away afterwards
          --seconds N      ends by itself

        What goes wrong stands in log.txt beside the data; with QUORVIN_LOG=Info all that happens does.
        """;

    /// <summary>
    /// An empty name or one that begins with '-' is refused. A throw-away folder takes precedence
    /// over it.
    /// </summary>
    public string? Data { get; private init; }
    public bool Ready { get; private init; }
    public bool ThrowAway { get; private init; }
    /// <summary>
    /// Infinity is never exceeded, so without the option no time limit applies.
    /// </summary>
    public double Seconds { get; private init; } = double.PositiveInfinity;

    /// Nothing for arguments that nobody understands.
    public static Options? Parse(ReadOnlySpan<string> arguments) => arguments switch
    {
        [] => new(),
        ["--new-player", .. var rest] => Parse(rest) is { } others ? others with { ThrowAway = true } : null,
        ["--ready", .. var rest] => Parse(rest) is { } others ? others with { ThrowAway = true, Ready = true } : null,
        ["--data", [not '-', ..] folder, .. var rest] => Parse(rest) is { } others ? others with { Data = folder } : null,
        ["--seconds", var number, .. var rest] when double.TryParse(number, CultureInfo.InvariantCulture, out double seconds) =>
            Parse(rest) is { } others ? others with { Seconds = seconds } : null,
        _ => null,
    };
}
