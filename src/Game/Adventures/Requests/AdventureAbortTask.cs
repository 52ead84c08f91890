namespace Quorvin.Network.Adventure;

/// Gives the adventure up.
public class AdventureAbortTask() : ApiTask(Delete, "/adventures/delete");
