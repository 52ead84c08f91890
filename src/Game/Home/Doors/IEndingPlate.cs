namespace Quorvin.Scene.MyPage;

/// A plate of home for something that is only on for a while.
public interface IEndingPlate
{
    DateTime EndAt { get; }
}
