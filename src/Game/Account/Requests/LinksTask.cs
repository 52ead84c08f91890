/*
 * Reads a link by GET in Show, or takes an account over by PUT in Update. The mode picks path,
 * body and answer type; Show stores a received olg_id in the preferences, Update leaves its answer
 * in ResponseLinksUpdate.
 */
using Quorvin.Model.Auth;

namespace Quorvin.Network;

/// The link with the edition for the other platform: asks for it, or takes a school over to this device.
public class LinksTask(LinksTask.Mode mode, LinksRequest? request = null) : ApiTask(mode == Mode.Show ? Get : Put, PathOf(mode, request))
{
    public enum Mode { Show, Update }

    public const string ZellGamesKey = "ZellGamesId";

    LinksShow? shown;

    public LinksRequest Param { get; } = request ?? new();
    public TransfersResponse? ResponseLinksUpdate { get; private set; }

    protected override bool RequireAuthDefault => false;

    /// <summary>
    /// Runs during construction, so Update needs a request whose userId is already set; a later
    /// change to Param doesn't reach the path. Show needs a numeric user id, or ulong.Parse throws.
    /// </summary>
    static string PathOf(Mode mode, LinksRequest? request) => mode switch
    {
        Mode.Show => $"/zell/links/{ulong.Parse(AuthUtil.GetUserId())}",
        Mode.Update => $"/zell/links/{request!.userId}",
        _ => throw new ArgumentOutOfRangeException(nameof(mode)),
    };

    protected override void PrepareRequest()
    {
        if (mode == Mode.Show) return;
        Param.device = Device.This();
        AddRequestBody("password", Param.password);
        // This is the device's own account, not the one in the path: with request.userId 12 and
        // own id 34, the path ends in 12 and user_id is 34. Without an own id the key is left out.
        if (AuthUtil.GetUserId() is { Length: > 0 } id) AddRequestBody("user_id", ulong.Parse(id));
        AddRequestBody("device", Param.device);
    }

    protected override bool Parse()
    {
        if (mode == Mode.Show) shown = GameJson.Read<LinksShow>(ResponseText);
        else ResponseLinksUpdate = GameJson.Read<TransfersResponse>(ResponseText);
        return true;
    }

    protected override void UpdateModel()
    {
        // In Update, shown stays null and nothing is stored; an empty id likewise keeps the
        // earlier one.
        if (shown?.olg_id is not { Length: > 0 } id) return;
        PrefUtil.SetString(ZellGamesKey, id);
        PrefUtil.Save();
    }
}
