namespace Quorvin.LocalServer;

public sealed partial class Save
{
    /// The line-ups for the training stories.
    internal PlayerSuccessOrder TrainingOrders => documents.Get<PlayerSuccessOrder>("training-orders");

    internal TrainingState Training => documents.Get<TrainingState>("training");

    /// One at a time: a new one takes the place of one that nobody has ended.
    internal TrainingRun? TrainingRun
    {
        get => documents.Find<TrainingRun>("training-run");
        set => documents.Set("training-run", value);
    }
}
