using Quorvin.Model;

namespace Quorvin.Network;

/// What the title has to announce.
public class TitleTask() : ApiTask<TitleModel>(Get, "/title")
{
    protected override bool RequireAuthDefault => false;

    protected override void UpdateModel() => Player.TitleBanner.Set(Answer, false);
}
