namespace Engine;

/// <summary>A coroutine: something that takes time, written as one method that yields whatever it has to wait for.</summary>
public sealed class Routine
{
    readonly Component owner;
    readonly Steps first;
    Stack<Steps>? outer;
    Steps current;
    Wait wait;
    double due;
    int since;
    bool stepping;
    List<Routine>? followers;
    readonly int born = Time.Frame;

    internal Routine(Component owner, Steps steps)
    {
        (this.owner, first, current) = (owner, steps, steps);
        owner.Routines++;
    }

    public bool Done { get; private set; }
    internal Component Owner => owner;
    internal ReadOnlySpan<char> MethodName => NameOf(first);

    /// <summary>Ends the routine now. Its `finally` blocks run, the innermost first.</summary>
    public void Stop()
    {
        if (Done) return;
        End();
        if (!stepping) Unwind();
    }

    internal void Start()
    {
        if (owner.Running)
        {
            RoutineList.Start(this);
            return;
        }
        Log.Error($"{MethodName} cannot run: {owner.GetType().Name} on {owner.Object} is switched off or hidden");
        Stop();
    }

    internal void Step()
    {
        if (stepping) return;
        stepping = true;
        try
        {
            while (!Done && Advance()) { }
        }
        catch (Exception error)
        {
            Log.Error($"{MethodName} of {owner.GetType().Name} on {owner.Object}", error);
            End();
        }
        finally
        {
            stepping = false;
            if (Done) Unwind();
        }
        if (Done) WakeFollowers();
    }

    /// <summary>Runs one step. Returns true if the next one may follow in the same frame.</summary>
    bool Advance()
    {
        if (!current.MoveNext())
        {
            current.Dispose();
            if (outer is null || !outer.TryPop(out var above)) { End(); return false; }
            current = above;
            return true;
        }

        wait = current.Current;
        since = Time.Frame;
        switch (wait.For)
        {
            case WaitFor.Inner:
                (outer ??= []).Push(current);
                current = (Steps)wait.What!;
                return true;
            case WaitFor.Routine when (Routine)wait.What! is { Done: false } other:
                (other.followers ??= []).Add(this);
                return false;
            case WaitFor.Routine:
                return true;
            case WaitFor.Seconds:
                due = Time.Now + wait.Time;
                return false;
            case WaitFor.RealSeconds:
                due = Time.Real + wait.Time;
                return false;
            default:
                return false;
        }
    }

    internal bool Ready(Moment now)
    {
        if (wait.For == WaitFor.FrameEnd) return now == Moment.FrameEnd;
        if (now != Moment.Frame || since == Time.Frame) return false;
        const double rounding = 1e-6;
        return wait.For switch
        {
            WaitFor.Seconds => Time.Now >= due - rounding,
            WaitFor.RealSeconds => Time.Real >= due - rounding,
            WaitFor.Until => ((Func<bool>)wait.What!)(),
            WaitFor.Operation => ((Operation)wait.What!).Done,
            // A routine that ends by itself continues those that wait for it. One that was stopped does not, so they find out here.
            WaitFor.Routine => ((Routine)wait.What!).Done,
            _ => true,
        };
    }

    /// <summary>Whether the routine can go on. If the condition that it waits for throws an error, the routine ends.</summary>
    internal bool ReadyOrBroken(Moment now)
    {
        try { return Ready(now); }
        catch (Exception error)
        {
            Log.Error($"a condition in {MethodName} of {owner.GetType().Name}", error);
            Stop();
            WakeFollowers();
            return false;
        }
    }

    void End()
    {
        // A routine that stops itself comes here a second time.
        if (Done) return;
        Done = true;
        owner.Routines--;
    }

    /// <summary>The routine that this one waits for, if it has started that itself. It is stopped together with this one.</summary>
    Routine? Child => wait is { For: WaitFor.Routine, What: Routine other } && other.owner == owner && other.born == since ? other : null;

    void Unwind()
    {
        Child?.Stop();
        Close(current);
        while (outer is not null && outer.TryPop(out var steps)) Close(steps);
    }

    void Close(Steps steps)
    {
        try { steps.Dispose(); }
        catch (Exception error) { Log.Error($"the end of {MethodName} of {owner.GetType().Name} on {owner.Object}", error); }
    }

    /// <summary>Lets routines that waited for this one go on in the same frame.</summary>
    void WakeFollowers()
    {
        if (followers is null) return;
        var woken = followers;
        followers = null;
        foreach (var follower in woken)
            if (!follower.Done) follower.Step();
    }

    // The compiler names the class of an iterator "<Method>d__7".
    static ReadOnlySpan<char> NameOf(Steps steps)
    {
        string name = steps.GetType().Name;
        int end = name.IndexOf('>');
        return name.StartsWith('<') && end > 1 ? name.AsSpan(1..end) : name;
    }
}

enum Moment { Frame, FrameEnd }
