/*
 * Selects the extension under which VideoPlayer saves a film's bytes.
 */
namespace Quorvin.Video;

public enum FileType { Mp4 }
