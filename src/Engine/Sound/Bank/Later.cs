namespace Engine.Sound;

/// <summary>Something that is made in the background when it is first needed.</summary>
class Later<T> where T : class
{
    volatile T? made;

    /// <summary>Null until it is made.</summary>
    public T? Value { get => made; set => made = value; }

    /// <summary>Whether somebody has already asked for it to be made.</summary>
    public bool Asked { get; set; }
}
