namespace Engine;

/// <summary>Makes its object as large as its text, its picture or its children need.</summary>
public sealed class FitSize : Component
{
    public bool Width, Height = true;
}
