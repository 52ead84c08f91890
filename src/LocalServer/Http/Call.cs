using System.Globalization;
using Microsoft.AspNetCore.WebUtilities;
using Quorvin.Model.Constants;

namespace Quorvin.LocalServer;

/// One request, with the members of its body.
public sealed class Call : Fields
{
    readonly List<string> arguments;

    internal Call(GameServer server, Request request, Save? owner, List<string> arguments) : base(request.Body!) =>
        (Server, Request, Owner, this.arguments, Now) = (server, request, owner, arguments, server.Clock.GetUtcNow().ToUnixTimeSeconds());

    internal GameServer Server { get; }
    internal Request Request { get; }
    internal Save? Owner { get; }

    /// The school of the player who has sent it.
    public Save Save => Owner ?? throw new InvalidOperationException("Nobody has logged in");

    public GameContent Content => Server.Content;
    public Constants Constants => Content.Constants;
    public Random Random => Server.Random;

    /// Unix seconds. Constant during a request, because it connects records that the request has saved in two places.
    public long Now { get; }

    /// The number of the current day. Days begin in the early morning.
    public int Today => DayOf(Now);

    public int DayOf(long time) => DateOnly.FromDateTime(LocalTime(time).AddHours(-Constants.startTimeOfDay)).DayNumber;

    /// The start of a day, in Unix seconds.
    public long StartOf(int day)
    {
        var start = DateOnly.FromDayNumber(day).ToDateTime(new(Constants.startTimeOfDay, 0));
        return new DateTimeOffset(start, Server.Clock.LocalTimeZone.GetUtcOffset(start)).ToUnixTimeSeconds();
    }

    DateTime LocalTime(long time) => TimeZoneInfo.ConvertTime(DateTimeOffset.FromUnixTimeSeconds(time), Server.Clock.LocalTimeZone).DateTime;

    /// An argument in the path, by its number in the template.
    public string Word(int index) => arguments[index];

    public int Number(int index) => int.TryParse(Word(index), NumberStyles.None, CultureInfo.InvariantCulture, out int number) ? number
        : throw new Refusal(Reason.NotPossible);

    /// Sent when the request has succeeded.
    public List<Mail> Mails { get; } = [];

    /// <param name="text">{0} is replaced by the code.</param>
    public void Send(string address, string text, string code) => Mails.Add(new(address, string.Format(text, code), code));

    public string? Query(string name) => QueryHelpers.ParseQuery(Request.Query).TryGetValue(name, out var value) ? value.ToString() : null;
}
