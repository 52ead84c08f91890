namespace Quorvin.Engine;

/// Something a step sequence can wait for. One that is done already costs no frame.
public interface IWait
{
    bool Done { get; }
}
