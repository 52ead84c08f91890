namespace Quorvin.Dirarorev;

/// The implementation of a script command. The arguments are as in the script, mostly "key=value".
public delegate void CommandDelegate(string[] arguments, Program program);
