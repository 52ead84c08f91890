namespace Quorvin.Dirarorev;

/// The state of a running drama, and the reasons why it waits.
public sealed class VMState
{
    // Otherwise a script with an endless loop would freeze the game.
    const int MostStepsInFrame = 10_000;

    readonly Stack<int> returnPoints = [];
    int programCount, syncedCount;

    public VMState(Environment environment, ProgramData programData, string labelName)
    {
        (this.environment, this.programData) = (environment, programData);
        Goto(labelName, isStep: false);
    }

    public readonly Environment environment;
    public readonly ProgramData programData;

    /// Waits for a tap.
    public bool Input { get; set; }

    /// Skipping has stopped here and waits for a tap.
    public bool SkipInput { get; set; }

    /// Paused from outside, by a dialog or a choice.
    public bool Pause { get; set; }

    /// Waits for a time or an animation.
    public bool Wait { get; set; }

    /// Waits until objects were created or removed in this frame.
    public bool Lock { get; set; }

    public bool Error { get; private set; }
    public string ErrorDetail { get; private set; } = "";

    public bool End => programCount < 0 || programCount >= programData.ProgramList.Count;

    /// Runs steps until one of them waits.
    public void Exec(bool skips)
    {
        if (Input) return;
        for (int steps = 0; !SkipInput && !Pause && !Wait && !End && !Error && !Lock && !Input; steps++)
        {
            var program = programData.ProgramList[programCount];
            if (steps == MostStepsInFrame)
            {
                SetError($"The script runs in a circle at {program.Place}.");
                return;
            }
            program.InvokeProgram(this, skips);
            programCount++;
        }
    }

    /// Runs the next synchronized step when the music has reached its time. False when there is none.
    public bool ExecBgmSync()
    {
        var (programs, times) = (programData.SyncedProgramList, programData.BgmElapsedTimeList);
        if (programs.Count != times.Count || syncedCount >= programs.Count)
        {
            Log.Error("The stored place in the drama can't be read");
            return false;
        }
        if (AudioManager.I.GetBgmTime() >= times[syncedCount]) programs[syncedCount++].InvokeProgram(this, skips: false);
        return true;
    }

    public bool Goto(string labelName, bool isStep)
    {
        if (!programData.Labels.TryGetValue(labelName, out programCount))
        {
            SetError($"LABEL not found. '{labelName}'");
            return false;
        }
        if (isStep) programCount--;      // the loop goes on to the next one
        return true;
    }

    public void Gosub(string labelName)
    {
        returnPoints.Push(programCount);
        Goto(labelName, isStep: true);
    }

    public bool Return()
    {
        if (returnPoints.TryPop(out programCount)) return true;
        SetError("return point stack is empty.");
        return false;
    }

    public void Exit() => programCount = programData.ProgramList.Count + 99;

    public bool RelativeJump(int relation)
    {
        programCount += relation;
        return !End;
    }

    public void SetError(string detail)
    {
        Error = true;
        ErrorDetail += CoreDebug.Placed(detail) + "\n";
    }

    public VarClass? GetSymbolClass(string name) => environment.GetVarClass(name);
    public CommandDelegate? GetCommand(string name) => environment.GetCommand(name);
}
