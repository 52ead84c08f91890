/*
 * Does nothing when called; the class that caches pictures is in Quorvin.Manager.Network.
 */
namespace Quorvin;

public static class WebImageCacheHelper
{
    public static void ClearWabImageCaches() { }
}
