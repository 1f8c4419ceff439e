namespace Engine.Sound;

/// <summary>Something that is made in the background, on first use.</summary>
class Later<T> where T : class
{
    volatile T? made;

    /// <summary>None until it is made.</summary>
    public T? Value { get => made; set => made = value; }

    /// <summary>Somebody has asked for it to be made.</summary>
    public bool Asked { get; set; }
}
