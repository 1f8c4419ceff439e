namespace Engine;

/// <summary>Work that is done in the background and finished on a later frame.</summary>
public class Operation
{
    public float Progress { get; set; }
    public bool Done { get; private set; }

    /// <summary>While false, a loaded scene waits at a progress of 0.9 and is not shown.</summary>
    public bool AllowActivation = true;

    public void Finish()
    {
        Progress = 1;
        Done = true;
    }
}

/// <summary>Work that has a result. It is null if the work failed.</summary>
public sealed class Operation<T> : Operation where T : class
{
    public T? Result { get; private set; }

    public void Finish(T? result)
    {
        Result = result;
        Finish();
    }
}
