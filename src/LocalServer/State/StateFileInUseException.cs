/*
 * As an IOException it also counts as unwritable, so StateFault matches it first.
 */
namespace Quorvin.LocalServer;

sealed class StateFileInUseException(Exception why) : IOException("Another program has the state file open", why);
