using System.Runtime.CompilerServices;

namespace Quorvin.Lua;

/// What scripts may take up while the host waits for them. They come over the network, so one of them may want to go on
/// for ever or to fill the memory.
sealed unsafe class Budget
{
    const int MostSteps = 20_000_000; // loops and calls
    const int StepsBetweenLooks = 1000; // at the clock and the memory
    const int MostMilliseconds = 60_000; // when few steps take long; far more than a match takes on a busy machine
    const int MostStack = 512 * 1024; // the rest is for the library and for compiling what wasn't called before
    const long MostMemory = 2L << 30, Portion = 256 << 20;

    int stepsLeft, untilLook;
    long end;
    byte* stackEnd;
    long allocated, unweighed;
    bool isOpen;

    /// True when the host calls, false when a script does through the host.
    public bool Open()
    {
        if (isOpen) return false;
        byte here;
        stackEnd = &here - MostStack;
        (stepsLeft, untilLook, end) = (MostSteps, StepsBetweenLooks, Environment.TickCount64 + MostMilliseconds);
        allocated = GC.GetAllocatedBytesForCurrentThread();
        return isOpen = true;
    }

    public void Close()
    {
        CountMemory();
        isOpen = false;
    }

    public bool HasStack
    {
        get
        {
            byte here;
            return &here > stackEnd;
        }
    }

    /// False when the script has to stop.
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public bool Step() => --untilLook >= 0 || Look();

    /// For what takes longer than a step. The next step looks whether it was too much.
    public void Take(int steps) => untilLook -= steps;

    bool Look()
    {
        stepsLeft -= StepsBetweenLooks - untilLook;
        untilLook = StepsBetweenLooks;
        if (stepsLeft > 0 && Environment.TickCount64 < end && !FillsMemory()) return true;
        (stepsLeft, untilLook) = (0, 0); // every further step fails as well, so that no pcall can hold on
        return false;
    }

    // Weighs only after much was taken, and clears away what nobody needs any more only when it seems too much.
    bool FillsMemory()
    {
        CountMemory();
        if (unweighed < Portion) return false;
        if (GC.GetTotalMemory(false) > MostMemory && GC.GetTotalMemory(true) > MostMemory) return true;
        unweighed = 0;
        return false;
    }

    void CountMemory()
    {
        long before = allocated;
        allocated = GC.GetAllocatedBytesForCurrentThread();
        unweighed += allocated - before;
    }
}
