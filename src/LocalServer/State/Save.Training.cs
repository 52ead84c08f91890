namespace Quorvin.LocalServer;

public sealed partial class Save
{
    /// The line-ups for the training stories.
    internal PlayerSuccessOrder TrainingOrders => documents.Get<PlayerSuccessOrder>("training-orders");

    internal TrainingState Training => documents.Get<TrainingState>("training");

    /// There is only one at a time: a new run replaces an unfinished one.
    internal TrainingRun? TrainingRun
    {
        get => documents.Find<TrainingRun>("training-run");
        set => documents.Set("training-run", value);
    }
}
