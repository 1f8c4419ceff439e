namespace Engine;

/// <summary>Work that goes on behind the game and is done on a later frame.</summary>
public class Operation
{
    public float Progress { get; set; }
    public bool Done { get; private set; }

    /// <summary>While false, a loaded scene waits behind the picture at a progress of 0.9.</summary>
    public bool AllowActivation = true;

    public void Finish()
    {
        Progress = 1;
        Done = true;
    }
}

/// <summary>Work that brings something; none if it failed.</summary>
public sealed class Operation<T> : Operation where T : class
{
    public T? Result { get; private set; }

    public void Finish(T? result)
    {
        Result = result;
        Finish();
    }
}
