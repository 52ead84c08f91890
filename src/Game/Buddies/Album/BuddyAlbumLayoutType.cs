namespace Quorvin.Scene.BuddyAlbum;

/// How many girls stand side by side on each leaf.
public enum BuddyAlbumLayoutType { Three, Five }
