namespace Quorvin.Scene;

/// One of the views beside the list of photos.
public interface IMemorialPhotoView
{
    void Enter();
    void Exit();
}
