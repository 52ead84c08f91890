namespace Quorvin.Engine;

/// Something that a sequence of steps can wait for. If it is already done, no frame is lost.
public interface IWait
{
    bool Done { get; }
}
