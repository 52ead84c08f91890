/*
 * Holds the news feed with the unchanged behaviour of its base class.
 */
namespace Quorvin.Model;

public class PlayerBroadcastsController : PlayerModelController<Broadcasts>;
