/*
 * Plain settings are read and written through Preferences, Crypted ones through PrefUtil.
 */
namespace Quorvin.Migration;

public enum EncryptionType { Plain, Crypted }
