namespace Engine;

/// <summary>An icon as its file describes it.</summary>
sealed class IconPlan
{
    public Colour Ink = Theme.Ink;
    public required IconPart[] Parts;
}
