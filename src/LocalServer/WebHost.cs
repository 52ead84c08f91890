/*
 * Runs a Kestrel server on the loopback address and hands its requests to the game server. Start
 * creates both and returns once the server listens. Each request is then refused as foreign,
 * answered with an asset file, or read into a Request for the game server, whose Reply is sent
 * back. Dispose stops the web server before the game server that its requests use.
 */
using System.Globalization;
using System.Net;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Hosting.Server.Features;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Http.Features;
using Microsoft.AspNetCore.Server.Kestrel.Core;
using Microsoft.AspNetCore.Server.Kestrel.Transport.Sockets;
using Microsoft.Extensions.Logging.Abstractions;
using Microsoft.Extensions.Options;

namespace Quorvin.LocalServer;

/// Lets programs on this machine, but no others, access the game server and the assets. It uses the web
/// server without the framework around it, which would take half a second to start.
public sealed class WebHost : IHttpApplication<HttpContext>, IDisposable
{
    /// <summary>
    /// In bytes: 1 &lt;&lt; 20 is 1,048,576. A body of exactly this length is still accepted.
    /// </summary>
    const int LargestBody = 1 << 20;

    readonly KestrelServer kestrel;

    WebHost(GameServer server)
    {
        Server = server;
        // Kestrel's own limit is off, because ReadBody applies LargestBody and has to read longer
        // bodies to their end.
        var options = new KestrelServerOptions { AddServerHeader = false, Limits = { MaxRequestBodySize = null } };
        // With port 0 the system picks a free port, which Address can tell only after the start.
        options.Listen(IPAddress.Loopback, 0);
        kestrel = new(Options.Create(options), new SocketTransportFactory(Options.Create(new SocketTransportOptions()), NullLoggerFactory.Instance),
            NullLoggerFactory.Instance);
    }

    public GameServer Server { get; }

    /// "http://127.0.0.1:" and the port.
    public string Address => kestrel.Features.Get<IServerAddressesFeature>()!.Addresses.Single();

    public static WebHost Start(ServerOptions options)
    {
        var host = new WebHost(new(options));
        // Blocks until the port is bound, so that Address is valid for the caller.
        host.kestrel.StartAsync(host, CancellationToken.None).GetAwaiter().GetResult();
        return host;
    }

    public void Dispose()
    {
        // The token is cancelled from the beginning, so stopping doesn't wait for open requests to
        // finish.
        using (var now = new CancellationTokenSource(0)) kestrel.StopAsync(now.Token).GetAwaiter().GetResult();
        kestrel.Dispose();
        Server.Dispose();
    }

    HttpContext IHttpApplication<HttpContext>.CreateContext(IFeatureCollection features) => new DefaultHttpContext(features);

    void IHttpApplication<HttpContext>.DisposeContext(HttpContext context, Exception? exception) { }

    async Task IHttpApplication<HttpContext>.ProcessRequestAsync(HttpContext context)
    {
        // The time comes from the game server's clock, which may differ from the system's. Kestrel
        // adds its own date only where none is set.
        context.Response.Headers.Date = Server.Clock.GetUtcNow().ToString("R", CultureInfo.InvariantCulture);
        if (IsForeign(context.Request)) context.Response.StatusCode = StatusCodes.Status403Forbidden;
        else if (context.Request.Method is "GET" or "HEAD" && Server.Content.Asset(context.Request.Path.Value!) is { } file) await SendFile(context, file);
        else await Send(context.Response, Server.Answer(await Read(context)));
    }

    // A web page in a browser on this machine could send requests, too. They are recognized by their origin, or by a different host name.
    static bool IsForeign(HttpRequest request) => request.Headers.Origin.Count > 0 || request.Host.Host != $"{IPAddress.Loopback}";

    static async Task<Request> Read(HttpContext context)
    {
        string Header(string name) => context.Request.Headers[name].ToString();
        // Only a POST can stand for another method: with the header "put" it becomes "PUT", while
        // a GET keeps its method whatever the header says.
        string method = context.Request.Method == "POST" && Header("X-HTTP-Method-Override") is { Length: > 0 } meant ? meant.ToUpperInvariant()
            : context.Request.Method;
        // The target as it was sent, with its query and without any decoding.
        string target = context.Features.Get<IHttpRequestFeature>()!.RawTarget;
        return new(method, target, context.Request.Host.Host.ToLowerInvariant(), Header("Authorization"), Header("X-RequestVersion"),
            await ReadBody(context.Request.Body));
    }

    // A body that is too long is read completely, but discarded: a client that is still sending wouldn't read the answer.
    static async Task<byte[]?> ReadBody(Stream stream)
    {
        var body = new MemoryStream();
        byte[] part = new byte[16384];
        long length = 0;
        // The length also counts discarded parts, so once a part exceeds the limit, no later one
        // is written and the result is null rather than a truncated body.
        for (int read; (read = await stream.ReadAsync(part)) > 0; length += read)
            if (length + read <= LargestBody) body.Write(part, 0, read);
        return length <= LargestBody ? body.ToArray() : null;
    }

    async Task Send(HttpResponse response, Reply reply)
    {
        response.StatusCode = reply.Status;
        if (reply.Status < 300) response.Headers["X-AssetVersion"] = Server.Content.Version;
        // A value of 0 means that waiting doesn't help, so the header is left out.
        if (reply.RetryAfter > 0) response.Headers.RetryAfter = $"{reply.RetryAfter}";
        // An empty reply ends here with its status and headers, without a content type.
        if (reply.Body.Length == 0) return;
        response.ContentType = "application/json";
        response.ContentLength = reply.Body.Length;
        await response.Body.WriteAsync(reply.Body);
    }

    static async Task SendFile(HttpContext context, FileInfo file)
    {
        var response = context.Response;
        // The headers are set before the method is checked, so HEAD gets the same ones as GET,
        // including the length of the body it doesn't receive.
        response.ContentLength = file.Length;
        response.Headers.LastModified = file.LastWriteTimeUtc.ToString("R", CultureInfo.InvariantCulture);
        // Made of the size and the write time in hexadecimal, so it changes with either, without
        // reading the file. With 255 bytes it starts with "ff-".
        response.Headers.ETag = $"\"{file.Length:x}-{file.LastWriteTimeUtc.Ticks:x}\"";
        if (context.Request.Method != "HEAD") await response.SendFileAsync(file.FullName);
    }
}
