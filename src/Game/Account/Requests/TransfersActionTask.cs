using Quorvin.Model.Auth;

namespace Quorvin.Network;

/// Fetches the settings of the old device.
public class TransfersActionTask() : ApiTask<TransferActionResponce>(Get, "/transfers/action");
