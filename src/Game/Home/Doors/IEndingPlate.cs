namespace Quorvin.Scene.MyPage;

/// A plate on the home screen for a temporary event.
public interface IEndingPlate
{
    DateTime EndAt { get; }
}
