namespace Engine.Desktop;

/// <summary>The copies of one mesh that wait for one pass.</summary>
sealed class Waiting
{
    public readonly CopyList Plain = new();

    /// <summary>Their corners run the other way round, so they are drawn apart.</summary>
    public readonly CopyList Mirrored = new();

    /// <summary>The most that any of the copies needs.</summary>
    public Movement Movement { get; private set; }

    public bool IsEmpty => Plain.Count + Mirrored.Count == 0;

    public void Add(in Copy copy, bool mirrored, Movement movement)
    {
        (mirrored ? Mirrored : Plain).Add(copy);
        if (movement > Movement) Movement = movement;
    }

    public void Clear()
    {
        Plain.Clear();
        Mirrored.Clear();
        Movement = Movement.Still;
    }
}
