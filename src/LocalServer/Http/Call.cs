using System.Globalization;
using Microsoft.AspNetCore.WebUtilities;
using Quorvin.Model.Constants;

namespace Quorvin.LocalServer;

/// One request, as an endpoint sees it, with the members of its body.
public sealed class Call : Fields
{
    readonly List<string> arguments;

    internal Call(GameServer server, Request request, Save? owner, List<string> arguments) : base(request.Body!) =>
        (Server, Request, Owner, this.arguments, Now) = (server, request, owner, arguments, server.Clock.GetUtcNow().ToUnixTimeSeconds());

    internal GameServer Server { get; }
    internal Request Request { get; }
    internal Save? Owner { get; }

    /// The school of the player who asks.
    public Save Save => Owner ?? throw new InvalidOperationException("Nobody has logged in");

    public GameContent Content => Server.Content;
    public Constants Constants => Content.Constants;
    public Random Random => Server.Random;

    /// Unix seconds. It is one moment: by it, what a request has stored in two places is found again.
    public long Now { get; }

    /// Counts the days of the game, which begin in the early morning.
    public int Today => DayOf(Now);

    public int DayOf(long time) => DateOnly.FromDateTime(LocalTime(time).AddHours(-Constants.startTimeOfDay)).DayNumber;

    /// When a day of the game begins.
    public long StartOf(int day)
    {
        var start = DateOnly.FromDayNumber(day).ToDateTime(new(Constants.startTimeOfDay, 0));
        return new DateTimeOffset(start, Server.Clock.LocalTimeZone.GetUtcOffset(start)).ToUnixTimeSeconds();
    }

    DateTime LocalTime(long time) => TimeZoneInfo.ConvertTime(DateTimeOffset.FromUnixTimeSeconds(time), Server.Clock.LocalTimeZone).DateTime;

    /// A word of the path, counted as in its template.
    public string Word(int index) => arguments[index];

    public int Number(int index) => int.TryParse(Word(index), NumberStyles.None, CultureInfo.InvariantCulture, out int number) ? number
        : throw new Refusal(Reason.NotPossible);

    /// Goes out when the request has ended well.
    public List<Mail> Mails { get; } = [];

    /// <param name="text">Says the code at {0}.</param>
    public void Send(string address, string text, string code) => Mails.Add(new(address, string.Format(text, code), code));

    public string? Query(string name) => QueryHelpers.ParseQuery(Request.Query).TryGetValue(name, out var value) ? value.ToString() : null;
}
