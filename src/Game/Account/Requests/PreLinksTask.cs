using Quorvin.Model.Auth;

namespace Quorvin.Network;

/// Shows a school before it is linked: that of this device, or the one whose number and password were entered.
public class PreLinksTask(PreLinksTask.Mode mode, LinksRequest? request = null) : ApiTask<PretransferResponse>(mode == Mode.Show ? Get : Post, PathOf(mode))
{
    public enum Mode { Show, Create }

    public LinksRequest param { get; } = request ?? new();
    public PreLinks PreLinks { get; } = new();

    protected override bool RequireAuthDefault => false;

    static string PathOf(Mode mode) => mode switch
    {
        Mode.Show => $"/zell/prelinks/{ulong.Parse(AuthUtil.GetUserId())}",
        Mode.Create => "/zell/prelinks",
        _ => throw new ArgumentOutOfRangeException(nameof(mode)),
    };

    protected override void PrepareRequest()
    {
        if (mode == Mode.Show) return;
        AddRequestBody("user_id", param.userId);
        AddRequestBody("password", param.password);
    }

    protected override void UpdateModel() => PreLinks.Model = Answer;
}
