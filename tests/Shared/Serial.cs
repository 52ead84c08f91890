using Xunit.Sdk;
using Xunit.v3;

// All tests share World.Current.
[assembly: Parallelization(Mode = ParallelMode.None)]
