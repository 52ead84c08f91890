using Quorvin.GUI.ExternalLink.WithQuery.Target;

namespace Quorvin.Network;

/// Tells the campaign's site who comes from the game.
public class VessikTokenTask() : ApiTask<Vessik.ApiResponseModel>(Post, "/vessik_user_tokens");
