namespace Engine;

/// <summary>An icon as its file tells it.</summary>
sealed class IconPlan
{
    public Colour Ink = Theme.Ink;
    public required IconPart[] Parts;
}
