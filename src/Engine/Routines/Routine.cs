namespace Engine;

/// <summary>Something that takes time, written as one method that yields what it waits for.</summary>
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

    /// <summary>Ends it now; its `finally` blocks run, the innermost first.</summary>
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

    /// <summary>One step. True if the next may follow at once.</summary>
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
            // One that ends by itself wakes its followers; one that was stopped does not.
            WaitFor.Routine => ((Routine)wait.What!).Done,
            _ => true,
        };
    }

    /// <summary>A condition that fails ends the routine, as an error inside it would.</summary>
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
        // One that stopped itself comes to its end once more.
        if (Done) return;
        Done = true;
        owner.Routines--;
    }

    /// <summary>The routine that it waits for, if it started that one itself.</summary>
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

    /// <summary>Whoever waited for this one goes on in the same frame.</summary>
    void WakeFollowers()
    {
        if (followers is null) return;
        var woken = followers;
        followers = null;
        foreach (var follower in woken)
            if (!follower.Done) follower.Step();
    }

    // The compiler names an iterator "<Method>d__7".
    static ReadOnlySpan<char> NameOf(Steps steps)
    {
        string name = steps.GetType().Name;
        int end = name.IndexOf('>');
        return name.StartsWith('<') && end > 1 ? name.AsSpan(1..end) : name;
    }
}

enum Moment { Frame, FrameEnd }
