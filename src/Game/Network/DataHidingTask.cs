namespace Quorvin.Network;

/// Loads which table rows the server hides for now.
public class DataHidingTask() : ApiTask<DataHidingModel>(Get, "/data_hidings")
{
    protected override bool RequireAuthDefault => false;

    protected override void UpdateModel() => DataHidingManager.Set(Answer);
}
