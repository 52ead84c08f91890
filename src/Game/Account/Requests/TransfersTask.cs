using Quorvin.Model.Auth;

namespace Quorvin.Network;

/// Whether the player can move to another device, and how old the copy of his settings is.
public class TransfersTask() : ApiTask<TransferGetResponce>(Get, "/transfers");
