namespace Engine.Sound;

/// <summary>Something that is made in the background, on first use.</summary>
class Later<T> where T : class
{
    volatile T? made;

    /// <summary>None until it is made.</summary>
    public T? Value { get => made; set => made = value; }

    /// <summary>The cooks know of it.</summary>
    public bool Asked { get; set; }
}
